/** The screens around the levels, and the way from one to the next. */
import { Easing } from '@tweenjs/tween.js';
import type { Clip, Node, Sym } from '../display';
import { CreditScreen, InstructionScreen, LevelInstruction, LevelUp, Welcome, YouWinScreen } from '../library/screens';
import { hideHand, isLevelRunning, type Next, playLevel, removeLevel } from './level';
import { levels } from './levels';
import { decideMusic, startLevel, startWelcomeMusic, startWinMusic, stopOtherMusic, stopStallMusic } from './music';
import { page } from './page';
import { Show } from './show';
import { G, resetGame } from './state';

let menu: Show | undefined;
let levelUp: Show<ReturnType<typeof LevelUp.create>> | undefined;

/** Removes whatever is up. */
function clear() {
  menu?.close();
  menu = undefined;
  levelUp?.close();
  levelUp = undefined;
  removeLevel();
}

/** What a button does: `now`, while it gives way, or `after`, when it has sprung back. */
interface Button {
  now?(): void;
  after?(): void;
  silent?: boolean;
}

/**
 * Shows a screen in place of what was there. While a button is springing back the screen takes no other press.
 * `elsewhere` is a press on none of them.
 */
function open<S extends Clip>(
  symbol: Sym<S>,
  buttons: { [K in keyof S]?: S[K] extends Node ? Button : never },
  elsewhere?: () => void,
): Show<S> {
  clear();
  const show = new Show(symbol.create());
  menu = show;
  const table = new Map<Node, Button>();
  for (const name in buttons) {
    const node = show.scene[name] as Node;
    node.pressable = true;
    table.set(node, buttons[name] as Button);
  }

  let pressed: Node | undefined;
  let busy = false;
  show.on('press', (pointer) => {
    const { target } = pointer;
    if (!target) return; // what comes down beside a button that is held lets it be
    pressed = target;
    pointer.isMeant = true;
  });
  show.on('release', (pointer) => {
    const { target } = pointer;
    const isPressed = target === pressed;
    pressed = undefined;
    if (busy || !isPressed) return;
    if (!target) return elsewhere?.();
    const button = table.get(target);
    if (!button) return;
    busy = true;
    pointer.hasActed = true;
    if (!button.silent) page.sounds.play('clickSound');
    button.now?.();
    show.push(target, () => {
      busy = false;
      button.after?.();
    });
  });
  return show;
}

// ---- welcome

const BUTTON_HEIGHT = 119.1;

/** The buttons that fan out of the settings button. The returned function opens or folds them. */
function settingsFan(show: Show<ReturnType<typeof Welcome.create>>) {
  const { BtnSetting, BtnCredit, BtnInstruction, BtnSound } = show.scene;
  const buttons = [BtnCredit, BtnInstruction, BtnSound];
  let isOpen = false;
  let moving: { stop(): void }[] = [];
  for (const button of buttons) button.visible = false;

  return (open = !isOpen) => {
    if (open === isOpen) return;
    isOpen = open;
    for (const tween of moving) tween.stop();
    moving = buttons.map((button, i) => {
      button.visible = true;
      return show
        .tween(button)
        .to({ y: BtnSetting.y - (open ? 0.7 * (i + 1) * BUTTON_HEIGHT : 0) }, 300)
        .easing(open ? Easing.Sinusoidal.Out : Easing.Back.In)
        .onComplete(() => {
          button.visible = open;
        })
        .start();
    });
  };
}

const thereAndBack = (part: number) => Easing.Quadratic.InOut(1 - Math.abs(1 - 2 * part));

/** Every way back to this screen starts a new game. */
export function createWelcome() {
  resetGame();
  const show = open(
    Welcome,
    {
      BtnPlay: { after: createLevelInstruction },
      BtnInstruction: { after: createInstruction },
      BtnCredit: { after: createCreditScreen },
      BtnSound: { after: toggleSound, silent: true },
      BtnSetting: { now: () => turnFan() },
    },
    () => turnFan(false),
  );
  const turnFan = settingsFan(show);
  const { BtnPlay, BtnSound } = show.scene;

  function showSwitch() {
    BtnSound.s1.visible = page.flags.isSound;
    BtnSound.s2.visible = !page.flags.isSound;
  }
  function toggleSound() {
    page.flags.isSound = !page.flags.isSound;
    page.applyVolume();
    showSwitch();
  }
  showSwitch();

  page.showMouse();
  page.ads.loadAd('rewardvideo', false);
  const { scaleX, scaleY } = BtnPlay;
  show
    .tween(BtnPlay)
    .to({ scaleX: scaleX * 0.9, scaleY: scaleY * 0.9 }, 1400)
    .easing(thereAndBack)
    .repeat(Number.POSITIVE_INFINITY)
    .start();
}

function goHome() {
  stopOtherMusic();
  startWelcomeMusic();
  createWelcome();
}

// ---- how to play, credits, the word before a level

export function createInstruction() {
  open(InstructionScreen, { BtnBack: { after: createWelcome } });
}

export function createCreditScreen() {
  open(CreditScreen, { BtnBack: { after: createWelcome } });
}

export function createLevelInstruction() {
  const { scene } = open(LevelInstruction, { BtnStart: { after: startGame } });
  scene.stopAt(G.currentLevel - 1);
  decideMusic();
}

// ---- the levels

export function startGame() {
  clear();
  decideMusic();
  playLevel(levels[G.currentLevel]!, follow);
}

function follow(next: Next) {
  if (next === 'levelUp') showLevelup();
  else if (next === 'win') createWinScreen();
  else enter(next);
}

/** Straight into a level, with its music. */
export function enter(level: number) {
  G.currentLevel = level;
  stopStallMusic();
  startLevel();
  startGame();
}

/** The panel that drops over a finished level. */
function showLevelup() {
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
  show.on('press', (pointer) => {
    const { target } = pointer;
    const act = target && { BtnHome: goHome, BtnReplay: replay, BtnNext: goOn }[target.name];
    if (!act || busy) return;
    pointer.isMeant = true;
    page.sounds.stop('levelupSND');
    if (target === mc.BtnNext && mc.lockMC.label === 'lock') return page.ads.playAd('rewardvideo', 'levelup');
    busy = true;
    pointer.hasActed = true;
    if (target !== mc.BtnNext) stopOtherMusic();
    if (target === mc.BtnHome) stopStallMusic();
    page.sounds.play('clickSound');
    show.push(target, act);
  });
}

/** Opens the padlock on the way to the next level. */
export function levelupLockUnlock() {
  if (!levelUp) return;
  const { lockMC } = levelUp.scene.mc;
  lockMC.stopAt('unlock');
  lockMC.pressable = false; // while it hops off, it covers the button no more
}

function replay() {
  G.soundCnt = 0; // the stalls begin with their first piece of music again
  startGame();
}

function goOn() {
  G.currentLevel++;
  if (G.currentLevel <= 4) return createLevelInstruction();
  enter(4); // from a stall back to the map
}

// ---- the end of the day

export function createWinScreen() {
  stopOtherMusic();
  startWinMusic();
  const show = open(YouWinScreen, {
    BtnPlayAgain: { now: () => page.ads.playAd('interstitial', 'welcome'), after: goHome },
  });
  const { BtnPlayAgain, velka } = show.scene;
  const home = BtnPlayAgain.x;
  BtnPlayAgain.x = 1000;
  BtnPlayAgain.pressable = false;
  velka.stopAt('moveAnim');
  show
    .tween(BtnPlayAgain)
    .to({ x: home }, 300)
    .delay(1500)
    .easing(Easing.Back.Out)
    .onComplete(() => {
      BtnPlayAgain.pressable = true;
    })
    .start();
}

// ---- pause

/** The page has gone out of sight: a running level waits behind the overlay. */
export function callPause() {
  if (!isLevelRunning() || page.flags.Paused) return;
  page.flags.Paused = true;
  hideHand();
  page.showMouse();
  page.showPauseOverlay();
  page.applyVolume();
}

export function callUnpause() {
  page.flags.Paused = false;
  page.applyVolume();
  if (!isLevelRunning()) return;
  page.hideMouse();
  if (!G.dragObject) G.showHand = true;
}
