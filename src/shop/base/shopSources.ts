import type { ItemRenderer } from '../../platform/ui/controls';
import { single } from '../../platform/single';
import type { Erased } from '../../platform/untyped';
import type { ShopBaseCfg } from './ShopBaseCfg';
import type { ShopBaseMgr } from './ShopBaseMgr';

/** What a feature says in its `feature.ts` of a shop that it owns; all else is as in every numbered shop. */
export interface ShopSource {
  /** Its reader and its state, where they have classes of their own. Asked each time, for two activities may share a shop. */
  cfg?: () => ShopBaseCfg;
  mgr?: () => ShopBaseMgr;
  /** The player's progress that unlocks its goods. `DotEvent_ShopCondChange` with the shop's number tells of a change. */
  progress?: () => number;
  /** The activity that owns it. */
  activity?: number;
  /** The row of its goods in lists. */
  row?: () => new () => ItemRenderer<Erased>;
}
/** By shop. */
export const shopSources = single((): Record<number, ShopSource> => ({}));

/** Two features may each tell a part of one shop. */
export function regShops(shops: Readonly<Record<number, ShopSource>> = {}): void {
  for (const [shopId, source] of Object.entries(shops)) shopSources()[Number(shopId)] = { ...shopSources()[Number(shopId)], ...source };
}
