// Renders clips into the game's folder: npm run build [-- id ...]
import { readFileSync, writeFileSync } from 'node:fs';
import { SOUND_IDS, type SoundId, soundFile } from '../library/core/sounds.js';
import { clips } from './clips.js';
import { effects } from './effects.js';
import { lines } from './lines.js';
import { master } from './master.js';
import { play } from './music.js';
import { parse } from './score.js';
import { vocals } from './vocals.js';
import { voice } from './voice.js';

const SITE = new URL('../www/', import.meta.url).pathname;
const TABLE = `${SITE}sounds/loops.json`;

/**
 * A voiced part wins over an effect of the same id. Only when neither exists is the score
 * music/<id>.txt read, so an id without any source fails here on the missing file. Voices and
 * effects give one channel; a score loops unless it is marked `once`.
 */
function render(id: SoundId): { channels: Float32Array[]; loop: boolean } {
  const part = lines[id] ?? vocals[id];
  const sound = part ? voice(part) : effects[id]?.();
  if (sound) return { channels: [sound.out], loop: sound.loop };
  const score = parse(readFileSync(new URL(`music/${id}.txt`, import.meta.url), 'utf8'));
  return { channels: play(score), loop: !score.once };
}

const wanted = process.argv.slice(2);
/**
 * Every name is checked before the first clip is rendered, so a typing error changes no file.
 */
const unknown = wanted.filter((id) => !(id in clips));
if (unknown.length) throw new Error(`no such clip: ${unknown.join(', ')}`);

// Clips are built in the order of SOUND_IDS, and an id given twice is built once.
for (const id of SOUND_IDS.filter((id) => !wanted.length || wanted.includes(id))) {
  const { channels, loop } = render(id);
  const made = master(channels, loop, clips[id], SITE + soundFile(id));
  // the player must know how long one pass of a loop is; whoever else builds at this moment keeps his entries
  const loops: Record<string, number> = JSON.parse(readFileSync(TABLE, 'utf8'));
  // A clip that has stopped looping must lose its old entry.
  delete loops[id];
  if (loop) loops[id] = Number(made.seconds.toFixed(6));
  // Ids that have left SOUND_IDS drop out here.
  const sorted = SOUND_IDS.filter((id) => id in loops).map((id) => [id, loops[id]]);
  writeFileSync(TABLE, `${JSON.stringify(Object.fromEntries(sorted), null, 2)}\n`);

  // One millisecond of excess is tolerated; beyond that the line is marked, but the build goes on.
  const late = made.seconds - clips[id].seconds > 0.001 ? `  LONGER THAN ${clips[id].seconds} s` : '';
  const figures = [
    `${made.seconds.toFixed(2)} s`,
    `${made.loudness.toFixed(1)} LUFS`,
    `peak ${made.peak.toFixed(1)} dB`,
    `${(made.bytes / 1000).toFixed(1)} kB`,
  ];
  console.log(id.padEnd(28), figures.map((text) => text.padStart(13)).join(''), late);
}
