import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { Activity_HefuTreasure } from '../../../ids/activities';
import { NetMsg_XUNBAOTREASURE_HefuXunbaoNty } from '../../../ids/netMessages';
import type { Image, Label } from '../../../platform/ui/controls';
import { WheelUI } from '../../base/draw/WheelUI';
import { HefuTreasureCfg } from './HefuTreasureCfg';

/** The wheel of a merged server. */
export class SubHefuTreasureUI extends WheelUI {
  /** What the tiers of luck bring, and the luck that each takes. */
  declare luckyImg1?: Image;
  declare luckyImg2?: Image;
  declare luckyImg3?: Image;
  declare luckyImg4?: Image;
  declare luckyLabel1?: Label;
  declare luckyLabel2?: Label;
  declare luckyLabel3?: Label;
  declare luckyLabel4?: Label;

  constructor() {
    super({ activityId: Activity_HefuTreasure });
  }
  protected override initCommon(): void {
    super.initCommon();
    const cfg = HefuTreasureCfg.ins();
    this.numbered(this.luckyImg1).forEach((img, i) => {
      img.source = cfg.getXunbaoIcon(i + 1);
      this.bindTap(img, () => loadCommonItemTip(cfg.getLuckyItemId(i + 1)), false);
    });
    this.numbered(this.luckyLabel1).forEach((label, i) => (label.text = String(cfg.getXunbaoLuck(i + 1))));
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(NetMsg_XUNBAOTREASURE_HefuXunbaoNty, () => this.playback.redraw());
  }
}
