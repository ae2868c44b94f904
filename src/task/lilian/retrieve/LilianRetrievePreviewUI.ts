/*
 * Shows the summed rewards and price of everything that can be bought back in one currency, and
 * sends the purchase when confirmed. The entries are filtered once on opening, and the total, the
 * strip and the request all use that same list.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { SN } from '../../../boot/SN';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { AttrType_Gold } from '../../../ids/attrTypes';
import { NetMsg_LILIAN_RetrievePreviewConfirm } from '../../../ids/netMessages';
import type { Button, Label, Scroller } from '../../../platform/ui/controls';
import { retrievable, totalOf } from './retrieveLists';

/** What all activities together bring, and cost. */
export class LilianRetrievePreviewUI extends PanelUILayer<{ costType: number; datas: readonly { id: number; count: number }[] }> {
  readonly pskinName = 'LilianRetrievePreviewUISkin';
  declare bgComp?: BgComp;
  declare tipLabel: Label;
  declare rewardScroller: Scroller;
  declare okBtn: Button;
  declare cancelBtn: Button;

  protected override initCommon(): void {
    const { costType, datas } = this.data;
    // Drops activities with no times left, no reward or no price in this currency, so the caller
    // can pass the raw list. Two times at 10 and three at 5 then make a price of 35.
    const entries = retrievable(datas, costType);
    const { rewards, price } = totalOf(entries);
    this.bindFrame(this.bgComp);
    rewardStrip(this.rewardScroller, rewards, { irsn: 'reward_item04', gap: 8 });
    this.tipLabel.htmlText = SN.GS('guanzhi_onekey_findback_tips')
      .replace('PRICE', String(price))
      .replace('COSTTYPE', SN.GS(costType === AttrType_Gold ? '元宝' : '绑元'));
    this.bindTap(this.cancelBtn, () => this.close());
    this.bindTap(this.okBtn, () => {
      // Only ids are sent, without counts. With no entries nothing is sent and the panel just
      // closes.
      if (entries.length) NetMsgHdlr.ins().requestMsg(NetMsg_LILIAN_RetrievePreviewConfirm, { costType, activityIds: entries.map(({ id }) => id) });
      this.close();
    });
  }
}
