/*
 * Keeps the level of each star map by map id: initData swaps in a full list, setData changes one
 * entry and clear drops them all.
 */
import { PbUtil } from '../../../boot/PbUtil';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** The levels of the star maps. */
export class TiannvStarMapMgr {
  static ins = singleState(() => new TiannvStarMapMgr());
  private starMapUpgrade = new Map<number, number>();

  clear(): void {
    this.starMapUpgrade = new Map();
  }
  initData(list: Messages['UpgradeStarMapNty']['starMap']): void {
    this.starMapUpgrade = PbUtil.KvArray2Map(list);
  }
  setData({ mapId, lv }: { mapId: number; lv: number }): void {
    this.starMapUpgrade.set(mapId, lv);
  }
  getStarMapLvByMapId(mapId: number): number {
    // A map without an entry counts as level 0.
    return this.starMapUpgrade.get(mapId) ?? 0;
  }
}
