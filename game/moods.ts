import type { Holder } from '../library/core';
import type { SoundId } from '../library/core/sounds';
import { page } from './page';
import { G } from './state';

/** Velka's poses while she waits, and the sound with which the next one comes. */
const VELKA: { [pose: string]: { next: string; sound: SoundId; holder: Holder; loop?: boolean } } = {
  normal: { next: 'watch', sound: 'watchSound', holder: 'watchSND' },
  watch: { next: 'tense', sound: 'tensedSound', holder: 'tensedSND' },
  tense: { next: 'sobbing', sound: 'sobbingSound', holder: 'sobbingSND', loop: true },
  sobbing: { next: 'tense', sound: 'tensedSound', holder: 'tensedSND' },
};

const GRANDPA_PATIENCE = 150;

/** A pose's name and the number of the dress or place that it belongs to. */
const family = (label = '') => /^([a-z]+)(\d?)$/.exec(label)?.slice(1) ?? ['', ''];

/** One tick of Velka's waiting. She grows impatient in stages, each with its sound. */
export function VelkaReaction(patience: number) {
  const velka = G.currentVelka;
  if (!velka || G.waitingTimeH === undefined) return;
  if (G.waitingTimeH >= patience) {
    const [pose, suffix] = family(velka.label);
    const mood = VELKA[pose!];
    if (mood && velka.symbol.labels.has(mood.next + suffix)) {
      velka.stopAt(mood.next + suffix);
      page.sounds.play(mood.sound, { in: mood.holder, loop: mood.loop });
    }
    G.waitingTimeH = 0;
  }
  G.waitingTimeH++;
}

/** One tick of Grandpa's waiting. He only turns tense, once. */
export function GrandpaReaction() {
  const grandpa = G.currentGrandpa;
  if (!grandpa || G.waitingTimeG === undefined) return;
  if (G.waitingTimeG >= GRANDPA_PATIENCE) {
    const [pose, suffix] = family(grandpa.label);
    if (pose === 'normal') grandpa.stopAt(`tense${suffix}`);
    G.waitingTimeG = 0;
  }
  G.waitingTimeG++;
}
