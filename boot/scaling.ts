import { HEIGHT, type Stage, WIDTH } from '../display';

/** A tablet may call itself a desktop, but it is still played with a finger. */
export const isMobile = () =>
  /iphone|ipad|ipod|android/i.test(navigator.userAgent) || matchMedia('(hover: none) and (pointer: coarse)').matches;

export const isUpright = () => innerHeight > innerWidth;

/** A display that is mostly drawn less often than every so many milliseconds is too much for the device. */
const SLOW = 42;
/** What a coarser picture aims at. */
const BRISK = 30;
/** It is judged by so many milliseconds and frames at least: the first second of a level keeps every device busy. */
const WATCH = { time: 1800, frames: 5 };

/** So much sharper than the last picture the next one begins at most: a slow device would stand still over more. */
const SHARPER = 1.4;

/** Keeps the picture as large as the window: filling it on phones, fitted into it elsewhere. */
export class Scaling {
  private density = Number.POSITIVE_INFINITY;
  private frames: number[] = [];

  constructor(
    private readonly stage: Stage,
    private readonly turned: () => void,
  ) {
    addEventListener('resize', () => setTimeout(() => this.fit(), 100));
    document.addEventListener('fullscreenchange', () => this.fit());
    stage.onFrame = (milliseconds) => this.watch(milliseconds);
    this.fit();
  }

  fit() {
    const { canvas } = this.stage;
    const across = innerWidth / WIDTH;
    const down = innerHeight / HEIGHT;
    const fills = isMobile() || Boolean(document.fullscreenElement);
    const scale = Math.min(across, down);
    const width = WIDTH * (fills ? across : scale);
    const height = HEIGHT * (fills ? down : scale);
    const density = Math.min(devicePixelRatio || 1, this.density);
    canvas.style.width = `${width}px`;
    canvas.style.height = `${height}px`;
    this.stage.resize(Math.floor(width * density), Math.floor(height * density));
    this.turned();
  }

  /** Draws more sharply again, and judges the device afresh: it may only have been busy. */
  sharpen() {
    this.density *= SHARPER;
    this.frames = [];
    this.fit();
  }

  /** A device that can't draw fast enough gets a coarser picture rather than a slower game. */
  private watch(milliseconds: number) {
    const { frames } = this;
    frames.push(milliseconds);
    if (frames.length < WATCH.frames || frames.reduce((sum, frame) => sum + frame) < WATCH.time) return;
    this.frames = [];
    const usual = frames.sort((a, b) => a - b)[frames.length >> 1]!;
    const density = Math.min(devicePixelRatio || 1, this.density);
    if (usual <= SLOW || density <= 1) return;
    this.density = Math.max(1, density * Math.sqrt(BRISK / usual)); // a drawing costs by its area
    this.fit();
  }
}
