import type { SceneNode } from '../../../platform/SceneNode';
import type { Component } from '../../../platform/ui/controls';

/*
 * Constellations are parts of a skin: the points of the fourth are `star4Comp1` and on, and `star4Line2_6` joins two of them.
 */
const partsOf = (owner: Component): Record<string, SceneNode | undefined> => owner as unknown as Record<string, SceneNode | undefined>;

export function pointsOf<Point extends SceneNode>(owner: Component, star: number, count: number): (Point | undefined)[] {
  return Array.from({ length: count }, (_, i) => partsOf(owner)[`star${star}Comp${i + 1}`] as Point | undefined);
}
/** Shows a line where both of its points are lit; points count from 1. */
export function drawLines(owner: Component, star: number, count: number, isLit: (point: number) => boolean): void {
  for (let from = 1; from <= count; from++) {
    for (let to = 1; to <= count; to++) {
      const line = partsOf(owner)[`star${star}Line${from}_${to}`];
      if (line) line.visible = isLit(from) && isLit(to);
    }
  }
}
/** Of the groups `star1Grp` and on only one is seen. */
export function showOnly(groups: readonly SceneNode[], star: number): void {
  groups.forEach((group, i) => (group.visible = i + 1 === star));
}
