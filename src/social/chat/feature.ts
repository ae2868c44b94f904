import type { Feature } from '../../app/Feature';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { ChatLoginLogic } from './ChatLoginLogic';
import { ChatMsgHdlr } from './ChatMsgHdlr';

export const chat = {
  handlers: [ChatMsgHdlr],
  start: () => void NetMsgHdlr.ins().addMsgHdlr('ChatServerInfoNty', () => ChatLoginLogic.authEntry()),
} satisfies Feature;
