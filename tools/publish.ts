/** Gathers the whole game, and nothing else, in a folder that any web host can serve. */
import { cpSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join, parse } from 'node:path';
import { bundle, filesIn, stampOf } from './bundle';

/** The work of others that reaches the player, and where its licence stands. */
const NOTICES = {
  'The lettering Fredoka': 'node_modules/@expo-google-fonts/fredoka/LICENSE_FONT',
  'The lettering Pacifico': 'node_modules/@fontsource/pacifico/LICENSE',
  'tween.js': 'node_modules/@tweenjs/tween.js/LICENSE',
  'The instruments: MuseScore General soundfont': 'audio/licences/soundfont.txt',
  'The voice from which all speech is shaped: cmu_us_slt_arctic': 'audio/licences/voice.txt',
};

const notices = () =>
  Object.entries(NOTICES)
    .map(([what, file]) => `${what}\n${'='.repeat(what.length)}\n\n${readFileSync(file, 'utf8').trim()}\n`)
    .join('\n\n');

/** The files that the page names change their names with what they hold: no browser takes an old one for the new. */
export function stampNames(folder: string, page: string): string {
  for (const file of filesIn(folder).filter((file) => page.includes(`="${file}"`))) {
    const { dir, name, ext } = parse(file);
    const stamped = join(dir, `${name}-${stampOf(join(folder, file))}${ext}`);
    renameSync(join(folder, file), join(folder, stamped));
    page = page.replaceAll(`="${file}"`, `="${stamped}"`);
  }
  return page;
}

/** Returns how many bytes it comes to. */
export async function publish(folder: string) {
  rmSync(folder, { recursive: true, force: true });
  await bundle(join(folder, 'js'));
  for (const room of ['images', 'page', 'sounds'])
    for (const file of filesIn(join('www', room)))
      if (/\.(png|webp|mp3)$/.test(file)) cpSync(join('www', room, file), join(folder, room, file));
  cpSync('www/failure.js', join(folder, 'failure.js'));

  const page = stampNames(folder, readFileSync('www/index.html', 'utf8'));
  writeFileSync(join(folder, 'index.html'), page);
  writeFileSync(join(folder, 'licences.txt'), notices());
  return filesIn(folder).reduce((bytes, file) => bytes + statSync(join(folder, file)).size, 0);
}
