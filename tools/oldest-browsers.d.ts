/** What the game may use beyond the libraries that tsconfig.shipped.json names. */

/** All the oldest browsers have it, but not the rest of its edition of the language. */
interface ReadonlyArray<T> {
  findLast(fits: (item: T, index: number) => unknown): T | undefined;
}
interface Array<T> {
  findLast(fits: (item: T, index: number) => unknown): T | undefined;
}

/** Where there is none, the page puts a canvas element in its place. */
declare var OffscreenCanvas: new (width: number, height: number) => OffscreenCanvas;
interface OffscreenCanvas extends HTMLCanvasElement {}
type OffscreenCanvasRenderingContext2D = CanvasRenderingContext2D;

/** The bundler puts the address of the file in its place. */
declare module '*.ttf' {
  const address: string;
  export default address;
}
