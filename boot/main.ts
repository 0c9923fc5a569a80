/** The page: loads the game, starts it, and stands between it and the device. */
import { type Clip, pictures, Stage, still } from '../display';
import type { Flags, Page } from '../game';
import { PICTURES, type PictureId } from '../library/core/pictures';
import { MUSIC, SOUND_IDS, type SoundId, soundFile } from '../library/core/sounds';
import { Ads } from '../services/ads';
import { InstantAds } from '../services/instant-games';
import { Links } from '../services/links';
import { settings } from '../services/settings';
import { loadLettering } from './lettering';
import { type File, loadData, loadImage, loadLate, preload } from './preload';
import { isMobile, isUpright, Scaling } from './scaling';
import { SoundPlayer } from './sound';
import { stamped } from './stamps';

declare global {
  interface Window {
    /** The one handle for tests, the viewer and the app around the game. */
    joyloop: {
      root: Clip;
      stage: Stage;
      sounds: SoundPlayer;
      flags: Flags;
      pictures: typeof pictures;
      game: NonNullable<typeof game>;
    };
  }
}

/** Older phones have no canvas without an element. */
globalThis.OffscreenCanvas ??= function OffscreenCanvas(width: number, height: number) {
  return Object.assign(document.createElement('canvas'), { width, height });
} as never;

const element = <T extends HTMLElement>(id: string) => document.getElementById(id) as T;
const canvas = element<HTMLCanvasElement>('canvas');
const overlay = element('blackpatch');

const sounds = new SoundPlayer();
const flags: Flags = { isSound: true, Paused: false, lockGame: false, isAdPlaying: false, active: !document.hidden };

/** The one place that decides whether the game is heard. */
function applyVolume() {
  const { isSound, Paused, lockGame, isAdPlaying, active } = flags;
  sounds.volume = isSound && active && !Paused && !lockGame && !isAdPlaying ? 1 : 0.0001;
}

let game: ReturnType<typeof import('../game').start> | undefined;
let scaling: Scaling | undefined;
const unlock = () => game?.levelupLockUnlock();
const links = new Links(isMobile());
const ads = new Ads({
  flags,
  applyVolume,
  unlock,
  level: () => game?.state ?? { currentLevel: 1, maxLevel: 1 },
  isStarted: () => game !== undefined,
});

function leave() {
  flags.active = false;
  applyVolume();
  sounds.rest();
  if (!flags.isAdPlaying && !flags.lockGame) game?.callPause();
}

function comeBack() {
  flags.active = true;
  sounds.wake();
  applyVolume();
  scaling?.sharpen();
}

const sound = (id: SoundId): File => ({
  name: soundFile(id),
  load: async (signal) => sounds.add(id, await loadData(stamped(soundFile(id)), signal)),
  optional: true,
});

function picture(id: PictureId): File {
  const [width, height] = PICTURES[id];
  const name = `images/${id}.webp`;
  return { name, load: async (signal) => pictures.add(id, await loadImage(stamped(name), signal), width, height) };
}

/** Loads all that has to be there, tells the game itself, and what could not be had. */
async function load() {
  const script = () => import('../game');
  const lost = await preload(
    [
      { name: 'the game itself', load: script, vital: true },
      { name: 'the lettering', load: loadLettering },
      ...SOUND_IDS.filter((id) => !MUSIC.includes(id)).map(sound),
      ...(Object.keys(PICTURES) as PictureId[]).map(picture),
    ],
    (part) => {
      element('progress_count').textContent = `${Math.floor(part * 100)}%`;
    },
  );
  return { library: await script(), lost };
}

async function main() {
  links.checkLinkStatus();
  const { library, lost } = await load();
  const root = still('Joyloop', {}).create();
  const stage = new Stage(canvas, root);
  links.listen(stage);
  stage.on('press', () => ads.pressed());
  const page: Page = {
    stage,
    sounds,
    flags,
    ads,
    links,
    isMobile: isMobile(),
    applyVolume,
    sharpen: () => scaling?.sharpen(),
    showMouse: () => canvas.classList.remove('hand'),
    hideMouse: () => canvas.classList.add('hand'),
    showPauseOverlay: () => {
      overlay.hidden = false;
    },
  };
  game = library.start(page);

  scaling = new Scaling(stage, () => {
    flags.lockGame = isUpright();
    document.body.classList.toggle('upright', flags.lockGame);
    applyVolume();
  });

  // Not a click: two fingers, or one that slips, make none.
  overlay.addEventListener('pointerup', () => {
    if (overlay.hidden) return; // the second of two fingers
    overlay.hidden = true;
    game?.callUnpause();
    sounds.play('clickSound');
  });

  game.createWelcome();
  stage.start();
  element('preloader_velka').hidden = true;
  sounds.play('welcomeSound', { in: 'welcomeMSC', loop: true });
  window.joyloop = { root, stage, sounds, flags, pictures, game };

  if (settings.isInstantGames && window.instantHost) new InstantAds(window.instantHost, unlock).start();

  loadLate(lost); // what was lost on the way gets another chance
  loadLate(MUSIC.map(sound));
}

document.addEventListener('visibilitychange', () => (document.hidden ? leave() : comeBack()));
for (const touch of ['pointerdown', 'pointerup', 'touchend', 'keydown']) addEventListener(touch, () => sounds.wake());

/** The phone app, where there is one, has events of its own. */
document.addEventListener('deviceready', () => {
  document.addEventListener('pause', leave);
  document.addEventListener('resume', comeBack);
  document.addEventListener('online', () => ads.onOnline());
  document.addEventListener('offline', () => ads.onOffline());
  ads.initAd();
});

if (document.fullscreenEnabled) document.addEventListener('fullscreenerror', () => alert('Please try after sometime'));
document.addEventListener('contextmenu', (event) => event.preventDefault());
// Else a long press on a phone brings up its magnifying glass.
canvas.addEventListener('touchstart', (event) => event.preventDefault());
main().catch(reportError);
