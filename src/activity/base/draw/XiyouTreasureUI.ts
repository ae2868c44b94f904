/*
 * Adds two texts to the common wheel: the luck reached so far and the name of the lucky prize. The
 * panel keeps neither of them. The push with a new luck is stored in `XiyouTreasureMgr` by its
 * message handler, and here it merely asks for a redraw, in which `refresh` reads the manager
 * again.
 */
import { Activity_KaifuXiyouTreasure } from '../../../ids/activities';
import { NetMsg_XIYOUTREASURE_onXiyouTreasureInfoNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { act, type ActivityHandle } from '../act';
import { WheelUI } from './WheelUI';
import { XiyouTreasureCfg } from './XiyouTreasureCfg';
import { XiyouTreasureMgr } from './XiyouTreasureMgr';

/** The wheel that gets luckier with each draw. */
export class XiyouTreasureUI extends WheelUI {
  declare luckyLabel: Label;
  declare luckItemLabel: Label;

  constructor() {
    super({ activityId: Activity_KaifuXiyouTreasure });
  }
  protected override get activity(): ActivityHandle {
    return act(this.activityId);
  }
  protected override ticketId(): number {
    return XiyouTreasureCfg.ins().getTreasureVoucherId();
  }
  protected override refresh(): void {
    super.refresh();
    this.luckyLabel.text = String(XiyouTreasureMgr.ins().getLucky());
    // Set as `htmlText` because the label comes as markup with a colour; as plain text its tags
    // would show.
    this.luckItemLabel.htmlText = XiyouTreasureCfg.ins().getLuckItemLabel();
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(NetMsg_XIYOUTREASURE_onXiyouTreasureInfoNty, () => this.playback.redraw());
  }
}
/** In a hub. */
export class SubXiyouTreasureUI extends XiyouTreasureUI {
  override readonly pskinName = 'subXiyouTreasureUISkin';
}
