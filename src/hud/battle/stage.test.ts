import { expect, test, vi } from 'vitest';
import { openPanel } from '../../../testing/client';
import { openHud } from '../../../testing/hud';
import { server } from '../../../testing/server';
import { GuajiCfg } from '../../battle/GuajiCfg';
import { GuajiTrigger } from '../../battle/GuajiTrigger';
import { GuanqiaCfg } from '../../battle/GuanqiaCfg';
import { SN } from '../../boot/SN';
import { MsgTipMgr } from '../../common/tip/MsgTipMgr';
import { LocalMsg_GUAJI_refreshGuajiCnt, LocalMsg_SYSFORENOTICETIP_PAUSE } from '../../ids/localMessages';
import { Panel_BattleWinUI, Panel_RoleUI, Panel_SysForenoticeTipUI } from '../../ids/panels';
import { DungeonMgr } from '../../pve/dungeon/DungeonMgr';
import { RoleMgr } from '../../role/RoleMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import { SysForenoticeCfg } from '../../app/sys/SysForenoticeCfg';
import { SysForenoticeMgr } from '../../app/sys/SysForenoticeMgr';
import { SysForenoticeUtil } from '../../app/sys/SysForenoticeUtil';
import { UILayerMgr } from '../../app/UILayerMgr';

const FIRST_DIFFICULT_MAP = 100;
const stageOn = (mapId: number): unknown => vi.spyOn(GuanqiaCfg.ins(), 'getMapId').mockReturnValue(mapId);
const roleOn = (mapId: number): unknown => vi.spyOn(RoleMgr.ins(), 'getMapId').mockReturnValue(mapId);

test.each([
  [FIRST_DIFFICULT_MAP - 1, false, '1-1'],
  [FIRST_DIFFICULT_MAP, false, '困难 1-1'],
  [1, true, ''],
])('a stage on map %i, all passed: %s, is labelled %j', (mapId, allPassed, text) => {
  stageOn(mapId);
  vi.spyOn(DungeonMgr.ins(), 'getCurGuanQiaId').mockReturnValue(1);
  vi.spyOn(DungeonMgr.ins(), 'isAllGuanQiaPass').mockReturnValue(allPassed);
  const { hud } = openHud();
  expect([hud.guanqiaLabel.text, hud.guanqiaBgImg.visible]).toEqual([text, !allPassed]);
});

test('the stage lights up once, when enough waves are fought', () => {
  stageOn(1);
  roleOn(1);
  vi.spyOn(GuajiTrigger.ins(), 'getMaxGuajiCnt').mockReturnValue(5);
  const { hud } = openHud();
  const after = (waves: number): unknown[] => {
    vi.spyOn(GuajiTrigger.ins(), 'getGuajiCnt').mockReturnValue(waves);
    SN.DLM(LocalMsg_GUAJI_refreshGuajiCnt, { guaji_cnt: waves, max_guaji_cnt: 5 });
    return [hud.guajiBar.value, hud.guanqiaImg.source, hud.UI_113_Grp.children.length];
  };
  expect([after(5), after(5), after(4)]).toEqual([
    [5, '01zidongzhandou4', 1],
    [5, '01zidongzhandou4', 1],
    [4, '01zidongzhandou3', 0],
  ]);
});

test('a role on another map than its stage is asked over', () => {
  stageOn(2);
  roleOn(1);
  RoleMgr.ins().setLv(12);
  vi.spyOn(GuajiCfg.ins(), 'getGuajiSceneLv').mockReturnValue(20);
  const { hud } = openHud();
  expect([hud.guanqiaGrp.visible, hud.switchMapGrp.visible, hud.switchMapLvLabel.text]).toEqual([false, true, '12/20']);
});

test('with the last reward the task leaves the screen', () => {
  const { hud } = openHud();
  const shownWith = (unawardTaskId: number[]): boolean => {
    server.push('TaskInfoNty', { taskInfo: { taskId: -1, param: 0, unawardTaskId } });
    return hud.taskGrp.visible;
  };
  expect([shownWith([7]), shownWith([])]).toEqual([true, false]);
});

test('a new forenotice stays hidden behind the panel in which the level was gained', () => {
  const next = vi.spyOn(SysForenoticeUtil, 'getSysForenoticeId').mockReturnValue(413);
  const { hud } = openHud();
  openPanel(Panel_RoleUI);
  next.mockReturnValue(429);
  hud.onNetMsg_PLAYER_onPlayerUpgrade();
  expect([hud.forenoticeGrp.visible, hud.forenoticeNameLabel.text]).toEqual([false, '异界神魔']);
  UILayerMgr.ins().releaseAllUILayers();
  expect(hud.forenoticeGrp.visible).toBe(true);
});

test('a new function is announced after the victory that opened it', () => {
  NetTimer.ins().setServerTime(1e9);
  vi.spyOn(SysForenoticeUtil, 'getSysForenoticeId').mockReturnValue(413);
  const { hud } = openHud();
  const result = openPanel(Panel_BattleWinUI, { fightType: 1, param1: 1 });
  vi.spyOn(SysForenoticeMgr.ins(), 'isCanDraw').mockReturnValue(true);
  hud.onNetMsg_PLAYER_onPlayerUpgrade();
  hud.update_1s(1);
  expect(UILayerMgr.ins().hasUILayer(Panel_SysForenoticeTipUI)).toBe(false);
  result.close();
  MsgTipMgr.ins().addCoinTip(2000);
  hud.update_1s(1);
  expect(UILayerMgr.ins().hasUILayer(Panel_SysForenoticeTipUI)).toBe(false);
  for (let t = 0; t < 3; t += 0.1) MsgTipMgr.ins().update(0.1);
  hud.update_1s(1);
  expect(UILayerMgr.ins().hasUILayer(Panel_SysForenoticeTipUI)).toBe(true);
});

test('a function whose reward the player has drawn by himself is no longer announced', () => {
  NetTimer.ins().setServerTime(1e9);
  vi.spyOn(SysForenoticeUtil, 'getSysForenoticeId').mockReturnValue(413);
  const { hud } = openHud();
  vi.spyOn(SysForenoticeMgr.ins(), 'isCanDraw').mockReturnValue(true);
  SN.DLM(LocalMsg_SYSFORENOTICETIP_PAUSE);
  hud.onNetMsg_PLAYER_onPlayerUpgrade();
  server.push('FuncForenoticeRewardNty', { gifts: [413] });
  NetTimer.ins().setServerTime(2e9);
  hud.update_1s(1);
  expect(UILayerMgr.ins().hasUILayer(Panel_SysForenoticeTipUI)).toBe(false);
});

test('the function that the server names at log-in is announced once', () => {
  NetTimer.ins().setServerTime(1e9);
  vi.spyOn(SysForenoticeCfg.ins(), 'getIsPopup').mockReturnValue(true);
  FuncMgr.ins().setFuncId(413);
  openHud();
  expect(UILayerMgr.ins().getUILayer(Panel_SysForenoticeTipUI)?.data).toEqual({ sysForenoticeId: 413 });
  UILayerMgr.ins().releaseAllUILayers();
  openHud();
  expect(UILayerMgr.ins().hasUILayer(Panel_SysForenoticeTipUI)).toBe(false);
});
