/*
 * Lists the player's mails, opens one on a tap and claims all gifts at once. The rows come from
 * the mails stored in MailTmpMgr, while the claim button and the search for new mail go by the
 * server's counts in MailMgr. A refresh first shows what is stored and then asks the server again.
 * Replies lead back to showMails(), which sorts the store into the collection that the scroller is
 * bound to.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { timestampStr } from '../../common/dateTexts';
import type { ItemCell } from '../../common/item/ItemCell';
import { sortBy } from '../../common/lists/sortBy';
import { openPanel } from '../../common/openPanel';
import { fontTag } from '../../common/uiRichText';
import * as Net from '../../ids/netMessages';
import { Panel_MailDetailUI } from '../../ids/panels';
import { Sound_BtnTap } from '../../ids/sounds';
import { escapeText } from '../../platform/text/markup';
import { ArrayCollection, type Button, ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { MailMgr } from './MailMgr';
import { type MailInfo, MailTmpMgr } from './MailTmpMgr';
import { MailUtil } from './MailUtil';

/** Milliseconds in which several claims redraw the list once. */
const REDRAW_AFTER = 300;
const UNREAD_COLOUR = '0b9f00';
const GIFT_ICON = 'resource/image/item/60028.png';

/** The player's mails, the newest first. */
export class MailListUI extends PanelUILayer {
  readonly pskinName = 'mailListUISkin';
  declare bgComp: BgComp;
  declare mailScroller: Scroller;
  declare drawAllBtn: Button;
  declare noMailLabel: Label;
  private readonly mails = new ArrayCollection<MailInfo>();
  /**
   * True while a redraw is already due, so that further claims don't start another.
   */
  private redraws = false;
  /** Unread mails and those with gifts, as the server counted them last. */
  private counted: [unread: number, unaward: number] = [0, 0];

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.mailScroller, { dp: this.mails, ir: MailListItem_IR, irsn: 'maillist_item01', picked: (mail) => this.open(mail) });
    this.bindTap(this.drawAllBtn, () => this.drawAll());
    // Hidden until a reply has come, because before that an empty list doesn't yet mean that there
    // are no mails.
    this.noMailLabel.visible = false;
  }
  protected override refresh(): void {
    this.showMails();
    this.refreshDrawAll();
    this.reqMails();
  }
  private reqMails(): void {
    // Noted before the request goes out, so that a count which rises while it is under way is seen
    // as a new mail.
    this.counted = [MailMgr.ins().getUnreadCnt(), MailMgr.ins().getUnawardCnt()];
    this.requestMsg(Net.NetMsg_MAIL_MailList, undefined, () => {
      this.showMails();
      this.refreshDrawAll();
      this.noMailLabel.visible = !this.mails.length;
    });
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_MAIL_CheckMail, () => this.showMails());
    this.addNetMsgHdlr(Net.NetMsg_MAIL_DrawMailAttach, () => this.onDrawn());
    this.addNetMsgHdlr(Net.NetMsg_MAIL_MailNumNotify, () => this.onCounted());
  }
  /** A mail that has come meanwhile is listed, too. */
  private onCounted(): void {
    const [unread, unaward] = this.counted;
    this.refreshDrawAll();
    // With 1 and 0 noted, counts of 2 and 1 mean new mail, and the list is asked for again. A
    // later fall to 1 and 1 sends nothing and only lowers the mark, so that the next rise is
    // measured from there.
    if (MailMgr.ins().getUnreadCnt() > unread || MailMgr.ins().getUnawardCnt() > unaward) return this.reqMails();
    this.counted = [MailMgr.ins().getUnreadCnt(), MailMgr.ins().getUnawardCnt()];
  }

  private open({ id, status }: MailInfo): void {
    SN.playEffect(Sound_BtnTap);
    openPanel(Panel_MailDetailUI, { id });
    if (status !== MailUtil.STATUS_READ) this.requestMsg(Net.NetMsg_MAIL_CheckMail, { id });
  }
  private showMails(): void {
    // The negated date turns an ascending sort round: dates 1, 3 and 2 give the order 3, 2, 1.
    this.mails.source = sortBy(MailTmpMgr.ins().getMailList(), ({ buildDate }) => -buildDate);
  }
  private refreshDrawAll(): void {
    this.drawAllBtn.visible = MailMgr.ins().getUnawardCnt() > 0;
  }
  /**
   * The button is updated at once but the rows wait. Replies at 0, 100 and 250 milliseconds share
   * the one redraw at 300, which reads the store only then and so shows all three.
   */
  private onDrawn(): void {
    this.refreshDrawAll();
    if (this.redraws) return;
    this.redraws = true;
    this.after(REDRAW_AFTER, () => {
      this.redraws = false;
      this.showMails();
    });
  }
  private drawAll(): void {
    // There is one request for each mail. requestOnce keeps a second tap from claiming a mail
    // whose reply is still to come.
    for (const id of MailTmpMgr.ins().getUndrawMailIds()) requestOnce(Net.NetMsg_MAIL_DrawMailAttach, { id });
  }
}

export class MailListItem_IR extends ItemRenderer<MailInfo> {
  declare titleLabel: Label;
  declare timeLabel: Label;
  declare itemComp: ItemCell;

  override dataChanged(): void {
    const { status, buildDate, drawMark } = this.data;
    const state = `(${MailUtil.status2Str(status)})`;
    const isRead = status === MailUtil.STATUS_READ;
    // The title is plain text but the label reads markup, so it is escaped first; otherwise a
    // title such as `<b>3` would lose its first characters to a tag. The colour is added after
    // that, and only to the unread state.
    this.titleLabel.htmlText = escapeText(MailUtil.fmtTitleStr(this.data)) + (isRead ? state : fontTag(UNREAD_COLOUR, state));
    this.timeLabel.text = timestampStr(buildDate);
    this.itemComp.visible = MailUtil.canMailAttachDraw(drawMark);
    this.itemComp.iconImg.source = GIFT_ICON;
    this.itemComp.bgImg.source = '65wupinzhidikuang';
    this.itemComp.baseImg.source = '65wupinzhidi';
  }
}
