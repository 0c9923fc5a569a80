import { expect } from 'vitest';
import { answersOf, type Hands, ON_PANEL, PLAY, PLAY_AGAIN, type Point, START } from './hands';

/**
 * Plays from the welcome screen through all levels, and back to it. Tells each screen and level that it came to, with
 * the music that played there. `atPadlock` is whatever it takes to open the way on.
 */
export async function playTheDay(hands: Hands, atPadlock = async () => {}) {
  const way: string[] = [];
  const note = async () => {
    await hands.wait(10);
    const { scene, loops } = await hands.look();
    way.push([scene, ...loops.filter((id) => /^(ingame|welcome|win)Sound/.test(id))].join(' '));
  };
  const press = async (button: Point) => {
    await hands.press(button);
    await note();
  };
  const play = async (level: number) => hands.playLevel(await answersOf(level));
  const playAndGoOn = async (level: number) => {
    await play(level);
    await hands.wait(40); // the panel drops
    expect((await hands.look()).loops, `what sounds on after level ${level}`).toHaveLength(1);
    await atPadlock();
    await press(ON_PANEL.next);
  };

  await press(PLAY);
  for (const level of [1, 2, 3]) {
    await press(START);
    await playAndGoOn(level);
  }
  await press(START);
  for (const stall of [5, 6, 7, 8, 9, 10]) {
    await play(4);
    await note();
    await playAndGoOn(stall);
  }
  await play(4);
  await note();
  await hands.wait(50); // the button slides in
  await press(PLAY_AGAIN);
  return way;
}

const MAP = 'Level4 ingameSound4';

/** What `playTheDay` tells when all is well. */
export const THE_DAY = [
  ...[1, 2, 3, 4].flatMap((n) => [`LevelInstruction ingameSound${n}`, `Level${n} ingameSound${n}`]),
  ...['Level5 ingameSound5', MAP, 'Level6 ingameSound6', MAP, 'Level7 ingameSound7', MAP],
  ...['Level8 ingameSound5', MAP, 'Level9 ingameSound6', MAP, 'Level10 ingameSound7', MAP],
  'YouWinScreen winSound',
  'Welcome welcomeSound',
];
