import { NetTimer } from '../../../app/NetTimer';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { toCountDownTimeStr_Detail } from '../../../common/timeTexts';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { LoginGiftMgr } from '../gift/LoginGiftMgr';
import { NewPeopleTreasureCfg } from './NewPeopleTreasureCfg';

type Info = Messages['NewcomerLottryNty'];
const nothing = (): Info => ({ clientStarTime: 0, onlineTime: 0, totalCount: 0, gotIds: [] });

/** Draws that a new role earns by being online. */
export class NewPeopleTreasureMgr {
  static ins = singleState(() => new NewPeopleTreasureMgr());
  private info = nothing();

  clear(): void {
    this.info = nothing();
  }
  initData(clientStarTime: number, onlineTime: number, totalCount: number, gotIds: readonly number[]): void {
    this.info = { clientStarTime, onlineTime, totalCount, gotIds: [...gotIds] };
  }

  /** Seconds that the role was online, on all days together. */
  private get online(): number {
    return NetTimer.ins().getServerTime() - this.info.clientStarTime + this.info.onlineTime;
  }
  private get hasDrawnAll(): boolean {
    return this.info.totalCount >= NewPeopleTreasureCfg.ins().getMaxCount();
  }
  isOpen(): boolean {
    return LoginGiftMgr.ins().getCreateDays() <= NewPeopleTreasureCfg.ins().getLastDay() && !this.hasDrawnAll;
  }
  /** Draws in hand; none before the server has told of any. */
  getCount(): number {
    if (this.hasDrawnAll || !this.info.clientStarTime) return 0;
    return NewPeopleTreasureCfg.ins().getCount(this.online) - this.info.totalCount;
  }
  /** Seconds until the next draws come; none once all are earned. */
  getWait(): number {
    return this.isOpen() ? NewPeopleTreasureCfg.ins().getNextTime(this.online) - this.online : 0;
  }
  getTime(): string {
    const cfg = NewPeopleTreasureCfg.ins();
    const { online } = this;
    if (this.hasDrawnAll || cfg.getCount(online) >= cfg.getMaxCount()) return SN.GS('newpeople_treasure_allcount');
    return StrUtil.ins().getParamStr('newpeople_treasure_time', toCountDownTimeStr_Detail(cfg.getNextTime(online) - online));
  }
  isInPosition = (position: number): boolean => this.info.gotIds.includes(position);
  getPositionLength = (): number => this.info.gotIds.length;
  /** The place on which the next draw lands. */
  getNextPosition = (): number => NewPeopleTreasureCfg.ins().getPosition(this.info.totalCount + 1);
}
