import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { MailUtil } from './MailUtil';

export type MailInfo = Messages['MailInfo'];

/** The mails themselves, since the list was last asked for, in the order in which they came. */
export class MailTmpMgr {
  static ins = singleState(() => new MailTmpMgr());
  private mails: MailInfo[] = [];

  init(): void {}
  clear(): void {
    this.clearMailData();
  }
  clearMailData(): void {
    this.mails = [];
  }
  /** Stores mails, which come in several pushes; one that comes again takes the place of the former. */
  initMailList(mails: readonly MailInfo[]): void {
    for (const mail of mails) {
      const known = this.mails.findIndex(({ id }) => sameId(id, mail.id));
      if (known < 0) this.mails.push(mail);
      else this.mails[known] = mail;
    }
  }
  getMailList = (): readonly MailInfo[] => this.mails;
  getMailInfoById = (mailId: number): MailInfo | undefined => this.mails.find(({ id }) => sameId(id, mailId));

  checkMail(id: number): void {
    const mail = this.getMailInfoById(id);
    if (mail) mail.status = MailUtil.STATUS_READ;
  }
  isMailRead = (id: number): boolean => this.getMailInfoById(id)?.status === MailUtil.STATUS_READ;
  drawMailAttach(id: number): void {
    const mail = this.getMailInfoById(id);
    if (mail) mail.drawMark = 0;
  }
  canMailAttachDraw = (id: number): boolean => MailUtil.canMailAttachDraw(this.getMailInfoById(id)?.drawMark ?? 0);
  getUndrawMailIds = (): number[] => this.mails.filter(({ drawMark }) => MailUtil.canMailAttachDraw(drawMark)).map(({ id }) => id);
}
