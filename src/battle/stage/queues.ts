import type { BattleObject } from '../object/BattleObject';
import { BattleObjSTData as State } from '../object/BattleObjSTData';
import { MAX_STATE_TIME, RUSH_SPEED } from '../object/values';
import { along, calcTime, type Point } from '../standGrid';
import type { BattleLayer } from './BattleLayer';
import { CLOSE_DIST, HOME_DIST } from './values';

/** Asks something new of a fighter; what it did so far ends. */
export function queue(obj: BattleObject, ...states: (State | false)[]): void {
  obj.clearBattleObjState();
  for (const state of states) if (state) obj.pushBattleObjSTData(state);
}
/** Until something else is asked. */
export const rest = (): State => State.createState_IDLE(MAX_STATE_TIME);

const distance = (from: Point, to: Point): number => Math.hypot(to.x - from.x, to.y - from.y);
/** Seconds for the way from a place to another, at a fighter's usual speed. */
export const rushTime = (from: Point, to: Point): number => calcTime(from.x, from.y, to.x, to.y, RUSH_SPEED);
/** Where an attacker stands before its target. */
export const before = (attacker: BattleObject, target: Point): Point => along(target, attacker.getDir(), -CLOSE_DIST);
/** The same way in the same time, for somebody who has another distance to cover. */
export const speedFor = (from: Point, to: Point, time: number): number => (time > 0 ? distance(from, to) / time : 0);

/** The seconds that a fighter needs to get home from a place, 0 when it is there. */
export function homeTime(obj: BattleObject, from: Point): number {
  const home = obj.getOriPos();
  const isAway = distance(from, home) > HOME_DIST;
  return isAway ? rushTime(from, home) : 0;
}
/** The copies that a fighter has made of itself and that are still there. */
export function copiesOf(stage: BattleLayer, owner: BattleObject): BattleObject[] {
  const copies = Array.from({ length: stage.getFenshenObjCount(owner.id) }, (_, i) => stage.getFenshenObj(owner.id, i)!);
  return copies.filter((copy) => copy.visible);
}
/** A copy returns together with its owner, and is gone. */
export const copyGoesHome = (copy: BattleObject, from: Point, time: number): State[] => [
  State.createState_RUSHBACK(time, speedFor(from, copy.getOriPos(), time)),
  State.createState_VISIBLE(0, false),
];
