import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { setMoney } from '../../../testing/overlays';
import { cycle } from '../../../sample/teamTrial/panels';
import { sent, server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { FuncMgr } from '../../app/FuncMgr';
import { UILayerMgr } from '../../app/UILayerMgr';
import { BattleUtil } from '../../battle/BattleUtil';
import { FightType_Liudaolunhui, FightType_Yaoshendian, FightType_Yaowangta } from '../../ids/fightTypes';
import * as Panel from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { Ev_ItemTap, Ev_Tap } from '../../platform/events';
import { Tab_Liudaolunhui } from '../boss/bossTabs';
import type { BossUI } from '../boss/BossUI';
import { fightRules } from '../../battle/fightRules';
import { TeamFubenMgr } from './TeamFubenMgr';
import { SubYaowangtaTowerUI } from './tower/SubYaowangtaTowerUI';
import { YaoshendianMgr } from './tower/YaoshendianMgr';
import { YaowangtaCfg } from './tower/YaowangtaCfg';
import { YaowangtaMgr } from './tower/YaowangtaMgr';
import type { YaoshendianTeamUI } from './tower/YaoshendianTeamUI';
import { LiudaolunhuiCfg } from './trial/LiudaolunhuiCfg';
import type { LDLHChestUI } from './trial/LDLHChestUI';
import { LiudaolunhuiMgr } from './trial/LiudaolunhuiMgr';
import type { SubLDLHTeamFubenUI } from './trial/SubLDLHTeamFubenUI';
import type { SubLiudaolunhuiUI } from './trial/SubLiudaolunhuiUI';

const towers = (guanqiaId: number, guanqiaIds: number[] = []): void => server.push('YaowangtaNty', { guanqiaId, guanqiaIds });
const paths = (guanqiaId: number, guanqiaIds: number[] = []): void => server.push('LiuDaoLunHuiNty', { guanqiaId, guanqiaIds });
beforeEach(() => enterTestScene());

test.each([
  ['the first', 1, -1],
  ['the first of a chapter', 5, 4],
  ['one within a chapter', 7, 6],
])('before %s comes', (_which, id, before) => {
  expect(YaowangtaCfg.ins().getPreGuanqiaId(id)).toBe(before);
});

test('before the server has told, nothing is won; 0 from the server means all', () => {
  const mgr = YaowangtaMgr.ins();
  const all = (): unknown[] => [mgr.hasGuanqiaPassInHistory(1), mgr.canSweep(1), mgr.getPassCount(), mgr.canChallengeGuanqia(1), mgr.getCurBigId()];
  expect(all()).toEqual([false, false, 0, true, 1]);
  towers(1);
  expect(all()).toEqual([false, false, 0, true, 1]);
  towers(0);
  expect(all()).toEqual([true, true, YaowangtaCfg.ins().getAllSmallGuanqiaIds().length, true, 17]);
});
test('difficult towers count only when they are open', () => {
  const last = YaowangtaCfg.ins().getMaxEasyGuanqiaId();
  const easy = YaowangtaCfg.ins()
    .getAllSmallGuanqiaIds()
    .filter((id) => id <= last);
  towers(last + 2, easy);
  expect([YaowangtaMgr.ins().hasPassAllEasyGuanqia(), YaowangtaMgr.ins().isYaowangtaCanSweep()]).toEqual([
    true,
    YaowangtaMgr.ins().isDifGuanqiaOpen(),
  ]);
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValueOnce(false);
  expect(YaowangtaMgr.ins().isYaowangtaCanSweep()).toBe(false);
  towers(last, [1]);
  expect([YaowangtaMgr.ins().hasPassAllEasyGuanqia(), YaowangtaMgr.ins().isYaowangtaCanSweep()]).toEqual([false, true]);
});
test.each([
  [4, false],
  [5, true],
  [0, true],
])('with tower stage %i ahead the shrine is open: %s', (next, open) => {
  towers(next);
  expect(YaoshendianMgr.ins().checkCanYSDBattle()).toBe(open);
  expect(tips).toEqual(open ? [] : ['请先通关妖王塔的“青狼妖王”']);
});

test('a report is shown from its panel and leads back there; a refused one leaves the next fight its result', () => {
  server.push('YaoshenShrinesNty', { guanqiaId: 3, guanqiaIds: [2] });
  server.push('YaoshenShrinesReportNty', { reports: [{ ck: 2, cv: 77 }] });
  const panel = openPanel<YaoshendianTeamUI>(Panel.Panel_YaoshendianTeamUI, { big_id: 1, guanqia_id: 2 });
  const end = { fightType: FightType_Yaoshendian, param1: 2, won: true };
  panel.reportLabel.emit(Ev_Tap);
  expect(server.last('ViewBattleReq').message).toMatchObject({ reportId: 77 });
  server.last('ViewBattleReq').refuse();
  expect(fightRules(FightType_Yaoshendian).showResult!(end)).toBe(false);
  for (let taps = 0; taps < 2; taps++) panel.reportLabel.emit(Ev_Tap);
  expect(sent('ViewBattleReq')).toBe(2);
  panel.close();
  expect(fightRules(FightType_Yaoshendian).showResult!(end)).toBe(true);
  Clock.ins().advance(50);
  expect((UILayerMgr.ins().getUILayer(Panel.Panel_YaoshendianTeamUI) as YaoshendianTeamUI).fubenId).toBe(2);
  expect(fightRules(FightType_Yaoshendian).showResult!(end)).toBe(false);
});

test('a fight in a tower leads back to it, or on to the next when nothing is left', () => {
  towers(7, [5, 6]);
  BattleUtil.doIt_afterResult(FightType_Yaowangta, 6);
  Clock.ins().advance(50);
  const shown = (): unknown => (UILayerMgr.ins().getUILayer(Panel.Panel_YaowangtaTeamUI) as { data: unknown } | undefined)?.data;
  expect(shown()).toEqual({ big_id: 2 });
  UILayerMgr.ins().releaseUILayerById(Panel.Panel_YaowangtaTeamUI);
  UILayerMgr.ins().releaseUILayerById(Panel.Panel_AdventureUI);
  towers(9, [5, 6, 7, 8]);
  BattleUtil.doIt_afterResult(FightType_Yaowangta, 8);
  Clock.ins().advance(50);
  expect(shown()).toEqual({ big_id: 3 });
});

const { BOSS_BIG_GUANQIA_ID: boss } = LiudaolunhuiCfg;
test('the modes of the six paths leave out their bosses, and the hard one opens with the first boss', () => {
  const cfg = LiudaolunhuiCfg.ins();
  expect([cfg.getBigGuanqiaIdsByMode(false), cfg.getBigGuanqiaIdsByMode(true)]).toEqual([
    [1, 2, 3, 4, 5, 6],
    [8, 9, 10, 11, 12, 13],
  ]);
  const [bossStage] = cfg.getSmallGuanqiaIds(boss);
  const mgr = LiudaolunhuiMgr.ins();
  paths(bossStage!);
  expect([mgr.canChallengeBossGuanqia(), mgr.canEnterHardMode()]).toEqual([true, false]);
  paths(bossStage! + 1);
  expect(mgr.canEnterHardMode()).toBe(true);
});
test('a small stage is swept once a day', () => {
  const mgr = LiudaolunhuiMgr.ins();
  paths(3, [1]);
  expect([1, 2, 3].map((id) => mgr.canSmallGuanqiaSweep(id))).toEqual([false, true, false]);
  paths(3, [1, 2]);
  expect(mgr.canSmallGuanqiaSweep(2)).toBe(false);
});

function openPaths(guanqia_id?: number): SubLiudaolunhuiUI {
  const hub = openPanel<BossUI>(Panel.Panel_BossUI, { tabType: Tab_Liudaolunhui, guanqia_id });
  Clock.ins().advance(50);
  return hub._subLayers.get(Tab_Liudaolunhui) as SubLiudaolunhuiUI;
}
test.each([
  [6, ['通关6个关卡后才能一键扫荡'], 0],
  [7, [], 1],
])('with stage %i ahead all stages are swept at once, or not', (next, told, requests) => {
  paths(next);
  openPaths().sweepBtn.emit(Ev_Tap);
  expect([tips, sent('DungeonCleanoutReq')]).toEqual([told, requests]);
});
test('a path is open once the one before it was won', () => {
  wearSampleSkins();
  paths(4);
  expect(
    openPaths()
      .guanqiaItemList.slice(0, 3)
      .map(({ enterBtn }) => enterBtn.visible),
  ).toEqual([true, true, false]);
});
test('the boss says who comes first', () => {
  paths(4);
  openPaths().bossLockBtn.emit(Ev_Tap);
  expect(tips).toEqual(['请先通关地狱道']);
});
test.each([
  ['its own path', 2, [1], { big_id: 1 }],
  ['the next, when nothing is left today', 3, [1, 2, 3], { big_id: 2 }],
  ['no boss', 18, [16, 17, 18], undefined],
])('after a fight the tab opens %s', (_which, stage, today, data) => {
  paths(19, today);
  openPaths(stage);
  expect((UILayerMgr.ins().getUILayer(Panel.Panel_LiudaolunhuiUI) as { data: unknown } | undefined)?.data).toEqual(data);
});
test('the first stage of a path that is not yet won today is chosen', () => {
  cycle();
  expect(TeamFubenMgr.ins().getCfg(FightType_Liudaolunhui)!.getFirstPassReward(1)).not.toEqual([]);
  const panel = openPanel(Panel.Panel_LiudaolunhuiUI, { big_id: 3 });
  expect([...panel._subLayers.values()].map((tab) => (tab as unknown as { fubenId: number }).fubenId)).toEqual([8]);
});
test('the record of a stage leaves with it', () => {
  cycle();
  const page = openPanel(Panel.Panel_LiudaolunhuiUI, { big_id: 3 })._subLayers.get(151) as SubLDLHTeamFubenUI;
  const shown = (): unknown[] => [page.recordGrp.visible, page.firstLabel.text.slice(0, 2)];
  page.recordLabel.emit(Ev_Tap);
  server.last('LiuDaoLunHuiRecordReq').reply({ firstChallenge: { names: ['云起'], round: 3, time: 1 } });
  expect(shown()).toEqual([true, '云起']);
  page.bossScroller.viewport!.emit(Ev_ItemTap, 0);
  expect(shown()[0]).toBe(false);
  page.recordLabel.emit(Ev_Tap);
  server.last('LiuDaoLunHuiRecordReq').reply({});
  expect(shown()).toEqual([true, '']);
});
test('a chest costs gold', () => {
  const chest = openPanel<LDLHChestUI>(Panel.Panel_LDLHChestUI, { guanqia_id: 1 });
  chest.openBtn.emit(Ev_Tap);
  expect([chest.closed, server.sent.length]).toEqual([false, 0]);
  const price = Number(chest.costLabel.text);
  cycle();
  setMoney(price - 1);
  chest.openBtn.emit(Ev_Tap);
  expect(chest.closed).toBe(false);
  setMoney(price);
  chest.openBtn.emit(Ev_Tap);
  expect([chest.closed, server.last('LiuDaoLunHuiOpenChestReq').message.guanqiaId]).toEqual([true, 1]);
});

test('a stage is open once the one before it was won', () => {
  towers(6);
  expect([5, 6, 7].map((id) => YaowangtaMgr.ins().canChallengeGuanqia(id))).toEqual([true, true, false]);
});

test('towers above the next one are locked; a shrine that is all won calls nobody', () => {
  towers(7);
  const page = new SubYaowangtaTowerUI();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  server.push('YaoshenShrinesNty', { guanqiaId: 3, guanqiaIds: [] });
  const calls = [YaoshendianMgr.ins().isCanYSDBattle()];
  server.push('YaoshenShrinesNty', { guanqiaId: 0, guanqiaIds: [] });
  expect([...calls, YaoshendianMgr.ins().isCanYSDBattle()]).toEqual([true, false]);
  expect([1, 2, 3].map((tower) => page['stateOf'](tower))).toEqual(['passed', 'current', 'locked']);
});
