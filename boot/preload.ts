/** One queue for all that has to be there before the game begins. */

export interface File {
  name: string;
  load(): Promise<unknown>;
}

const AT_ONCE = 20;
const TRIES = 4;
/** One lost picture does no harm; with more lost than this the line is dead. */
const MOST_LOST = 10;
/** So many milliseconds is a file waited for; then it may come when it will. */
const PATIENCE = 30_000;

const pause = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

async function patiently(file: File) {
  for (let tries = 1; ; tries++)
    try {
      return await file.load();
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
      await Promise.race([patiently(file).catch(() => lost.push(file)), pause(PATIENCE)]);
      if (lost.length > MOST_LOST) throw new Error(`${file.name} and more could not be loaded`);
      progress?.(++done / files.length);
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, worker));
  return lost;
}

async function get(url: string) {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`${url}: ${response.status}`);
  return response;
}

export const loadData = (url: string) => get(url).then((response) => response.arrayBuffer());

export const loadImage = (url: string) =>
  new Promise<HTMLImageElement>((done, failed) => {
    const image = new Image();
    image.onload = () => done(image);
    image.onerror = failed;
    image.src = url;
  });
