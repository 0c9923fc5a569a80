/** Words that fly up from the children when they cheer. */
import { at, type Clip, type Parts, part, type Sym, still, text } from '../core';

/** Letters that grow along the word, each leaning its own way, their feet level. */
const cheer = (name: string, word: string, start: number, [smallest, largest]: [number, number]) => {
  const letters: Parts = {};
  let x = start;
  [...word].forEach((letter, i) => {
    const size = smallest + ((largest - smallest) * i) / (word.length - 1);
    const width = size * ({ '!': 0.36, W: 0.88 }[letter] ?? 0.69);
    const look = { size, colour: '#0066CC', edge: { colour: '#FFFFFF', width: 7 } };
    letters[`letter${i}`] = text(letter, look, at(x + width / 2, 14 - 0.3 * size, 1, { turn: i % 2 ? 6 : -6 }));
    x += width;
  });
  return still(name, letters);
};

export const yeahCheer = cheer('Symbol5yeee', 'YEAH', -62, [46, 76]);
export const hurrayCheer = cheer('Symbol5copy', 'HURRAY!', -120, [46, 78]);
export const wowCheer = cheer('Symbol5copy3', 'WOW!', -88, [56, 74]);

interface Flight {
  /** The frames of the pose: when it sets out, after the leap, after drifting on, when it has faded. */
  frames: readonly [start: number, leap: number, drift: number, end: number];
  /** Where it is at these frames. */
  way: readonly (readonly [x: number, y: number])[];
  /** Its size after the leap. */
  scale?: number;
  turn?: number;
  mirror?: boolean;
}

/** The word springs up beside her, drifts away growing, and fades. */
export const flyingUp = (word: Sym<Clip>, { frames, way, scale = 0.9, turn = 26, mirror = false }: Flight) => {
  const [start, leap, drift, end] = frames;
  const [from, ...to] = way.map(([x, y]) => ({ x, y }));
  return part(word, { ...from!, scale: 0.2 * scale, turn, mirror, alpha: 0 })
    .readable()
    .on(start, end)
    .keys(
      [start, {}],
      [leap, { ...to[0], scale, alpha: 1 }],
      [drift, { ...to[1], scale: 1.1 * scale }],
      [end, { ...to[2], scale: 1.16 * scale, alpha: 0 }],
    );
};
