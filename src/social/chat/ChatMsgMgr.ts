import { singleState } from '../../platform/single';

/** The chat messages. pending: all but local lines */
export class ChatMsgMgr {
  static ins = singleState(() => new ChatMsgMgr());
  private lines: string[] = [];

  clear(): void {
    this.lines = [];
  }
  /** A line of the client's own in the system channel; markup. */
  addLocalSystemMsg(text: string): void {
    this.lines.push(text);
  }
}
