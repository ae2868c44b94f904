import { PanelUILayer } from '../../app/PanelUILayer';
import { requestOnce } from '../../boot/NetMsgHdlr';
import type { BgComp } from '../../boot/ui/BgComp';
import { rewardStrip } from '../../common/item/rewardStrip';
import { GainedItem_IR } from '../../common/reward/GainedItem_IR';
import { NetMsg_MAIL_DrawMailAttach } from '../../ids/netMessages';
import type { Button, Image, Label, Scroller } from '../../platform/ui/controls';
import { followLinks } from '../chat/chatLabels';
import { MailTmpMgr } from './MailTmpMgr';
import { MailUtil } from './MailUtil';

const CELL = { width: 80, gap: 10 };

/** One mail, and what came with it. */
export class MailDetailUI extends PanelUILayer<{ id: number }> {
  readonly pskinName = 'mailDetailUISkin';
  protected override readonly redrawsOn = ['MailListNty']; // the list behind may still be asking for the mails
  declare bgComp: BgComp;
  declare titleLabel: Label;
  declare contentLabel: Label;
  declare rewardScroller: Scroller;
  declare rewardBgImg?: Image;
  declare drawBtn: Button;
  /** Says that the mail's items were claimed. */
  declare hasDrawImg: Image;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.drawBtn, () => requestOnce(NetMsg_MAIL_DrawMailAttach, { id: this.data.id }));
    followLinks(this.contentLabel);
  }
  protected override regNetMsgHdlrs(): void {
    // the list behind may still be asking for the mails
    this.addNetMsgHdlr(NetMsg_MAIL_DrawMailAttach, () => this.refreshDraw());
  }
  protected override refresh(): void {
    const mail = MailTmpMgr.ins().getMailInfoById(this.data.id);
    this.titleLabel.text = mail ? MailUtil.fmtTitleStr(mail) : '';
    this.contentLabel.htmlText = mail ? MailUtil.fmtContentStr(mail) : '';
    const { width, gap } = CELL;
    const visible = (this.rewardScroller.width + gap) / (width + gap); // a short row stands in the middle, however wide the skin's list is
    rewardStrip(this.rewardScroller, mail?.awardItems ?? [], { ir: MailRewardItem_IR, irsn: 'reward_item04', gap, centre: [visible, width, gap] });
    this.refreshDraw();
  }
  private refreshDraw(): void {
    const mails = MailTmpMgr.ins();
    const { id } = this.data;
    const hasItems = !!mails.getMailInfoById(id)?.awardItems.length;
    const canDraw = mails.canMailAttachDraw(id);
    if (this.rewardBgImg) this.rewardBgImg.visible = hasItems;
    this.drawBtn.visible = hasItems && canDraw;
    this.hasDrawImg.visible = hasItems && !canDraw;
  }
}

export class MailRewardItem_IR extends GainedItem_IR {}
