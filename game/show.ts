import { Easing } from '@tweenjs/tween.js';
import { type Clip, type Node, type Pointer, welcomeArrivals } from '../display';
import { page } from './page';

/** A screen or a level while it is up. Whatever runs for it ends with it. */
export class Show<S extends Clip = Clip> {
  private endings: (() => void)[] = [];

  constructor(readonly scene: S) {
    page.stage.root.add(scene);
    welcomeArrivals(); // it is drawn whole from the start, and can be sent to other poses at once
    page.links.dress(scene);
  }

  on(kind: 'press' | 'move' | 'release', listener: (pointer: Pointer) => void) {
    this.endings.push(page.stage.on(kind, listener));
  }

  /** A tween that has not started yet. */
  tween<T extends object>(target: T) {
    const tween = page.stage.tween(target);
    this.endings.push(() => tween.stop());
    return tween;
  }

  /** Lets a button give way under the finger. */
  push(button: Node, then: () => void) {
    const { scaleX, scaleY } = button;
    this.tween(button)
      .to({ scaleX: scaleX * 0.9, scaleY: scaleY * 0.9 }, 100)
      .onComplete(() => {
        this.tween(button).to({ scaleX, scaleY }, 100).easing(Easing.Back.Out).onComplete(then).start();
      })
      .start();
  }

  close() {
    for (const end of this.endings) end();
    this.scene.remove();
  }
}
