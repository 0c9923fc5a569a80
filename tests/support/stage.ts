import { type Clip, Stage } from '../../display';
import { newCanvas } from '../../tools/canvas';

/** A stage with no page around it; the test gives its pointer events. */
export function newStage(root: Clip) {
  const handlers: Record<string, (event: object) => void> = {};
  const canvas = Object.assign(newCanvas(800, 480), {
    addEventListener: (kind: string, handler: (event: object) => void) => {
      handlers[kind] = handler;
    },
    getBoundingClientRect: () => ({ left: 0, top: 0, width: 800, height: 480 }),
  });
  const stage = new Stage(canvas as unknown as HTMLCanvasElement, root);
  return { stage, give: (kind: string, event: object) => handlers[kind]!(event) };
}
