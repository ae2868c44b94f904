import { expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { tap, texts } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { sent, server } from '../../../testing/server';
import { FuncMgr } from '../../app/FuncMgr';
import { Dot_friendUI_myFollowerUI_receiveBtn } from '../../dot/rules/friend';
import { Panel_FindFriendUI, Panel_FriendUI } from '../../ids/panels';
import type { FindFriendUI } from './FindFriendUI';
import { FriendItem_IR } from './FriendItem_IR';
import { FriendMgr } from './FriendMgr';
import { type FriendUI, Tab_Fans, Tab_Recommend } from './FriendUI';
import type { SubFriendUI } from './SubFriendUI';

const role = (id: number, more: object): object => ({ id, name: String(id), ...more });
const page = (hub: FriendUI, tab: number): SubFriendUI => hub._subLayers.get(tab) as unknown as SubFriendUI;
const names = (panel: SubFriendUI): string[] => rowsOf(panel.friendScroller, FriendItem_IR).map(({ nameLabel }) => nameLabel.text);

test('who is online comes first, five a page', () => {
  enterTestScene();
  const info = [1, 2, 3, 4, 5, 6].map((id) => role(id, { isAttention: true, fighting: 1000 * id, online: id === 1 ? 1 : 0 }));
  server.push('BuddyInfoNty', { info });
  const panel = page(openPanel<FriendUI>(Panel_FriendUI), 115);
  expect(names(panel)).toEqual(['1', '6', '5', '4', '3']);
  tap(panel.nextBtn);
  tap(panel.nextBtn);
  expect([names(panel), panel.pageLabel.text]).toEqual([['2'], '2/2']);
  server.push('BuddyUpdateNty', { infos: [role(2, { isAttention: false })] });
  expect([names(panel), texts(panel.pageLabel, panel.listCntLabel)]).toEqual([
    ['1', '6', '5', '4', '3'],
    ['1/1', '5/50'],
  ]);
});

test('a gift waits until it is taken, and only from somebody who still follows', () => {
  enterTestScene();
  FuncMgr.ins().isFuncOpen = () => true;
  const badge = new Dot_friendUI_myFollowerUI_receiveBtn();
  server.push('BuddyInfoNty', { info: [role(1, { isFans: true }), role(2, { isBlack: true })], receiveQueue: [2], receiveList: [5, 6] });
  expect(badge.checkActive()).toBe(false);
  server.push('RecviveValueNty', { id: 1 });
  expect(badge.checkActive()).toBe(true);
  const panel = page(openPanel<FriendUI>(Panel_FriendUI, { tabType: Tab_Fans }), Tab_Fans);
  tap(rowsOf(panel.friendScroller, FriendItem_IR)[0]!.actBtn);
  expect(server.last('FriendValueReq').message).toMatchObject({ id: 1, type: 2 });
  server.last('FriendValueReq').reply({ id: 1, type: 2 });
  expect([badge.checkActive(), panel.giftCntLabel.text]).toEqual([false, '3/10']);
  const full = { info: [role(1, { isFans: true })], receiveQueue: [1], receiveList: Array.from({ length: 10 }, (_, i) => i + 2) };
  server.push('BuddyInfoNty', full);
  expect(badge.checkActive()).toBe(false);
});

test('recommended roles are asked for once and show what has changed between the two', () => {
  enterTestScene();
  const panel = page(openPanel<FriendUI>(Panel_FriendUI, { tabType: Tab_Recommend }), Tab_Recommend);
  expect(sent('GetRecommendFriendListReq')).toBe(1);
  server.last('GetRecommendFriendListReq').reply({ Info: [role(3, {})] });
  const [row] = rowsOf(panel.friendScroller, FriendItem_IR);
  expect(row!.actBtn.visible).toBe(true);
  server.push('BuddyUpdateNty', { infos: [role(3, { isAttention: true, isFans: true })] });
  expect(rowsOf(panel.friendScroller, FriendItem_IR)[0]!.actBtn.visible).toBe(false);
  expect(FriendMgr.ins().isEachAttention(3)).toBe(true);
  server.push('BuddyUpdateNty', { infos: [role(3, { isBlack: true })] });
  tap(rowsOf(panel.friendScroller, FriendItem_IR)[0]!.actBtn);
  expect([tips, server.sent.some(({ name }) => name === 'BuddyOperateReq')]).toEqual([['对方在你的黑名单中'], false]);
});

test.each([
  ['', 0, '请输入名字'],
  ['青衣', 50, '关注人数已达上限'],
  ['青衣', 49, undefined],
])('following "%s" by name beside %i others', (name, followed, tip) => {
  enterTestScene();
  server.push('BuddyInfoNty', { info: Array.from({ length: followed }, (_, i) => role(i + 1, { isAttention: true })) });
  const panel = openPanel<FindFriendUI>(Panel_FindFriendUI);
  panel.nameInput.text = name;
  tap(panel.followBtn);
  expect([tips[0], server.sent.length]).toEqual([tip, tip ? 0 : 1]);
});

test('a friend gets one gift a day', () => {
  enterTestScene();
  server.push('BuddyInfoNty', { info: [role(1, { isAttention: true, fighting: 2 }), role(2, { isAttention: true })], sendList: [1] });
  const panel = page(openPanel<FriendUI>(Panel_FriendUI), 115);
  const offered = (): boolean[] => rowsOf(panel.friendScroller, FriendItem_IR).map(({ actBtn }) => actBtn.visible);
  expect(offered()).toEqual([false, true]);
  tap(rowsOf(panel.friendScroller, FriendItem_IR)[1]!.actBtn);
  server.last('FriendValueReq').reply({ id: 2, type: 1 });
  expect([offered(), panel.giftCntLabel.text]).toEqual([[false, false], '2/50']);
});
