/*
 * Checks the finished folder, whose path and size are injected under 'published', and the tools
 * that make and serve it. The tests of stamps don't touch that folder: they write into a temporary
 * room that is made anew before each test.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, expect, inject, test } from 'vitest';
import { filesIn, serveFolder, stampOf } from '../../tools/bundle';
import { stampNames } from '../../tools/publish';

const { folder, bytes } = inject('published');

test('what is published is the game and nothing else, within 11 MB', () => {
  // The bare dot between folder and file matches a slash as well as a backslash. A file that fits
  // no branch is listed in the failure by name.
  const ofTheGame =
    /^(index\.html|licences\.txt|failure-\w+\.js|js.((main|game|chunk)-\w+\.js|page-\w+\.css|[\w-]+\.(ttf|woff))|(images|sounds).\w+\.(webp|mp3)|page.\w+-\w+\.(png|webp))$/;
  expect(filesIn(folder).filter((file) => !ofTheGame.test(file))).toEqual([]);
  expect(bytes).toBeLessThanOrEqual(11e6);
});

test('the work of others is published with its notices', () => {
  const notices = readFileSync(join(folder, 'licences.txt'), 'utf8');
  for (const owner of ['Fredoka Project', 'Pacifico Project', 'Tween.js authors', 'Frank Wen', 'Carnegie Mellon'])
    expect(notices).toContain(owner);
});

let room: string;
beforeEach(() => {
  room = mkdtempSync(join(tmpdir(), 'publishing-'));
  // Vitest runs a function returned from beforeEach after the test, so no room outlives its test.
  return () => rmSync(room, { recursive: true });
});

test('a stamp follows what the files hold', () => {
  // The same file is written three times, and the third stamp must equal the first, so the time of
  // writing may play no part in it.
  const [first, changed, asAtFirst] = ['red', 'tan', 'red'].map((content) => {
    writeFileSync(join(room, 'picture.png'), content);
    return stampOf(room);
  });
  expect(changed).not.toBe(first);
  expect(asAtFirst).toBe(first);
});

test('the page can name a file twice, and link to what is not stamped', () => {
  writeFileSync(join(room, 'icon.png'), '');
  const page = stampNames(room, '<link rel="icon" href="icon.png"><link href="icon.png"><a href="licences.txt">');
  // The room held one file, so the first name found is the one that stampNames gave it. The
  // licences file is not in the room, and its link must stay as it was.
  const [icon] = filesIn(room);
  expect(icon).toMatch(/^icon-\w{12}\.png$/);
  expect(page).toBe(`<link rel="icon" href="${icon}"><link href="${icon}"><a href="licences.txt">`);
});

test('a server listens on this machine alone', async () => {
  const { urls, stop } = await serveFolder(folder);
  await stop();
  expect(urls.map((url) => new URL(url).hostname)).toEqual(['127.0.0.1']);
});
