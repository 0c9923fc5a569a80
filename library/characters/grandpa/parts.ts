/**
 * The pieces Grandpa is put together from. His mouth and his hands are books of pictures that do not stop by
 * themselves: a pose holds them at a frame or lets them run in step with it.
 */
import { at, centred, leaf, motion, part, pic, still, stop } from '../../core';
import { doller, mc_feskoticket1 } from '../../widgets/props';
