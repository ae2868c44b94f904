import { SN } from '../../boot/SN';
import { toCountDownTimeStr_Detail } from '../../common/timeTexts';
import { Func_FuliOnlineGift } from '../../ids/functions';
import { FuliOnlineGiftCfg } from '../../shop/fuli/FuliOnlineGiftCfg';
import { FuliOnlineGiftMgr } from '../../shop/fuli/FuliOnlineGiftMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { HudSection } from './HudSection';

/** Under the online gift: that one can be taken, or when the next one can. */
export class OnlineGift extends HudSection {
  refreshOnlineGiftTimeTick(): void {
    const mgr = FuliOnlineGiftMgr.ins();
    const cfg = FuliOnlineGiftCfg.ins();
    if (!FuncMgr.ins().isFuncOpen(Func_FuliOnlineGift) || mgr.isGetAllGift()) return;
    const online = mgr.getOnlineTime();
    for (const id of cfg.getIds()) {
      const left = cfg.getDrawTime(id) - online;
      if (left <= 0 && mgr.hasRewardDraw(id)) continue;
      if (left > 0 && online <= cfg.getDrawTime(id - 1)) continue;
      this.hud.onlineGiftTickLabel.text = left <= 0 ? SN.GS('fuli_draw') : toCountDownTimeStr_Detail(left);
      return;
    }
  }
}
