import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { type RefundState, refundState } from './refund';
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

  /** All gold has come back; so it seems too as long as the server has told nothing. */
  isGetAllGift(): boolean {
    return [...this.infos.values()].every(({ giftId, rcdGoldDays }) => rcdGoldDays >= ZeroYuanGiftCfg.ins().getDrawDays(giftId));
  }
  refundOf = (giftId: number): RefundState => refundState(this.getZeroYuanGiftInfos(giftId), ZeroYuanGiftCfg.ins().getDrawDays(giftId));
}
