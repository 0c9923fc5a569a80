/** Where things stand at the stall; the tutorial and the prize's flight go by it too. */
import { at } from '../../core';

export const BOOTH = at(177, 0);
export const COUNTER = at(381.8, 452);
export const JOKER = at(380.5, 213.9);
export const GUN = at(382, 415.7);
export const PRIZE = at(379.4, 115.15);
export const VELKA = { x: 602, y: 305, scale: 0.42 };
