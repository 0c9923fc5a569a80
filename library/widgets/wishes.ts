/** The pictures in the bubbles: what somebody wishes for, inside the outline of the cloud. */
import { Part } from '../../display';
import { at, book, each, leaf, motion, move, type Page, part, shape } from '../core';
import { rubbingHand } from './hands';

const wishCloud = leaf('hintshapecopy', '_105', at(-1.3, -12.1, 0.611, { mirror: true }));
/** The same cloud from a finer picture. */
export const fineWishCloud = leaf('hintshapecopy2', '_580', at(-1.3, -9.6, 0.406, { mirror: true }));

/** Just inside the contour of the cloud. */
const inside = shape(
  'M33 97C17 101 4 88 9 73C0 63 3 47 14 43C10 26 26 13 41 18C50 4 74 2 84 11C97 1 121 4 127 17C143 13 158 26 152 42C164 49 166 66 155 74C160 90 146 101 131 96C121 106 100 106 90 98C78 106 58 106 49 98C44 101 38 99 33 97Z',
  '#000',
  at(68, -53, 0.817, { pivot: [83, 52] }),
);

/** A book of wishes, a page for each. The middle of a picture is at (68, -53); the cloud is 124 wide and 78 high there. */
export const wishes = <const L extends string>(name: string, pages: Record<L, Page>, cloud = wishCloud) =>
  book(
    name,
    each(
      pages,
      (page: Page): Page =>
        each(page instanceof Part ? { picture: page } : (page ?? {}), (part) => part.inside(inside)),
    ),
    { behind: { cloud: part(cloud, at(67.5, -38.3, 0.729, { mirror: true, pivot: [-0.4, 0.4] })) } },
  );

/** An arch with an arrowhead at either end; its top is the origin. */
const BOTH_WAYS = 'M-40 11A65 65 0 0 1 40 11L44 5.5L49 24L32 21L36 15.5A59 59 0 0 0 -36 15.5L-32 21L-49 24L-44 5.5Z';
const toAndFro = move(
  [0, 62],
  [6, { turn: 26 }, 1],
  [12, { turn: 0 }, -1],
  [18, { turn: -26 }, 1],
  [25, { turn: 0 }, -1],
);

/** For a wish to be rubbed or stroked. Both arrowheads show in every frame, so that no glance takes it for a tap. */
export const rubbing = motion('Rubanimation', 25, {
  trail: shape(BOTH_WAYS, { fill: '#FF5C9A', stroke: '#A3245A', width: 1.5 }),
  hand: part(rubbingHand, at(0, 19, 1, { turn: -80 }), toAndFro),
});
