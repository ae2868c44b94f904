import type { Feature } from '../../app/Feature';
import { H5NetMgr, NetType_Chat } from '../../boot/H5NetMgr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import type * as Local from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import { BigChatUI } from './BigChatUI';
import { ChatBriefMsgUI } from './ChatBriefMsgUI';
import { ChatLoginLogic } from './ChatLoginLogic';
import { ChatMsgHdlr } from './ChatMsgHdlr';
import type { ChatMsg } from './ChatMsgMgr';
import { FaceUI } from './FaceUI';
import { LocalMsgTrigger } from './LocalMsgTrigger';
import { PrivateChatUI } from './PrivateChatUI';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** A face for the input that asked for it; see `attachTypes.ts`. */
    [Local.LocalMsg_CHAT_selFace]: { key: string | number; attach_type: number };
    /** A line for the HUD's input, as with the next. */
    [Local.LocalMsg_CHAT_selBriefMsg]: { msg: string };
    [Local.LocalMsg_CHAT_autoEditChat]: { msg: string };
    /** The partner of a private conversation, in these four. */
    [Local.LocalMsg_CHAT_closePrivateChat]: { roleId: number };
    [Local.LocalMsg_CHAT_addPrivateChatMsg]: { roleId: number; chatMsg: ChatMsg };
    [Local.LocalMsg_CHAT_newPrivateChatMsgTip]: { roleId: number };
    [Local.LocalMsg_CHAT_newPrivateChatInfo]: { roleId: number };
    /** 0 hides the button, 1 shows it, 2 lets it beat. */
    [Local.LocalMsg_CHAT_refreshPrivateChatState]: { state: number };
  }
}

export const chat = {
  panels: {
    [Panel.Panel_FaceUI]: FaceUI,
    [Panel.Panel_ChatBriefMsgUI]: ChatBriefMsgUI,
    [Panel.Panel_PrivateChatUI]: PrivateChatUI,
    [Panel.Panel_BigChatUI]: BigChatUI,
  },
  handlers: [ChatMsgHdlr],
  start: () => {
    NetMsgHdlr.ins().addMsgHdlr('ChatServerInfoNty', () => ChatLoginLogic.start());
    H5NetMgr.ins(NetType_Chat).on(H5NetMgr.CLOSE, () => ChatLoginLogic.lost());
    LocalMsgTrigger.ins().init();
  },
} satisfies Feature;
