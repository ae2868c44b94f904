import type { Badge } from '../../ids/badges';
import type { Erased } from '../../platform/untyped';
import type { Dot_Base } from './Dot_Base';

export type DotRule = new (...args: Erased[]) => Dot_Base;

/** One badge by its rule. */
export interface RuleRow {
  rule: string | DotRule;
  args: readonly unknown[];
  /** Registered, but no part of the composite above. */
  alone?: boolean;
  /** Only in a client that has this panel. */
  panel?: number;
}
/** One badge over others: those of a builder, or rows that stand here. */
export interface CompRow {
  type: number;
  children: string | readonly DotRow[];
  args: readonly number[];
  func?: number;
  /** Whether the button or icon of a badge inside is there; `undefined` for one that has none. */
  isThere?: (dotType: number) => boolean | undefined;
}
export type DotRow = RuleRow | CompRow;
/** The badges of one panel or area, in order; those of a repeated area for one object. */
export type DotBuilder = readonly DotRow[] | ((...args: Erased[]) => readonly DotRow[]);
/** What a feature adds to the tree: `Dot_...` rules and `reg_...` builders, by name. */
export type DotParts = Readonly<Record<string, DotRule | DotBuilder>>;

/** A rule by name or class. Its dot type comes first, unless the class fixes it. */
export const dot = (rule: string | DotRule, ...args: readonly unknown[]): DotRow => ({ rule, args });
export const comp = (type: Badge, children: string | readonly DotRow[] = [], ...args: readonly number[]): DotRow => ({ type, children, args });
/** Lit until the player opens the place that closes it; `act` runs by the server-opening list unless told otherwise. */
export const visit = (type: Badge, func: number, act = -1, byKaifu = true): DotRow => dot('Dot_login_base', type, func, act, byKaifu);
/** The same for a place that waits for no activity: without its panel nothing could ever put it out. */
export const visitIn = (panel: number, type: Badge, func: number): DotRow => ({ rule: 'Dot_login_base', args: [type, func], panel });
/** A composite that is dark while its function is locked. */
export const gated = (func: number, type: Badge, children: string | readonly DotRow[]): DotRow => ({ type, children, args: [], func });
export const alone = (rule: string | DotRule, ...args: readonly unknown[]): DotRow => ({ rule, args, alone: true });
