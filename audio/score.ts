// Reads a score, a text like this one:
//
//   tempo 96                    quarters a minute; also: metre 3/4, swing 0.6 (share of the first eighth), once (no loop)
//   inst flute program=74       General MIDI's number, from 1; drum=38 beats one drum (see Part for the other settings)
//   section A                   a second "section A2 like A" writes only what differs
//   chords F | Dm | Gm C7 | F   bars, each divided evenly; "F *4" stands for four bars
//   flute  A4:2 C5 F5:3 | ...   notes with their length in eighths, 1 if not written; r rests
//   oboe   as flute -12         doubles a line of the section, here an octave lower
//   guitar pattern x.ux.u       follows the chords with one sign an eighth, and begins anew after its last bar:
//                               X x o  the chord loud, normal, soft; u upwards, h held
//                               1 2 3  its notes from below; r t f  its bass, third, fifth; .  nothing
//   play A B A2
import { Chord, Note } from 'tonal';

/** `at` and `length` count eighths from the beginning, `pitch` and `velocity` are those of MIDI. */
export interface Tone {
  at: number;
  length: number;
  pitch: number;
  velocity: number;
}

export interface Part {
  program: number;
  bank: number;
  /** which drum, for a part that only beats one */
  drum?: number;
  /** loudness against the leading part, in LU */
  level: number;
  /** -1 is left, 1 is right */
  pan: number;
  /** lowest note of its chords */
  low: number;
  /** share of each note's length that is played: 0.5 is staccato */
  hold: number;
  /** depth of the vibrato on long notes; a part that sings also gets louder as it rises */
  sing: number;
  /** ms by which a slow speaker starts ahead of the beat */
  early: number;
  tones: Tone[];
}

export interface Score {
  /** quarters a minute */
  tempo: number;
  /** share of a quarter that its first eighth takes */
  swing: number;
  /** played once and left to ring; otherwise it is a loop */
  once: boolean;
  metre: Metre;
  parts: Map<string, Part>;
  /** the whole length */
  eighths: number;
  seconds: number;
}

interface Section {
  chords: string[][];
  lines: Map<string, string[]>;
}

/** All in eighths. A quick waltz has one beat in a bar. */
const METRES = {
  '4/4': { bar: 8, stress: 4, beat: 2 },
  '3/4': { bar: 6, stress: 6, beat: 6 },
  '6/8': { bar: 6, stress: 3, beat: 3 },
};
type Metre = (typeof METRES)['4/4'];

const VELOCITY: Record<string, number> = { X: 112, o: 62, u: 72, h: 80, r: 96, t: 86, f: 86 };

function pitch(note: string): number {
  const midi = Note.midi(note);
  if (midi === null) throw new Error(`"${note}" is no note`);
  return midi;
}

function part(settings: string[]): Part {
  const set = Object.fromEntries(settings.map((setting) => setting.split('=')));
  const [program, bank = 0] = (set.program ?? '1').split('/');
  const number = (name: string, usual: number) => Number(set[name] ?? usual);
  return {
    program: program - 1,
    bank: Number(bank),
    drum: set.drum && Number(set.drum),
    level: number('level', 0),
    pan: number('pan', 0),
    low: pitch(set.low ?? 'C4'),
    hold: number('hold', 1),
    sing: number('sing', 0),
    early: number('early', 0),
    tones: [],
  };
}

const bars = (line: string) =>
  line.split('|').flatMap((bar) => {
    const [signs, times = 1] = bar.split('*');
    return Array<string>(Number(times)).fill(signs.trim());
  });

export function parse(text: string): Score {
  const score: Score = {
    tempo: 120,
    swing: 0.5,
    once: false,
    metre: METRES['4/4'],
    parts: new Map(),
    eighths: 0,
    seconds: 0,
  };
  const sections = new Map<string, Section>();
  let section: Section = { chords: [], lines: new Map() };
  let order: string[] = [];

  for (const line of text.split('\n').map((line) => line.trim())) {
    if (!line || line.startsWith('#')) continue;
    const [word, ...words] = line.split(/\s+/);
    const rest = line.slice(word.length).trim();
    if (word === 'tempo') score.tempo = Number(rest);
    else if (word === 'swing') score.swing = Number(rest);
    else if (word === 'once') score.once = true;
    else if (word === 'metre') score.metre = METRES[rest as keyof typeof METRES];
    else if (word === 'play') order = words;
    else if (word === 'inst') score.parts.set(words[0], part(words.slice(1)));
    else if (word === 'section') {
      const model = words[1] === 'like' ? sections.get(words[2]) : undefined;
      section = { chords: model?.chords ?? [], lines: new Map(model?.lines) };
      sections.set(words[0], section);
    } else if (word === 'chords') section.chords = bars(rest).map((bar) => bar.split(/\s+/));
    else if (!score.parts.has(word)) throw new Error(`"${word}" is no instrument`);
    else section.lines.set(word, bars(rest));
  }

  const { bar } = score.metre;
  for (const name of order) {
    const { chords, lines } = sections.get(name)!;
    for (const [who, own] of lines) {
      const part = score.parts.get(who)!;
      const [, model, semitones = 0] = /^as (\S+)(?: (\S+))?/.exec(own[0]) ?? [];
      const written = model ? lines.get(model)! : own;
      const repeated = written[0].startsWith('pattern');
      if (!repeated && written.length !== chords.length) throw new Error(`${name}, ${who}: ${written.length} bars`);
      chords.forEach((harmony, i) => {
        const start = score.eighths + i * bar;
        const signs = written[i % written.length].replace(/^pattern\s+/, '');
        const length = repeated
          ? accompany(part, signs, harmony, start, bar)
          : melody(part, signs, start, score.metre, Number(semitones));
        if (Math.abs(length - bar) > 1e-6) throw new Error(`${name}, ${who}, bar ${i + 1}: ${length} eighths`);
      });
    }
    score.eighths += chords.length * bar;
  }
  // a multiple of 1/300 s is a whole number of samples at 44.1 and at 48 kHz, as a loop needs
  score.seconds = Math.round(((score.eighths * 30) / score.tempo) * 300) / 300;
  score.tempo = (score.eighths * 30) / score.seconds;
  return score;
}

/** Adds a bar of written notes and returns its length. */
function melody({ tones, hold }: Part, signs: string, start: number, { stress }: Metre, semitones: number): number {
  let at = 0;
  for (const sign of signs.split(/\s+/)) {
    const [note, written = '1'] = sign.split(':');
    const length = Number(written);
    if (note !== 'r') {
      const velocity = 88 + (at % stress === 0 ? 10 : 0) + (length > 2 ? 6 : 0);
      tones.push({ at: start + at, length: length * 0.93 * hold, pitch: pitch(note) + semitones, velocity });
    }
    at += length;
  }
  return at;
}

/** Adds a bar of accompaniment, a sign for each eighth, and returns its length. */
function accompany(part: Part, signs: string, harmony: string[], start: number, bar: number): number {
  /** the lowest note of that name in the part's range */
  const inRange = (name: string) => part.low + ((Note.chroma(name) - part.low + 120) % 12);
  for (const { 0: sign, index } of signs.matchAll(/[^.]/g)) {
    const at = start + index;
    const velocity = VELOCITY[sign] ?? 90;
    if (part.drum) {
      part.tones.push({ at, length: 0.5, pitch: part.drum, velocity });
      continue;
    }
    const [name, bass] = harmony[Math.floor((index * harmony.length) / bar)].split('/');
    const { notes } = Chord.get(name);
    if (!notes.length) throw new Error(`"${name}" is no chord`);
    const chord = notes.map(inRange).sort((a, b) => a - b);
    const untilNext = signs.slice(index + 1).search(/[^.]|$/) + 1;
    const length = Math.max(0.6, untilNext - 0.2) * part.hold;
    const one = (pitch: number) => part.tones.push({ at, length, pitch, velocity });
    if (sign === 'r') one(inRange(bass ?? notes[0]));
    else if (sign === 't') one(inRange(notes[1]));
    else if (sign === 'f') one(inRange(notes[2]));
    else if (sign === 'h') chord.forEach(one);
    else if (/\d/.test(sign)) one(chord[(+sign - 1) % chord.length] + 12 * Math.floor((+sign - 1) / chord.length));
    else {
      const strum = sign === 'u' ? chord.reverse() : chord;
      strum.forEach((pitch, i) => {
        part.tones.push({ at: at + i * 0.05, length: Math.min(length, 1.6), pitch, velocity: velocity - 4 * i });
      });
    }
  }
  return signs.length;
}

/** Where two parts rub against each other on a beat, a semitone or a minor ninth apart. */
export function clashes({ parts, eighths, metre }: Score): string[] {
  const found: string[] = [];
  for (let beat = 0; beat < eighths; beat += metre.beat) {
    const heard = [...parts].flatMap(([who, { drum, tones }]) =>
      tones
        .filter(({ at, length }) => !drum && at <= beat + 0.3 && at + length > beat + 0.4)
        .map(({ pitch }) => ({ who, pitch })),
    );
    const where = `bar ${Math.floor(beat / metre.bar) + 1}, eighth ${(beat % metre.bar) + 1}`;
    for (const a of heard)
      for (const b of heard)
        if (a.who !== b.who && [1, 13].includes(b.pitch - a.pitch))
          found.push(`${where}: ${a.who} ${Note.fromMidi(a.pitch)}, ${b.who} ${Note.fromMidi(b.pitch)}`);
  }
  return found;
}
