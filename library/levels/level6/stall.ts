/** What the far view shares with the close-up, which sets out from it: the counter, the family and the paper bags. */
import { at, leaf, part, pic } from '../../core';
import { Mc_Grandpainstp4B, Mc_MattinStroller4B } from './family';
import { bagHolderFront, paperBags } from './props';
import { Mc_VKstndfrstep4B } from './velka';

export const counter = leaf('mc_table_', 'ptbl', at(0, 0));

export const family = {
  velka: part(Mc_VKstndfrstep4B, at(392, 284, 0.59)),
  grandpa: part(Mc_Grandpainstp4B, at(228, 276, 1.26, { mirror: true })),
  matt: part(Mc_MattinStroller4B, at(534, 298, 0.88, { mirror: true })),
};

export const onThePost = {
  bagHolderFront: part(bagHolderFront, at(25.5, 241, 0.993)),
  bag: part(paperBags, at(24.4, 218.6, 0.993)),
  bagHolder: pic('_484', at(2.3, 219.8, 0.442)),
};
