import type { Feature } from '../app/Feature';
import { NetMsgHdlr } from '../boot/NetMsgHdlr';
import { ChatLoginLogic } from './chat/ChatLoginLogic';
import { ChatMsgHdlr } from './chat/ChatMsgHdlr';
import { JieBaiMsgHdlr } from './jiebai/JieBaiMsgHdlr';
import { UserInfoMsgHdlr } from './UserInfoMsgHdlr';

export const social = {
  handlers: [UserInfoMsgHdlr, ChatMsgHdlr, JieBaiMsgHdlr],
  start: () => void NetMsgHdlr.ins().addMsgHdlr('ChatServerInfoNty', () => ChatLoginLogic.authEntry()),
} satisfies Feature;
