import type { SceneNode } from '../../platform/SceneNode';
import { Tween } from '../../platform/Tween';
import { calcTime, type Point } from '../standGrid';

// How a blow moves a fighter. Times in milliseconds.

/** Away, a moment there, and back to its rest height, of a part that a fighter may have. */
export function pushBack(part: SceneNode | null, y: number, by: Point, move: number, hold: number): void {
  if (!part) return;
  Tween.removeTweens(part);
  Tween.get(part)
    .to({ x: by.x, y: y + by.y }, move)
    .wait(hold)
    .to({ x: 0, y }, move);
}

/** The edges from which a fighter bounces. */
const EDGE = 10;
const STRIKE_SPEED = 1500;
const LAST_LEG = 3000;

/** The corners of the way on which a fighter flies off: to one edge, to the other, and far away. */
export function strikeWay({ x: x0, y: y0 }: Point, { x: dx, y: dy }: Point): [Point, Point, Point] {
  const sidewaysFirst = Math.abs((y0 - EDGE) / dy) > Math.abs((x0 - EDGE) / dx);
  const first = sidewaysFirst ? { x: EDGE, y: y0 + ((EDGE - x0) * dy) / dx } : { x: x0 + ((EDGE - y0) * dx) / dy, y: EDGE };
  const second = sidewaysFirst ? { x: first.x - ((EDGE - first.y) * dx) / dy, y: EDGE } : { x: EDGE, y: first.y - ((EDGE - first.x) * dy) / dx };
  const reach = (STRIKE_SPEED * LAST_LEG) / 1000;
  return [first, second, { x: second.x + dx * reach, y: second.y + dy * reach }];
}
export function strikeAway(node: SceneNode, dir: Point, speed: number): void {
  const [first, second, last] = strikeWay(node, dir);
  const leg = (a: Point, b: Point): number => 1000 * calcTime(a.x, a.y, b.x, b.y, STRIKE_SPEED * speed);
  const times = [leg(node, first), leg(first, second)];
  Tween.removeTweens(node);
  Tween.get(node)
    .to({ ...first }, times[0])
    .to({ ...second }, times[1])
    .to({ ...last }, LAST_LEG / speed)
    .call(() => (node.visible = false));
}
