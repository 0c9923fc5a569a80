import { expect, test, vi } from 'vitest';
import type { Clip, Node } from '../../display';
import { openSteps, type Step } from '../../game/level';
import { levels } from '../../game/levels';
import { G } from '../../game/state';
import type { popcornHand } from '../../library/levels/level6/hints';
import type { Answers, Point } from '../support/hands';
import { gameOnTable } from '../support/table';

type Scene = Clip & { hand1?: ReturnType<typeof popcornHand.create> };

/** The side of the square that a small finger needs, and how far apart the stage is probed. */
const FINGER = 80;
const GRID = 4;

/** What has to be hit now for a step; nothing where the level judges a gesture itself. */
function targetOf(step: Step<string>): Node | undefined {
  if ('to' in step && G.dragObject) return step.to;
  if ('press' in step) return step.press;
  return 'rub' in step ? step.rub : undefined;
}

/** The middle of all that counts of a target, and the side of the largest square that counts throughout. */
function measure(target: Node) {
  const [xs, ys]: [number[], number[]] = [[], []];
  let side = 0;
  let above: number[] = [];
  for (let y = 1.37; y < 480; y += GRID) {
    // for each point, the largest square that has its lower right corner there
    const row: number[] = [];
    for (let x = 1.37, i = 0; x < 800; x += GRID, i++) {
      row[i] = target.isAt(x, y) ? GRID + Math.min(row[i - 1] ?? 0, above[i] ?? 0, above[i - 1] ?? 0) : 0;
      if (!row[i]) continue;
      xs.push(x);
      ys.push(y);
    }
    side = Math.max(side, ...row);
    above = row;
  }
  const between = (all: number[]) => Math.round((Math.min(...all) + Math.max(...all)) / 2);
  return { side, middle: [between(xs), between(ys)] as Point };
}

test.each(Object.keys(levels).map(Number))(
  'level %i is made for a small finger',
  async (level) => {
    // `aimed` names the targets where aim or timing is the game: they may be small
    const { answers, aimed = [] }: { answers: Answers; aimed?: string[] } = await import(`./level${level}/answers.ts`);
    const table = await gameOnTable();
    const { hands } = table;
    await hands.enter(level);
    const scene = table.scene<Scene>();
    const faults = new Set<string>();
    const seen = new Set<string>();

    function inspect() {
      const steps = scene.parent ? openSteps() : [];
      const targets = steps.map(targetOf);
      // a press goes to the topmost thing that takes presses; a drop or a rub asks its target alone
      const counts = (target: Node, [x, y]: Point) =>
        target.pressable && !G.dragObject
          ? targets.includes(scene.pressed(...scene.fromStage(x, y)))
          : target.isAt(x, y);

      steps.forEach(({ wish }, i) => {
        const target = targets[i];
        const what = `${wish}, ${target?.name}`;
        if (!target || seen.has(what)) return;
        seen.add(what);
        const { side, middle } = measure(target);
        if (!counts(target, middle)) faults.add(`${what}: its middle (${middle}) does not count`);
        if (side < FINGER && !aimed.includes(target.name))
          faults.add(`${what}: only ${side} by ${side} count throughout`);
      });

      if (!scene.hand1?.frame || !targets.length) return;
      const tip = scene.hand1.hand1.ring.onStage();
      if (targets.some((target) => !target || counts(target, tip))) return;
      faults.add(`${steps[0]!.wish}: hand ${scene.hand1.label} taps at (${tip.map(Math.round)}), which does not count`);
    }

    const down = hands.down.bind(hands);
    vi.spyOn(hands, 'down').mockImplementation((point) => {
      inspect();
      return down(point);
    });
    await hands.playLevel(answers);
    expect([...faults]).toEqual([]);
  },
  120_000,
);
