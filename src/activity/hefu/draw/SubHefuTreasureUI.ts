/*
 * Adds a row of luck tiers to the common wheel page and ties it to a single activity. The
 * constructor supplies the activity id itself, so whoever opens the page passes no data. The tiers
 * come from the table and are filled in once during setup, while a server message makes the
 * playback redraw.
 */
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { Activity_HefuTreasure } from '../../../ids/activities';
import { NetMsg_XUNBAOTREASURE_HefuXunbaoNty } from '../../../ids/netMessages';
import type { Image, Label, Parts } from '../../../platform/ui/controls';
import { WheelUI } from '../../base/draw/WheelUI';
import { HefuTreasureCfg } from './HefuTreasureCfg';

/** The wheel of a merged server. */
export class SubHefuTreasureUI extends WheelUI {
  /** What the tiers of luck bring, and the luck that each takes. */
  declare luckyImgList: Parts<Image, 0>;
  declare luckyLabelList: Parts<Label, 0>;

  constructor() {
    super({ activityId: Activity_HefuTreasure });
  }
  protected override initCommon(): void {
    super.initCommon();
    const cfg = HefuTreasureCfg.ins();
    // Tiers count from 1 and parts from 0, so the first picture takes tier 1, and a tap on it
    // shows the item of that same tier.
    this.luckyImgList.forEach((img, i) => {
      img.source = cfg.getXunbaoIcon(i + 1);
      this.bindTap(img, () => loadCommonItemTip(cfg.getLuckyItemId(i + 1)), false);
    });
    this.luckyLabelList.forEach((label, i) => (label.text = String(cfg.getXunbaoLuck(i + 1))));
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(NetMsg_XUNBAOTREASURE_HefuXunbaoNty, () => this.playback.redraw());
  }
}
