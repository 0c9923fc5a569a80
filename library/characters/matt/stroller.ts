/** Matt in his stroller, a pose a page. */
import { at, book, type Page, part, pic, type Sym } from '../../core';
import { mattnormal1copy2 } from './held';
import {
  mattclap,
  mattcry,
  mattlaugh,
  mattnormal1,
  mattnormal1lookballoon,
  mattnormal1noanimation,
  mattnorsad,
} from './seated';

/** His poses between the front and the back of the stroller; a page without a pose shows it empty. */
export const inStroller = <L extends string>(name: string, poses: Record<L, Sym | null>) =>
  book(
    name,
    Object.fromEntries(
      Object.entries<Sym | null>(poses).map(([label, pose]) => [
        label,
        pose && part(pose, at(-4.2, -22.7, 0.4, { turn: 73.2 })),
      ]),
    ) as Record<L, Page>,
    {
      front: { front: pic('_312', at(-65, -16.3, 0.828)) },
      behind: { back: pic('_311', at(-90.7, -118.1, 0.83)) },
    },
  );

export const Mc_MattinStrollerstp4A = inStroller('Mc_MattinStrollerstp4A', {
  normal: mattnormal1,
  view: mattnormal1copy2,
  cry: mattcry,
  laugh: mattlaugh,
  clap: mattclap,
  'Look ballon': mattnormal1lookballoon,
  no: mattnormal1noanimation,
  Sad: mattnorsad,
  blank: null,
});
