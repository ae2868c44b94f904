import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { rowsOf } from '../../../../testing/rows';
import { server } from '../../../../testing/server';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { CommonRankItem_IR } from '../../../common/record/CommonRankItem_IR';
import * as Panel from '../../../ids/panels';
import { PlayActState_Closed, PlayActState_Running, PlayActState_Today } from '../../../ids/playActStates';
import { Ev_Tap } from '../../../platform/events';
import { RoleMgr } from '../../../role/RoleMgr';
import { PlayActivityUtil } from '../../../task/play/PlayActivityUtil';
import { SceneUtil } from '../../../world/scene/SceneUtil';
import type { XLSLHurtRankUI } from './rankPanels';
import type { SubXLSLUI } from './SubXLSLUI';
import type { XLSLEnterUI } from './XLSLEnterUI';
import { XLSLMgr } from './XLSLMgr';
import type { XLSLReviveUI } from './XLSLReviveUI';
import { type XLSLRewardViewUI, XLSLScoreRewardItem_IR } from './XLSLRewardViewUI';

beforeEach(() => void enterTestScene());
const sent = (...names: string[]): string[] => server.sent.map(({ name }) => name).filter((name) => names.includes(name));
const revivals = (): string[] => sent('KFXiuluoReviveReq', 'EnterSceneReq');

test.each([
  [false, PlayActState_Running, false, '你没有参赛资格'],
  [true, PlayActState_Closed, false, '活动已结束'],
  [true, PlayActState_Today, false, '活动尚未开启'],
  [true, PlayActState_Running, true, '请先离开仙盟首领地图'],
  [true, PlayActState_Running, false, undefined],
])('who may take part: %s, state %i, at the guild boss: %s, hears %s', (isCanTotal, state, isAtGuildBoss, tip) => {
  server.push('KFXiuluoInfoNty', { isOpen: true, isCanTotal });
  vi.spyOn(PlayActivityUtil, 'getActivityState').mockReturnValue(state);
  vi.spyOn(SceneUtil, 'isInGuildBossScene').mockReturnValue(isAtGuildBoss);
  const page = openPanel<XLSLEnterUI>(Panel.Panel_XLSLEnterUI)._subLayers.get(395) as SubXLSLUI;
  page.enterBtn.emit(Ev_Tap);
  expect([tips.at(-1), sent('EnterSceneReq').length, UILayerMgr.ins().hasUILayer(Panel.Panel_XLSLEnterUI)]).toEqual([tip, tip ? 0 : 1, !!tip]);
});

test('a ranking takes its own push only, and lists places up to 200', () => {
  const panel = openPanel<XLSLHurtRankUI>(Panel.Panel_XLSLHurtRankUI);
  const rank = (rankType: number, myRank: number): void =>
    server.push('KFXiuluoRankNty', { rankType, ranks: [{ roleId: 7, rank: 1, name: '云中君', hurt: 40 }], myRank, myHurt: 5 });
  const shown = (): unknown[] => [rowsOf(panel.rankScroller, CommonRankItem_IR).length, panel.selfRankLabel!.text];
  rank(3, 4);
  const before = shown();
  rank(1, 200);
  const listed = shown();
  rank(1, 201);
  expect([before[0], listed, shown()]).toEqual([0, [1, '200'], [1, '未上榜']]);
});

test('a role that is left alone goes back once, after five seconds', () => {
  const panel = openPanel<XLSLReviveUI>(Panel.Panel_XLSLReviveUI);
  panel.update_1s(4.5);
  expect([panel.timeLabel.text, revivals()]).toEqual(['0', []]);
  for (let i = 0; i < 3; i++) panel.update_1s(1);
  expect([revivals(), server.last('EnterSceneReq').message.sceneId]).toEqual([['EnterSceneReq'], 1111]);
});
test('a revival is paid once and closes the panel; without the gold nothing is sent', () => {
  const gold = vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(19);
  const panel = openPanel<XLSLReviveUI>(Panel.Panel_XLSLReviveUI);
  panel.reviveBtn.emit(Ev_Tap);
  expect([revivals(), panel.closed]).toEqual([[], false]);
  gold.mockReturnValue(20);
  for (let i = 0; i < 2; i++) panel.reviveBtn.emit(Ev_Tap);
  panel.update_1s(6);
  expect([revivals(), panel.closed]).toEqual([['KFXiuluoReviveReq'], true]);
});
test('who is refused on the second map chooses once more, while it lies dead', () => {
  vi.spyOn(SceneUtil, 'isInXLSL2Scene').mockReturnValue(true);
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(20);
  const refuse = (reviveCountdown: number): boolean => {
    server.push('KFXiuluoReviveInfoNty', { reviveCountdown });
    openPanel<XLSLReviveUI>(Panel.Panel_XLSLReviveUI).reviveBtn.emit(Ev_Tap);
    server.last('KFXiuluoReviveReq').refuse();
    return UILayerMgr.ins().hasUILayer(Panel.Panel_XLSLReviveUI);
  };
  expect([refuse(0), refuse(30)]).toEqual([false, true]);
});

test('a role carries up to five chests', () => {
  const takesMore = [4, 5].map((count) => {
    server.push('KFXiuluoChestInfoNty', { chestList: Array<number>(count).fill(6011) });
    return XLSLMgr.ins().canGetMoreBox();
  });
  expect(takesMore).toEqual([true, false]);
});

test('the rewards of a place stand at the right', () => {
  const panel = openPanel<XLSLRewardViewUI>(Panel.Panel_XLSLRewardViewUI);
  panel.groupBtn.emit(Ev_Tap);
  const [first, , , fourth] = rowsOf(panel.rewardScroller, XLSLScoreRewardItem_IR);
  const places = (row: XLSLScoreRewardItem_IR): number[] =>
    row.rewardCompList
      .slice(0, 4)
      .filter(({ visible }) => visible)
      .map(({ x }) => x);
  expect([places(fourth), fourth.rankNumLabel.text, first.rankNumLabel.text]).toEqual([places(first).slice(2), '第4-10名', '第1名']);
});
