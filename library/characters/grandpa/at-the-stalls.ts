/** Grandpa at the prize wheel and the strength tester. A prize has the pose in which Matt uses it, or the one after it. */
import { book } from '../../core';
import { posed } from './figure';
import { GPstandlaughstep1, GPstandnorlookgirl, GPstandnormalstep1, GPstandtensestep1 } from './standing';
import {
  GPstandnorwithmatt,
  GPstandnorwithmattbag,
  GPstandnorwithmatteatIcream,
  GPstandnorwithmatteatlolly,
  GPstandnorwithmattlaugh,
  GPstandnorwithmattrattle,
  GPstandnorwithmattrattlecopy,
  GPstandnorwithmattteddy,
  GPstandnorwithmattteddycopy,
  GPstandnorwithmattwatch,
  GPstandtensewithmatt,
} from './with-matt';

export const Mc_Grandpainstp4E = book('Mc_Grandpainstp4E', {
  normal: posed(GPstandnormalstep1),
  tense: posed(GPstandtensestep1),
  laugh: posed(GPstandlaughstep1),
  lookWheel: posed(GPstandnorlookgirl),
  normal1: posed(GPstandnorwithmatt),
  tense1: posed(GPstandtensewithmatt),
  laugh1: posed(GPstandnorwithmattlaugh),
  fr_8Anim: posed(GPstandnorwithmatteatlolly),
  fr_4Anim: posed(GPstandnorwithmatteatIcream),
  fr_1Anim: posed(GPstandnorwithmattteddy),
  fr_1Laugh: posed(GPstandnorwithmattteddycopy),
  fr_7Anim: posed(GPstandnorwithmattrattlecopy),
  fr_7Laugh: posed(GPstandnorwithmattrattle),
  fr_5Laugh: posed(GPstandnorwithmattbag),
  fr_3Laugh: posed(GPstandnorwithmattwatch),
  blank: null,
});
