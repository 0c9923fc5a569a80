/** Where everybody and everything stands when the stall is seen from afar. The close-up sets out from here. */
import { at, leaf, part, pic } from '../../core';
import { Mc_Grandpainstp4B, Mc_MattinStroller4B } from './family';
import { bagHolderFront, paperBags } from './props';
import { Mc_VKstndfrstep4B } from './velka';

export const counter = leaf('mc_table_', 'ptbl', at(0, 0));

export const afar = {
  honey: at(196, 428, 0.8),
  butter: at(498, 388, 0.88),
  spoon: at(512, 449, 1),
  stick: at(398, 442, 0.92),
  box: at(270, 334, 1),
  oil: at(618, 412, 0.88),
  corn: at(394, 388, 0.88),
  spoon1: at(706, 424, 1.1),
  salt: at(305, 432, 0.85),
  chocoCase: at(108, 340, 0.84),
  cornMachine: at(678, 262, 0.97),
  counter: at(400, 433.5, [1.054, 0.929]),
};

export const family = {
  velka: part(Mc_VKstndfrstep4B, at(392, 284, 0.59)),
  grandpa: part(Mc_Grandpainstp4B, at(228, 276, 1.26, { mirror: true })),
  matt: part(Mc_MattinStroller4B, at(532, 246, 0.88, { mirror: true })),
};

export const onThePost = {
  bagHolderFront: part(bagHolderFront, at(25.5, 241, 0.993)),
  bag: part(paperBags, at(24.4, 218.6, 0.993)),
  bagHolder: pic('_484', at(2.3, 219.8, 0.442)),
};
