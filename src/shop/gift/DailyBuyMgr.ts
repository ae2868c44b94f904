import { Activity_KaifuDailyBuy } from '../../ids/activities';
import { Func_DailyBuyKaifu } from '../../ids/functions';
import { single } from '../../platform/single';
import { CommonGiftMgr } from './CommonGiftMgr';
import { DailyBuyCfg } from './DailyBuyCfg';

/** What the player has bought of today's gifts. */
export class DailyBuyMgr {
  static ins = single(() => new DailyBuyMgr());

  isGet = (id: number): boolean => CommonGiftMgr.ins().isInCommonGift(Activity_KaifuDailyBuy, id);
  isSingleBuy = (): boolean => DailyBuyCfg.ins().getAllIds().some(this.isGet);
  isKeyBuy = (): boolean => this.isGet(DailyBuyCfg.ins().getOneKeyId());
  isGetAllGift(): boolean {
    const ids = DailyBuyCfg.ins().getAllIds();
    return this.isKeyBuy() || (ids.length > 0 && ids.every(this.isGet));
  }
  isOpen = (): boolean => CommonGiftMgr.ins().isActivityOpen(Func_DailyBuyKaifu, Activity_KaifuDailyBuy);
}
