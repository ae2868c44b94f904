import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { server } from '../../../testing/server';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { McCompGrp } from '../../common/McCompGrp';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { Func_Mount, Func_Wing } from '../../ids/functions';
import { Panel_SysForenoticeTipUI, Panel_SysForenoticeUI } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import { Group, Image } from '../../platform/ui/controls';
import { SysForenoticeCfg } from './SysForenoticeCfg';
import type { SysForenoticeTipUI } from './SysForenoticeTipUI';
import type { SysForenoticeUI } from './SysForenoticeUI';
import { SysForenoticeUtil } from './SysForenoticeUtil';

const FIRST = 900;
const LATE = 901;
const LAST = 899;
const everywhere = { sdk_types: [], sdk_names: [] };
beforeEach(() => {
  enterTestScene();
  IntfcProxy.getCnfMgr().registerTables({
    sysbase: {
      [LAST]: { open_lv: 30, ...everywhere },
      [FIRST]: { open_lv: 10, ...everywhere },
      [LATE]: { open_lv: 10, open_day: 5, ...everywhere },
      902: { open_lv: 1, sdk_types: [99], sdk_names: [] },
    },
    sysforenotice: {
      [LAST]: { name: '后', is_popup: 1, awardItems: [[1002, 1]] },
      [FIRST]: { name: '先', is_popup: 1, fc: 5, awardItems: [1, 2, 3, 4].map((count) => [1002, count]) },
      [LATE]: { name: '晚' },
      902: {},
    },
  });
});
const role = (lv: number): void => server.push('RoleInfoNty', { lv, career: 1 });
const drawn = (...gifts: number[]): void => server.push('FuncForenoticeRewardNty', { gifts });

test('the next function is the first that waits for nothing but its level, or for the player to draw', () => {
  expect(SysForenoticeCfg.ins().getIdsSortedByLv()).toEqual([FIRST, LATE, LAST]);
  const next = (lv: number, day: number): number => {
    role(lv);
    KaifuActivityMgr.ins().initOpenServerDays(day);
    return SysForenoticeUtil.getSysForenoticeId();
  };
  expect([next(5, 1), next(10, 1)]).toEqual([FIRST, FIRST]);
  drawn(FIRST);
  expect([next(10, 1), next(10, 5), next(30, 1)]).toEqual([LAST, LATE, LAST]);
  drawn(FIRST, LAST);
  expect([next(30, 1), SysForenoticeUtil.hasSysForenotice()]).toEqual([-1, false]);
});

test('the panel draws one reward after the other and closes after the last', () => {
  role(30);
  const panel = openPanel<SysForenoticeUI>(Panel_SysForenoticeUI, { sysforenotice_id: FIRST });
  const shown = () => [panel.nameLabel!.text, panel.fcGrp.visible, panel.rewardItemList[2].visible, panel.lvGrp.x === 224, panel.drawBtn.visible];
  expect(shown()).toEqual(['先', true, true, false, true]);
  panel.drawBtn.emit(Ev_Tap);
  drawn(FIRST);
  server.last('RecFuncForenoticeRewardReq').reply();
  expect(shown()).toEqual(['后', false, false, true, true]);
  panel.drawBtn.emit(Ev_Tap);
  server.last('RecFuncForenoticeRewardReq').reply();
  drawn(FIRST, LAST); // the news may also come last
  expect(panel.closed).toBe(true);
});

test('the tip draws its reward once, by itself after five seconds', () => {
  const tip = openPanel<SysForenoticeTipUI>(Panel_SysForenoticeTipUI, { sysForenoticeId: FIRST });
  tip.update(4.5);
  expect([tip.confirmBtn.label, tip.closed]).toEqual(['确定(1)', false]);
  const before = server.sent.length;
  tip.update(0.6);
  expect([tip.closed, server.sent.length - before]).toEqual([true, 1]);
  expect(server.last('RecFuncForenoticeRewardReq').message).toMatchObject({ id: FIRST });
});

test('a function shows its picture, else its particles, else a figure, each in its own place', () => {
  IntfcProxy.getCnfMgr().registerTables({
    sysforenotice: { 1: { show_image: 'a', particle: 7, y_offset: 12 }, 2: { particle: 7 }, [Func_Mount]: {}, [Func_Wing]: { model: [3, 200001] } },
  });
  const model = new McCompGrp(1);
  const image = new Image();
  const particles = new Group();
  const show = (funcId: number) => {
    SysForenoticeUtil.initShow(funcId, model, image, particles);
    return [image.visible, particles.visible, model.visible, image.y, particles.children.length, model.children.length > 0];
  };
  expect(show(1)).toEqual([true, false, false, 12, 0, false]);
  expect(show(1)).toEqual([true, false, false, 12, 0, false]);
  expect(show(2)).toEqual([false, true, false, 12, 1, false]);
  expect(show(Func_Mount)).toEqual([false, false, true, 12, 0, true]);
  expect(show(Func_Wing).at(-1)).toBe(true);
});
