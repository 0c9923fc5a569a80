// A spoken line or a wordless vocal becomes sound.
import { peak, SR } from './dsp.js';
import { Sound } from './fx.js';
import { cast, type Line } from './lines.js';
import { middlePass } from './loop.js';
import { steadyPhones, track } from './say.js';
import type { Vocal } from './vocals.js';
import { blend, type Frame, type Phones, perform, render, STEP, speak } from './vocoder.js';

let phones: Phones | undefined;

/** A hum through closed lips is lost on a small speaker: here they stand a little open. */
function hummable(all: Phones): Phones {
  return new Map(all).set('m', blend(all.get('m')!, all.get('ax')!, 0.35));
}

function frames(part: Line | Vocal): Frame[] {
  const who = cast[part.who];
  if ('score' in part) {
    phones ??= hummable(steadyPhones());
    return perform(phones, who, part.score);
  }
  const said = speak(track(part.text, part.words), { ...who, ...(part.rate && { rate: part.rate }) }, part.tune);
  if (part.whisper) for (const frame of said) Object.assign(frame, { whisper: frame.hz > 0, hz: 0 });
  if (!part.loop) return said;
  const voiced = (frame: Frame) => frame.hz > 0;
  return said.slice(said.findIndex(voiced), said.findLastIndex(voiced) + 1);
}

export function voice(part: Line | Vocal): Sound {
  const who = cast[part.who];
  const all = frames(part);
  let wave: Float32Array;
  if (part.loop) {
    all.length -= all.length % 2; // whole hundredths of a second: exact at 44.1 and 48 kHz
    wave = middlePass(render([...all, ...all, ...all], who), all.length * STEP);
  } else {
    wave = render(all, who);
    // the word comes at once; a wordless vocal sets its own beginning
    const floor = peak(wave) / 300;
    if ('text' in part) wave = wave.subarray(Math.max(0, wave.findIndex((y) => Math.abs(y) > floor) - 90));
  }
  const sound = new Sound((wave.length * 1000) / SR, 1, part.loop);
  sound.out.set(wave);
  if ('mouth' in part) part.mouth?.(sound);
  return sound;
}
