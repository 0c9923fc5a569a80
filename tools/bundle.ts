/** Puts the program together: the page first, the game itself as a part that the page loads. */
import { readdirSync } from 'node:fs';
import { type BuildOptions, context } from 'esbuild';

/** What is built, by the name of the file that comes of it. */
type Entries = Record<string, string>;

const GAME: Entries = { main: 'boot/main.ts', page: 'boot/page.css' };
export const VIEWER: Entries = { viewer: 'every-symbol', fonts: 'boot/fonts.css' };

/** The viewer needs all symbols there are, whoever uses them. */
const everySymbol = {
  name: 'every symbol',
  setup(build: import('esbuild').PluginBuild) {
    build.onResolve({ filter: /^every-symbol$/ }, ({ path }) => ({ path, namespace: 'made' }));
    build.onLoad({ filter: /.*/, namespace: 'made' }, () => {
      const files = readdirSync('library', { recursive: true, encoding: 'utf8' }).filter((file) =>
        file.endsWith('.ts'),
      );
      const imports = [...files.map((file) => `library/${file}`), 'tools/viewer.ts'];
      return { contents: imports.map((file) => `import './${file}';`).join('\n'), resolveDir: '.' };
    });
  },
};

const options = (entryPoints: Entries): BuildOptions => ({
  entryPoints,
  outdir: 'www/js',
  bundle: true,
  splitting: true,
  format: 'esm',
  target: ['chrome97', 'firefox104', 'safari15.4'],
  minify: true,
  sourcemap: true,
  loader: { '.ttf': 'file', '.woff': 'file' },
  assetNames: '[name]',
  external: ['../page/*'],
  plugins: [everySymbol],
  logLevel: 'warning',
});

/** Serves the folder www/; the program is built anew whenever a page asks for it. Port 0 takes any that is free. */
export async function serve(port: number, entries = GAME) {
  const building = await context(options(entries));
  const { port: taken } = await building.serve({ servedir: 'www', port });
  return { url: `http://localhost:${taken}`, stop: () => building.dispose() };
}
