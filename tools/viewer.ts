/** Shows any symbol by its name: plays it, steps its frames, sends it to its labels. */

import { loadLettering } from '../boot/lettering';
import { loadImage } from '../boot/preload';
import { type Clip, pictures, Stage, still, symbols } from '../display';
import { PICTURES } from '../library/core/pictures';

/**
 * Loads the lettering and pictures before the stage starts, then keeps one symbol at a time on it.
 * The list or the hash of the address chooses the symbol, and show puts it under root. The
 * variable clip is shared: show replaces it, while tell and the label buttons read it.
 */
const element = <T extends HTMLElement>(id: string) => document.getElementById(id) as T;
const canvas = element<HTMLCanvasElement>('canvas');
const names = element<HTMLSelectElement>('names');
const filter = element<HTMLInputElement>('filter');
const scale = element<HTMLInputElement>('scale');

await loadLettering();
await Promise.all(
  Object.entries(PICTURES).map(async ([id, [width, height]]) =>
    pictures.add(id, await loadImage(`images/${id}.webp`), width, height),
  ),
);

const root = still('(viewer)', {}).create();
const stage = new Stage(canvas, root);
let clip: Clip | undefined;

/**
 * Width and height get factors of their own, since the box need not keep 800 to 480: at scale 1, a
 * box of 1600 by 480 gives 0.5 and 1.
 */
function fit() {
  const { width, height } = canvas.getBoundingClientRect();
  root.place({ x: 400, y: 240, scale: [Number(scale.value) * (800 / width), Number(scale.value) * (480 / height)] });
  stage.resize(width * devicePixelRatio, height * devicePixelRatio);
}

function list() {
  const wanted = filter.value.toLowerCase();
  const found = [...symbols.keys()].filter((name) => name.toLowerCase().includes(wanted)).sort();
  names.replaceChildren(...found.map((name) => new Option(name)));
}

/**
 * The name must be a known symbol. Kept in the hash, it lets a reload open the same symbol again.
 */
function show(name: string) {
  clip?.remove();
  clip = root.add(symbols.get(name)!.create());
  location.hash = name;
  const button = (label: string) => {
    const made = document.createElement('button');
    made.textContent = label;
    made.onclick = () => clip?.stopAt(label);
    return made;
  };
  element('labels').replaceChildren(...[...clip.symbol.labels.keys()].map(button));
}

/**
 * Asks for the next frame itself, so a single call keeps the text current.
 */
function tell() {
  if (clip) element('where').textContent = `frame ${clip.frame} of ${clip.symbol.frames} ${clip.label ?? ''}`;
  requestAnimationFrame(tell);
}

filter.oninput = list;
names.onchange = () => show(names.value);
scale.oninput = fit;
// The button names what its next press will do, so stepping has to set it to Run as well.
element('run').onclick = ({ target }) => {
  stage.manual = !stage.manual;
  (target as HTMLElement).textContent = stage.manual ? 'Run' : 'Stop';
};
element('step').onclick = () => {
  stage.manual = true;
  element('run').textContent = 'Run';
  stage.step();
};
addEventListener('resize', fit);
list();
fit();
stage.start();
tell();
/**
 * Browsers percent-encode some characters in the hash, so it is decoded before the lookup.
 */
const named = decodeURIComponent(location.hash.slice(1));
if (symbols.has(named)) show(named);
