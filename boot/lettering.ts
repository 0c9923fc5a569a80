import fredoka from '@expo-google-fonts/fredoka/700Bold/Fredoka_700Bold.ttf';
import { loadData } from './preload';

/** Loads the lettering of the game. A font of a style sheet would be asked for only once. */
export async function loadLettering(signal?: AbortSignal) {
  const file = await loadData(new URL(fredoka, import.meta.url).href, signal);
  document.fonts.add(await new FontFace('Fredoka', file, { weight: '700' }).load());
}
