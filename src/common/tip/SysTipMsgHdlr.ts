import { MsgHdlr, push } from '../../boot/MsgHdlr';
import { SN } from '../../boot/SN';
import { LocalMsg_CHAT_refresh } from '../../ids/localMessages';
import { ChatMsgMgr } from '../../social/chat/ChatMsgMgr';
import { MsgTipMgr } from './MsgTipMgr';
import { NoticeMgr } from './NoticeMgr';

const Place_Tip = 0;
const Place_Notice = 1;
const Place_Chat = 2;
/** Where a text of the server goes, by its type. */
const places: Readonly<Record<number, (text: string) => void>> = {
  [Place_Tip]: (text) => MsgTipMgr.ins().addMsgTip(text),
  [Place_Notice]: (text) => NoticeMgr.ins().pushNotice(text),
  [Place_Chat]: (text) => {
    ChatMsgMgr.ins().addLocalSystemMsg(text);
    SN.DLM(LocalMsg_CHAT_refresh);
  },
};

/** Tips and announcements that the server sends. */
export class SysTipMsgHdlr extends MsgHdlr {
  static override namedPushes = [
    push('SysTipNty', ({ msg }) => MsgTipMgr.ins().addMsgTip(msg)),
    push('StringTipNty', ({ strings, types }) => {
      strings.slice(0, types.length).forEach((text, i) => places[types[i]]?.(text));
    }),
  ];
}
