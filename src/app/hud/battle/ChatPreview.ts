import type { Scroller } from '../../../platform/ui/controls';
import { ChatMsgGrp } from '../../../social/chat/ChatMsgGrp';
import { type ChatMsg, ChatMsgMgr } from '../../../social/chat/ChatMsgMgr';
import { LocalMsgTrigger } from '../../../social/LocalMsgTrigger';
import { MainBattleUI } from './MainBattleUI';
import { regChatFaces } from './chatFaces';
import { CHAT_LAZY_TIME } from './values';

/** The lines in the chat strip: the last ones of the chosen channel. */
export class ChatPreview {
  private readonly lines: ChatMsgGrp;
  /** What came in the last moments shows together. */
  private _lazy_chat_msgs: ChatMsg[] = [];
  private _lazy_refresh_chat_tick = 0;

  constructor(private readonly scroller: Scroller) {
    this.lines = new ChatMsgGrp(scroller.width, scroller.height);
    scroller.viewport = this.lines;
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
    this.lines.refreshAll(ChatMsgMgr.ins().getMsgsByType(channel));
    this.refreshChatScroller();
  }
  resize(): void {
    this.lines.resetViewportSize(this.scroller.width, this.scroller.height);
    this.refreshChatScroller();
  }
  scrolled(): void {
    this.lines.onScrollVChange(this.lines.scrollV);
  }
  /** To the newest line. */
  private refreshChatScroller(): void {
    this.scroller.stopAnimation();
    this.lines.scrollV = this.end;
    this.scrolled();
  }
  private get end(): number {
    return Math.max(this.lines.getTotalHeight() - this.scroller.height, 0);
  }

  add(msgs: readonly ChatMsg[], channel: number): void {
    if (!MainBattleUI.CHATGRP_INIT) return;
    this._lazy_chat_msgs.push(...msgs.filter(({ talkMsg }) => ChatMsgMgr.isInView(talkMsg.type, channel)));
    this._lazy_refresh_chat_tick = CHAT_LAZY_TIME;
  }
  /** Who reads older lines is not moved. */
  update(dt: number): void {
    if (!this._lazy_chat_msgs.length || (this._lazy_refresh_chat_tick -= dt) > 0) return;
    const follows = this.lines.scrollV >= this.end;
    for (const msg of this._lazy_chat_msgs.splice(0)) this.lines.addMsg(msg);
    if (follows) this.refreshChatScroller();
  }
}
