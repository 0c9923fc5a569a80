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
/** After so many milliseconds in which nothing at all has arrived, what was on its way is taken for lost. */
const SILENCE = 30_000;

/** Longer after each try, up to half a minute. */
const pause = (tries: number) => new Promise((done) => setTimeout(done, Math.min(250 * 2 ** tries, 30_000)));

/** The tries that are on their way, all on the same line. */
const underway = new Set<AbortController>();
let silence: ReturnType<typeof setTimeout>;

/** Something has arrived: the line is slow, perhaps, but not dead, and every try goes on. */
function heard() {
  clearTimeout(silence);
  silence = setTimeout(() => {
    for (const patience of underway) patience.abort();
  }, SILENCE);
}

async function tryOnce(file: File) {
  const patience = new AbortController();
  if (!underway.size) heard();
  underway.add(patience);
  try {
    await new Promise((done, failed) => {
      patience.signal.addEventListener('abort', () => failed(new Error(`${file.name} does not come`)));
      file.load(patience.signal).then(done, failed);
    });
    heard();
  } finally {
    underway.delete(patience);
  }
}

async function patiently(file: File) {
  for (let tries = 1; ; tries++)
    try {
      return await tryOnce(file);
    } catch (error) {
      if (tries === TRIES) throw error;
      await pause(tries);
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

/** Loads one file after the other while the game is played. What fails is asked for again: the line may be back. */
export async function loadLate(files: File[]) {
  for (let round = 1; files.length; round++) {
    const lost: File[] = [];
    for (const file of files) await tryOnce(file).catch(() => lost.push(file));
    files = lost;
    await pause(round);
  }
}

export async function loadData(url: string, signal?: AbortSignal) {
  const response = await fetch(url, { signal });
  if (!response.ok) throw new Error(`${url}: ${response.status}`);
  const arriving = response.clone().body!.getReader();
  while (!(await arriving.read()).done) heard();
  return response.arrayBuffer();
}

export const loadImage = (url: string, signal?: AbortSignal) =>
  new Promise<HTMLImageElement>((done, failed) => {
    const image = new Image();
    // In a frame without an origin of its own, the pixels of other pictures may not be read.
    image.crossOrigin = 'anonymous';
    image.onload = () => done(image);
    image.onerror = failed;
    image.src = url;
    // Else the next try would only wait for the same request.
    signal?.addEventListener('abort', () => image.removeAttribute('src'));
  });
