import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { rowsOf } from '../../../testing/rows';
import { playRole } from '../../../sample/role/panels';
import { playStarLords } from '../../../sample/tower/panels';
import { sent, server } from '../../../testing/server';
import { DotMgr } from '../../app/dot/DotMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { UILayerMgr } from '../../app/UILayerMgr';
import { BaseParam } from '../../boot/BaseParam';
import type { Scene } from '../../boot/Scene';
import type { ConfirmUI } from '../../common/tip/ConfirmUI';
import { Badge } from '../../ids/badges';
import { FightType_XingjunDazhen } from '../../ids/fightTypes';
import { Panel_ConfirmUI, Panel_FubenUI, Panel_XingjunDazhenRewardUI } from '../../ids/panels';
import { Ev_Change, Ev_Tap } from '../../platform/events';
import { RoleMgr } from '../../role/RoleMgr';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { SceneUtil } from '../../world/scene/SceneUtil';
import type { FubenUI } from '../dungeon/FubenUI';
import type { SubXingjunDazhenUI } from './SubXingjunDazhenUI';
import { XingjunDazhenMgr } from './XingjunDazhenMgr';
import { XingjunDazhenRewardItem_IR, type XingjunDazhenRewardUI } from './XingjunDazhenRewardUI';

let scene: Scene;
beforeEach(() => {
  scene = enterTestScene();
  BaseParam.ENTER_MAIN_SCENE = true;
  vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(true);
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  playRole();
  playStarLords();
});
const openTab = (): SubXingjunDazhenUI => openPanel<FubenUI>(Panel_FubenUI, { tabType: 59 })._subLayers.get(59) as SubXingjunDazhenUI;

test.each([
  [3, 4000, 1, true],
  [5, 10, 1, true],
  [5, 0, 0, false],
])('on stage %i, with %i hp left, a challenge is sent %i times and its badge is %s', (layer, hp, times, lit) => {
  DotMgr.ins().initDotTree();
  playStarLords(layer, hp);
  openTab().challengeBtn.emit(Ev_Tap);
  expect([sent('DungeonChallengeReq'), tips.length, DotMgr.ins().isDotActive(Badge.XingjunDazhenChallenge)]).toEqual([times, 1 - times, lit]);
  if (times) expect(server.last('DungeonChallengeReq').message).toMatchObject({ fightType: FightType_XingjunDazhen, param1: layer });
});

test('before the first push the tab shows a boss without a life, and nothing fights', () => {
  XingjunDazhenMgr.ins().clear();
  const page = openTab();
  page.challengeBtn.emit(Ev_Tap);
  expect([page.hpBar.value, page.countLabel.text, sent('DungeonChallengeReq')]).toEqual([0, '0/5', 0]);
});

test('the automatic challenge needs one that is left, and comes once', () => {
  const page = openTab();
  const choose = (): void => {
    page.autoChallengeBtn.selected = true;
    page.autoChallengeBtn.emit(Ev_Change);
  };
  XingjunDazhenMgr.ins().setCurrentAvaiableCount(0);
  choose();
  expect([XingjunDazhenMgr.isAutoChallenge, page.autoChallengeBtn.selected, tips.length]).toEqual([false, false, 1]);
  XingjunDazhenMgr.ins().setCurrentAvaiableCount(2);
  choose();
  for (let i = 0; i < 14; i++) scene.update(1);
  expect(sent('DungeonChallengeReq')).toBe(1);
});

test('more challenges cost gold, as many as the VIP level allows', () => {
  const allowed = vi.spyOn(VipUtil, 'getPrivilegeParam').mockReturnValue(0);
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(30);
  const page = openTab();
  page.addBtn.emit(Ev_Tap);
  expect([tips.length, UILayerMgr.ins().hasUILayer(Panel_ConfirmUI)]).toEqual([1, false]);
  allowed.mockReturnValue(1);
  page.addBtn.emit(Ev_Tap);
  (UILayerMgr.ins().getUILayer(Panel_ConfirmUI) as ConfirmUI).confirmBtn.emit(Ev_Tap);
  server.last('XingxiuBuyCountReq').reply({ challengeBuy: 1, currentAvaiableCount: 3 });
  expect(page.countLabel.text).toBe('3/5');
  allowed.mockReturnValue(3);
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(50);
  page.addBtn.emit(Ev_Tap);
  const question = UILayerMgr.ins().getUILayer(Panel_ConfirmUI) as ConfirmUI;
  expect(question.data.msg).toContain('花费50'); // the second one of the day
  server.push('XingxiuDungeonInfoNty', { challengeInfo: { challengeBuy: 2 } }); // bought elsewhere meanwhile
  question.confirmBtn.emit(Ev_Tap);
  expect([question.data.msg.includes('花费80'), sent('XingxiuBuyCountReq')]).toEqual([true, 1]);
});

test('rewards for stages that were reached are drawn once; those that are drawn stand last', () => {
  const panel = openPanel<XingjunDazhenRewardUI>(Panel_XingjunDazhenRewardUI);
  const rows = (): string[] => rowsOf(panel.rewardScroller, XingjunDazhenRewardItem_IR).map(({ data }) => `${data.id} ${data.line.state(data.id)}`);
  expect(rows()).toEqual(['2 ready', '3 ready', '5 locked', '1 taken']);
  rowsOf(panel.rewardScroller, XingjunDazhenRewardItem_IR)[0].drawBtn.emit(Ev_Tap);
  expect(server.last('XingxiuGetGiftReq').message).toMatchObject({ cfgId: 2 });
  server.last('XingxiuGetGiftReq').reply({ giftList: [1, 2] });
  expect(rows()).toEqual(['3 ready', '5 locked', '1 taken', '2 taken']);
});
