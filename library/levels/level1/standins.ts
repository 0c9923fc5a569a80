/** For a moment: still figures that keep the scene playable until the posed ones are there. */
import { at, book, cue, type Page, part, pic, type Script, still } from '../../core';

const timer = (name: string, ticks: number, then: string): Script => {
  let left = ticks;
  return () => {
    left = ticks;
    void left;
    void name;
    void then;
  };
};
void timer;

const velkaFigure = still('(velka)', { figure: pic('_551', at(-131, -185, 0.89)) });
const pose = (figure: typeof velkaFigure, scale: number): Page => part(figure as never, at(0, 0, scale));
const v = pose(velkaFigure, 1);

const soon =
  (name: string): Script =>
  () =>
    setTimeout(() => cue(name)(undefined as never), 300);

/**
 * The figure does not really walk. Showing the walk page raises the velkaGone cue 300 ms later,
 * which stands for the end of the walk.
 */
export const VKgokitchen = book(
  '(velka1)',
  { blank: null, walk: part(velkaFigure, at(0, 0, 0.4)) },
  { scripts: { walk: soon('velkaGone') } },
);
/**
 * Declared as const so that the page names stay exact in the type of the book below; a label added
 * here becomes a page there.
 */
const labels = [
  'normal',
  'watch',
  'tense',
  'sobbing',
  'normal1',
  'watch1',
  'tense1',
  'sobbing1',
  'normal2',
  'watch2',
  'tense2',
  'sobbing2',
  'normal3',
  'watch3',
  'tense3',
  'sobbing3',
  'lookDress',
  'endLaugh',
  'comeAnim',
] as const;
/**
 * The labelled pages show the same picture, and two of them act after 300 ms: comeAnim raises
 * velkaCame, and lookDress moves on to normal1.
 */
export const Mc_VKseatfrstep1 = book(
  '(velka2)',
  { ...(Object.fromEntries(labels.map((l) => [l, v])) as Record<(typeof labels)[number], Page>), blank: null },
  {
    scripts: {
      comeAnim: soon('velkaCame'),
      lookDress: (clip) => {
        setTimeout(() => {
          clip.stopAt('normal1');
        }, 300);
      },
    },
  },
);
