import { MainBattleUI } from '../../hud/battle/MainBattleUI';
import { Ev_Scroll } from '../../platform/events';
import type { Scroller } from '../../platform/ui/controls';
import type { ChatMsgGrp } from './ChatMsgGrp';
import { type ChatMsg, ChatMsgMgr } from './ChatMsgMgr';

/** Seconds for which new lines are gathered before they show together. */
const DEF_LAZY_REFRESH_TIME = 0.3;
/** Seconds after which lines that wait for a pause show all the same: a busy chat makes none. */
const LONGEST_WAIT = 1;

/** A channel's last lines in a scroller. Until the HUD has made the faces known, it stays empty. */
export class ChatView {
  private _lazy_chat_msgs: ChatMsg[] = [];
  private _lazy_refresh_chat_tick = 0;
  /** Seconds since the first of the gathered lines came. */
  private waited = 0;

  /** `waitsForPause`: each new line puts off those that wait already. */
  constructor(
    private readonly scroller: Scroller,
    private readonly lines: ChatMsgGrp,
    private readonly waitsForPause = false,
  ) {
    lines.on(Ev_Scroll, () => this.scrolled());
    scroller.viewport = lines;
  }

  refresh(channel: number): void {
    if (!MainBattleUI.CHATGRP_INIT) return;
    this._lazy_chat_msgs = [];
    this.lines.refreshAll(ChatMsgMgr.ins().getMsgsByType(channel));
    this.toEnd();
  }
  resize(): void {
    this.lines.resetViewportSize(this.scroller.width, this.scroller.height);
    this.toEnd();
  }
  private scrolled(): void {
    this.lines.onScrollVChange(this.lines.scrollV);
  }
  private toEnd(): void {
    this.scroller.stopAnimation();
    this.lines.scrollV = this.end;
    this.scrolled();
  }
  private get end(): number {
    return Math.max(this.lines.getTotalHeight() - this.scroller.height, 0);
  }

  add(msgs: readonly ChatMsg[], channel: number): void {
    const seen = msgs.filter(({ talkMsg }) => ChatMsgMgr.isInView(talkMsg.type, channel));
    if (!MainBattleUI.CHATGRP_INIT || !seen.length) return;
    if (!this._lazy_chat_msgs.length) this.waited = 0;
    if (this.waitsForPause || !this._lazy_chat_msgs.length) this._lazy_refresh_chat_tick = DEF_LAZY_REFRESH_TIME;
    this._lazy_chat_msgs.push(...seen);
  }
  /** Follows new lines, unless the player reads older ones. */
  update(dt: number): void {
    if (!this._lazy_chat_msgs.length) return;
    this.waited += dt;
    this._lazy_refresh_chat_tick -= dt;
    if (this._lazy_refresh_chat_tick > 0 && this.waited < LONGEST_WAIT) return;
    this.scroller.stopAnimation();
    const follows = this.lines.scrollV >= this.end;
    for (const msg of this._lazy_chat_msgs.splice(0)) this.lines.addMsg(msg);
    if (follows) this.toEnd();
  }
}
