/*
 * Helpers for fitting a HUD: `move` adds to the current position, while `scale` replaces both
 * factors, so only `scale` can be repeated harmlessly.
 */
import type { SceneNode } from '../../platform/SceneNode';

/** How the screen differs from the design: `SCALE_MODE`. */
export const WIDER = 1;
export const TALLER = 2;

export function move(axis: 'x' | 'y', by: number, ...nodes: readonly SceneNode[]): void {
  for (const node of nodes) node[axis] += by;
}
export function scale(to: number, ...nodes: readonly SceneNode[]): void {
  for (const node of nodes) node.scaleX = node.scaleY = to;
}
