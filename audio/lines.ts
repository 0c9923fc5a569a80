// Who speaks, and every spoken line.
import type { Character } from './vocoder.js';

/**
 * `satisfies` checks each voice against Character yet keeps the five names as literal keys.
 * `Line.who` is built from those keys, so a line for an unknown speaker does not compile;
 * annotating this as a Record<string, Character> would let any string through.
 */
export const cast = {
  velka: { pitch: 285, tract: 1.22, lively: 0.6, breath: 0.1, jitter: 0.003 },
  grandpa: { pitch: 112, tract: 0.84, lively: 0.8, breath: 0.15, tremor: 0.2, jitter: 0.005, rate: 0.85, bright: 2.2 },
  matt: { pitch: 400, tract: 1.45, breath: 0.15, jitter: 0.005 },
  guard: { pitch: 98, tract: 0.8, lively: 1, breath: 0.1 },
  balloonMan: { pitch: 158, tract: 0.93, lively: 1, breath: 0.15 },
} satisfies Record<string, Character>;

export interface Line {
  who: keyof typeof cast;
  /**
   * The tune is counted against the vowels heard here, so a change of wording usually needs a new
   * tune. "Good morning grandpa." has five vowels and five items: in `0 4*1.1 1 5*1.1 -2*1.2` the
   * second vowel lies 4 semitones up and lasts 1.1 times as long, and the last falls 2 below rest.
   * An invented word must be spelled as its key in `words`: `d eh 1 b aa 0` is two syllables, the
   * first stressed.
   */
  text: string;
  /** one item for each vowel: semitones above the resting pitch[*length][@dB] */
  tune: string;
  /**
   * Grandpa has a rate in the cast as well, 0.85, so after a change there listen again to his
   * lines that set their own.
   */
  rate?: number;
  whisper?: boolean;
  loop?: boolean;
  /** invented words: syllables in the voice's phones, 1 = stressed */
  words?: Record<string, string>;
}

/**
 * The keys are clip ids, and the build looks here before it tries vocals, effects and scores. They
 * are plain strings to the compiler, so renaming one here alone, even an oddly spelt one such as
 * geandpaYeah, is not caught: the lookup misses and the build ends up searching for a score of
 * that name.
 */
export const lines: Record<string, Line> = {
  hGoodMorning: { who: 'velka', text: 'Good morning grandpa.', tune: '0 4*1.1 1 5*1.1 -2*1.2' },
  wowSound: { who: 'velka', text: 'Wow! My favorite sandwich.', tune: '7*1.6 1 5 2 2 4 -1*1.2' },
  hurraySound: { who: 'velka', text: 'Hurray!', tune: '2 9*1.7' },
  velkaHurrayIwon: { who: 'velka', text: 'Hurray! I won.', tune: '2 8*1.5 4 7*1.5' },
  velkaTasty: { who: 'velka', text: "It's so tasty and crunchy.", tune: '1 4*1.3 6*1.2 2 1 5 0*1.2' },
  velkaLetstryoncemore: { who: 'velka', text: "Let's try once more.", tune: '1 5 3 6*1.2' },
  velkaNiceTry: { who: 'velka', text: 'Nice try.', tune: '4*1.2 0*1.3' },
  velkaOhNo: { who: 'velka', text: 'Oh no.', tune: '3*1.9 -3*2' },
  thankYou: { who: 'velka', text: 'Thank you.', tune: '2*1.2 6*1.4' },
  yeh: { who: 'velka', text: 'Yeah!', tune: '7*3' },
  yummy: { who: 'velka', text: "It's yummy.", tune: '1 7*1.5 2*1.6' },
  focus: { who: 'velka', text: 'Focus.', tune: '0*1.3 0', whisper: true },
  byeSound: { who: 'velka', text: 'Bye bye!', tune: '4*1.2 7*1.7' },
  grandpaGoodMorning: { who: 'grandpa', text: 'Good morning Velka.', tune: '0*1.6 4*2 1*1.6 5*2.1 -3*2.2' },
  grandpaGetReadyQuickly: {
    who: 'grandpa',
    text: 'Get ready quickly. We are going to visit Fesko Reza today.',
    tune: '1 4 1 5 0 1 0 3 0 0 3 0 4 0 4 0 0 -3*1.3',
  },
  grandpaHowmanyballons: {
    who: 'grandpa',
    text: 'How many balloons did my granddaughter buy?',
    tune: '3 2 0 0 4*1.2 0 0 4 1 0 5*1.3',
  },
  grandpaLetseat: { who: 'grandpa', text: "Let's eat something.", tune: '1 4*1.2 1 -2*1.2' },
  grandpaLetsEatsomething: { who: 'grandpa', text: "Let's have our meal.", tune: '1 2 0 3*1.2' },
  grandpaLetseewhatprizeyouget: { who: 'grandpa', text: "Let's see what prize you get.", tune: '0 2 1 5*1.2 1 2' },
  grandpaLetsExplore: { who: 'grandpa', text: "Let's explore Fesko Reza.", tune: '0 1 5*1.2 3 0 3 -3*1.2' },
  grandpaLetsGoNow: { who: 'grandpa', text: "Let's go now.", tune: '0 4*1.2 0*1.1', rate: 0.95 },
  grandpaOhComeOn: { who: 'grandpa', text: 'Oh, come on.', tune: '3 0 5', rate: 1.15 },
  geandpaYeah: { who: 'grandpa', text: 'Yeah!', tune: '7*3.3' },
  grandpaYes: { who: 'grandpa', text: 'Yes.', tune: '2', rate: 1.1 },
  guardWelcomeToFesko: { who: 'guard', text: 'Welcome to Fesko Reza.', tune: '4 1 0 5 2 3 -2*1.2' },
  manTwo: { who: 'balloonMan', text: 'Two.', tune: '2*1.2', rate: 0.7 },
  mattWow: { who: 'matt', text: 'Wow!', tune: '4*1.8' },
  mattExpression: { who: 'matt', text: 'mamama', tune: '1 5 2*1.3', words: { mamama: 'm aa 1 m aa 0 m aa 0' } },
  mattSmallTalk: {
    who: 'matt',
    text: 'dehba dadee',
    tune: '3*1.3 7*1.9 2*1.2 8*2',
    rate: 0.9,
    words: { dehba: 'd eh 1 b aa 0', dadee: 'd ah 0 d iy 1' },
  },
  /** No words: the same murmur lies under many written lines and may be cut anywhere. */
  velkaTalk: {
    who: 'velka',
    loop: true,
    text: 'badeelo nimaba keedolah tamoolee banokeela',
    tune: '0 4 1 2 5 0 6 3 1 -1 3 0 2 5 -2',
    words: {
      badeelo: 'b aa 0 d iy 1 l ow 0',
      nimaba: 'n iy 0 m aa 1 b ax 0',
      keedolah: 'k iy 1 d ow 0 l aa 0',
      tamoolee: 't ax 0 m uw 1 l iy 0',
      banokeela: 'b aa 0 n ow 0 k iy 1 l ax 0',
    },
  },
};
