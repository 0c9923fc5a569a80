/** Put in by the bundler: a stamp of what the pictures hold, and one of the sounds. */
declare const STAMPS: { images: string; sounds: string };

/** The address of a picture or a sound. It changes when they do, so no browser plays on with the ones it has kept. */
export const stamped = (file: string) => `${file}?${file.startsWith('images/') ? STAMPS.images : STAMPS.sounds}`;
