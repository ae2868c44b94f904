import { NetTimer } from '../../app/NetTimer';
import { H5NetMgr, NetType_Chat } from '../../boot/H5NetMgr';
import { MsgHdlr, push, type Request } from '../../boot/MsgHdlr';
import { SN } from '../../boot/SN';
import type { Messages } from '../../ids/messages';
import { NetMsg_CHAT_ChatNotify, NetMsg_CHAT_Ping, NetMsg_CHAT_Talk } from '../../ids/netMessages';
import { withProps } from '../../platform/withProps';
import { FriendMgr } from '../friend/FriendMgr';
import { Channel_Private } from './channels';
import { type ChatMsg, ChatMsgMgr } from './ChatMsgMgr';

interface Talk {
  channelType: number;
  content: string;
  /** Of the other in a private chat. */
  roleId?: number;
}

/** As `request`, but over the chat connection. */
const chatRequest = <Req extends 'TalkReq' | 'PingReq', Params = void>(
  name: Req,
  fill: (params: Params) => Partial<Messages[Req]>,
): Request<Params, object> => ({
  send: (params: Params, done, _thisObj, refused) =>
    H5NetMgr.ins(NetType_Chat).sendPbObj(
      name,
      withProps(SN.PBMSG(name), fill(params)),
      (status, reply) => {
        if (!status) done(reply);
      },
      refused,
    ),
});

/** pending: private messages, announcements of the system */
export class ChatMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_CHAT_Talk]: chatRequest('TalkReq', ({ channelType, content, roleId }: Talk) => ({
      channelType,
      chatContent: withProps(SN.PBMSG('ChatContent'), { content }),
      ...(roleId ? { roleId } : {}),
    })),
    [NetMsg_CHAT_Ping]: chatRequest('PingReq', () => ({})),
  };
  static override namedPushes = [push('ChatNotify', onChatNotify)];
}

/** Listeners of 30104 get what was stored, not what came. */
function onChatNotify({ msgs }: Messages['ChatNotify']): void {
  const heard = msgs.filter(({ type, sender }) => type !== Channel_Private && !(sender?.id && FriendMgr.ins().isInBlacklistInfo(sender.id)));
  const stored = heard.map((msg) => ChatMsgMgr.ins().addMsg(msg)).filter((msg): msg is ChatMsg => !!msg);
  NetTimer.ins().resetChatSrvHeartbeatSumTick();
  if (stored.length) SN.DNM(NetMsg_CHAT_ChatNotify, stored);
}
