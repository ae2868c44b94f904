/*
 * Plays through guides on real panels: a test starts a guide, taps controls or sends events, lets
 * time pass and asks what lies under the finger. Time moves only through `pass`, which calls
 * `update` by hand, so a step that waits for its delay begins only after it. The first step is the
 * exception, since `startGuide` tries it at once. The tests share the small tables below, written
 * in before each of them.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { wearSampleSkins } from '../../../testing/skins';
import { DotMgr } from '../../app/dot/DotMgr';
import { BattleRecorder_Result } from '../../battle/battleRecord';
import { SN } from '../../boot/SN';
import { FightType_Guanqia } from '../../ids/fightTypes';
import { LocalMsg_Battle_End, LocalMsg_Battle_Start, LocalMsg_Guide_GotoSpType } from '../../ids/localMessages';
import { Panel_EquipUI, Panel_RoleUI } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import type { SceneNode } from '../../platform/SceneNode';
import { Stage } from '../../platform/Stage';
import { withProps } from '../../platform/withProps';
import type { EquipUI } from '../../role/equip/EquipUI';
import type { RoleUI } from '../../role/RoleUI';
import { type GotoData, GuideCfg, type GuideRow, type StepData } from './GuideCfg';
import { GuideLayer } from './GuideLayer';
import { GuideMgr } from './GuideMgr';
import { Goto_TaskDone, PATIENCE } from './values';
import { patchTable } from '../../common/cnfPatch';

/**
 * Step 12 has three ways on. A tap on its own control leads to 13, the next in the list, while the
 * event and `mountBtn` lead to 14. The part `no` does not exist and has to be passed over without
 * harm.
 */
const STEPS: Record<number, { step: StepData; goto_type2?: number; goto_data2?: GotoData[] }> = {
  11: { step: [1, 'equipUI', 'upQianghuaBtn', -1] },
  12: {
    step: [1, 'roleUISkin02', 'skillBtn', -1],
    goto_type2: 14,
    goto_data2: [[Goto_TaskDone], ['roleUISkin02', 'mountBtn', -1], ['roleUISkin02', 'no', -1]],
  },
  13: { step: [1, 'roleUISkin02', 'equipBtn', -1] },
  14: { step: [1, 'roleUISkin02', 'wingBtn', -1] },
};
/**
 * Both guides claim the pair 1 and 8; the map is filled in the order of the rows, so guide 2
 * overwrites guide 1 there.
 */
const GUIDES: Record<number, Omit<GuideRow, 'id'>> = {
  1: { cond: [[1, 7], [1, 8]], step_list: [11, 12, 13, 14] }, // oxfmt-ignore
  2: { cond: [[1, 8]], step_list: [13, 14] },
};

const mgr = (): GuideMgr => GuideMgr.ins();
const pass = (seconds: number): void => {
  // Ticks of 0.1 seconds: `pass(0.5)` makes five updates, enough for STEP_DELAY and for two looks.
  for (let i = 0; i < seconds * 10; i++) mgr().update(0.1);
};
/** What the finger points at, by its place on the stage. */
const finger = (): SceneNode | null => {
  // Only the stage's own children are searched. The layer hangs there because the stage is set as
  // default root and the panels of these guides are not in HUD_LAYERS.
  const layer = Stage.ins().children.find((node) => node instanceof GuideLayer);
  if (!layer?.shown || !layer.finger?.shown) return null;
  const { x, y } = layer.finger.localToGlobal(0, 0);
  // The layer takes no touches, so the hit is the control beneath the finger.
  return Stage.ins().hitTest(x, y);
};
/**
 * The hit may be a child of the button, hence `contains`.
 */
const pointsAt = (node: SceneNode): boolean => node.contains(finger());

beforeEach(() => {
  patchTable('guide', GUIDES);
  patchTable('guidestep', STEPS);
  wearSampleSkins();
  enterTestScene();
  mgr().initDefaultRoot(Stage.ins());
});
const openEquip = (): EquipUI => openPanel<EquipUI>(Panel_EquipUI);
const openRole = (): RoleUI => openPanel<RoleUI>(Panel_RoleUI);

test('of two guides for the same task the later one holds', () => {
  expect([7, 8, 9].map((task) => GuideCfg.ins().getGuideCnfByCond(1, task)?.id)).toEqual([1, 2, undefined]);
});

test('a guide goes on with each tap on what the finger points at, and leaves nothing behind', () => {
  const equip = openEquip();
  const before = equip.upQianghuaBtn.listeners;
  mgr().startGuide(1);
  expect(pointsAt(equip.upQianghuaBtn)).toBe(true);
  equip.upQianghuaBtn.emit(Ev_Tap);
  expect(equip.upQianghuaBtn.listeners).toBe(before);
  const role = openRole();
  // Counted before step 12 begins, while the guide does not yet listen to these buttons.
  const plain = [role.skillBtn, role.mountBtn].map(({ listeners }) => listeners);
  pass(0.5);
  expect(pointsAt(role.skillBtn)).toBe(true);
  // An unknown guide is refused before anything is cleared, so the running one stays.
  mgr().startGuide(99);
  expect(mgr().guide_id).toBe(1);
  role.mountBtn.emit(Ev_Tap); // another way on, past a step
  pass(0.5);
  expect(pointsAt(role.wingBtn)).toBe(true);
  role.wingBtn.emit(Ev_Tap);
  expect([role.skillBtn, role.mountBtn].map(({ listeners }) => listeners)).toEqual(plain);
  pass(0.5);
  expect([mgr().inGuide(), finger()]).toEqual([false, null]);
});

test('the tab that is shown already needs no tap', () => {
  const role = openRole();
  // Step 13 points at the tab that is open already. Its button is disabled, so the guide moves on
  // to 14 by itself.
  mgr().startGuide(2);
  pass(0.5);
  expect(pointsAt(role.wingBtn)).toBe(true);
});

test('who leaves the way, or finds it closed, is met where he can go on; in a battle the finger waits', () => {
  const equip = openEquip();
  mgr().startGuide(1);
  equip.upQianghuaBtn.emit(Ev_Tap);
  // Step 12 waits for a panel that stays closed. After PATIENCE the guide returns to the first
  // step that can be tapped, here 11; the extra second leaves time for it to begin.
  pass(PATIENCE + 1); // nothing opens
  equip.upQianghuaBtn.emit(Ev_Tap);
  const role = openRole();
  const { skillBtn } = role;
  pass(0.5);
  expect(pointsAt(skillBtn)).toBe(true);
  const heard = skillBtn.listeners;
  // The close makes the guide drop its listeners and wait for step 12 again.
  role.close();
  expect(skillBtn.listeners).toBeLessThan(heard);
  pass(PATIENCE + 1);
  expect(pointsAt(equip.upQianghuaBtn)).toBe(true);

  // No `pass` is needed: the start and the end of a battle refresh the finger at once, and the
  // step stays as it was.
  SN.DLM(LocalMsg_Battle_Start, withProps(new BattleRecorder_Result(), { fight_type: FightType_Guanqia }));
  expect(finger()).toBeNull();
  SN.DLM(LocalMsg_Battle_End, new BattleRecorder_Result());
  expect(pointsAt(equip.upQianghuaBtn)).toBe(true);
  mgr().stopGuide();
  expect([finger(), mgr().inGuide()]).toEqual([null, false]);
});

test('a finished task takes the finger past what is done', () => {
  const role = openRole();
  mgr().startGuide(1);
  // The panel of step 11 is closed, so the wait ends at step 12. The event below counts only from
  // then on, because a step registers its events when it begins.
  pass(PATIENCE + 1);
  SN.DLM(LocalMsg_Guide_GotoSpType, { sp_type: Goto_TaskDone });
  pass(0.5);
  expect(pointsAt(role.wingBtn)).toBe(true);
});

test('whoever plays next is not led on where another role stopped; after a lost line the same role is', () => {
  openRole();
  // Makes role 1 the current one, so that the second call is no change of role and the guide
  // survives it.
  DotMgr.ins().startRole(1);
  mgr().startGuide(2);
  DotMgr.ins().startRole(1);
  expect(mgr().inGuide()).toBe(true);
  DotMgr.ins().startRole(2);
  expect([mgr().inGuide(), finger()]).toEqual([false, null]);
});
