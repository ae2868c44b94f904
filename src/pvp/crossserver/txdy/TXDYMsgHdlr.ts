import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { NetMsg_TXDY_onTXDYBarrageNty, NetMsg_TXDY_TXDYSendBarrage } from '../../../ids/netMessages';
import { ChatUtil } from '../../../social/chat/ChatUtil';
import { TXDYMgr } from './TXDYMgr';
import { TXDYNoticeMgr } from './TXDYNoticeMgr';

/** pending: all but what viewers say */
export class TXDYMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_TXDY_TXDYSendBarrage]: request(
      'TXDYSendBarrageReq',
      (p: { msg: string }) => p,
      ({ end_time }) => TXDYMgr.ins().setChatEndTime(end_time),
    ),
  };
  static override pushes = {
    [NetMsg_TXDY_onTXDYBarrageNty]: push('TXDYBarrageNty', ({ msg }) => {
      for (const text of msg) TXDYNoticeMgr.ins().pushNotice(ChatUtil.replaceFaceStr(text));
    }),
  };
}
