/*
 * Remembers the free draws that a push reports for an activity, and works out from them, the bag
 * and the purse how a faxiang draw can be paid. A new push replaces the stored number, and the
 * questions read it afresh each time. The draw panel asks here for its badges and for the cost
 * type that it sends.
 */
import { GlobalUtil } from '../../../common/GlobalUtil';
import { Activity_TreasureFaxiangTreasure } from '../../../ids/activities';
import { DrawCost_Chance, DrawCost_Gold } from '../../../ids/drawCosts';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { hasGold } from '../../../shop/pay';
import { hasTickets } from './DrawButton';
import { FaxiangTreasureCfg } from './FaxiangTreasureCfg';

/** How a draw is paid. */
export const Xunbao_Free = 1;
export const Xunbao_Item = 2;
export const Xunbao_Gold = 3;
export const Xunbao_Nothing = 4;

/** Free draws of the activities that keep no count of their own, and the draw for faxiang. */
export class FaxiangTreasureMgr {
  static ins = singleState(() => new FaxiangTreasureMgr());
  /** Free draws by activity. */
  private readonly free = new Map<number, number>();

  clear(): void {
    this.free.clear();
  }
  initData({ activityId, remainFree }: Messages['XunbaoNty']): void {
    this.free.set(activityId, remainFree);
  }
  getFreeTimes = (activityId: number): number => this.free.get(activityId) ?? 0;
  getRemainFreeTimes = (): number => this.getFreeTimes(Activity_TreasureFaxiangTreasure);
  isFree = (): boolean => this.getRemainFreeTimes() > 0;
  /**
   * Only a single draw can be free: with 3 free draws left, a count of 1 gives DrawCost_Chance and
   * 10 gives DrawCost_Gold, also when items pay.
   */
  getCostType = (count: number): number => (count === 1 && this.isFree() ? DrawCost_Chance : DrawCost_Gold);

  /**
   * The order is the rule: a free draw goes before items, and items before gold.
   */
  getXunbaoStatus(count: number): number {
    if (count === 1 && this.isFree()) return Xunbao_Free;
    if (this.isEnoughItem(count)) return Xunbao_Item;
    return this.isEnoughGold(count) ? Xunbao_Gold : Xunbao_Nothing;
  }
  isEnoughItem(count: number): boolean {
    return hasTickets({ ticket: [GlobalUtil.ins().getValue('faxiangling_itemId'), FaxiangTreasureCfg.ins().getItemCost(count) ?? 0] });
  }
  isEnoughGold(count: number): boolean {
    return hasGold(FaxiangTreasureCfg.ins().getGoldCost(count));
  }
}
