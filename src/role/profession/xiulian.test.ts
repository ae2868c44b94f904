import { expect, test } from 'vitest';
import { enterTestScene, openPanel, pass, tips } from '../../../testing/client';
import { hold, server } from '../../../testing/server';
import { Panel_XiulianUI } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import { XiulianCfg } from './XiulianCfg';
import { UpgradeStatus, XiulianMgr } from './XiulianMgr';
import type { XiulianUI } from './XiulianUI';

const { ISUP, ISBREAK, MAX_LV, ITEM_NOT_ENOUGH, SUC } = UpgradeStatus;
const STEP = 5003;
const BREAK = 5004;
const cultivate = (layer: number, exp: number): void => server.push('XiulianNty', { xiulianItems: [{ id: 1, layer, exp }] });

test.each([
  ['a step', 0, 40, 1, ISUP, SUC],
  ['a step without items', 0, 40, 0, ISUP, ITEM_NOT_ENOUGH],
  ['a break once the layer is full', 0, 50, 2, ISBREAK, SUC],
  ['a break without items', 2, 90, 2, ISBREAK, ITEM_NOT_ENOUGH],
  ['nothing at the top', 3, 0, 99, ISUP, MAX_LV],
])('due next is %s', (_what, layer, exp, items, mode, status) => {
  cultivate(layer, exp);
  hold(STEP, items);
  hold(BREAK, items);
  expect(XiulianMgr.ins().getUpgradeStatus(1)).toEqual([mode, status]);
});

test('an automatic run goes on until the layer is full; the break is for the player', () => {
  const scene = enterTestScene();
  cultivate(0, 20);
  hold(STEP, 9);
  hold(BREAK, 9);
  const panel = openPanel<XiulianUI>(Panel_XiulianUI);
  const steps = (): number => server.sent.length;
  panel.autoUpBtn.emit(Ev_Tap);
  for (const exp of [30, 40, 50]) {
    pass(scene, 1); // without an answer nothing more is sent
    server.last('XiulianUpgradeReq').reply({ id: 1, layer: 0, exp });
    pass(scene, 1);
  }
  expect([steps(), panel.cancelAutoBtn.visible, panel.breakGrp.visible]).toEqual([3, false, true]);
  panel.upBtn.emit(Ev_Tap);
  expect(tips).toEqual(['本层已圆满，请先突破']);
  panel.breakBtn.emit(Ev_Tap);
  server.last('XiulianUpgradeReq').reply({ id: 1, layer: 1, exp: 0 });
  expect([steps(), XiulianMgr.ins().getChong(1), panel.breakGrp.visible]).toEqual([4, 1, false]);
});

test('a second tap on the last step of a layer does not break through', () => {
  enterTestScene();
  cultivate(0, 40);
  hold(STEP, 9);
  const panel = openPanel<XiulianUI>(Panel_XiulianUI);
  panel.upBtn.emit(Ev_Tap);
  panel.upBtn.emit(Ev_Tap);
  expect(server.sent).toHaveLength(1);
  server.last('XiulianUpgradeReq').refuse();
  panel.upBtn.emit(Ev_Tap);
  expect(server.sent).toHaveLength(2);
});

test('a closed panel makes no further step', () => {
  const scene = enterTestScene();
  cultivate(0, 0);
  hold(STEP, 9);
  const panel = openPanel<XiulianUI>(Panel_XiulianUI);
  panel.autoUpBtn.emit(Ev_Tap);
  server.last('XiulianUpgradeReq').reply({ id: 1, layer: 0, exp: 10 });
  panel.close();
  pass(scene, 1);
  expect(server.sent).toHaveLength(1);
});

test('a refusal ends the run, and badges wake up again', () => {
  const scene = enterTestScene();
  hold(STEP, 9);
  const panel = openPanel<XiulianUI>(Panel_XiulianUI);
  panel.autoUpBtn.emit(Ev_Tap);
  expect(panel.isPauseRefreshDots()).toBe(true);
  server.last('XiulianUpgradeReq').refuse();
  pass(scene, 5);
  expect([server.sent.length, panel.autoUpBtn.visible, panel.isPauseRefreshDots()]).toEqual([1, true, false]);
});

test('the panel shows the layer and the next one', () => {
  enterTestScene();
  const panel = openPanel<XiulianUI>(Panel_XiulianUI);
  expect([panel.curParamLabel.visible, panel.nextParamLabel.text]).toEqual([false, '生命+700\n攻击+70\n防御+45\n']);
  cultivate(3, 0);
  expect([panel.curParamLabel.visible, panel.nextParamLabel.visible, panel.maxLvLabel.visible]).toEqual([true, false, true]);
  panel.upBtn.emit(Ev_Tap);
  expect(tips).toEqual(['已修炼至最高层']);
});

test('each step within a layer adds to what the soul gives', () => {
  expect([0, 20].map((exp) => XiulianCfg.ins().getHp(1, 0, exp))).toEqual([0, 120]);
});
