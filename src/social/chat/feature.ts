import type { Feature } from '../../app/Feature';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import type {
  LocalMsg_CHAT_autoEditChat,
  LocalMsg_CHAT_refreshPrivateChatState,
  LocalMsg_CHAT_selBriefMsg,
  LocalMsg_CHAT_selFace,
} from '../../ids/localMessages';
import { ChatLoginLogic } from './ChatLoginLogic';
import { ChatMsgHdlr } from './ChatMsgHdlr';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** A face for the input that asked for it, 1 being the HUD's. */
    [LocalMsg_CHAT_selFace]: { key: string | number; attach_type: number };
    /** A line for the HUD's input, as with the next. */
    [LocalMsg_CHAT_selBriefMsg]: { msg: string };
    [LocalMsg_CHAT_autoEditChat]: { msg: string };
    /** 0 hides the button, 1 shows it, 2 lets it beat. */
    [LocalMsg_CHAT_refreshPrivateChatState]: { state: number };
  }
}

export const chat = {
  handlers: [ChatMsgHdlr],
  start: () => void NetMsgHdlr.ins().addMsgHdlr('ChatServerInfoNty', () => ChatLoginLogic.authEntry()),
} satisfies Feature;
