import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { Panel_SysDescScrollerUI, Panel_SysDescUI } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import { SceneNode } from '../../platform/SceneNode';
import { Stage } from '../../platform/Stage';
import { SpTipMgr } from './SpTipMgr';
import type { SysDescUI } from './SysDescUI';
import { TmpSettingMgr } from './TmpSettingMgr';

const lines = (count: number): object => Object.fromEntries(Array.from({ length: count }, (_, i) => [`desc${i + 1}`, '文']));
beforeEach(() => {
  enterTestScene();
  const sysdesc = {
    1: { key: 'short', title: '标题', ...lines(10) },
    2: { key: 'long', title: '标题', ...lines(14) },
    3: { key: 'gap', title: '标题', ...lines(5), desc4: '' },
    4: { key: 'txdy_desc', title: '标题', ...lines(14) },
    5: { key: 'endless', title: '标题', ...lines(30) },
  };
  IntfcProxy.getCnfMgr().registerTables({ sysdesc });
});

test.each([
  ['short', 10, null],
  ['long', 14, 401 + 28 * 4],
  ['gap', 3, null],
  ['endless', 20, 401 + 28 * 10],
  ['txdy_desc', 14, 700],
])('the help "%s" shows %i lines in a frame of height %s', (key, count, height) => {
  const { descLabel, bgImg } = openPanel<SysDescUI>(Panel_SysDescUI, { key });
  expect(descLabel.numLines).toBe(count);
  expect(bgImg.explicitHeight).toEqual(height ?? NaN); // else as in the skin
});

test('a help without a text keeps what its skin says, and a tap closes it', () => {
  const panel = openPanel<SysDescUI>(Panel_SysDescUI, { key: 'none' });
  expect(panel.titleLabel.text).not.toBe('标题');
  panel.emit(Ev_Tap);
  expect(panel.closed).toBe(true);
  const scrolling = openPanel<SysDescUI>(Panel_SysDescScrollerUI, { key: 'endless' });
  scrolling.emit(Ev_Tap);
  expect([scrolling.closed, scrolling.descLabel.numLines]).toEqual([false, 30]);
});

test('of two effects that started together one ends a frame later', () => {
  const root = Stage.ins().addChild(new SceneNode());
  const tips = SpTipMgr.ins();
  tips.attach(root);
  tips.addParticleTip('UI_131', 10, 20);
  tips.addParticleTip('UI_131');
  tips.addMcParticleTip('UI_112', 0, 0, 1);
  const shown = (dt: number): number => {
    tips.update(dt);
    return root.children[0].children.length;
  };
  expect(root.children[0].children[0]).toMatchObject({ x: 330, y: 420 });
  expect([shown(1), shown(0.1), shown(4), shown(4)]).toEqual([3, 2, 1, 0]);
});

test('an icon shines on its days, on some only until it was tapped', () => {
  const tmp = TmpSettingMgr.ins();
  KaifuActivityMgr.ins().initOpenServerDays(5);
  IntfcProxy.getCnfMgr().registerTables({
    activitylist: { 1: { particle_day1: [1, 3], particle_day2: [5, 7] }, 2: { particle_day1: [4, 6] }, 3: {} },
  });
  const shining = (): boolean[] => [1, 2, 3].map((id) => tmp.checkParticle(id));
  expect(shining()).toEqual([true, true, false]);
  for (const id of [1, 2, 3]) tmp.setActivitySetting(id, true);
  expect(shining()).toEqual([false, true, false]);
});
