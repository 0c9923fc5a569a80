/*
 * Compares the list of sound ids with the files on disk, so that a missing clip, a leftover file
 * or too much weight is noticed.
 */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { expect, test } from 'vitest';
import { SOUND_IDS, soundFile } from '../../library/core/sounds';

const SITE = new URL('../../www/', import.meta.url);

test('the folder holds the file of every clip and nothing else', () => {
  const files = readdirSync(new URL('sounds/', SITE)).map((name) => `sounds/${name}`);
  // Both lists are sorted because neither the folder nor the ids promise a common order.
  expect(files.sort()).toEqual([...SOUND_IDS.map(soundFile), 'sounds/loops.json'].sort());
});

test('loops are clips of the game', () => {
  const loops = JSON.parse(readFileSync(new URL('sounds/loops.json', SITE), 'utf8'));
  expect(SOUND_IDS).toEqual(expect.arrayContaining(Object.keys(loops)));
});

test('all sounds together load quickly: 6 MB at most', () => {
  const bytes = SOUND_IDS.reduce((sum, id) => sum + statSync(new URL(soundFile(id), SITE)).size, 0);
  expect(bytes).toBeLessThanOrEqual(6_000_000);
});
