/** How Matt's poses say what happens at which frame. */
import type { Part } from '../../core';

/** What is so from each frame on, or at it. */
export type At<V> = { [frame: number]: V };
export const keys = <V>(at: At<V>): [frame: number, V][] =>
  Object.entries(at).map(([frame, value]) => [Number(frame), value]);

/** One picture of a part throughout, or another one from each frame on. */
export type Shown = number | At<number>;
export const show = (part: Part, pictures: Shown) =>
  typeof pictures === 'number' ? part.held(pictures) : part.held(...keys(pictures));

/** Out to the middle of a pose and back again, so that its last frame meets its first. */
export const swing = <V>(frames: number, far: V, near: V): At<V> => ({
  0: near,
  [Math.floor((frames - 1) / 2)]: far,
  [frames - 1]: near,
});
