import type { Point } from './NodeLook';
import { Stage } from './Stage';

/** Where panels stand on the stage: its root begins below what covers the top of the screen. */
export function middleOfGame(): Point {
  const { width, height, children } = Stage.ins();
  return { x: width / 2, y: (height + (children[0]?.y ?? 0)) / 2 };
}
