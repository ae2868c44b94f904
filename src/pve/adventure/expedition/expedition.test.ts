/*
 * Drives the expedition screens from the outside: a panel is opened, taps are emitted on its
 * controls, and the test looks at what is shown, which tips came up and which requests went out.
 * The run that playExpedition sets up before each test is the shared starting point. Tests move
 * away from it by server pushes, by seeding ExpeditionMgr or by spies on singletons. Replies are
 * given by hand, so the time between a request and its answer can be tested too.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playExpedition } from '../../../../sample/expedition/panels';
import { sent, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { BattleUtil } from '../../../battle/BattleUtil';
import { BaseParam } from '../../../boot/BaseParam';
import type { ConfirmUI } from '../../../common/tip/ConfirmUI';
import { Badge } from '../../../ids/badges';
import { FightType_Expedition } from '../../../ids/fightTypes';
import * as Panel from '../../../ids/panels';
import { Ev_Tap } from '../../../platform/events';
import { RoleMgr } from '../../../role/RoleMgr';
import { RechargeVipCfg } from '../../../shop/recharge/RechargeVipCfg';
import { VipPrivilegeCfg } from '../../../shop/recharge/VipPrivilegeCfg';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { SceneUtil } from '../../../world/scene/SceneUtil';
import type { AdventureUI } from '../AdventureUI';
import { LineupPlayerItem_IR } from '../lineup/LineupPlayerItem_IR';
import { ExpeditionCfg } from './ExpeditionCfg';
import type { ExpeditionBuffUI } from './ExpeditionBuffUI';
import { ExpeditionMgr } from './ExpeditionMgr';
import { ExpeditionMysteryShopItem_IR } from './ExpeditionMysteryShopItem_IR';
import type { ExpeditionMysteryShopUI } from './ExpeditionMysteryShopUI';
import type { ExpeditionPlayerUI } from './ExpeditionPlayerUI';
import { ExpeditionStageItem_IR } from './ExpeditionStageItem_IR';
import type { SubExpeditionUI } from './SubExpeditionUI';

beforeEach(() => {
  enterTestScene();
  BaseParam.ENTER_MAIN_SCENE = true;
  vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(true);
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  playExpedition();
});
/**
 * Extra data travels beside the tab type into AdventureUI; what comes back is the page of tab 402
 * and not the panel around it.
 */
const openTab = (data: object = {}): SubExpeditionUI =>
  openPanel<AdventureUI>(Panel.Panel_AdventureUI, { tabType: 402, ...data })._subLayers.get(402) as SubExpeditionUI;
/**
 * The type is only the caller's claim, so P has to match the panel id by hand.
 */
const opened = <P>(id: number): P => UILayerMgr.ins().getUILayer(id) as P;
const steps = (page: SubExpeditionUI): ExpeditionStageItem_IR[] => rowsOf(page.stageScroller, ExpeditionStageItem_IR);

test('prices are steps, resets beyond the allowance cost what the last one does', () => {
  const cfg = ExpeditionCfg.ins();
  vi.spyOn(RechargeVipCfg.ins(), 'getMaxVip').mockReturnValue(6);
  vi.spyOn(VipPrivilegeCfg.ins(), 'getPrivilegeParam').mockReturnValue(2);
  // Revivals 1 and 2 cost 20, 3 and 4 cost 50, and from 5 on the price stays at 100, so 99 still
  // finds a price.
  expect([1, 2, 3, 4, 5, 99].map((n) => cfg.getReviveCost(n))).toEqual([20, 20, 50, 50, 100, 100]);
  expect([cfg.getResetCost(9), cfg.getGuanqiaType(99)]).toEqual([50, 2]);
});

test('a fight is open where the role stands, what lies behind a won one can be had', () => {
  const rows = steps(openTab());
  expect(rows.slice(0, 4).map(({ passImg, curImg }) => [passImg.visible, curImg.visible])).toEqual([
    [true, false],
    [true, false],
    [false, true],
    [false, false],
  ]);
  // Row 3 is still ahead and row 2 is not yet won, so each of these taps ends in a tip. Row 1 is
  // won, and its tap sends the request that is answered below.
  rows[3].playerGrp.emit(Ev_Tap);
  rows[2].rewardGrp.emit(Ev_Tap);
  expect(tips).toHaveLength(2);
  rows[1].rewardGrp.emit(Ev_Tap);
  server.last('YuanzhengViewBuffReq').reply({ guanqiaId: 4, buffs: [{ buffId: 17501, lv: 2 }] });
  expect(opened<ExpeditionBuffUI>(Panel.Panel_ExpeditionBuffUI).buffCompList[0].attrLabel.text).toBe('生命+2%');
});

// Stage 0 has all boxes within reach: with none opened the badge is lit, with 2, 8 and 12 opened
// it is dark. At stage 7 box 8 is still ahead, so having opened 2 is enough; at 8 it comes within
// reach and lights the badge.
test.each([
  [0, [], true],
  [0, [2, 8, 12], false],
  [7, [2], false],
  [8, [2], true],
])('at stage %i, with the boxes %j open, the badge of the boxes is %s', (curGuanqia, processed, lit) => {
  DotMgr.ins().initDotTree();
  server.push('YuanzhengUserInfoNty', { curGuanqia, processed });
  expect(DotMgr.ins().isDotActive(Badge.ExpeditionDraw)).toBe(lit);
});
test('before the server has told of the run nothing is reached', () => {
  // A cleared manager must stay distinct from a pushed curGuanqia of 0, which makes every box
  // reachable in the badge test.
  ExpeditionMgr.ins().clear();
  expect([ExpeditionMgr.ins().isReached(1), ExpeditionMgr.ins().isPassed(1)]).toEqual([false, false]);
});

test('a box is asked for once, and again after a refusal', () => {
  server.push('YuanzhengUserInfoNty', { curGuanqia: 0 });
  const page = openTab();
  // Both taps come before any answer, so the second one meets a request that is still pending.
  for (let taps = 0; taps < 2; taps++) page.boxBtn.emit(Ev_Tap);
  expect(sent('YuanzhengOpenBoxReq')).toBe(1);
  // The refusal has to release the button; otherwise the box could not be asked for again while
  // the page stays open.
  server.last('YuanzhengOpenBoxReq').refuse();
  page.boxBtn.emit(Ev_Tap);
  expect(sent('YuanzhengOpenBoxReq')).toBe(2);
});

test('one buff is chosen, then the others are dead', () => {
  ExpeditionMgr.ins().initBuyBuffs(
    [17501, 17502].map((buffId) => ({ buffId, lv: 1 })),
    4,
  );
  const panel = openPanel<ExpeditionBuffUI>(Panel.Panel_ExpeditionBuffUI, { guanqiaId: 4 });
  // The second tap falls into the wait for the answer, the one after the reply meets a choice
  // already made. The single request counted at the end covers both cases.
  for (let taps = 0; taps < 2; taps++) panel.buffCompList[0].selectBtn.emit(Ev_Tap);
  server.last('YuanzhengBuyBuffReq').reply({ buffs: [{ buffId: 17501, lv: 1 }] });
  panel.buffCompList[0].selectBtn.emit(Ev_Tap);
  expect(sent('YuanzhengBuyBuffReq')).toBe(1);
  expect([panel.buffCompList[0].selImg.visible, panel.refreshBtn.touchEnabled]).toEqual([true, false]);
});
test("who has a stage's buff is sold no other offers when looking at it again", () => {
  vi.spyOn(ExpeditionMgr.ins(), 'isProcessedGuanqia').mockReturnValue(true);
  expect(openPanel<ExpeditionBuffUI>(Panel.Panel_ExpeditionBuffUI, { guanqiaId: 4 }).refreshBtn.touchEnabled).toBe(false);
});

test.each([
  [9, 0, 0], // the first offer costs 10, the third 30
  [10, 0, 1],
  [29, 2, 0],
  [100, 6, 0], // no more of them
])('with %i gold, after %i other offers, %i more are asked for', (gold, count, asked) => {
  // Gold is tried on both sides of a price: 9 is one short of 10, and 10 is exactly enough. After
  // two other offers 29 is one short of 30.
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(gold);
  vi.spyOn(ExpeditionMgr.ins(), 'getRefreshBuffCount').mockReturnValue(count);
  openPanel<ExpeditionBuffUI>(Panel.Panel_ExpeditionBuffUI, { guanqiaId: 4 }).refreshBtn.emit(Ev_Tap);
  expect(sent('YuanzhengRefreshBuffReq')).toBe(asked);
});

test('a double tap does not replace the offers that have just come, even if their count is told later', () => {
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(1000);
  ExpeditionMgr.ins().initBuyBuffs([{ buffId: 17501, lv: 1 }], 4);
  const { refreshBtn } = openPanel<ExpeditionBuffUI>(Panel.Panel_ExpeditionBuffUI, { guanqiaId: 4 });
  tap(refreshBtn);
  server.last('YuanzhengRefreshBuffReq').reply({ guanqiaId: 4, buffs: [{ buffId: 17502, lv: 1 }] });
  // The reply has ended the first request, so waiting for an answer no longer holds this tap back,
  // and 1000 gold would pay for it. No new count has been pushed either, so the panel itself must
  // ignore the tap or offer 17502 would be replaced unseen.
  tap(refreshBtn);
  expect(sent('YuanzhengRefreshBuffReq')).toBe(1);
});

test('the opponent shows the role and four kinds of companions; two quick taps fight once', () => {
  const panel = openPanel<ExpeditionPlayerUI>(Panel.Panel_ExpeditionPlayerUI);
  const shown = rowsOf(panel.unitScroller, LineupPlayerItem_IR).map(({ data }) => [data.gameObjectType, data.typeId, data.index]);
  // The last number counts within a type: the second unit of type 2 has index 1, and type 13
  // starts at 0 again.
  expect(shown).toEqual([
    [0, 0, 0],
    [2, 1, 0],
    [2, 2, 1],
    [13, 0, 0],
  ]);
  vi.spyOn(ExpeditionMgr.ins(), 'hasAnyRoom').mockReturnValue(false);
  const fight = vi.spyOn(BattleUtil, 'challengeByHand').mockReturnValue(true);
  // Within this test the name hides the imported tap helper; this one emits straight on the
  // challenge button.
  const tap = (): void => panel.challengeBtn.emit(Ev_Tap);
  tap();
  // After 0.2 the button is still locked; another 0.2, so 0.4 in all, lets the third tap through.
  // The lock therefore depends on update being called.
  panel.update(0.2);
  tap();
  expect(fight.mock.calls).toEqual([[FightType_Expedition, 5]]);
  panel.update(0.2);
  tap();
  expect(fight).toHaveBeenCalledTimes(2);
});

test('the open panel follows whoever guards the stage by now', () => {
  const panel = openPanel<ExpeditionPlayerUI>(Panel.Panel_ExpeditionPlayerUI);
  const units = [{ type: 2, id: 3, lv: 9, hp: 1, hpLmt: 1 }];
  // The push arrives while the panel is open. Its single unit replaces the companions shown
  // before, and the role keeps the first row with type id 0.
  server.push('YuanzhengImageInfoNty', { imageInfo: { career: 1, name: '新城主', fc: 1, lv: 40, hpLmt: 1000, units } });
  const shown = rowsOf(panel.unitScroller, LineupPlayerItem_IR).map(({ data }) => data.typeId);
  expect([panel.nameLabel.text, shown]).toEqual(['新城主', [0, 3]]);
});

test.each([
  [0, 100, 1],
  [0, 19, 0],
  [5, 100, 0],
])('after %i revivals, with %i gold, %i more are asked for', (resurrectionCount, gold, asked) => {
  // The entry with type 0 and id 0 is the role itself. With 0 hp the challenge leads to a question
  // instead of a fight.
  server.push('YuanzhengTeamInfoNty', { teamInfos: [{ type: 0, id: 0, hp: 0 }], hpLmt: 1000 });
  server.push('YuanzhengUserInfoNty', { curGuanqia: 5, resurrectionCount });
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(gold);
  openPanel<ExpeditionPlayerUI>(Panel.Panel_ExpeditionPlayerUI).challengeBtn.emit(Ev_Tap);
  // In this dialog the cancel button is the one that asks for the revival. The first costs 20, so
  // 19 gold sends nothing, and after five revivals 100 gold does not help either.
  opened<ConfirmUI>(Panel.Panel_ConfirmUI).cancelBtn.emit(Ev_Tap);
  expect(sent('YuanzhengResurrectionReq')).toBe(asked);
  if (!asked) return;
  // The fight follows from the reply alone, without another tap on the challenge button.
  server.last('YuanzhengResurrectionReq').reply();
  expect(server.last('DungeonChallengeReq').message).toMatchObject({ fightType: FightType_Expedition, param1: 5 });
});

test('what is sold out stands last in the mystery shop, and says so', () => {
  const panel = openPanel<ExpeditionMysteryShopUI>(Panel.Panel_ExpeditionMysteryShopUI);
  // Each product has its id less one in stock: 3 has two left, 2 has one, and 1 has none. So 1
  // goes last although it has the lowest id, and the others stay in order of id.
  server.last('ShopListReq').reply({ products: [3, 1, 2].map((id) => ({ id, lave: id - 1 })) });
  const rows = rowsOf(panel.shopScroller, ExpeditionMysteryShopItem_IR);
  expect(rows.map(({ id }) => id)).toEqual([2, 3, 1]);
  rows[2].buyBtn.emit(Ev_Tap);
  expect(tips).toHaveLength(1);
  rows[0].buyBtn.emit(Ev_Tap);
  expect(UILayerMgr.ins().hasUILayer(Panel.Panel_CommonShopItemBuyUI)).toBe(true);
});

test('a won fight leads back, with its mark coming in', () => {
  // Stage 3 lies behind the role in the prepared run, which is why win comes out true.
  BattleUtil.doIt_afterResult(FightType_Expedition, 3);
  expect(opened<AdventureUI>(Panel.Panel_AdventureUI).data).toMatchObject({ tabType: 402, win: true, guanqiaId: 3 });
});

test('a box on the way is opened once; after that it shows what it held', () => {
  // The tab is opened anew for each tap, so the row is built after the latest push.
  const box = (): void => steps(openTab())[0].rewardGrp.emit(Ev_Tap);
  const asked = (): number => sent('YuanzhengOpenBoxReq');
  // The first row's box is listed under number 2, so this push marks it as opened and the next one
  // takes the mark away.
  server.push('YuanzhengUserInfoNty', { curGuanqia: 5, processed: [2] });
  box();
  expect([asked(), UILayerMgr.ins().hasUILayer(Panel.Panel_CommonRewardUI)]).toEqual([0, true]);
  server.push('YuanzhengUserInfoNty', { curGuanqia: 5, processed: [] });
  box();
  expect(asked()).toBe(1);
});

test('the way begins anew for gold, as often as the VIP level allows', () => {
  const allowed = vi.spyOn(VipUtil, 'getPrivilegeParam').mockReturnValue(1);
  vi.spyOn(VipPrivilegeCfg.ins(), 'getPrivilegeParam').mockReturnValue(3);
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(50);
  const page = openTab(); // it was begun anew once
  page.resetBtn.emit(Ev_Tap);
  // One reset is used and one allowed, so the tap ends in a tip and no question is asked. With 2
  // allowed there is one left, and 50 gold just covers it.
  expect([tips.length, UILayerMgr.ins().hasUILayer(Panel.Panel_ConfirmUI)]).toEqual([1, false]);
  allowed.mockReturnValue(2);
  page.resetBtn.emit(Ev_Tap);
  expect(opened<ConfirmUI>(Panel.Panel_ConfirmUI).data.msg).toContain('50');
});
