/*
 * Writes the named effects, or all, unmastered into the given folder.
 */
import { writeWav } from './dsp.js';
import { effects } from './effects.js';
const [dir, ...want] = process.argv.slice(2);
for (const id of want.length ? want : Object.keys(effects)) writeWav(`${dir}/${id}.wav`, [effects[id]().out]);
