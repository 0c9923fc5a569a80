/** The book in which a scene holds Velka's poses. Each lets only the sound of its own mood go on. */
import { at, book, each, hush, type Page, type Part, type Parts, part, type Sym } from '../../core';

const HOLDERS = ['watchSND', 'tensedSND', 'sobbingSND', 'crySND', 'clapSND', 'laughSND'] as const;

function hushOthers(label: string) {
  const mood = /watch|tense|sobbing|clap|laugh/.exec(label.toLowerCase())?.[0];
  return hush(...HOLDERS.filter((holder) => !(mood && holder.startsWith(mood))));
}

/**
 * A book of her poses. A page's label tells its mood: `tense1` lets the tense sound go on and stops the others, `normal`
 * stops them all. So does `blank`: whoever has been picked up sobs no more.
 */
export const moodBook = <
  P extends Record<string, Page>,
  F extends Parts = Record<never, Part>,
  B extends Parts = Record<never, Part>,
>(
  name: string,
  pages: P,
  parts: { front?: F; behind?: B } = {},
) => book(name, pages, { ...parts, scripts: each(pages, (_, label) => hushOthers(label)) });

/** Where most books have her poses. */
export const POSE_PLACE = at(-2.4, -55.2);
export const onPage = (pose: Sym) => part(pose, POSE_PLACE);
