import { NetTimer } from '../../../app/NetTimer';
import { DAY } from '../../../common/timeUnits';
import { Activity_KaifuLuckyBoxNew } from '../../../ids/activities';
import { AttrType_Gold, AttrType_LuckyBoxPoints } from '../../../ids/attrTypes';
import { singleState } from '../../../platform/single';
import { RoleMgr } from '../../../role/RoleMgr';
import { ActivityMgr } from '../../base/ActivityMgr';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { LuckyBoxNewCfg } from './LuckyBoxNewCfg';

const PAGE = 6;
export interface Box {
  /** The number of the box, from 1 on, over all pages. */
  index: number;
  isOpen: boolean;
}
interface BoxCost {
  attrType: number;
  /** Points, or gold in their place; nothing where no row tells it. */
  score: number | undefined;
  gold: number | undefined;
}
const cfg = (): LuckyBoxNewCfg => LuckyBoxNewCfg.ins();

/** The lucky boxes: they are announced for some days before they open. */
export class LuckyBoxNewMgr {
  static ins = singleState(() => new LuckyBoxNewMgr());
  private _isRealOpen = false;

  clear(): void {
    this._isRealOpen = false;
  }
  setIsRealOpen(isRealOpen: boolean): void {
    this._isRealOpen = isRealOpen;
  }
  /** The boxes are open; at the latest when the announcement has ended. */
  isRealOpen(): boolean {
    const isRunning = KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuLuckyBoxNew);
    return isRunning && (this._isRealOpen || NetTimer.ins().getServerTime() >= this.getNoticeEndTime());
  }
  /** Server seconds. */
  getNoticeEndTime = (): number => KaifuActivityMgr.ins().getActivityStartTime(Activity_KaifuLuckyBoxNew) + cfg().getNoticeDays() * DAY;

  getOpenedBoxNum = (): number => ActivityMgr.ins().getCommonDrawTimes(Activity_KaifuLuckyBoxNew);
  getNxtOpenTimes = (): number => this.getOpenedBoxNum() + 1;
  isAllOpened = (): boolean => this.getOpenedBoxNum() === cfg().getMaxTimes();
  isCanOpenBox = (): boolean => this.getOpenedBoxNum() < cfg().getBoxTotalNum();
  isBoxOpenByIndex = (index: number): boolean => ActivityMgr.ins().getCommonDrawListData(Activity_KaifuLuckyBoxNew).includes(index);
  getBoxScore = (): number => RoleMgr.ins().getLuckBoxPoints() || 0;

  /** The price of the next box: points if there are enough of them, else gold. */
  getCost(): BoxCost {
    const id = cfg().getCostId(this.getNxtOpenTimes()) ?? 0;
    const score = cfg().getCostScore(id);
    const gold = cfg().getCostGold(id);
    const byPoints = score !== undefined && this.getBoxScore() >= score;
    return { attrType: byPoints ? AttrType_LuckyBoxPoints : AttrType_Gold, score, gold };
  }
  /** Boxes in a row that the points pay for. */
  getCanDrawTimesByBoxScore(): number {
    let left = this.getBoxScore();
    let count = 0;
    for (let n = this.getNxtOpenTimes(); n <= cfg().getMaxTimes(); n++, count++) {
      const score = cfg().getCostScore(cfg().getCostId(n) ?? 0);
      if (score === undefined || score > left) break;
      left -= score;
    }
    return count;
  }
  /** The page on which the next box lies, after the last box its own. */
  getBoxInfos(): Box[] {
    const next = Math.min(this.getNxtOpenTimes(), Math.max(cfg().getBoxTotalNum(), 1));
    const first = PAGE * Math.floor((next - 1) / PAGE) + 1;
    return Array.from({ length: PAGE }, (_, i) => ({ index: first + i, isOpen: this.isAllOpened() || this.isBoxOpenByIndex(first + i) }));
  }
}
