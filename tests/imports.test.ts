/*
 * Keeps the parts of the program apart by reading their source text. The imports are collected
 * once, when the tests are loaded, with each relative path resolved from the importing file;
 * packages are left out because their names don't begin with a dot. Each rule then picks the
 * importing files by a pattern and judges every import in them. The folders are read relative to
 * the working directory, so the tests must run from the project's root.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { expect, test } from 'vitest';

/** Every import of one of our files by another, as paths from the project's root. */
const imports = ['display', 'library', 'game', 'services', 'tests/levels'].flatMap((room) =>
  readdirSync(room, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts'))
    .map((file) => `${room}/${file.replaceAll('\\', '/')}`)
    .flatMap((from) =>
      [...readFileSync(from, 'utf8').matchAll(/^(?:import|export) (?:[^;']* from )?'(\.[^']*)'/gm)].map(
        ([statement, path]) => ({
          from,
          to: posix.join(posix.dirname(from), path!),
          onlyTypes: /^\w+ type /.test(statement),
        }),
      ),
    ),
);
type Import = (typeof imports)[number];

/**
 * The number stays text: 'game/levels/level3/rules' gives '3', and a path outside the levels gives
 * undefined.
 */
const levelOf = (path: string) => /levels\/level(\d+)/.exec(path)?.[1];
/**
 * The added slash makes whole folder names count: 'display' lets in 'display' itself and
 * 'display/stage', but not 'displays/stage'.
 */
const within =
  (...rooms: string[]) =>
  ({ to }: Import) =>
    rooms.some((room) => `${to}/`.startsWith(`${room}/`));

// onlyTypes holds for statements that open with 'import type' or 'export type'; a type named
// inside the braces of an ordinary import does not count. For the rule between levels, undefined
// stands for a target that belongs to no level.
test.each<[rule: string, files: RegExp, isAllowed: (one: Import) => boolean]>([
  ['the engine knows nothing of the game', /^display\//, within('display')],
  ['the services know nothing of the game', /^services\//, within('services', 'display')],
  ['the library knows only the engine', /^library\//, within('library', 'display')],
  [
    'the game reaches the services through their interfaces',
    /^game\//,
    (one) => within('game', 'library', 'display')(one) || (within('services')(one) && one.onlyTypes),
  ],
  [
    'the rules of a level use its own symbols and the verbs',
    /^game\/levels\/level/,
    (one) => within('game/verbs', 'game/levels', 'library/levels')(one) || (within('display')(one) && one.onlyTypes),
  ],
  [
    'no level imports another',
    /^(game|library)\/levels\/level|^tests\/levels\/level/,
    ({ from, to }) => [undefined, levelOf(from)].includes(levelOf(to)),
  ],
  [
    'nothing shared imports a level, except the screens that show their art',
    /^(game|library)\/(?!levels\/|screens\/)/,
    ({ to }) => !levelOf(to),
  ],
])('%s', (_, files, isAllowed) => {
  const judged = imports.filter(({ from }) => files.test(from));
  // A pattern that fits no file would let its rule pass without judging anything, for instance
  // after a folder is renamed.
  expect(judged).not.toEqual([]);
  expect(judged.filter((one) => !isAllowed(one))).toEqual([]);
});
