/*
 * Pushes chat notifications through the fake server and checks what the chat store keeps of them,
 * what it announces and what it drops. A role enters with a fixed server clock and log-out time
 * before each test. Small builders make the message records, and two readers turn the store back
 * into plain texts by channel or by partner. Since the messages take the way of real
 * notifications, filters, templates, escaping and storing are tested together.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { server } from '../../../testing/server';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { NetTimer } from '../../app/NetTimer';
import { SN } from '../../boot/SN';
import { NoticeMgr } from '../../common/tip/NoticeMgr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import * as Local from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import { NetMsg_CHAT_ChatNotify } from '../../ids/netMessages';
import { emptyServerState } from '../../platform/single';
import { FriendMgr } from '../friend/FriendMgr';
import { ChatLoginLogic } from './ChatLoginLogic';
import { ChatMsgMgr } from './ChatMsgMgr';

const GUILD = 1;
const PRIVATE = 2;
const WORLD = 3;
const SYSTEM = 6;
const OWN = 7;
const NOW = 1_000_000;
/**
 * Read by `enter` at the moment of the call, so it has to be set before a role enters.
 */
let loggedOut = 0;
const enter = (id: number): void => server.push('RoleInfoNty', { id, name: '兰若', career: 1, lv: 30, lastLogoutTime: loggedOut });
beforeEach(() => {
  loggedOut = NOW - 100;
  NetTimer.ins().setServerTime(NOW);
  enter(OWN);
});
const person = (id: number, vip = 0): object => ({ id, name: `仙${id}`, career: 1, vip });
const hear = (...msgs: object[]): void => server.push('ChatNotify', { msgs: msgs as Messages['TalkMsg'][] });
/**
 * `more` is spread last and so replaces whole fields: a `chatContent` given there discards
 * `content`, and a `tick` there wins over `NOW`.
 */
const said = (type: number, sender: object | null, content: string, more: object = {}): object => ({
  type,
  sender,
  tick: NOW,
  chatContent: { content },
  ...more,
});
const whisper = (from: number, to: number, content: string, tick = NOW): object =>
  said(PRIVATE, person(from), content, { receiver: person(to), tick });
const texts = (channel: number): string[] =>
  ChatMsgMgr.ins()
    .getMsgsByType(channel)
    .map(({ talkMsg }) => talkMsg.chatContent!.content);
/**
 * Undefined means that there is no conversation with this role at all, which differs from an empty
 * one.
 */
const talk = (id: number): string[] | undefined =>
  ChatMsgMgr.ins()
    .getChatInfo(id)
    ?.msgs.map(({ talkMsg }) => talkMsg.chatContent!.content);

test('panels hear of what was stored, in one go; the blacklist is not heard at all', () => {
  vi.spyOn(FriendMgr.ins(), 'isInBlacklistInfo').mockImplementation((id) => id === 66);
  const heard = vi.fn();
  SN.GNMH().addMsgHdlr(NetMsg_CHAT_ChatNotify, heard);
  // Three of the five are dropped: both of role 66 and the one of the unknown type 99. The two
  // left get the ids 1 and 2 and are announced by a single call. The guild line counts although it
  // has no sender.
  hear(said(WORLD, person(66), '骂'), whisper(66, OWN, '骂'), said(99, person(5), '?'), said(WORLD, person(5), '你好'), said(GUILD, null, '开会'));
  // A push with nothing but a private line adds no call to `heard`.
  hear(whisper(5, OWN, '悄悄'));
  expect(heard.mock.calls.map(([msgs]) => msgs.map((msg: { id: number }) => msg.id))).toEqual([[1, 2]]);
  expect([texts(WORLD), talk(66)]).toEqual([['你好'], undefined]);
});

test('a template of the second type also scrolls over the screen, and what fills it stays text', () => {
  const msg = '<font color="#4be155">PARAM1</font>$&PARAM2 ATTRS';
  IntfcProxy.getCnfMgr().registerTables({ sysmsg: { 1: { msg, type: 2 }, 2: { msg, type: 0 } } });
  const chatContent = { templateId: 1, paramsList: ['<a>PARAM2', '#07'], advAttrs: [{ ck: 1, cv: 5 }] };
  hear(
    said(8, null, '', { chatContent }),
    said(SYSTEM, null, '', { chatContent: { ...chatContent, templateId: 2 } }),
    said(SYSTEM, null, '只在这里'),
  );
  // What is filled in is not searched again: the PARAM2 inside the first parameter stays, and #07
  // becomes no face. `popNotice` must run before `hasNotice`; the false then proves that only the
  // line with template 1 was queued.
  expect([NoticeMgr.ins().popNotice(), NoticeMgr.ins().hasNotice()]).toEqual(['<font color="#4be155">&lt;a&gt;PARAM2</font>$&#07 生命+5', false]);
});

test('a partner is kept with all that both say, whatever they type', () => {
  const told: unknown[] = [];
  for (const [id, name] of [
    [Local.LocalMsg_CHAT_newLixianPrivateChatMsg, 'new since log-out'],
    [Local.LocalMsg_CHAT_newPrivateChatInfo, 'new partner'],
    [Local.LocalMsg_CHAT_addPrivateChatMsg, 'line'],
    [Local.LocalMsg_CHAT_newPrivateChatMsgTip, 'unseen'],
  ] as const)
    SN.GLMD().addMsgListener(id, () => told.push(name));
  // Sent at the very second of the log-out, this line still counts as old: it opens the
  // conversation but raises no hint of news.
  hear(whisper(5, OWN, '旧', loggedOut));
  // `splice(0)` also empties the list, so the later expectation sees only what follows.
  expect([told.splice(0), ChatMsgMgr.ins().isLoginHasNewMsg()]).toEqual([['new partner', 'line'], false]);
  // Two lines in one push, yet each listener hears once. The player's own answer does not clear
  // the mark for unseen lines.
  hear(whisper(6, OWN, '<b>#07'), whisper(OWN, 6, '好'));
  expect(told).toEqual(['new since log-out', 'new partner', 'line', 'unseen']);
  expect([talk(6), ChatMsgMgr.ins().getChatInfoHasNewMsg(6)]).toEqual([['&lt;b&gt;<face facesrc="face07" size="25"/>', '好'], true]);
  // With this conversation as the current one, its next line is not marked as unseen.
  ChatMsgMgr.ins().setCurChatRoleId(5);
  hear(whisper(5, OWN, '新'));
  expect(ChatMsgMgr.ins().getChatInfoHasNewMsg(5)).toBe(false);
});

test('what the chat server tells again after a lost line is there once; another role finds nothing', () => {
  const old = [whisper(5, OWN, '哈'), whisper(OWN, 5, '哈'), said(SYSTEM, null, '欢迎')];
  hear(...old, whisper(5, OWN, '哈'));
  // Moves the login behind the ticks of the old lines, so their second arrival is taken as a
  // repetition. Before that, two equal lines from role 5 were both kept, hence three in the
  // conversation.
  ChatLoginLogic.loginTime = NOW + 10;
  hear(...old);
  expect([talk(5), texts(SYSTEM)]).toEqual([['哈', '哈', '哈'], ['欢迎']]);
  // The same role finds its conversation again after the server state is emptied; role 8 does not.
  emptyServerState();
  enter(OWN);
  expect(talk(5)).toHaveLength(3);
  emptyServerState();
  enter(8);
  expect(talk(5)).toBeUndefined();
});

const ad = '低价元宝加群一二三四五';
// The columns are vip, day since opening, lines sent, lines kept and template. In the first case
// the second line has one character more, 12 against 11, and still counts as the same. Vip 0, vip
// 8 and day 4 each lift the limits.
test.each([
  ['says the same again', 3, 1, [ad, `${ad}六`], [ad]],
  ['says it with a template', 3, 1, [ad, ad], [ad, ad], 1],
  ['talks without a pause', 3, 3, ['一', '二', '三', '四'], ['一', '二']],
  ['is no buyer', 0, 1, [ad, ad, ad], [ad, ad, ad]],
  ['is a great one', 8, 1, [ad, ad, ad], [ad, ad, ad]],
  ['comes after the first days', 3, 4, [ad, ad, ad], [ad, ad, ad]],
])('who %s is heard accordingly', (_who, vip, day, lines, heard, templateId = 0) => {
  vi.spyOn(KaifuActivityMgr.ins(), 'getOpenServerDays').mockReturnValue(day);
  hear(...lines.map((content) => said(WORLD, person(5, vip), '', { chatContent: { content, templateId } })));
  expect(texts(WORLD)).toEqual(heard);
});
// All four lines carry the tick `NOW`, so the minute is measured by the server clock. Exactly 60
// seconds are enough.
test('a minute after the first line of a talkative player the next ones are heard again', () => {
  vi.spyOn(KaifuActivityMgr.ins(), 'getOpenServerDays').mockReturnValue(1);
  const speak = (content: string): void => hear(said(WORLD, person(5, 3), content));
  ['一', '二', '三'].forEach(speak);
  NetTimer.ins().setServerTime(NOW + 60);
  speak('四');
  expect(texts(WORLD)).toEqual(['一', '二', '四']);
});
