import { single, singleState } from '../../platform/single';
import { ShopBaseCfg } from './ShopBaseCfg';
import { ShopBaseMgr } from './ShopBaseMgr';
import { sourceOf } from './shopSources';

/** The states stay for the whole run; a new log-in empties them. */
class ShopStates extends Map<number, ShopBaseMgr> {
  override clear(): void {
    for (const mgr of this.values()) mgr.clear();
  }
}
const cfgs = single(() => new Map<number, ShopBaseCfg>());
const mgrs = singleState(() => new ShopStates());
/** The shops whose lists of goods the client has asked for, and has. */
export const listedShops = singleState(() => new Set<number>());

function madeFor<T extends { init(shopId: number): void }>(made: Map<number, T>, shopId: number, make: () => T): T {
  const known = made.get(shopId) ?? make();
  if (!made.has(shopId)) known.init(shopId);
  made.set(shopId, known);
  return known;
}

/** The numbered shops: what each sells, and its state. A feature with classes of its own for a shop names them in its `feature.ts`. */
export class ShopMgr {
  static getCfg(shopId: number): ShopBaseCfg {
    return sourceOf(shopId).cfg?.() ?? madeFor(cfgs(), shopId, () => new ShopBaseCfg());
  }
  static getMgr(shopId: number): ShopBaseMgr {
    return sourceOf(shopId).mgr?.() ?? madeFor(mgrs(), shopId, () => new ShopBaseMgr());
  }
}
