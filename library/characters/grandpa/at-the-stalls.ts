/** Grandpa at the prize wheel and the strength tester. A prize has the pose in which Matt uses it, or the one after it. */
import { book } from '../../core';
import { posed } from './figure';
import { GPstandlaughstep1, GPstandnorlookgirl, GPstandnormalstep1, GPstandtensestep1 } from './standing';
import {
  GPstandnorwithmatt,
  GPstandnorwithmattlaugh,
  GPstandtensewithmatt,
  withMattAndRattle,
  withMattAndTeddy,
  withMattAndWallet,
  withMattAndWatch,
  withMattEatingIceCream,
  withMattEatingLolly,
  withMattPlayingRattle,
  withMattPlayingTeddy,
} from './with-matt';

export const Mc_Grandpainstp4E = book('Mc_Grandpainstp4E', {
  normal: posed(GPstandnormalstep1),
  tense: posed(GPstandtensestep1),
  laugh: posed(GPstandlaughstep1),
  lookWheel: posed(GPstandnorlookgirl),
  normal1: posed(GPstandnorwithmatt),
  tense1: posed(GPstandtensewithmatt),
  laugh1: posed(GPstandnorwithmattlaugh),
  fr_8Anim: posed(withMattEatingLolly),
  fr_4Anim: posed(withMattEatingIceCream),
  fr_1Anim: posed(withMattPlayingTeddy),
  fr_1Laugh: posed(withMattAndTeddy),
  fr_7Anim: posed(withMattPlayingRattle),
  fr_7Laugh: posed(withMattAndRattle),
  fr_5Laugh: posed(withMattAndWatch),
  fr_3Laugh: posed(withMattAndWallet),
  blank: null,
});
