import { BigChatMsgComp } from './BigChatMsgComp';
import { ChatMsgGrp } from './ChatMsgGrp';
import type { ChatMsg } from './ChatMsgMgr';

/** The lines of the chat that fills the screen. */
export class BigChatMsgGrp extends ChatMsgGrp {
  static override readonly DEF_MAX_CHAT_MSG = 50;

  protected override get most(): number {
    return BigChatMsgGrp.DEF_MAX_CHAT_MSG;
  }
  protected override makeLine(msg: ChatMsg): BigChatMsgComp {
    return new BigChatMsgComp(msg, this.getViewportWidth());
  }
}
