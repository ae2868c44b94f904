import { Ev_Scroll } from '../../../platform/events';
import type { Scroller } from '../../../platform/ui/controls';
import { ChatMsgGrp } from '../../../social/chat/ChatMsgGrp';
import { type ChatMsg, ChatMsgMgr } from '../../../social/chat/ChatMsgMgr';
import { LocalMsgTrigger } from '../../../social/chat/LocalMsgTrigger';
import { MainBattleUI } from './MainBattleUI';
import { regChatFaces } from './chatFaces';
import { CHAT_LAZY_TIME } from './values';

/** The lines in the chat strip: the last ones of the chosen channel. */
export class ChatPreview {
  private readonly chatMsgGrp: ChatMsgGrp;
  /** What came in the last moments shows together. */
  private _lazy_chat_msgs: ChatMsg[] = [];
  private _lazy_refresh_chat_tick = 0;

  constructor(private readonly scroller: Scroller) {
    this.chatMsgGrp = new ChatMsgGrp(scroller.width, scroller.height);
    this.chatMsgGrp.on(Ev_Scroll, () => this.scrolled());
    scroller.viewport = this.chatMsgGrp;
  }

  /** Once in a run: before it no line could show its faces. */
  static init(): void {
    MainBattleUI.CHATGRP_INIT = true;
    regChatFaces();
    ChatMsgMgr.ins().sortMsgs();
    LocalMsgTrigger.ins().push1stMsg();
  }
  refresh(channel: number): void {
    if (!MainBattleUI.CHATGRP_INIT) return;
    this._lazy_chat_msgs = [];
    this.chatMsgGrp.refreshAll(ChatMsgMgr.ins().getMsgsByType(channel));
    this.refreshChatScroller();
  }
  resize(): void {
    this.chatMsgGrp.resetViewportSize(this.scroller.width, this.scroller.height);
    this.refreshChatScroller();
  }
  private scrolled(): void {
    this.chatMsgGrp.onScrollVChange(this.chatMsgGrp.scrollV);
  }
  /** To the newest line. */
  private refreshChatScroller(): void {
    this.scroller.stopAnimation();
    this.chatMsgGrp.scrollV = this.end;
    this.scrolled();
  }
  private get end(): number {
    return Math.max(this.chatMsgGrp.getTotalHeight() - this.scroller.height, 0);
  }

  add(msgs: readonly ChatMsg[], channel: number): void {
    if (!MainBattleUI.CHATGRP_INIT) return;
    if (!this._lazy_chat_msgs.length) this._lazy_refresh_chat_tick = CHAT_LAZY_TIME; // later lines must not put the first one off
    this._lazy_chat_msgs.push(...msgs.filter(({ talkMsg }) => ChatMsgMgr.isInView(talkMsg.type, channel)));
  }
  /** Who reads older lines is not moved. */
  update(dt: number): void {
    if (!this._lazy_chat_msgs.length || (this._lazy_refresh_chat_tick -= dt) > 0) return;
    const follows = this.chatMsgGrp.scrollV >= this.end;
    for (const msg of this._lazy_chat_msgs.splice(0)) this.chatMsgGrp.addMsg(msg);
    if (follows) this.refreshChatScroller();
  }
}
