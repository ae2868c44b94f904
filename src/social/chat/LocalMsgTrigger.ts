import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { MathUtil } from '../../engine/MathUtil';
import { LocalMsg_CHAT_refresh } from '../../ids/localMessages';
import { single } from '../../platform/single';
import { RoleMgr } from '../../role/RoleMgr';
import { ChatCfg } from './ChatCfg';
import { ChatMsgMgr } from './ChatMsgMgr';

/** Seconds from one hint to the next, until the table has told them. */
const DEF_TIME = 30;

/** Puts hints into the system channel: a greeting, and then one from time to time. */
export class LocalMsgTrigger {
  static ins = single(() => new LocalMsgTrigger());
  private started = false;
  private interval = DEF_TIME;
  /** Seconds since the last hint. */
  private passed = 0;

  init(): void {
    this.started = true;
    this.setTime(GlobalUtil.ins().getValue('local_msg_interval') || DEF_TIME);
  }
  setTime(seconds: number): void {
    this.interval = seconds;
  }
  update_1s(dt: number): void {
    if (!this.started || (this.passed += dt) <= this.interval) return;
    this.passed = 0;
    this.randPushMsg();
  }

  randPushMsg(): void {
    const ids = ChatCfg.ins().getHintIds(RoleMgr.ins().getLv());
    if (ids.length) this.pushMsg(ids[MathUtil.randInRange(0, ids.length - 1)]!);
  }
  push1stMsg(): void {
    const id = ChatCfg.ins().getGreetingId();
    if (id) this.pushMsg(id);
  }
  pushMsg(id: number): void {
    sayLocally(ChatCfg.ins().getHint(id));
  }
}

/** A line of the client's own in the system channel; markup. */
export function sayLocally(text: string): void {
  ChatMsgMgr.ins().addLocalSystemMsg(text);
  SN.DLM(LocalMsg_CHAT_refresh);
}
