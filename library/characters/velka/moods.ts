/** The sounds of Velka's moods. Each pose lets only its own go on when she changes to it. */
import { hush } from '../../core';

const moods = ['watchSND', 'tensedSND', 'sobbingSND', 'crySND', 'clapSND', 'laughSND'] as const;

/** The script of a pose: stops the sounds of all moods but the one that it shows. */
export const onlySound = (own?: (typeof moods)[number]) => hush(...moods.filter((mood) => mood !== own));

/** These scripts for all pages of a book. A page's label tells its mood: `tense1` lets the tense sound go on. */
export const moodSounds = (pages: object) =>
  Object.fromEntries(
    Object.keys(pages).map((label) => {
      const mood = /watch|tense|sobbing|clap|laugh/.exec(label.toLowerCase())?.[0];
      return [label, onlySound(moods.find((holder) => mood && holder.startsWith(mood)))];
    }),
  );
