/*
 * Shows the instructions on a board, with a laughing Velka who sits beside it and points. Her pose
 * is put together first and then set into the screen at about half size. Parts named earlier lie
 * in front, so the background comes last.
 */
import { arm } from '../characters/velka/arms';
import { frontArms, frontShadow } from '../characters/velka/front-body';
import { laughingEyes, mouth } from '../characters/velka/front-face';
import { frontGestures, frontPose, outfits } from '../characters/velka/front-poses';
import { at, part, pic, still, text } from '../core';
import { HEADING, WORDING } from '../text/instructions';
import { backButton } from '../widgets/buttons';
import { links } from '../widgets/links';

const WORDS = [
  'Help Velka, Grandpa and little Matt to enjoy their day',
  'out at the fair. Tap a character or a thing to pick it up,',
  'then tap the place where it has to go to put it down.',
  'A bubble shows you what each of them would like next',
  'and a pointing hand shows you the right place to tap.',
  'Rub softly with your finger to wake somebody up, and',
  'do not let them wait for too long, or they will be sad!',
  'Visit all six stalls at the fair to finish the happy day.',
];

/** Page 1 of her hands is empty: the pointing one is laid on the arm. */
const pointing = { upper: 58, fore: 112, hand: 118, page: 1 };
/**
 * The same `pointing` goes into this arm and into the right arm of the guide, so the separate hand
 * picture, placed through `turningGrip`, keeps to the angles of the drawn arm.
 */
const { turningGrip } = arm(frontArms.right, [[0, pointing]]);

/** Velka sits on a drum beside the board, and points at it. */
const guide = frontPose('howToVelka', {
  frames: 1,
  wears: outfits.seated,
  eyes: laughingEyes,
  mouth: mouth.laugh,
  left: frontGestures.inLap,
  right: pointing,
  front: { pointingHand: pic('_604', at(-16, -28, 1.2), turningGrip) },
  behind: { drum: pic('howToDrum', at(-96, 142, [1, 0.86])), shadow: part(frontShadow, at(0, 236, [3.6, 2.8])) },
});

/**
 * The words are centred on their point: eight rows 26.4 apart put the first at 308 - 3.5 * 26.4 =
 * 215.6 and the last at 400.4. One more row would push the first up by 13.2.
 */
export const InstructionScreen = still('InstructionScreen', {
  ...links,
  BtnBack: part(backButton, at(706.1, 137.3, 1, { pivot: [61.9, 61.5] })),
  velka: part(guide, at(68, 254, 0.494)),
  heading: text('Instructions', { size: 30, colour: HEADING }, at(400, 170)),
  words: text(WORDS.join('\n'), { size: 18.5, leading: 26.4 / 18.5, colour: WORDING }, at(400, 308)),
  panel: pic('_562', at(91.9, 107.4, 0.95)),
  background: pic('Bitmap39', at(-8.2, -17.7)),
});
