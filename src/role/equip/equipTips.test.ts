/*
 * Opens the tip panels in a test scene and reads their labels. The data comes from mocked getters
 * or from pushed bag and worn messages, so the tests cover the way from the managers' values to
 * the visible text. EquipMasterTipUI serves both masters tested here: the panel argument picks the
 * magic power's king, and without it the gold pieces are shown.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { server } from '../../../testing/server';
import { MagicPowerMgr } from '../../growth/magic/magic/MagicPowerMgr';
import { Panel_EquipTipUI, Panel_GoldEquipMaster } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import { EquipCfg } from './EquipCfg';
import type { EquipMasterTipUI } from './EquipMasterTipUI';
import { EquipTipUI } from './EquipTipUI';

// The void drops the scene's return value; Vitest would run a returned function as cleanup.
beforeEach(() => void enterTestScene());

test.each([
  [0, '无等级'],
  [10, '10'],
])('the tip of a piece for level %i says so: %s, and a tap closes it', (lv, text) => {
  // Level 0 is shown as a word, not as the digit.
  vi.spyOn(EquipCfg.ins(), 'getEquipmentLv').mockReturnValue(lv);
  const tip = openPanel<EquipTipUI>(Panel_EquipTipUI, { equipment: EquipTipUI.genTipData(101, 2) });
  expect([tip.lvLabel.text, tip.typeLabel.text, tip.attrType1Label.text]).toEqual([text, '武器', '攻击:']);
  tip.emit(Ev_Tap);
  expect(tip.closed).toBe(true);
});

/**
 * Hidden labels are left out, so the length of the result also tells how many attribute rows are
 * on show.
 */
const attrs = (tip: EquipMasterTipUI, which: 'cur' | 'next'): string[] =>
  [tip[`${which}Attr1Label`], tip[`${which}Attr2Label`], tip[`${which}Attr3Label`]].filter(({ visible }) => visible).map(({ text }) => text);

test('the king of the magic power has percentages, and nothing next at the top', () => {
  // Real tip data fills the fields that are not overridden. Each v2 is 5 × k, hence 5% for
  // attribute 1 and 10% for attribute 2.
  const king = { ...MagicPowerMgr.ins().getKageKingTipData(), isMaxLv: false, curAttrs: [1, 2].map((k) => ({ k, v2: 5 * k })), curDesc: '九阶' };
  const data = vi.spyOn(MagicPowerMgr.ins(), 'getKageKingTipData').mockReturnValue({ ...king, nxtAttrs: [{ k: 3, v2: 9 }], upFightStr: '+7' });
  const tip = openPanel<EquipMasterTipUI>(Panel_GoldEquipMaster, { master: 'powerKing' });
  expect([attrs(tip, 'cur'), attrs(tip, 'next'), tip.curEffectLabel.text]).toEqual([['生命+5%', '攻击+10%'], ['防御+9%'], '九阶']);
  // The text of the gain is filled in even though its group is hidden for this master.
  expect([tip.nextEffectGrp.visible, tip.maxLvLabel.visible, tip.upFightGrp!.visible, tip.upFightLabel.text]).toEqual([true, false, false, '+7']);
  data.mockReturnValue({ ...king, isMaxLv: true });
  // The panel is already open, so the new mock value reaches the labels through this call.
  tip.refreshPowerKing();
  expect([tip.nextEffectGrp.visible, tip.maxLvLabel.visible]).toEqual([false, true]);
});

test.each([
  [1, '0阶', '(1/2)', [], '下一级战力+100'],
  [2, '4阶', '(2/5)', ['穿刺+60', '格挡+60'], '下一级战力+200'],
  [5, '5阶', '(5/10)', ['穿刺+80', '格挡+80'], '下一级战力+400'],
])('%i gold pieces of level 20 make a master of %s', (count, lv, progress, given, more) => {
  // The ids run from 1 and double as slot numbers in the worn message below.
  const pieces = Array.from({ length: count }, (_, i) => ({ id: i + 1, itemId: 301 + i, quality: 7, equipSrc: 1 }));
  server.push('EquipmentBagNty', { equipments: pieces });
  server.push('EquipmentInfoNty', { worn: pieces.map(({ id }) => ({ ck: id, cv: id })) });
  const tip = openPanel<EquipMasterTipUI>(Panel_GoldEquipMaster);
  // One piece of the two needed gives level 0 and no attributes. Two pieces reach level 4 and the
  // goal moves on to 5; five pieces reach level 5 and the goal becomes 10.
  expect([tip.masterLvLabel.text, tip.masterProgressLabel.text, attrs(tip, 'cur'), tip.upFightLabel.text]).toEqual([lv, progress, given, more]);
});
