import type { Rules, Scene } from '../level';
import { level1 } from './level1';

/** The levels by their number. */
export const levels: { [level: number]: Rules<Scene> } = {
  1: level1 as unknown as Rules<Scene>,
};
