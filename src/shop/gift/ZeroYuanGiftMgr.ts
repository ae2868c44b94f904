import { NetTimer } from '../../app/NetTimer';
import { getDiffDays } from '../../common/dateTexts';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { ZeroYuanGiftCfg } from './ZeroYuanGiftCfg';

/** `buyTime` is the server's time, 0 before the purchase. */
export type ZeroYuanGiftInfo = Messages['ZeroYuanGiftInfo'];
type Progress = Omit<ZeroYuanGiftInfo, 'giftId'>;

/** Which packs the player has bought, and how much of their price has come back. */
export class ZeroYuanGiftMgr {
  static ins = singleState(() => new ZeroYuanGiftMgr());
  private infos = new Map<number, ZeroYuanGiftInfo>();

  clear(): void {
    this.infos.clear();
  }
  initZeroYuanGiftInfos(infos: readonly ZeroYuanGiftInfo[]): void {
    this.infos = new Map(infos.map((info) => [info.giftId, { ...info }]));
  }
  initZeroYuanGiftdatas({ buyTime, isRcdGoldToday, rcdGoldDays }: Progress, giftId: number): void {
    this.infos.set(giftId, { giftId, buyTime, isRcdGoldToday, rcdGoldDays });
  }
  getZeroYuanGiftInfos = (giftId: number): Partial<ZeroYuanGiftInfo> => this.infos.get(giftId) ?? {};

  /** All gold has come back, also as long as the server has told nothing. */
  isGetAllGift(): boolean {
    return [...this.infos.values()].every(({ giftId, rcdGoldDays }) => rcdGoldDays >= ZeroYuanGiftCfg.ins().getDrawDays(giftId));
  }
  isBought = (giftId: number): boolean => !!this.getZeroYuanGiftInfos(giftId).buyTime;
  hasDaysLeft = (giftId: number): boolean =>
    this.isBought(giftId) && (this.getZeroYuanGiftInfos(giftId).rcdGoldDays ?? 0) < ZeroYuanGiftCfg.ins().getDrawDays(giftId);
  /** Gold waits from the day after the purchase on. */
  canDraw(giftId: number): boolean {
    const { buyTime = 0, isRcdGoldToday } = this.getZeroYuanGiftInfos(giftId);
    return this.hasDaysLeft(giftId) && !isRcdGoldToday && getDiffDays(NetTimer.ins().getServerTime(), buyTime) >= 1;
  }
}
