/** Installs what is missing, so that every command works on a fresh machine. With --browser also one for the tests. */
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { findBrowser } from './browser.mjs';

/**
 * Brings the packages up to date first, then looks for a browser if asked to. A command's normal
 * output is hidden while its errors show, and run tells whether it ended with status 0.
 */
const run = (command, ...words) =>
  spawnSync(command, words, { stdio: ['ignore', 'ignore', 'inherit'], shell: process.platform === 'win32' }).status ===
  0;

/**
 * npm writes this file when it installs, so a newer package-lock.json means that the packages are
 * out of date.
 */
const mark = 'node_modules/.package-lock.json';
if (!existsSync(mark) || statSync(mark).mtimeMs < statSync('package-lock.json').mtimeMs) {
  console.log('Installing the packages (once, about half a minute) ...');
  if (!run('npm', 'ci', '--no-audit', '--no-fund', '--loglevel=error')) process.exit(1);
}

if (process.argv.includes('--browser') && !findBrowser()) {
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium for the tests (once, a minute or two) ...');
    // The results of both commands are ignored: the second findBrowser decides.
    run('apt-get', 'update', '-qq');
    run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', 'chromium');
  }
  if (!findBrowser()) {
    console.error('The tests play the game in Chromium: install it, or name it in the setting CHROMIUM.');
    process.exit(1);
  }
}
