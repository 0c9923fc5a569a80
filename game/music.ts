import type { Holder } from '../library/core';
import type { SoundId } from '../library/core/sounds';
import { page } from './page';
import { G } from './state';

const STORY: { [level: number]: [SoundId, Holder] } = {
  1: ['ingameSound1', 'ingame1MSC'],
  2: ['ingameSound2', 'ingame2MSC'],
  3: ['ingameSound3', 'ingame3MSC'],
  4: ['ingameSound4', 'ingame4MSC'],
};

/** The stalls take these in turn, whichever stall is chosen. */
const STALLS: [SoundId, Holder][] = [
  ['ingameSound5', 'ingame5MSC'],
  ['ingameSound6', 'ingame6MSC'],
  ['ingameSound7', 'ingame7MSC'],
];

/** Stops all music but that of the stalls. */
export function stopOtherMusic() {
  page.sounds.stop(...Object.values(STORY).map(([, holder]) => holder), 'winMSC', 'welcomeMSC');
}

export function stopStallMusic() {
  page.sounds.stop(...STALLS.map(([, holder]) => holder));
}

function start([id, holder]: [SoundId, Holder], volume = 1) {
  page.sounds.play(id, { in: holder, loop: true, volume });
}

/** The music of the level that is now due. A stall's music is started at the map. */
export function decideMusic() {
  stopOtherMusic();
  const track = STORY[G.currentLevel];
  if (track) start(track, 0.5);
}

/** The music for the stall that has been chosen. */
export function startLevel() {
  if (G.currentLevel <= 4) return;
  start(STALLS[G.soundCnt]!, 0.5);
  G.soundCnt = (G.soundCnt + 1) % STALLS.length;
}

export const startWelcomeMusic = () => start(['welcomeSound', 'welcomeMSC']);
export const startWinMusic = () => start(['winSound', 'winMSC']);
