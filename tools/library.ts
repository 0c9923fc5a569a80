/** Loads every file of the library, so that all symbols are known by name. */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

export async function loadLibrary(): Promise<string[]> {
  const folder = join(import.meta.dirname, '../library');
  const broken: string[] = [];
  for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' }).sort())
    if (file.endsWith('.ts'))
      await import(pathToFileURL(join(folder, file)).href).catch((error: Error) =>
        broken.push(`library/${file}: ${error.message.split('\n')[0]}`),
      );
  return broken;
}
