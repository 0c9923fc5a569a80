// The wordless voices: laughs, sobs, breath, babble. Each is a score for the vocoder, line by line
// "phone ms semitones dB [breath] [rough]"; what lips and tongue do besides is drawn over it.
import type { Sound } from './fx.js';
import type { cast } from './lines.js';
import { gulp, slurp, smack, sniff } from './mouth.js';

/**
 * voice() takes this or a spoken line. The `score` key tells them apart: with it, frames()
 * performs the score as written and never speaks a text, so the start is not trimmed as it is for
 * a line.
 */
export interface Vocal {
  who: keyof typeof cast;
  score: string;
  /**
   * The score is rendered three times in a row and the middle pass kept, so its end is heard
   * running into its beginning. An odd last frame is dropped.
   */
  loop?: boolean;
  /**
   * Called once, after the rendered voice has been copied into the sound: copying later would
   * overwrite what is drawn here. Its times count from the start of the score, so whoever changes
   * a duration there must move them too.
   */
  mouth?: (s: Sound) => void;
}

/** No two calls of a laugh last equally long. */
const UNEVEN = [1, 0.92, 1.05, 0.97, 1.06, 1];

/** A laugh: one call for each of the pitches "semitones[@dB]", breath first, then a voice that hops up and falls. */
const laugh = (vowels: string, pitches: string, breath: number, voice: number) =>
  pitches
    .split(' ')
    .map((item, i) => {
      // "11@1" gives high 11 and db 1; a plain "8" leaves db at 0.
      const [high, db = 0] = item.split('@').map(Number);
      // The vowels start over when they run out: "ae ae eh" over six pitches gives ae ae eh ae ae
      // eh.
      const vowel = vowels.split(' ')[i % vowels.split(' ').length];
      // Only the voiced part varies, the breath keeps its length. With a voice of 125 the third
      // call lasts 131.25 ms; a seventh call takes the first factor again.
      const ms = voice * UNEVEN[i % UNEVEN.length];
      // The leading line break keeps the calls apart, as they are joined with nothing between.
      // Pitch 8 at 0 dB with a voice of 125 rises from 7 to 9 in 43.75 ms, then falls from 9 to 6
      // in 81.25 ms; the second part starts at the pitch and level where the first ends.
      return `
        ${vowel} ${breath} - ${db - 14}>${db - 6}
        ${vowel} ${ms * 0.35} ${high - 1}>${high + 1} ${db - 4}>${db} 0.3
        ${vowel} ${ms * 0.65} ${high + 1}>${high - 2} ${db}>${db - 13} 0.25`;
    })
    .join('');

export const vocals: Record<string, Vocal> = {
  // Velka
  laughSound: {
    who: 'velka',
    loop: true,
    score: `${laugh('ae ae eh', '8 11@1 10 11 8@-1 5@-3', 100, 125)}
      ih 40 - -60>-14
      ih 150 - -14>-9
      ih 60 11>15 -22>-14 0.6
      ae 240 - -12>-18`,
  },
  watchSound: {
    who: 'velka',
    score: `
      m 80 0>1 -18>-3
      m 300 1>3 0
      m 280 3>9 0>-3
      m 70 9 -3>-24`,
  },
  tensedSound: {
    who: 'velka',
    score: `
      m 90 1>4 -14>-2
      m 260 4>7 0
      m 170 7>3 0>-9
      rest 70
      m 100 3>6 -9>-3 0.2
      eh 170 6>5 -3 0.25
      eh 180 5>1 -3>-16 0.3`,
  },
  /** Two heaves, one each 20 frames: two small sniffs in, a soft low moan out. */
  sobbingSound: {
    who: 'velka',
    loop: true,
    score: [0, -1]
      .map(
        (low) => `
      rest 240
      m 70 ${low + 1}>${low + 3} -16>-6 0.4
      ax 160 ${low + 3}>${low + 1} -3>-8 0.45
      ax 50 ${low + 1}>${low} -14>-20 0.5
      ax 120 ${low + 1}>${low - 2} -8>-16 0.5
      ax 195 - -20>-40`,
      )
      .join(''),
    mouth: (s) => {
      // One heave lasts 240 + 70 + 160 + 50 + 120 + 195 = 835 ms, so the second begins there.
      for (const at of [0, 835]) {
        sniff(s, at + 20, 70, 0.16);
        // Both sniffs, at 20 to 90 and 110 to 210 ms, fit into the rest of 240 ms that opens each
        // heave.
        sniff(s, at + 110, 100, 0.22);
      }
    },
  },
  sleepSound: {
    who: 'velka',
    loop: true,
    score: `
      ih 150 - -40>-16
      ih 650 - -16>-8
      ih 200 - -8>-40
      ax 250 - -40>-4
      ax 450 - -4>-5
      ax 600 - -5>-24
      ax 200 - -24>-50
      rest 500`,
  },
  yawnSound: {
    who: 'velka',
    score: `
      aa 340 - -30>-10
      ah 100 1>4 -12>-3 0.4
      aa 300 4>7 0 0.3
      aa 300 7>1 0>-5 0.3
      ow 200 1>-4 -5>-14 0.45
      m 90 -4>-6 -14>-26`,
    // The closing m runs from 1240 to 1330 ms, so the lips smack in the midst of it.
    mouth: (s) => smack(s, 1290, 0.12),
  },
  kissSound: {
    who: 'velka',
    score: `
      m 130 2>4 -12>-3
      w 50 4>6 -3>-1
      aa 120 6>7 0 0.2
      aa 150 7>3 0>-16 0.35`,
    // At 130 ms the m ends and the w begins: the click falls where the lips open.
    mouth: (s) => smack(s, 130, 0.6),
  },

  // Grandpa
  grandpaLaugh: {
    who: 'grandpa',
    score: `ow 150 - -26>-14 ${laugh('ow', '4 6@1 5 4@-1 3@-2 1@-4 0@-7', 130, 170)}`,
  },

  // Matt
  mattLaugh: {
    who: 'matt',
    score: `
      eh 160 - -24>-12
      ${laugh('ae eh', '3 6 8@1 7 6 4@-2 3@-4 1@-7', 85, 110)}
      ih 80 - -26>-10
      ih 70 9>15 -20>-11 0.6
      eh 50 - -14>-20
      ${laugh('ae eh', '7@-1 10 9 7@-2 5@-5 2@-9', 80, 100)}`,
  },
  mattShortLaugh: { who: 'matt', score: laugh('ae eh', '5 9@1 8 5@-3 2@-7', 85, 105) },
  mattCry: {
    who: 'matt',
    loop: true,
    score: `
      ih 140 - -26>-13
      ae 120 -2>3 -10>-1 0.2 0.1
      ae 500 3>5 0>0 0.15 0.35
      eh 340 5>0 0>-7 0.2 0.2
      ax 90 0>-4 -9>-22 0.3
      ih 160 - -24>-12
      ae 100 0>4 -9>0 0.2 0.1
      ae 340 4>6 0>0 0.15 0.4
      eh 260 6>1 0>-8 0.2 0.2
      ax 75 1>-3 -10>-24 0.3
      eh 100 - -26>-16
      ae 200 1>3 -6>-3 0.3 0.1
      ax 75 3>-3 -6>-24 0.5`,
  },
  mattSob: {
    who: 'matt',
    loop: true,
    score: [0, -1]
      .map(
        (low) => `
      ih 70 - -26>-12
      rest 40
      ih 90 - -24>-11
      eh 70 ${low}>${low + 3} -12>-2 0.3
      eh 240 ${low + 3}>${low + 1} -1>-6 0.35 0.15
      ax 120 ${low + 1}>${low - 3} -6>-20 0.4
      rest 205`,
      )
      .join(''),
  },
  mattTense: {
    who: 'matt',
    score: `
      m 120 1>4 -16>-4
      m 160 4>2 -4>-8 0.2
      m 140 2>5 -8>-2 0.2
      eh 280 5>3 -1>-4 0.3 0.1
      eh 200 3>-1 -4>-20 0.4`,
  },
  shockSound: {
    who: 'matt',
    score: `
      ah 200 - -24>2
      ah 40 - 2>-14
      ah 50 3>8 -10>0 0.3
      ah 130 8>9 0>-1 0.25
      ah 100 9>4 -1>-18 0.5`,
  },
  /** "Uh-uh!", twice: two short calls cut off in the throat, the second lower. */
  mattShocked: {
    who: 'matt',
    score: [0, 1]
      .map(
        (up) => `
      ah 30 ${up + 4}>${up + 6} -12>0
      ah 130 ${up + 6}>${up + 5} 0>-2 0.15 0.1
      rest 100
      ah 30 ${up}>${up + 2} -10>1
      ah 200 ${up + 2}>${up - 3} 1>-12 0.2 0.15
      rest ${up ? 50 : 220}`,
      )
      .join(''),
  },
  mattMoving: {
    who: 'matt',
    score: `
      ah 30 0>2 -14>-3
      ah 130 2>4 -2>-9 0.2 0.3
      ah 120 - -20>-30
      ah 30 1>3 -12>-2
      ah 140 3>6 -1>-9 0.2 0.3
      ah 140 - -18>-30
      iy 60 6>10 -12>-2 0.2
      iy 260 10>13 0>-1 0.2
      iy 140 13>8 -1>-14 0.3
      ih 220 - -24>-12
      m 80 1>2 -12>-4
      eh 120 2>5 -2>-3 0.2 0.3
      eh 110 5>1 -3>-14 0.2 0.3
      ah 140 - -20>-30
      eh 40 3>5 -12>-1
      eh 140 5>8 0>-8 0.2 0.2
      ah 130 - -18>-30
      iy 60 7>11 -12>-2 0.2
      iy 320 11>14 0>-2 0.2
      ae 260 14>6 -1>-16 0.3`,
  },
  matttSlurp: {
    who: 'matt',
    score: `
      rest 380
      m 70 1>3 -18>-8
      m 125 3>5 -7
      m 70 5>2 -8>-24`,
    mouth: (s) => {
      slurp(s, 10, 300, 0.7);
      // Its last noise ends at 380 ms, just as the rest does and the hum sets in.
      smack(s, 340, 0.6);
    },
  },
  /** Three gulps and a contented hum, again and again. */
  mattDrinkingMilk: {
    who: 'matt',
    score: Array.from({ length: 13 }, (_, i) =>
      i % 4 < 3
        ? 'rest 615'
        : `
      m 60 0>1 -20>-9
      m 300 1>${i % 8 === 3 ? 4 : 2} -8
      m 200 3>0 -8>-22
      rest 55`,
    ).join('\n'),
    mouth: (s) => {
      // The same 13 slots of 615 ms as in the score; a hum fills its slot too, with 60 + 300 + 200
      // + 55.
      for (let i = 0; i < 13; i++) {
        // Slots 3, 7 and 11 hold the hums. This test must match the one in the score, or gulps
        // would sound over them.
        if (i % 4 === 3) continue;
        slurp(s, 615 * i + 20, 260, 0.28);
        smack(s, 615 * i + 300, 0.15);
        // Within a slot the slurp takes 20 to 280 ms, the smack 300 to 340 and the gulp 360 to
        // 430, which leaves a short silence before the next.
        gulp(s, 615 * i + 360, 0.55);
      }
    },
  },
};
