/** Once before all tests: the game is built as it is published, and put into some folder of a web host. */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestProject } from 'vitest/node';
import { serveFolder } from '../../tools/bundle';
import { publish } from '../../tools/publish';

declare module 'vitest' {
  interface ProvidedContext {
    published: { url: string; folder: string; bytes: number };
  }
}

export default async function setUp(project: TestProject) {
  const site = mkdtempSync(join(tmpdir(), 'joyloop-'));
  const folder = join(site, 'games/velka');
  const bytes = await publish(folder);
  const { url, stop } = await serveFolder(site);
  project.provide('published', { url: `${url}/games/velka/`, folder, bytes });
  return async () => {
    await stop();
    rmSync(site, { recursive: true });
  };
}
