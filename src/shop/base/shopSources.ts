import { ActivityListUtil } from '../../activity/base/ActivityListUtil';
import type { ItemRenderer } from '../../platform/ui/controls';
import { single } from '../../platform/single';
import type { Erased } from '../../platform/untyped';
import type { ShopBaseCfg } from './ShopBaseCfg';
import type { ShopBaseMgr } from './ShopBaseMgr';

/** What a feature says in its `feature.ts` of a shop that it owns; all else is as in every numbered shop. */
export interface ShopSource {
  /** The reader and the state of the shop, where they have classes of their own. */
  cfg?: () => ShopBaseCfg;
  mgr?: () => ShopBaseMgr;
  /** The player's progress that unlocks its goods. `DotEvent_ShopCondChange` with the shop's number tells of a change. */
  progress?: () => number;
  /** The activity that owns it. */
  activity?: number;
  /** The row that shows the goods in lists. */
  row?: () => new () => ItemRenderer<Erased>;
}
/** What the features say of each shop; two features can share one. */
export const shopSources = single((): Record<number, ShopSource[]> => ({}));

export function regShops(shops: Readonly<Record<number, ShopSource>> = {}): void {
  for (const [shopId, source] of Object.entries(shops)) (shopSources()[Number(shopId)] ??= []).push(source);
}
const NOTHING: ShopSource = {};
/** All that features say of a shop. Where two differ, the one whose activity runs is right, else the first. */
export function sourceOf(shopId: number): ShopSource {
  const all = shopSources()[shopId] ?? [];
  if (all.length < 2) return all[0] ?? NOTHING;
  const running = all.find(({ activity }) => activity && ActivityListUtil.checkActivityOpen(activity));
  return Object.fromEntries([...all.toReversed(), running ?? NOTHING].flatMap((source) => Object.entries(source)));
}
