/*
 * Keeps what the server tells of this recharge activity: the total recharged and the gifts taken.
 * The push fills both through initDimensityComeInfo(). Whether a gift is still to be taken goes by
 * the taken list alone, so it is also true while its amount has not been reached.
 */
import { TakenList } from '../../../common/claim/TakenList';
import { Activity_BgDimensityCome } from '../../../ids/activities';
import { singleState } from '../../../platform/single';
import { ActivityMgr } from '../../base/ActivityMgr';
import { DimensityComeCfg } from './DimensityComeCfg';

export class DimensityComeMgr {
  static ins = singleState(() => new DimensityComeMgr());
  private readonly giftArr = new TakenList();
  private rmb = 0;

  clear(): void {
    this.giftArr.clear();
    this.rmb = 0;
  }
  initDimensityComeInfo(totalRmb: number, taken: readonly number[]): void {
    // A total, not an addition: 30 followed by 50 leaves 50.
    this.rmb = totalRmb;
    this.giftArr.init(taken);
  }
  /** Yuan that the player has recharged in it. */
  getRmb = (): number => this.rmb;
  /** The gift is still to be taken. */
  isHasGiftDraw = (id: number): boolean => !this.giftArr.has(id);
  isOpen = (): boolean => ActivityMgr.ins().isActivityOpen(Activity_BgDimensityCome);
  isGetAllDimensityComeGift = (): boolean => this.giftArr.hasAll(DimensityComeCfg.ins().getAllIds());
}
