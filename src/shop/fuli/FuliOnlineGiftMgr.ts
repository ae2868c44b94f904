import { DotMgr } from '../../app/dot/DotMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { TakenList } from '../../common/claim/TakenList';
import { DotEvent_OnlineGiftTime } from '../../ids/dotEvents';
import { Func_FuliOnlineGift } from '../../ids/functions';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { FuliOnlineGiftCfg } from './FuliOnlineGiftCfg';

/** How long the role has been online today, and the gifts that it has taken for that. */
export class FuliOnlineGiftMgr {
  static ins = singleState(() => new FuliOnlineGiftMgr());
  /** Seconds; nothing is known before the server has spoken. */
  private onlineTime?: number;
  private readonly taken = new TakenList();

  init({ onlineTime, rewardData }: Messages['WelfareOnlineGifInfoNty']): void {
    this.onlineTime = onlineTime;
    this.taken.init(rewardData.filter(({ cv }) => cv).map(({ ck }) => ck));
  }
  clear(): void {
    this.onlineTime = undefined;
    this.taken.clear();
  }
  hasRewardDraw(giftId: number): boolean {
    return this.taken.has(giftId);
  }
  isGetAllGift(): boolean {
    return this.taken.hasAll(FuliOnlineGiftCfg.ins().getIds());
  }
  /** Seconds of today. */
  getOnlineTime(): number {
    return this.onlineTime ?? 0;
  }
  /** The server tells the time now and then; in between it goes on here. */
  update_1s(dt: number): void {
    if (this.onlineTime === undefined || !FuncMgr.ins().isFuncOpen(Func_FuliOnlineGift)) return;
    const before = this.onlineTime;
    const now = (this.onlineTime += dt);
    const times = FuliOnlineGiftCfg.ins().getIds();
    const reached = (id: number): boolean => {
      const time = FuliOnlineGiftCfg.ins().getDrawTime(id);
      return before < time && time <= now;
    };
    const isNewMinute = Math.floor(before / 60) < Math.floor(now / 60); // other features count in minutes
    if (isNewMinute || times.some(reached)) DotMgr.ins().triggerDotEvent(DotEvent_OnlineGiftTime);
  }
}
