/*
 * Tests skill texts, capacity, the order panel and the upgrade rules. Server pushes set the role,
 * levels and order, and the first two tests register small tables of their own.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { server } from '../../../testing/server';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AttrType_Coin } from '../../ids/attrTypes';
import { Panel_SkillSetting } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import { RoleUtil } from '../RoleUtil';
import { SkillCfg } from './SkillCfg';
import { SkillMgr } from './SkillMgr';
import type { SkillSettingItemIR } from './SkillSettingItemIR';
import type { SkillSettingUI } from './SkillSettingUI';

/**
 * Object.entries turns the keys into strings, hence Number: { 1001: 2 } becomes ck 1001, cv 2.
 */
const pairs = (record: Record<number, number>): { ck: number; cv: number }[] => Object.entries(record).map(([ck, cv]) => ({ ck: Number(ck), cv }));
const order = (...skillIds: number[]): void =>
  server.push('SkillOrderInfoNty', { skillOrders: skillIds.map((skillId, i) => ({ skillId, skillOrder: i + 1 })) });

// The description holds dmg_rate twice, and only the first is replaced. 0.125 is 12.5 percent and
// reads 13%; 7 / 3 is cut to 2.33; a formula such as LV*2+LV counts as 0.
test.each([
  [0.125, 'LV', '13% dmg_rate 7'],
  [0.5, 'LV*2+LV', '50% dmg_rate 0'],
  [0.5, '', '50% dmg_rate 0'],
  [0.5, '0.7*LV', '50% dmg_rate 4.9'],
  [0.5, 'LV/3', '50% dmg_rate 2.33'],
  [1.1, '-LV/2', '110% dmg_rate -3.5'],
])('a rate of %d and %s at level 7 read "%s"', (dmg_rate, dmg_add_formula, text) => {
  IntfcProxy.getCnfMgr().registerTables({ skillnew: { 1: { dmg_rate, dmg_add_formula, desc: 'dmg_rate dmg_rate dmg_add' } } });
  expect(SkillCfg.ins().getSkillDesc(1, 7)).toBe(text);
});

// The expected values agree with 0.5 * 1 + 4 * 0.5 = 2.5, read as 3, and 0.5 * 1 + 8 * 0.5 = 4.5,
// read as 5. Level 0 is worth nothing.
test.each([
  [0, 0],
  [1, 3],
  [2, 5],
])('the capacity of a skill of level %i is %i: halves round up', (lv, fc) => {
  IntfcProxy.getCnfMgr().registerTables({
    skillnew: { 1: { dmg_rate: 0.5, dmg_add_formula: '4*LV' } },
    fccalcfactor: { 1: { skill_lv: 1, skill_add: 0.5 } },
  });
  expect(RoleUtil.calculateSkillFc(1, lv)).toBe(fc);
});

// The new order is pushed before the reply, because the reply triggers the redraw. The same
// renderer must then show 1002 in second place.
test('moving a skill up redraws the list in place', () => {
  enterTestScene();
  order(1002, 1001);
  const { skillList } = openPanel<SkillSettingUI>(Panel_SkillSetting);
  skillList.validateNow();
  const second = skillList.getRendererAt(1) as SkillSettingItemIR;
  second.upBtn.emit(Ev_Tap);
  const request = server.last('SkillUpPlaceReq');
  expect(request.message.skillId).toBe(1001);
  order(1001, 1002);
  request.reply();
  expect([skillList.getRendererAt(1), second.data.skillId]).toEqual([second, 1002]);
});

// Of 550 coin, 1001 takes 50 to reach level 2, then 1001 and 1002 take 200 each to reach 3, the
// role's level. 100 is left over, as 1003 is already there and 2001 is not among the skills of
// career 1.
test('the coin goes to the lowest skills first', () => {
  server.push('RoleInfoNty', { lv: 3, career: 1, attrs: pairs({ [AttrType_Coin]: 50 + 200 + 200 + 100 }) });
  server.push('SkillInfoNty', { skills: pairs({ 1001: 1, 1002: 2, 1003: 3, 2001: 1 }) });
  expect(SkillMgr.ins().getUpAllSkillData()).toEqual([
    { id: 1001, uplv: 2 },
    { id: 1002, uplv: 1 },
  ]);
});

// At role level 3 a skill of level 3 stops, and 1003 is not learnt. At role level 99 the prices
// set the limit: level 10 still has a next step, 11 has none.
test('a skill rises up to the level of the role, and as far as steps have a price', () => {
  const coin = pairs({ [AttrType_Coin]: 1e6 });
  server.push('RoleInfoNty', { lv: 3, career: 1, attrs: coin });
  server.push('SkillInfoNty', { skills: pairs({ 1001: 2, 1002: 3 }) });
  expect([1001, 1002, 1003].map((id) => SkillMgr.ins().canUpgrade(id))).toEqual([true, false, false]);
  server.push('RoleInfoNty', { lv: 99, career: 1, attrs: coin });
  server.push('SkillInfoNty', { skills: pairs({ 1001: 10, 1002: 11 }) });
  expect([1001, 1002].map((id) => SkillMgr.ins().canUpgrade(id))).toEqual([true, false]);
});
