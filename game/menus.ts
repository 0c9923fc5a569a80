/** The screens around the levels, and the way from one to the next. */
import { Easing } from '@tweenjs/tween.js';
import type { Clip, Node, Sym } from '../display';
import { CreditScreen, InstructionScreen, LevelInstruction, LevelUp, Welcome, YouWinScreen } from '../library/screens';
import { isLevelRunning, playLevel, releaseHand, removeLevel } from './level';
import { levels } from './levels';
import { decideMusic, startWelcomeMusic, startWinMusic, stopOtherMusic, stopStallMusic } from './music';
import { page } from './page';
import { Show } from './show';
import { G, resetGame, resetScore } from './state';

let menu: Show | undefined;
let levelUp: Show<ReturnType<typeof LevelUp.create>> | undefined;

type Buttons<S> = { [K in keyof S]?: S[K] extends Node ? (show: Show<S & Clip>) => void : never };

/** Removes whatever is up. */
function clear() {
  menu?.close();
  menu = undefined;
  levelUp?.close();
  levelUp = undefined;
  removeLevel();
}

/**
 * Shows a screen in place of what was there. A button acts when it has sprung back from the press; until then the
 * screen takes no other. `elsewhere` is a press on none of them.
 */
function open<S extends Clip>(symbol: Sym<S>, buttons: Buttons<S>, elsewhere?: (show: Show<S>) => void): Show<S> {
  clear();
  const show = new Show(symbol.create());
  menu = show;
  const part = (name: string) => (show.scene as unknown as Record<string, Node>)[name]!;
  for (const name of Object.keys(buttons)) part(name).pressable = true;
  page.links.dress(show.scene);
  show.onFirstTick(() => page.links.dress(show.scene));

  let pressed: Node | undefined;
  let busy = false;
  show.on('press', ({ target }) => {
    pressed = target;
  });
  show.on('release', ({ target }) => {
    if (busy || target !== pressed) return;
    const act = target && (buttons as Record<string, (show: Show<S>) => void>)[target.name];
    if (!act) return target || elsewhere?.(show);
    busy = true;
    if (target.name !== 'BtnSound') page.sounds.play('clickSound');
    if (target.name === 'BtnSetting') act(show);
    show.push(target, () => {
      busy = false;
      if (target.name !== 'BtnSetting') act(show);
    });
  });
  return show;
}

// ---- welcome

/** The buttons that fan out of the settings button, and how far up each goes, in heights of that button. */
const FAN = { BtnCredit: 0.7, BtnInstruction: 1.4, BtnSound: 2.1 } as const;
const BUTTON_HEIGHT = 119.1;

type WelcomeShow = Show<ReturnType<typeof Welcome.create>>;
let setting_open = false;
let fan: ReturnType<WelcomeShow['tween']>[] = [];

function turnFan(show: WelcomeShow, open: boolean) {
  const { scene } = show;
  setting_open = open;
  for (const moving of fan) moving.stop();
  fan = Object.entries(FAN).map(([name, height]) => {
    const button = scene[name as keyof typeof FAN];
    button.visible = true;
    return show
      .tween(button)
      .to({ y: scene.BtnSetting.y - (open ? height * BUTTON_HEIGHT : 0) }, 300)
      .easing(open ? Easing.Sinusoidal.Out : Easing.Back.In)
      .onComplete(() => {
        button.visible = open;
      })
      .start();
  });
}

function showSwitch() {
  const { BtnSound } = (menu as WelcomeShow).scene;
  BtnSound.s1.visible = page.flags.isSound;
  BtnSound.s2.visible = !page.flags.isSound;
}

function toggleSound() {
  page.flags.isSound = !page.flags.isSound;
  page.applyVolume();
  showSwitch();
}

/** Every way back to this screen starts a new game. */
export function createWelcome() {
  resetGame();
  const show = open(
    Welcome,
    {
      BtnPlay: createLevelInstruction,
      BtnInstruction: createInstruction,
      BtnCredit: createCreditScreen,
      BtnSound: toggleSound,
      BtnSetting: (show) => turnFan(show, !setting_open),
    },
    (show) => setting_open && turnFan(show, false),
  );
  const { scene } = show;
  setting_open = false;
  fan = [];
  for (const name of Object.keys(FAN)) scene[name as keyof typeof FAN].visible = false;
  showSwitch();
  page.showMouse();
  show.onFirstTick(() => page.ads.loadAd('rewardvideo', false));
  const { scaleX, scaleY } = scene.BtnPlay;
  show
    .tween(scene.BtnPlay)
    .to({ scaleX: scaleX * 0.9, scaleY: scaleY * 0.9 }, 700)
    .easing(Easing.Quadratic.InOut)
    .yoyo(true)
    .repeat(Number.POSITIVE_INFINITY)
    .start();
}

function goHome() {
  stopOtherMusic();
  stopStallMusic();
  startWelcomeMusic();
  createWelcome();
}

// ---- how to play, credits, the word before a level

export function createInstruction() {
  open(InstructionScreen, { BtnBack: createWelcome });
}

export function createCreditScreen() {
  open(CreditScreen, { BtnBack: createWelcome });
}

export function createLevelInstruction() {
  const { scene } = open(LevelInstruction, { BtnStart: startGame });
  scene.stopAt(G.currentLevel - 1);
  decideMusic();
}

// ---- the levels

export function startGame() {
  const rules = levels[G.currentLevel];
  if (!rules) return createWinScreen(); // the day ends with the last level that there is
  clear();
  decideMusic();
  playLevel(rules, showLevelup);
}

/** The panel that drops over a finished level. */
function showLevelup() {
  G.levelupDone = true;
  page.sounds.stop('laughSND', 'waterSND');
  page.sounds.play('levelUpSound', { in: 'levelupSND' });
  const show = new Show(LevelUp.create());
  levelUp = show;
  const { mc, alphaPatch } = show.scene;
  for (const button of [mc.BtnHome, mc.BtnReplay, mc.BtnNext, mc.lockMC, alphaPatch]) button.pressable = true;
  show.tween(alphaPatch).to({ alpha: 0.5 }, 500).easing(Easing.Back.Out).start();
  show
    .tween(mc)
    .to({ y: 0 }, 1000)
    .easing(Easing.Back.Out)
    .onComplete(() => {
      if (!page.ads.present) levelupLockUnlock(); // no advertisement can be had here, so the way is open
    })
    .start();

  let busy = false;
  show.on('press', ({ target }) => {
    const act = target && { BtnHome: goHome, BtnReplay: replay, BtnNext: goOn }[target.name];
    if (!act || busy) return;
    page.sounds.stop('levelupSND');
    if (target === mc.BtnNext && mc.lockMC.label === 'lock') return page.ads.playAd('rewardvideo', 'levelup');
    busy = true;
    page.sounds.play('clickSound');
    show.push(target, act);
  });
}

/** Opens the padlock on the way to the next level. */
export function levelupLockUnlock() {
  levelUp?.scene.mc.lockMC.stopAt('unlock');
}

function replay() {
  resetScore();
  startGame();
}

function goOn() {
  G.currentLevel++;
  if (G.currentLevel <= 4) return createLevelInstruction();
  G.currentLevel = 4; // from a stall back to the map
  startGame();
}

// ---- the end of the day

export function createWinScreen() {
  stopOtherMusic();
  startWinMusic();
  const show = open(YouWinScreen, {
    BtnPlayAgain() {
      page.ads.playAd('interstitial', 'welcome');
      goHome();
    },
  });
  const { BtnPlayAgain, velka } = show.scene;
  const home = BtnPlayAgain.x;
  BtnPlayAgain.x = 1000;
  BtnPlayAgain.pressable = false;
  show.onFirstTick(() => velka.stopAt('moveAnim'));
  show.after(1500, () =>
    show
      .tween(BtnPlayAgain)
      .to({ x: home }, 300)
      .easing(Easing.Back.Out)
      .onComplete(() => {
        BtnPlayAgain.pressable = true;
      })
      .start(),
  );
}

// ---- pause

/** The page has gone out of sight: a running level waits behind the overlay. */
export function callPause() {
  if (!isLevelRunning() || page.flags.Paused || G.levelupDone) return;
  page.flags.Paused = true;
  releaseHand();
  page.showPauseOverlay();
  page.applyVolume();
}

export function callUnpause() {
  page.flags.Paused = false;
  page.applyVolume();
  if (!G.dragObject) G.showHand = true;
}
