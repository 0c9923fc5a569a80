/** Puts the program together: the page first, the game itself as a part that the page loads. */
import { readdirSync } from 'node:fs';
import { type BuildOptions, build, context } from 'esbuild';

const options: BuildOptions = {
  entryPoints: { main: 'boot/main.ts', page: 'boot/page.css' },
  outdir: 'www/js',
  bundle: true,
  splitting: true,
  format: 'esm',
  target: ['chrome100', 'firefox100', 'safari16.4'],
  minify: true,
  sourcemap: true,
  loader: { '.ttf': 'file' },
  assetNames: '[name]',
  external: ['/page/*'],
  logLevel: 'warning',
};

/** The viewer needs every symbol there is. */
const everySymbol = () =>
  readdirSync('library', { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts'))
    .map((file) => `import './library/${file}';`)
    .join('\n');

const viewer = (): BuildOptions => ({
  ...options,
  entryPoints: undefined,
  stdin: { contents: `${everySymbol()}\nimport './tools/viewer.ts';`, resolveDir: '.', sourcefile: 'viewer.ts' },
  outfile: 'www/js/viewer.js',
  outdir: undefined,
  splitting: false,
});

export const bundle = () => build(options);

/** Serves the folder www/; the program is built anew whenever the page is loaded. */
export async function serve(port: number, withViewer = false) {
  const building = await context(withViewer ? viewer() : options);
  const { port: taken } = await building.serve({ servedir: 'www', port });
  return { url: `http://localhost:${taken}`, stop: () => building.dispose() };
}
