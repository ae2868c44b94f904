import { singleState } from '../../platform/single';

const none = () => ({ unread: 0, unaward: 0, overdueTitleUnread: false });

/** How many mails wait, as the server counts them. */
export class MailMgr {
  static ins = singleState(() => new MailMgr());
  private counts = none();

  clear(): void {
    this.counts = none();
  }
  initMailNum(unread: number, unaward: number): void {
    this.counts = { ...this.counts, unread, unaward };
  }
  /** Stores whether a title has run out of which the player has not read yet. */
  initOverdueTitleUnread(overdueTitleUnread: boolean): void {
    this.counts.overdueTitleUnread = overdueTitleUnread;
  }
  getUnreadCnt = (): number => this.counts.unread;
  /** How many mails have something to claim. */
  getUnawardCnt = (): number => this.counts.unaward;
  getOverdueTitleUnread = (): boolean => this.counts.overdueTitleUnread;
}
