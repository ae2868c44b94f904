import { NetTimer } from '../../app/NetTimer';
import { answerStatus } from '../../app/statusAnswers';
import { H5NetMgr, NetType_Chat } from '../../boot/H5NetMgr';
import { MsgHdlr, push, type Request } from '../../boot/MsgHdlr';
import { SN } from '../../boot/SN';
import { NoticeMgr } from '../../common/tip/NoticeMgr';
import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { NetMsg_CHAT_ChatNotify, NetMsg_CHAT_Ping, NetMsg_CHAT_Talk } from '../../ids/netMessages';
import { withProps } from '../../platform/withProps';
import { RoleMgr } from '../../role/RoleMgr';
import { FriendMgr } from '../friend/FriendMgr';
import * as Channel from './channels';
import { ChatCfg } from './ChatCfg';
import { type ChatMsg, ChatMsgMgr } from './ChatMsgMgr';
import { ChatLoginLogic } from './ChatLoginLogic';
import { ChatUtil } from './ChatUtil';

type TalkMsg = Messages['TalkMsg'];
/** The `type` of templates that also scroll over the screen. */
const ANNOUNCED = 2;

interface Talk {
  channelType: number;
  content: string;
  /** The other role of a private chat. */
  roleId?: number;
}

/** As `request`, but over the chat connection, whose refusals nobody else tells. */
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
      (status) => {
        if (status && name === 'TalkReq') answerStatus(status);
        refused?.(status);
      },
    ),
});

/** What players say to each other, and what the server announces. */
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
  const stored = msgs.map(take).filter((msg) => !!msg);
  for (const { talkMsg } of stored) if (isAnnouncement(talkMsg)) NoticeMgr.ins().pushNotice(ChatUtil.fmtContentStr(talkMsg.chatContent));
  NetTimer.ins().resetChatSrvHeartbeatSumTick();
  if (stored.length) SN.DNM(NetMsg_CHAT_ChatNotify, stored);
}
/** The message as the store keeps it, unless it is private. */
function take(msg: TalkMsg): ChatMsg | undefined {
  const { type, sender } = msg;
  const store = ChatMsgMgr.ins();
  if (sender?.id && FriendMgr.ins().isInBlacklistInfo(sender.id)) return undefined;
  if (msg.tick < ChatLoginLogic.loginTime && store.isKnown(msg)) return undefined;
  if (type !== Channel.Channel_Private) return store.addMsg(msg);
  if (sameId(sender?.id, RoleMgr.ins().getRoleId())) store.addSelfPrivateMsg(msg);
  else store.addOtherPrivateMsg(msg);
  return undefined;
}
function isAnnouncement({ type, chatContent }: TalkMsg): boolean {
  const bySystem = type === Channel.Channel_System || type === Channel.Channel_CrossSystem;
  return bySystem && !!chatContent?.templateId && ChatCfg.ins().getSysMsgType(chatContent.templateId) === ANNOUNCED;
}
