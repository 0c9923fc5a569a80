/** Puts the program together: the page first, the game itself as a part that the page loads. */
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { type BuildContext, type BuildOptions, build, context, type PluginBuild } from 'esbuild';

/** The oldest browsers that the game is built for. Only syntax is rewritten for them: what they lack must not be used. */
export const OLDEST = { chrome: 97, firefox: 104, safari: 15.4 };

/** What is built, by the name of the file that comes of it. */
type Entries = Record<string, string>;

const GAME: Entries = { main: 'boot/main.ts', page: 'boot/page.css' };
export const VIEWER: Entries = { viewer: 'every-symbol' };

/** The viewer needs all symbols there are, whoever uses them. */
const everySymbol = {
  name: 'every symbol',
  setup({ onResolve, onLoad }: PluginBuild) {
    onResolve({ filter: /^every-symbol$/ }, ({ path }) => ({ path, namespace: 'made' }));
    onLoad({ filter: /.*/, namespace: 'made' }, () => {
      const files = readdirSync('library', { recursive: true, encoding: 'utf8' }).filter((file) =>
        file.endsWith('.ts'),
      );
      const imports = [...files.map((file) => `library/${file}`), 'tools/viewer.ts'];
      return { contents: imports.map((file) => `import './${file}';`).join('\n'), resolveDir: '.' };
    });
  },
};

/** All files below a folder, seen from it. */
export const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => statSync(join(folder, file)).isFile())
    .sort();

/** A few letters that change whenever a file does, or anything in a folder. */
export function stampOf(path: string): string {
  const hash = createHash('sha256');
  if (statSync(path).isFile()) hash.update(readFileSync(path));
  else for (const file of filesIn(path)) if (!file.startsWith('.')) hash.update(file).update(stampOf(join(path, file)));
  return hash.digest('hex').slice(0, 12);
}

const options = (entryPoints: Entries, outdir: string): BuildOptions => ({
  entryPoints,
  outdir,
  bundle: true,
  splitting: true,
  format: 'esm',
  target: Object.entries(OLDEST).map(([browser, version]) => `${browser}${version}`),
  minify: true,
  loader: { '.ttf': 'file', '.woff': 'file' },
  define: { STAMPS: JSON.stringify({ images: stampOf('www/images'), sounds: stampOf('www/sounds') }) },
  plugins: [everySymbol],
  logLevel: 'warning',
});

export const bundle = (outdir: string) => build(options(GAME, outdir));

/** Only this machine is served, unless another address is given. Port 0 takes any that is free. */
async function listen(server: BuildContext, servedir: string, port: number, host = '127.0.0.1') {
  const { hosts, port: taken } = await server.serve({ servedir, host, port });
  const urls = hosts.map((name) => `http://${name.includes(':') ? `[${name}]` : name}:${taken}`);
  return { url: urls[0]!, urls, stop: () => server.dispose() };
}

/** Serves the folder www/; the program is built anew whenever a page asks for it. Its sources stay on this machine. */
export const serve = async (port: number, entries = GAME, host?: string) =>
  listen(await context({ ...options(entries, 'www/js'), sourcemap: !host, write: false }), 'www', port, host);

/** Serves a folder as it is, like a web host. */
export const serveFolder = async (folder: string) => listen(await context({}), folder, 0);
