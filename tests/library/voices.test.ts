import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { Clip, Picture, symbols, TICKS_A_SECOND } from '../../display';
import { connect } from '../../library/core';
import { type SoundId, soundFile } from '../../library/core/sounds';
import { HEARD } from '../../library/text/voices';
import { shown } from '../support/shown';

/** How long a sound lasts, by its file's own account, in ticks. */
function lasts(id: SoundId) {
  const file = readFileSync(new URL(`../../www/${soundFile(id)}`, import.meta.url));
  // A file carries one of the two marks; the missing one gives -1, so the larger index is the one
  // found.
  const info = Math.max(file.indexOf('Info'), file.indexOf('Xing'));
  const padding = file.readUIntBE(info + 141, 3);
  // A frame holds 1152 samples. The three bytes of padding are two numbers of 12 bits, the silence
  // added at the start and at the end, and neither belongs to the sound.
  const samples = file.readUInt32BE(info + 8) * 1152 - (padding >> 12) - (padding & 0xfff);
  return (samples / 44_100) * TICKS_A_SECOND;
}

/** The pictures of a pose's mouth. */
const mouthOf = (pose: Clip) =>
  pose.symbol.tracks
    .flatMap(({ name }, i) => (/mouth/i.test(name) && pose.part(i).present ? [pose.part(i)] : []))
    .flatMap((mouth) => (mouth instanceof Clip ? [...mouth.all()] : [mouth]))
    .flatMap((node) => (node instanceof Picture ? [node.id] : []))
    .join();

test('every mouth opens with the voice, moves as long as that is heard, and rests when it has ended', async () => {
  for (const load of Object.values(import.meta.glob('../../library/**/*.ts'))) await load();
  const said = new Set<string>();
  const faults: string[] = [];
  for (const symbol of [...symbols.values()].filter(({ scripts }) => scripts.length)) {
    let [now, from, to] = [0, -1, -1];
    connect({
      play(id) {
        if (id !== 'velkaTalk' && !(id in HEARD)) return;
        said.add(id);
        // The chatter loops, so its end stays open until its holder is stopped.
        [from, to] = [now, id === 'velkaTalk' ? Infinity : now + lasts(id)];
      },
      stop(...holders) {
        if (holders.includes('velkaTalkSND')) to = Math.min(to, now);
      },
    });
    const { clip, tick } = shown(symbol.create());
    const mouths = [mouthOf(clip)];
    for (now = 1; now < symbol.frames; now++) {
      tick();
      mouths.push(mouthOf(clip));
    }
    // No voice was heard, so there is nothing to compare.
    if (from < 0) continue;

    // The mouth on the last frame counts as the one at rest, and a frame with different pictures
    // counts as open.
    const open = mouths.flatMap((mouth, frame) => (mouth === mouths.at(-1) ? [] : [frame]));
    const shutFor = Math.max(...open.map((frame, i) => frame - (open[i - 1] ?? frame)));
    // A mouth that does not open at all leaves both at Infinity and so ends up among the faults.
    const [first = Infinity, last = Infinity] = [open[0], open.at(-1)];
    // a fifth of a second is not seen
    if (Math.abs(first - from) > 4 || first > from + 1 || last > to + 5 || last < to - 9 || shutFor > 9)
      faults.push(`${symbol.name}: heard ${from} to ${to.toFixed(1)}, open ${first} to ${last}, shut for ${shutFor}`);
  }
  connect({});
  expect(faults).toEqual([]);
  // Every voice in HEARD must have been spoken by some pose, or the check above would pass over it
  // unnoticed.
  expect([...said].sort()).toEqual(['velkaTalk', ...Object.keys(HEARD)].sort());
});
