/*
 * Gathers the message handlers of the social parts and, once started, lets the arrival of the chat
 * server's data begin the login there.
 */
import type { Feature } from '../app/Feature';
import { NetMsgHdlr } from '../boot/NetMsgHdlr';
import { ChatLoginLogic } from './chat/ChatLoginLogic';
import { ChatMsgHdlr } from './chat/ChatMsgHdlr';
import { JieBaiMsgHdlr } from './jiebai/JieBaiMsgHdlr';
import { KuafuMarryMsgHdlr } from './kuafumarry/KuafuMarryMsgHdlr';
import { RankMsgHdlr } from './rank/RankMsgHdlr';
import { UserInfoMsgHdlr } from './userinfo/UserInfoMsgHdlr';

export const social = {
  handlers: [UserInfoMsgHdlr, ChatMsgHdlr, JieBaiMsgHdlr, KuafuMarryMsgHdlr, RankMsgHdlr],
  // `void` drops the result of the registration, so `start` returns nothing.
  start: () => void NetMsgHdlr.ins().addMsgHdlr('ChatServerInfoNty', () => ChatLoginLogic.authEntry()),
} satisfies Feature;
