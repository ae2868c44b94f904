import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { SN } from '../../boot/SN';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { LocalMsg_Battle_Start, LocalMsg_BEditor_SkillActChange } from '../../ids/localMessages';
import { Panel_BattlePosUI, Panel_BEEffectUI, Panel_BESettingUI, Panel_BESkillUI } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import { outside } from '../../platform/outside';
import { withProps } from '../../platform/withProps';
import type { BattleRecorder_Result } from '../battleRecord';
import { SkillActCfg } from '../SkillActCfg';
import { getPos } from '../standGrid';
import type { BattlePosUI } from './BattlePosUI';
import type { BEEffectUI } from './BEEffectUI';
import { BEditorUI } from './BEditorUI';
import { BEResultMaker } from './BEResultMaker';
import type { BESettingUI } from './BESettingUI';
import { BESkillSerialize } from './BESkillSerialize';
import type { BESkillUI } from './BESkillUI';

const started: BattleRecorder_Result[] = [];
beforeEach(() => {
  enterTestScene();
  started.length = 0;
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_Battle_Start, (record) => started.push(record));
});
const motions = (): BESkillSerialize => BESkillSerialize.ins();
const ids = (units: readonly { id: number }[]): number[] => units.map(({ id }) => id);

test.each([
  [1, 3, 2, 2, [1], [11, 12, 13], [12, 13]],
  [2, 1, 1, 3, [1], [11], [1, 2, 3]],
] as const)('a preview from side %i on %i targets', (group, count, position, beatked, own, others, hit) => {
  const record = BEResultMaker.genBattleResult({ type: 1, id: 1 }, { type: 2, id: 101 }, 7, group, count, position, beatked);
  const [attack] = record.battle_round_list[0].battle_action_list;
  expect([ids(record.battle_objs_grp_a), ids(record.battle_objs_grp_b)]).toEqual([own, others]);
  expect(attack).toMatchObject({ att_id: group === 1 ? 1 : 11, skill_act_id: 7, def_list: hit.map((def_id) => ({ def_id })) });
});

test.each([
  ['records', {}],
  ['lists', { tblkeys: ['name', 'type'], 1: ['斩', 1] }],
])('motions are changed in tables of %s', (_form, table) => {
  IntfcProxy.getCnfMgr().registerTables({ skillact: table });
  const before = motions().getSkillActIds();
  motions().addSkillAct(5);
  motions().addSkillAct(6);
  motions().delSkillAct(6);
  expect(motions().getSkillActIds()).toEqual([...before, 5]);
  motions().writeSkillAttr(5, 5, '2.5');
  motions().writeSkillAttr(5, 4, '0');
  motions().addParticle(5, 2);
  motions().writeParticleAttr(5, 0, 3, 'UI_7', 2);
  expect([SkillActCfg.ins().getMinTime(5), motions().readSkillAttr(5, 5), motions().readSkillAttr(5, 4)]).toEqual([2.5, '2.5', '0.3']);
  expect([SkillActCfg.ins().getParticles(5, 2), SkillActCfg.ins().getParticles(5, 1)]).toEqual([
    [[1, 1, 'UI_7', 0, 0, 0, -1, 1, 1, 0, 0, 0, 0, 0, 0]],
    [],
  ]);
  expect(JSON.parse(motions().exportText())[5]).toMatchObject({ min_time: 2.5, sound: [] });
});

test('a motion is chosen, changed, played and written out', () => {
  const editor = enterTestScene().addChild(new BEditorUI());
  SN.DLM(LocalMsg_BEditor_SkillActChange, { id: 999 }); // there is none
  editor.previewBtn.emit(Ev_Tap);
  expect([tips, started]).toEqual([['please sel skill'], []]);
  SN.DLM(LocalMsg_BEditor_SkillActChange, { id: 2 });
  editor.skillAttrList.dp!.source[0].attrData.attrVal = '新剑';
  editor.applySkillAttrBtn.emit(Ev_Tap);
  editor.previewBtn.emit(Ev_Tap);
  expect([editor.skillLabel.text, started.length]).toEqual(['2:新剑', 1]);

  const count = editor.spActList.dp!.length;
  editor.addSpActBtn.emit(Ev_Tap);
  expect(editor.spActList.dp!.length).toBe(count + 1);
  editor.spActList.selectedIndex = count;
  editor.delSpActBtn.emit(Ev_Tap);
  expect(editor.spActList.dp!.length).toBe(count);
  const saved = vi.spyOn(outside, 'saveFile');
  editor.exportBtn.emit(Ev_Tap);
  expect(JSON.parse(saved.mock.lastCall![1])[2].name).toBe('新剑');
});

test('settings keep to their limits', () => {
  const panel = openPanel<BESettingUI>(Panel_BESettingUI);
  withProps(panel.tarCountEdit, { text: '15' });
  withProps(panel.beatkedCountEdit, { text: '0' });
  withProps(panel.tarPositionEdit, { text: '99' });
  panel.applyBtn.emit(Ev_Tap);
  expect([BEditorUI.tar_count, BEditorUI.beatked_count, BEditorUI.tar_position, panel.closed]).toEqual([10, 1, 10, false]);
});

test('a motion that exists can’t be added again', () => {
  const panel = openPanel<BESkillUI>(Panel_BESkillUI);
  panel.idEdit.text = '2';
  panel.addBtn.emit(Ev_Tap);
  expect([panel.closed, motions().readSkillAttr(2, 1)]).toEqual([false, '飞剑']);
  panel.delBtn.emit(Ev_Tap);
  expect([panel.closed, motions().hasSkillAct(2)]).toEqual([true, false]);
});

test('effects are found by a part of their name', () => {
  vi.spyOn(IntfcProxy.getPSFtry(), 'getManifest').mockReturnValue(['UI_3', 'UI_1', 'skill_2']);
  const panel = openPanel<BEEffectUI>(Panel_BEEffectUI);
  for (const text of ['ill', 'nothing', '']) {
    panel.searchEdit.text = text;
    panel.searchBtn.emit(Ev_Tap);
    expect(panel.effectList.selectedItem).toBe('skill_2');
  }
});

test('stand positions move at once', () => {
  const before = getPos(1, 1);
  const panel = openPanel<BattlePosUI>(Panel_BattlePosUI);
  panel.oriAEdit.text = panel.oriAEdit.text.replace(/^\d+/, (x) => String(Number(x) + 50));
  panel.confirmBtn.emit(Ev_Tap);
  expect(getPos(1, 1)).toEqual({ x: before.x + 50, y: before.y });
});
