import { RoleMgr } from '../../role/RoleMgr';
import { BagMgr } from '../item/BagMgr';

export type Price = readonly (readonly [itemId: number, need: number])[];

/** Whether the bag holds it all. A price that asks for nothing is a missing row and never covered. */
export const isCovered = (price: Price): boolean =>
  price.some(([, need]) => need > 0) && price.every(([itemId, need]) => BagMgr.ins().getItemCountByItemId(itemId) >= need);

/** Things of one kind that are raised level by level. A panel's button and its badge ask the same line. */
export interface Line {
  lv(id: number): number;
  /** `Infinity` for a line without an end. */
  top(id: number): number;
  /** Of the next step, in items. */
  price(id: number): Price;
  /** Of the next step, on top of the items. */
  coin?(id: number): number;
  /** The line rises no higher than the role. */
  stop?: 'role';
}
/** A line whose levels, once full, are broken through at a price of their own. */
export interface BreakLine extends Line {
  full(id: number): boolean;
  breakPrice(id: number): Price;
}

/** Below its end, and the next step can be paid. */
export const canRaise = (line: Line, id: number): boolean =>
  isBelowTop(line, id) && isCovered(line.price(id)) && RoleMgr.ins().getCoin() >= (line.coin?.(id) ?? 0);
/** Whatever is due next, the step or the break. */
export const canStep = (line: BreakLine, id: number): boolean =>
  line.full(id) ? isBelowTop(line, id) && isCovered(line.breakPrice(id)) : canRaise(line, id);

export function isBelowTop(line: Line, id: number): boolean {
  const lv = line.lv(id);
  return lv < line.top(id) && (line.stop !== 'role' || lv < RoleMgr.ins().getLv());
}
