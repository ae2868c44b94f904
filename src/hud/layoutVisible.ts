import type { SceneNode } from '../platform/SceneNode';

/** A button or group that is there only sometimes. */
export interface Entry {
  /** A skin may leave it out. */
  btn: SceneNode | undefined;
  shows: () => boolean;
}
type Place = (btn: SceneNode, nth: number) => void;

/** Shows what its time has come for and places each by its number among them, from 0; answers how many there are. */
export function layoutVisible(entries: readonly Entry[], place: Place): number {
  let count = 0;
  for (const { btn, shows } of entries) {
    if (!btn) continue;
    btn.visible = shows();
    if (btn.visible) place(btn, count++);
  }
  return count;
}

/** One beside the other, `step` apart. */
export const inRow =
  (step: number, start = 0): Place =>
  (btn, nth) => {
    btn.x = start + step * nth;
  };
/** In rows of so many. */
export const inGrid =
  (columns: number, stepX: number, stepY: number): Place =>
  (btn, nth) => {
    btn.x = stepX * (nth % columns);
    btn.y = stepY * Math.floor(nth / columns);
  };
