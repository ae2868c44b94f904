/*
 * Tests the tower through its panels: they are opened in a test scene, their buttons are tapped,
 * and the rows, tips and requests to the test server are checked. `beforeEach` sets up the scene
 * and plays the sample role and provinces. A test that needs another state plays or pushes it
 * before it opens the tab.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { rowsOf } from '../../../../testing/rows';
import { playProvinces } from '../../../../sample/adventure/panels';
import { playRole } from '../../../../sample/role/panels';
import { server } from '../../../../testing/server';
import { FuncMgr } from '../../../app/FuncMgr';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { BaseParam } from '../../../boot/BaseParam';
import type { CommonRewardUI } from '../../../common/reward/CommonRewardUI';
import type { ConfirmUI } from '../../../common/tip/ConfirmUI';
import { FightType_JZWD } from '../../../ids/fightTypes';
import * as Panel from '../../../ids/panels';
import { Ev_Tap } from '../../../platform/events';
import { RoleMgr } from '../../../role/RoleMgr';
import { SceneUtil } from '../../../world/scene/SceneUtil';
import type { AdventureUI } from '../AdventureUI';
import { JZWDMgr } from './JZWDMgr';
import { JZWDPlayerItem_IR } from './JZWDPlayerItem_IR';
import type { JZWDPlayerUI } from './JZWDPlayerUI';
import { JZWDTowerItem_IR } from './JZWDTowerItem_IR';
import type { SubJZWDUI } from './SubJZWDUI';

// The main scene and the open functions are faked, so no test depends on the role's progress to
// reach a panel.
beforeEach(() => {
  enterTestScene();
  BaseParam.ENTER_MAIN_SCENE = true;
  vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(true);
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  playRole();
  playProvinces();
});
const opened = <P>(id: number): P => UILayerMgr.ins().getUILayer(id) as P;
/**
 * The tower is a tab inside the adventure panel, so the parent is opened first and the tab taken
 * from its sub-layers.
 */
const openTab = (): SubJZWDUI => openPanel<AdventureUI>(Panel.Panel_AdventureUI, { tabType: 406 })._subLayers.get(406) as SubJZWDUI;
const floors = (): JZWDTowerItem_IR[] => rowsOf(openTab().floorScroller, JZWDTowerItem_IR);

// The columns are stages passed, rewards drawn, next stage, its floor, and floors whose reward
// waits. After 6 stages, floors 1 and 2 are done; reward 1 is drawn, so only 2 waits. After 12
// stages the current one stays at 12 rather than going on to 13.
test.each([
  [0, [], 1, 1, []],
  [3, [], 4, 2, [1]],
  [6, [1], 7, 3, [2]],
  [12, [1, 2], 12, 4, [3, 4]],
])('with %i stages passed and the rewards %j drawn, stage %i on floor %i comes next', (count, drawn, stage, floor, waiting) => {
  playProvinces(count, drawn);
  const rows = floors();
  expect(JZWDMgr.ins().getCurGuanqiaId()).toBe(stage);
  // Comparing with a list of one floor also proves that no other row offers a fight.
  expect(rows.filter(({ battleBtn }) => battleBtn.visible).map(({ data }) => data)).toEqual([floor]);
  expect(rows.filter(({ dotImg }) => dotImg.visible).map(({ data }) => data)).toEqual(waiting);
});

test('a floor is fought by its number; its reward is drawn once it is passed', () => {
  const [first, second] = floors();
  second.battleBtn.emit(Ev_Tap);
  // `param1` carries the floor, not the stage: the table above has stage 4 on floor 2.
  expect(server.last('DungeonChallengeReq').message).toMatchObject({ fightType: FightType_JZWD, param1: 2 });
  second.rewardImg.emit(Ev_Tap);
  // A function, because the panel is closed and opened again below and has to be looked up anew.
  const reward = (): CommonRewardUI => opened(Panel.Panel_CommonRewardUI);
  // Floor 2 is not passed in the sample, so its reward can be seen but not drawn.
  expect([reward().getBtn.visible, reward().notReachBtn.visible]).toEqual([false, true]);
  reward().close();
  first.rewardImg.emit(Ev_Tap);
  reward().getBtn.emit(Ev_Tap);
  expect(server.last('DungeonAwardReq').message).toMatchObject({ fightType: FightType_JZWD, param1: 1 });
});

test('more challenges cost gold, up to a number', () => {
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(30);
  const page = openTab();
  // The rows are fetched at each use, so a redraw after the reply can't leave the test with an old
  // one.
  const buy = (): void => rowsOf(page.floorScroller, JZWDTowerItem_IR)[1].addBtn.emit(Ev_Tap);
  buy();
  opened<ConfirmUI>(Panel.Panel_ConfirmUI).confirmBtn.emit(Ev_Tap);
  server.last('BuyDungeonChallengeReq').reply({ fightType: FightType_JZWD, count: 4, buyCount: 5 });
  expect(rowsOf(page.floorScroller, JZWDTowerItem_IR)[1].countLabel.text).toBe('4');
  // After the reply with `buyCount` 5 nothing more can be bought: one tip appears, and no
  // question.
  buy();
  expect([tips.length, UILayerMgr.ins().hasUILayer(Panel.Panel_ConfirmUI)]).toEqual([1, false]);
});

test('who holds a floor is a secret until the role stands before him', () => {
  const team = (bigId: number): string[] => {
    const panel = openPanel<JZWDPlayerUI>(Panel.Panel_JZWDPlayerUI, { bigId });
    // Name and level are joined, so one string checks both labels of a row.
    const names = rowsOf(panel.teamScroller, JZWDPlayerItem_IR).map(({ nameLabel, lvLabel }) => nameLabel.text + lvLabel.text);
    panel.close();
    return names;
  };
  // On floor 1 the holder comes first, then his companions; of the last two only the stage is
  // checked. On floor 2 the first row has to hide its name and level.
  expect([team(1), team(2)[0]]).toEqual([['层主1Lv.31', '天女2阶', expect.stringContaining('3阶'), expect.stringContaining('3阶')], '???']);
});

test('other opponents are asked for a few times a day', () => {
  // So many resets used leave none for today, so the tap ends in a tip before any question opens.
  server.push('JiuzhouInfoNty', { resetCount: 99 });
  openTab().resetBtn.emit(Ev_Tap);
  expect([tips.length, UILayerMgr.ins().hasUILayer(Panel.Panel_ConfirmUI)]).toEqual([1, false]);
});
