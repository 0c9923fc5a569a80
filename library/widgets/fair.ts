/** What stands about at more than one place of the fair. */
import { at, leaf, motion, type PictureId, part } from '../core';

/** Stands in the lower corners of the stage, in front of everybody. */
export const cornerTree = leaf('treeecfdf', 'treeeee', at(0, 0));

/** The chair under the water balloon. */
export const mc_chair = leaf('mc_chair', '_332');

/** A balloon that sways about its middle, which is at (20, 33.2); its string ends 35 below that. */
const swaying = (name: string, balloon: string, picture: PictureId) =>
  motion(name, 30, {
    balloon: part(leaf(balloon, picture, at(0, 0)), at(20, 33.2)).keys([15, { turn: -5.5 }], [29, { turn: 0 }]),
  });

export const redBalloon = swaying('mc_balloons_03', 'mc_balloon', '_335');
export const yellowBalloon = swaying('mc_balloons_03copy', 'mc_ballooncopy', '_336');
export const purpleBalloon = swaying('mc_balloons_03copy2', 'mc_ballooncopy2', '_337');
