import { expect, test, vi } from 'vitest';
import { tips } from '../../testing/client';
import { server } from '../../testing/server';
import { DotMgr } from '../app/dot/DotMgr';
import { SysSettingMgr } from '../app/sys/SysSettingMgr';
import { NetMsgHdlr } from '../boot/NetMsgHdlr';
import { SN } from '../boot/SN';
import { MsgTipMgr } from '../common/tip/MsgTipMgr';
import { IntfcProxy } from '../engine/IntfcProxy';
import * as Attr from '../ids/attrTypes';
import * as Dot from '../ids/dotEvents';
import { LocalMsg_Player_ChangeFC } from '../ids/localMessages';
import * as Net from '../ids/netMessages';
import { roleFighter } from './fighter';
import { PlayerMsgHdlr } from './PlayerMsgHdlr';
import { RoleMgr } from './RoleMgr';
import { RoleUtil } from './RoleUtil';
import { changeRows } from '../common/cnfPatch';

const weigh = (weights: Record<string, number>): void => changeRows(SN.CNF('fccalcfactor')!, (rows) => Object.assign(rows[1], weights));

test.each([
  ['a weighted value', { hp: 0.25 }, { [Attr.AttrType_Hp]: 1000 }, 250],
  ['the sum is rounded down, not its parts', { hp: 0.5, atk: 0.5 }, { [Attr.AttrType_Hp]: 3, [Attr.AttrType_Atk]: 1 }, 2],
  ['a half is rounded down', { hp: 0.5 }, { [Attr.AttrType_Hp]: 3 }, 1],
  [
    'the columns that are named unlike their attribute',
    { xian_defense: 2, suckBlood_value: 3 },
    { [Attr.AttrType_XianDef]: 10, [Attr.AttrType_SuckBlood]: 10 },
    50,
  ],
  ['currencies and the life limit count nothing', {}, { [Attr.AttrType_Gold]: 1e6, [Attr.AttrType_HpLmt]: 1e6 }, 0],
  ['decimal weights lose nothing to binary fractions', { hp: 0.29 }, { [Attr.AttrType_Hp]: 100 }, 29],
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

test.each([
  [1005, 1000, 252], // 100.5 of attack become 101
  [1004, 1000, 250],
])('of %i attack a share of %i in ten thousand gives %i', (atk, ratio, fc) => {
  server.push('RoleInfoNty', { attrs: [{ ck: Attr.AttrType_Atk, cv: atk }] });
  expect(RoleUtil.calcAttrRatioFc(Attr.AttrType_Atk, ratio)).toBe(fc);
});

test('the own summary has its looks in their order, and no spouse while the role is unmarried', () => {
  server.push('RoleInfoNty', { name: '云中君', career: 103, fighting: 9 });
  server.push('SkinInfoNty', { firstType: 18, info: { skinId: 2, skins: [] } });
  const { skins, mateName, career, fighting } = RoleMgr.ins().getSelfUserInfo();
  expect(skins.map(({ ck }) => ck)).toEqual([2, 3, 15, 16, 17, 18, 34, 58, 6, 5, 8, 9, 46, 59, 68, 78, 79]);
  expect([skins[5].cv, !!mateName, career, fighting]).toEqual([2, false, 103, 9]);
});

const kv = (...pairs: [number, number][]): { ck: number; cv: number }[] => pairs.map(([ck, cv]) => ({ ck, cv }));

test('the role shows its seal in fights, and the skills of its second profession by their own names', () => {
  server.push('ShenZhenInfoNty', { info: kv([3, 2], [1, 4]), count: 3 });
  server.push('FmSystemNty', { info: { juexueInfo: kv([2, 1], [3, 0]) } });
  expect(roleFighter()).toMatchObject([{ shenyinId: 4, zhuanZhi2ActSkills: [1502] }]);
});

test('a gain notice keeps currencies and points, drops the rest, and the later of two extra values', () => {
  const kvs = kv([Attr.AttrType_Gold, 10], [Attr.AttrType_XianYu, 5], [Attr.AttrType_Intimacy, 7]);
  const reward = PlayerMsgHdlr.GainTipsNty2Reward({ ...SN.PBMSG('GainTipsNty'), kvs, extraKvs: kv([4, 1], [4, 80]) });
  expect([reward.gold, reward.exp, reward.extraKvs]).toEqual([10, undefined, { 4: 80 }]);
  expect(reward.attr_type_reward).toEqual([{ attr_type: Attr.AttrType_XianYu, attr_val: 5 }]);
});

test('gains float as one burst: money, the guild contribution as an item, then things, then points', () => {
  const shown: string[] = [];
  const kinds = ['setCommonFloatType', 'addExpTip', 'addCoinTip', 'addItemTip', 'addGodEquipTip', 'addAttrTypeTip'] as const;
  for (const kind of kinds) vi.spyOn(MsgTipMgr.ins(), kind).mockImplementation(() => void shown.push(kind));
  const kvs = kv([Attr.AttrType_XianYu, 5], [Attr.AttrType_GuildContribute, 3], [Attr.AttrType_Coin, 2], [Attr.AttrType_Exp, 0]);
  server.push('GainTipsNty', { kvs, godEquiplist: [{ itemId: 1, count: 1 }] });
  expect(shown).toEqual(['setCommonFloatType', 'addCoinTip', 'addItemTip', 'addGodEquipTip', 'addAttrTypeTip', 'setCommonFloatType']);
});

test.each([
  ['guild contribution', Attr.AttrType_GuildContribute, Dot.DotEvent_GuildContributeChange],
  ['intimacy', Attr.AttrType_Intimacy, Dot.DotEvent_PartnerIntimacyTarget],
  ['arena points', Attr.AttrType_ArenaPoints, Dot.DotEvent_ShopCurrency_12_13],
  ['points that shops take', Attr.AttrType_DemonPoints, Dot.DotEvent_ShopCondChange],
  ['the points of a companion shop', Attr.AttrType_XingjunPoints, Dot.DotEvent_ShopCurrency_58_61],
])('a change of %s reaches the badges that depend on it, after the amount is stored', (_what, attrType, event) => {
  const raised = new Map<number, number>(); // several shops may take the same points
  vi.spyOn(DotMgr.ins(), 'triggerDotEvent').mockImplementation((id) => void raised.set(id, RoleMgr.ins().getAttrVal(attrType)));
  server.push('RoleAttrChangedNty', { attrs: kv([attrType, 40], [Attr.AttrType_Atk, 9]) });
  expect([...raised]).toEqual([[event, 40]]);
});
