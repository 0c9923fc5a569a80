/** One queue for all that has to be there before the game begins. */

export interface File {
  name: string;
  /** The signal comes when the try has been given up. */
  load(signal: AbortSignal): Promise<unknown>;
  /** The game is played without it, however many such are lost. */
  optional?: boolean;
  /** There is no game without it: once it is lost, nothing else is waited for. */
  vital?: boolean;
}

const AT_ONCE = 20;
const TRIES = 4;
/** One lost picture does no harm; with more lost than this the line is dead. */
const MOST_LOST = 10;
/** So many milliseconds is a file waited for; then the try has failed. */
const PATIENCE = 30_000;

const pause = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

function tryOnce(file: File) {
  const patience = new AbortController();
  return new Promise((done, failed) => {
    const timer = setTimeout(() => {
      failed(new Error(`${file.name} does not come`));
      patience.abort();
    }, PATIENCE);
    file
      .load(patience.signal)
      .then(done, failed)
      .finally(() => clearTimeout(timer));
  });
}

async function patiently(file: File) {
  for (let tries = 1; ; tries++)
    try {
      return await tryOnce(file);
    } catch (error) {
      if (tries === TRIES) throw error;
      await pause(250 * 2 ** tries);
    }
}

/** Loads files, many at once and each again if it fails. Tells the finished part, and returns what could not be had. */
export async function preload(files: File[], progress?: (part: number) => void): Promise<File[]> {
  const queue = files.values();
  const lost: File[] = [];
  let done = 0;
  const worker = async () => {
    for (const file of queue) {
      await patiently(file).catch(() => lost.push(file));
      const missed = lost.filter(({ optional }) => !optional);
      if (missed.length > MOST_LOST || missed.some(({ vital }) => vital))
        throw new Error(`Could not be loaded: ${missed.map(({ name }) => name).join(', ')}`);
      progress?.(++done / files.length);
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, worker));
  return lost;
}

export async function loadData(url: string, signal?: AbortSignal) {
  const response = await fetch(url, { signal });
  if (!response.ok) throw new Error(`${url}: ${response.status}`);
  return response.arrayBuffer();
}

export const loadImage = (url: string, signal?: AbortSignal) =>
  new Promise<HTMLImageElement>((done, failed) => {
    const image = new Image();
    image.onload = () => done(image);
    image.onerror = failed;
    image.src = url;
    // Else the next try would only wait for the same request.
    signal?.addEventListener('abort', () => image.removeAttribute('src'));
  });
