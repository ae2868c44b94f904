import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { NetTimer } from '../../app/NetTimer';
import { ChatUtil } from './ChatUtil';
import * as Channel from './channels';

type TalkMsg = Messages['TalkMsg'];
export interface ChatMsg {
  /** Rises with every message. */
  id: number;
  talkMsg: TalkMsg;
}
/** How many messages of each channel are kept. */
const MSG_MAX_CNT: Readonly<Record<number, number | undefined>> = {
  [Channel.Channel_Guild]: 50,
  [Channel.Channel_World]: 50,
  [Channel.Channel_Public]: 50,
  [Channel.Channel_System]: 50,
  [Channel.Channel_Cross]: 50,
  [Channel.Channel_CrossSystem]: 50,
};
const bySystem = (type: number): boolean => type === Channel.Channel_System || type === Channel.Channel_CrossSystem;

/** The messages of all channels. pending: private chats, the filter for spam */
export class ChatMsgMgr {
  static ins = singleState(() => new ChatMsgMgr());
  private msgs: ChatMsg[] = [];
  private lastId = 0;
  /** Seconds of running time, by channel. */
  private lastTimes = new Map<number, number>();

  /** Its content becomes markup: players only type text, the server may send marked-up lines. */
  addMsg(talkMsg: TalkMsg): ChatMsg | undefined {
    const most = MSG_MAX_CNT[talkMsg.type];
    if (!most) {
      console.warn('ChatMsgMgr.addMsg invalid type', talkMsg.type);
      return undefined;
    }
    const content = talkMsg.chatContent;
    if (content && !bySystem(talkMsg.type)) talkMsg = { ...talkMsg, chatContent: { ...content, content: ChatUtil.replaceFaceStr(content.content) } };
    const same = this.msgs.filter((msg) => msg.talkMsg.type === talkMsg.type);
    if (same.length >= most) this.msgs.splice(this.msgs.indexOf(same[0]!), 1);
    const msg = { id: ++this.lastId, talkMsg };
    this.msgs.push(msg);
    return msg;
  }
  /** A line of the client's own in the system channel; markup. Who adds it dispatches `LocalMsg_CHAT_refresh`. */
  addLocalSystemMsg(text: string): void {
    const chatContent = { content: text, templateId: 0, advAttrs: [], paramsList: [] };
    this.addMsg({ type: Channel.Channel_System, sender: null, receiver: null, chatContent, tick: NetTimer.ins().getServerTime() });
  }

  /** Oldest first. */
  getMsgsByType(channel: number): ChatMsg[] {
    return this.msgs.filter(({ talkMsg }) => ChatMsgMgr.isInView(talkMsg.type, channel));
  }
  /** What a view of a channel shows. */
  static isInView(type: number, channel: number): boolean {
    if (channel === Channel.Channel_All) return true;
    return type === channel || (channel === Channel.Channel_Cross && type === Channel.Channel_CrossSystem);
  }
  sortMsgs(): void {
    this.msgs.sort((a, b) => a.talkMsg.tick - b.talkMsg.tick);
  }

  getChatLastTime = (channel: number): number | undefined => this.lastTimes.get(channel);
  setChatLastTime = (channel: number, time: number): void => void this.lastTimes.set(channel, time);
  /** Private messages came while the player was away. */
  isLoginHasNewMsg(): boolean {
    return false;
  }
  clear(): void {
    this.msgs = [];
    this.lastTimes = new Map();
  }
}
