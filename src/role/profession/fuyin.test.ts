import { expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { playTransferred } from '../../../sample/profession/panels';
import { hold, sent, server } from '../../../testing/server';
import { UILayerMgr } from '../../app/UILayerMgr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { Panel_FuyinSettingUI, Panel_FuyinUI, Panel_ItemQuickBuy } from '../../ids/panels';
import { Ev_Change, Ev_Tap } from '../../platform/events';
import { FuyinCfg } from './FuyinCfg';
import { FuyinMgr } from './FuyinMgr';
import type { FuyinSettingUI } from './FuyinSettingUI';
import type { FuyinSkillSettingItemIR } from './FuyinSkillSettingItemIR';
import type { FuyinUI } from './FuyinUI';

const ITEM = 5002;
/** Runes 9 and 10 of one race, whose level n costs n items. */
function play(lv: number, items: number, runes: Record<number, number> = {}): void {
  const steps = [9, 10].flatMap((fuyin_id) =>
    Array.from({ length: 30 }, (_, i) => ({ fuyin_id, lv: i + 1, cost: i + 1, hp: 10, atk: 1, defense: 1 })),
  );
  IntfcProxy.getCnfMgr().registerTables({
    fuyin: { 9: { race: 1, skill_id: 1001, name: '甲' }, 10: { race: 1, skill_id: 1002, name: '乙' }, 11: { race: 2, skill_id: 2001 } },
    fuyin_upgrade: Object.fromEntries(steps.map((row, i) => [i + 1, row])),
  });
  server.push('RoleInfoNty', { lv, career: 101 });
  server.push('FuyinInfoNty', { fuyins: Object.entries(runes).map(([ck, cv]) => ({ ck: Number(ck), cv })) });
  hold(ITEM, items);
}

test.each([
  [0.1, '10.00% dmg_rate 6'],
  [0.125, '12.50% dmg_rate 6'],
  ['no formula', '0.00% dmg_rate 6'],
])('a rate of %s has two decimals', (dmg_rate_formula, text) => {
  IntfcProxy.getCnfMgr().registerTables({
    fuyin: { 1: { dmg_rate_formula: String(dmg_rate_formula), dmg_add_formula: '2*LV', desc: 'dmg_rate dmg_rate dmg_add' } },
  });
  expect(FuyinCfg.ins().getSkillDesc(1, 3)).toBe(text);
});

test.each([
  [
    'rune after rune, level by level',
    10,
    { 9: 2 },
    1 + 2 + 2,
    [
      { id: 9, uplv: 1 },
      { id: 10, uplv: 2 },
    ],
  ],
  [
    'not past a step that is too dear',
    10,
    { 9: 1, 10: 1 },
    3,
    [
      { id: 9, uplv: 1 },
      { id: 10, uplv: 1 },
    ],
  ],
  [
    'not above the role',
    2,
    { 9: 1, 10: 1 },
    99,
    [
      { id: 9, uplv: 1 },
      { id: 10, uplv: 1 },
    ],
  ],
  ['nothing without items', 10, {}, 0, []],
])('all runes rise together: %s', (_how, lv, runes, items, plan) => {
  play(lv, items, runes);
  expect(FuyinMgr.ins().getUpAllSkillData()).toEqual(plan);
});

test('the slots have the order of the ids as texts, and the selection walks on with each upgrade', () => {
  enterTestScene();
  play(30, 9);
  server.push('SysOptionNty', { options: [{ ck: 10, cv: 2 }] }); // there is no third one
  const panel = openPanel<FuyinUI>(Panel_FuyinUI);
  expect([panel.skillCompList[0].nameLabel.text, panel.skillCompList[1].nameLabel.text, panel.skillCompList[2].nameLabel.text]).toEqual([
    '乙',
    '甲',
    '未开放',
  ]);
  expect([panel.nameLabel.text, panel.costLabel.text]).toEqual(['乙', '9/1']);
  panel.upBtn.emit(Ev_Tap);
  expect(server.last('FuyinUpgradeReq').message).toMatchObject({ fuyinId: 10, costType: 1 });
  server.push('FuyinInfoNty', { fuyins: [{ ck: 10, cv: 2 }] });
  server.last('FuyinUpgradeReq').reply();
  expect([panel.skillCompList[0].lvLabel.text, panel.nameLabel.text, server.last('SetSysOptionReq').message.options]).toEqual([
    '2',
    '甲',
    [{ ck: 10, cv: 1 }],
  ]);
});

test('a rune never rises above the role, and missing items can be bought', () => {
  enterTestScene();
  play(1, 0);
  const panel = openPanel<FuyinUI>(Panel_FuyinUI);
  const requests = (): number => sent('FuyinUpgradeReq');
  panel.upBtn.emit(Ev_Tap);
  expect([panel.costLabel.text, tips, requests()]).toEqual(['已满级', ['乙等级不能超过角色等级'], 0]);
  server.push('RoleInfoNty', { lv: 30, career: 101, attrs: [{ ck: 64, cv: 10 }] });
  panel.upBtn.emit(Ev_Tap);
  expect([UILayerMgr.ins().hasUILayer(Panel_ItemQuickBuy), requests()]).toEqual([true, 0]);
  panel.autoBuyCheck.selected = true;
  panel.autoBuyCheck.emit(Ev_Change);
  panel.upBtn.emit(Ev_Tap);
  expect(server.last('FuyinUpgradeReq').message.costType).toBe(2);
});

test('the order of the skills shows each beside its rune', () => {
  enterTestScene();
  playTransferred();
  const { skillList } = openPanel<FuyinSettingUI>(Panel_FuyinSettingUI);
  skillList.validateNow();
  const row = skillList.getRendererAt(1) as FuyinSkillSettingItemIR;
  expect([row.nameLabel.text, row.fuyinNameLabel.text]).toEqual(['破山剑   8级', '裂地符   5级']);
  row.upBtn.emit(Ev_Tap);
  expect(server.last('SkillUpPlaceReq').message.skillId).toBe(1001);
});

test('no rune rises above the role', () => {
  play(3, 99, { 9: 2, 10: 3 });
  expect([9, 10].map((rune) => FuyinMgr.ins().isCanUp(rune))).toEqual([true, false]);
});

test('a rune gives what its levels up to now add up to', () => {
  play(10, 0, { 9: 3 });
  expect([FuyinCfg.ins().getHp(9, 3), FuyinCfg.ins().getAtk(9, 3)]).toEqual([30, 3]);
});
