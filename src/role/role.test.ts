import { expect, test, vi } from 'vitest';
import { tips } from '../../testing/client';
import { server } from '../../testing/server';
import { SysSettingMgr } from '../app/sys/SysSettingMgr';
import { NetMsgHdlr } from '../boot/NetMsgHdlr';
import { SN } from '../boot/SN';
import { IntfcProxy } from '../engine/IntfcProxy';
import * as Attr from '../ids/attrTypes';
import { LocalMsg_Player_ChangeFC } from '../ids/localMessages';
import * as Net from '../ids/netMessages';
import { RoleMgr } from './RoleMgr';
import { RoleUtil } from './RoleUtil';

const weigh = (weights: Record<string, number>): void => void Object.assign(SN.CNF('fccalcfactor')![1], weights);

test.each([
  ['a weighted value', { hp: 0.25 }, { [Attr.AttrType_Hp]: 1000 }, 250],
  ['the sum is rounded down, not its parts', { hp: 0.5, atk: 0.5 }, { [Attr.AttrType_Hp]: 3, [Attr.AttrType_Atk]: 1 }, 2],
  ['a half is lost', { hp: 0.5 }, { [Attr.AttrType_Hp]: 3 }, 1],
  [
    'the columns that are named unlike their attribute',
    { xian_defense: 2, suckBlood_value: 3 },
    { [Attr.AttrType_XianDef]: 10, [Attr.AttrType_SuckBlood]: 10 },
    50,
  ],
  ['currencies and the largest life do not fight', {}, { [Attr.AttrType_Gold]: 1e6, [Attr.AttrType_HpLmt]: 1e6 }, 0],
  ['nothing', {}, {}, 0],
])('fighting capacity: %s', (_, weights, attrs, fc) => {
  weigh(weights);
  expect(RoleUtil.calculateFcByAttrList(attrs)).toBe(fc);
});

test.each([
  [1, 1, 1, 1],
  [2, 2, 1, 2],
  [103, 1, 2, 3],
  [104, 2, 2, 4],
  [203, 1, 2, 3],
])('profession %i: sex %i, race %i, base %i', (profession, sex, race, base) => {
  expect([RoleUtil.profession2Sex(profession), RoleUtil.profession2Race(profession), RoleUtil.calcOldProfession(profession)]).toEqual([
    sex,
    race,
    base,
  ]);
});

test('the pushes keep the role current, and listeners find the new values', () => {
  server.push('RoleInfoNty', { id: 7, name: '云中君', career: 103, lv: 30, vip: 5, attrs: [{ ck: Attr.AttrType_Coin, cv: 10 }] });
  const coins: number[] = [];
  const levels: [last: number, now: number][] = [];
  NetMsgHdlr.ins().addMsgHdlr(Net.NetMsg_PLAYER_onCoinChange, () => coins.push(RoleMgr.ins().getCoin()));
  NetMsgHdlr.ins().addMsgHdlr(Net.NetMsg_PLAYER_onPlayerUpgrade, ({ lv }: { lv: number }) => levels.push([RoleMgr.ins().getLvLast(), lv]));
  server.push('RoleAttrChangedNty', { attrs: [{ ck: Attr.AttrType_Coin, cv: 25 }], lv: 31 });
  server.push('RoleAttrChangedNty', { attrs: [], lv: 32 });
  server.push('RoleAttrChangedNty', { attrs: [], lv: 32 });
  expect(coins).toEqual([25]);
  expect(levels).toEqual([
    [30, 31],
    [31, 32],
  ]);
});

test.each([
  [5, 7, [3]],
  [6, 7, []],
])('battles get quicker with the VIP level that allows it: from %i to %i', (from, to, speeds) => {
  IntfcProxy.getCnfMgr().registerTables({ vipprivilege: { 19: { vip6: 1, vip7: 1 } }, rechargevip: { 7: {} } });
  const setBattleSpeed = vi.spyOn(SysSettingMgr.ins(), 'setBattleSpeed');
  server.push('RoleInfoNty', { vip: from, attrs: [] });
  server.push('RoleAttrChangedNty', { vip: to, attrs: [] });
  expect(setBattleSpeed.mock.calls.flat()).toEqual(speeds);
});

test('common info brings the capacity', () => {
  const heard = vi.fn();
  SN.GLMD().addMsgListener(LocalMsg_Player_ChangeFC, () => heard(RoleMgr.ins().getFinalFC()));
  server.push('CommonInfoNty', { kvs1: [{ ck: 8, cv: 12345 }], kvs2: [] });
  expect(heard.mock.calls).toEqual([[12345]]);
  expect(tips).toEqual([]);
});
