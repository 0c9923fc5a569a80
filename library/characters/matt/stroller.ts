/** Matt in his stroller, a pose a page. */
import { at, book, each, type Page, part, pic, type Sym } from '../../core';
import { mattLooksOn } from './held';
import {
  mattclap,
  mattcry,
  mattlaugh,
  mattnormal1,
  mattnormal1lookballoon,
  mattnormal1noanimation,
  mattnorsad,
} from './seated';

const seat = (pose: Sym) => part(pose, at(-4.2, -22.7, 0.4, { turn: 73.2 }));
const front = { strollerFront: pic('_206', at(-65.1, -22.2, 0.445)) };
const behind = {
  strollerBack: pic('_204', at(-90.7, -118, 0.445)),
  shadow: pic('_205', at(-85.5, 62.2, 0.445)),
};

type Poses<L extends string> = Record<L, Sym | null>;
const pages = <L extends string>(poses: Poses<L>, page: (pose: Sym) => Page) =>
  each(poses, (pose: Sym | null) => pose && page(pose));

/** His poses between the front and the back of the stroller; a page without a pose shows it empty. */
export const inStroller = <L extends string>(name: string, poses: Poses<L>) =>
  book(name, pages(poses, seat), { front, behind });

/** The same, but on a page without a pose the stroller is gone with him. */
export const withStroller = <L extends string>(name: string, poses: Poses<L>) =>
  book(
    name,
    pages(poses, (pose) => ({ ...front, pose: seat(pose), ...behind })),
  );

/** The parts of the stroller with him in it, off the ground: it has no shadow. */
export const liftedStroller = (pose: Sym) => ({ ...front, pose: seat(pose), strollerBack: behind.strollerBack });

export const Mc_MattinStrollerstp4A = inStroller('Mc_MattinStrollerstp4A', {
  normal: mattnormal1,
  view: mattLooksOn,
  cry: mattcry,
  laugh: mattlaugh,
  clap: mattclap,
  'Look ballon': mattnormal1lookballoon,
  no: mattnormal1noanimation,
  Sad: mattnorsad,
  blank: null,
});
