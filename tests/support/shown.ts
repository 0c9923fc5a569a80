import { type Clip, welcomeArrivals } from '../../display';

/** Puts a clip on display by itself, in its first frame; the test gives the ticks. */
export function shown<T extends Clip>(clip: T) {
  clip.present = true;
  const tick = (times = 1) => {
    for (let i = 0; i < times; i++) {
      clip.tick();
      welcomeArrivals();
    }
  };
  tick();
  return { clip, tick };
}
