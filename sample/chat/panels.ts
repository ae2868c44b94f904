/*
 * Fills the chat with one pushed batch of messages, built by two small helpers: one for a line in
 * a channel, the other adding a receiver for a private line. The role must be played first,
 * because the player's own side of the conversations takes its id from it. The panel of faces
 * needs no chat, just the place it is attached to.
 */
import { initChat } from '../../src/hud/battle/chatFaces';
import { NetTimer } from '../../src/app/NetTimer';
import { HOUR } from '../../src/common/timeUnits';
import * as Panel from '../../src/ids/panels';
import { RoleMgr } from '../../src/role/RoleMgr';
import { Attach_BigChat } from '../../src/social/chat/attachTypes';
import * as Channel from '../../src/social/chat/channels';
import { ChatMsgMgr } from '../../src/social/chat/ChatMsgMgr';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

const susu = { id: 901, name: '苏小小', career: 2, rank: 1 };
const crane = { id: 902, name: '云中鹤', career: 1 };

/** Fills the chat: some lines of each channel, and two conversations. */
export function playChat(): void {
  playRole();
  // Preparing a second panel would otherwise push the same lines again; once chats are shown, the
  // rest is skipped.
  if (ChatMsgMgr.ins().getShownChats().length) return;
  initChat();
  const now = Math.floor(NetTimer.ins().getServerTime());
  const own = { id: RoleMgr.ins().getRoleId(), name: '云中君', career: 1 };
  // System lines have no sender, so null is allowed. Lines spread from this result can replace its
  // chatContent, as those with a template do.
  const said = (type: number, sender: object | null, content: string, ago = 0): object => ({
    type,
    sender,
    chatContent: { content },
    tick: now - ago,
  });
  // Both directions need the receiver, since own stands on either side of the private lines.
  const whispered = (sender: object, receiver: object, content: string, ago = 0): object => ({
    ...said(Channel.Channel_Private, sender, content, ago),
    receiver,
  });
  // The '901' among the parameters is the id of susu, written as text.
  const msgs = [
    said(Channel.Channel_World, crane, '青云原的灵草又长出来了，去采一波？', HOUR),
    { ...said(Channel.Channel_World, susu, ''), chatContent: { templateId: 2, paramsList: ['竹林夜雨', '901'] } },
    said(Channel.Channel_Guild, susu, '<b>仙盟</b>议事，速来#07#115'),
    said(Channel.Channel_System, null, '欢迎来到<font color="#ffd83d">云墟</font>，愿你仙途坦荡。'),
    { ...said(Channel.Channel_System, null, ''), chatContent: { templateId: 3, paramsList: ['兰若'], advAttrs: [{ ck: 1, cv: 120 }] } },
    whispered(crane, own, '道友，许久不见', HOUR),
    whispered(susu, own, '明日辰时，一同去秘境历练可好？#07', HOUR),
    whispered(own, susu, '好'),
    whispered(own, susu, '我这就去准备丹药，再叫上云中鹤一起'),
    whispered(susu, own, '#115'),
  ];
  server.push('ChatNotify', { msgs });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_BigChatUI]: { prepare: playChat },
  [Panel.Panel_PrivateChatUI]: { prepare: playChat },
  [Panel.Panel_FaceUI]: { data: { attach_type: Attach_BigChat } },
};
