/*
 * Plays the boss hall, its panels, managers and badges against a test server. A test pushes or
 * answers messages, taps buttons, and then compares rows, visible buttons, tips, sent requests or
 * started fights. The setup gives a fixed clock, sample bosses and a role of level 35, and
 * expected ids and numbers depend on these unless a test brings its own data. Where a tap may
 * start a fight, challengeByHand is replaced, so that the call is recorded and no battle runs.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { question, setMoney, shown, tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { playBosses } from '../../../sample/boss/panels';
import { hold, server } from '../../../testing/server';
import { inSeconds } from '../../../testing/specialMaps';
import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { BattleUtil } from '../../battle/BattleUtil';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { Dot_bossUI_subQuanMinBossUI_challenge, Dot_bossUI_subTreasureLeaderUI_challenge } from '../../dot/rules/boss';
import { FightType_DailyBoss, FightType_WildBoss } from '../../ids/fightTypes';
import { AttrType_GoldBind } from '../../ids/attrTypes';
import * as Panel from '../../ids/panels';
import { Shop_DailyBoss, Shop_PublicBoss } from '../../ids/shops';
import { Ev_Tap } from '../../platform/events';
import { RoleMgr } from '../../role/RoleMgr';
import { FuliMoonCardMgr } from '../../shop/card/FuliMoonCardMgr';
import { Tab_DailyBoss, Tab_TreasureLeader, Tab_WorldBoss } from './bossTabs';
import type { BossUI } from './BossUI';
import { QuanMinBossItem_IR, type SubQuanMinBossUI } from './SubQuanMinBossUI';
import { type SubTreasureLeaderUI, TreasureLeaderItem_IR } from './SubTreasureLeaderUI';
import { type SubWildBossUI, WildBossItem_IR } from './SubWildBossUI';
import { WildBossMgr } from './WildBossMgr';
import type { WildBossUI } from './WildBossUI';
import { WorldbossmentionItem_IR, type WorldBossMentionUI } from './WorldBossMentionUI';
import { WorldBossCfg } from './WorldBossCfg';
import { WorldBossMgr } from './WorldBossMgr';

beforeEach(() => {
  enterTestScene();
  NetTimer.ins().setServerTime(1_800_000_000); // else it goes on while the test runs
  playBosses();
  // Level 35 has world bosses 1 and 2 in reach and 3 still locked, which several tests below count
  // on.
  vi.spyOn(RoleMgr.ins(), 'getLv').mockReturnValue(35);
});

const info = (bossId: number, wildBossState: number): { bossId: number; wildBossState: number } => ({ bossId, wildBossState });

test('live wild bosses stand first, stronger ones before weaker, the locked one last; unknown ones are missing', () => {
  const hub = openPanel<BossUI>(Panel.Panel_BossUI, { tabType: 47 });
  const page = hub._subLayers.get(47) as SubWildBossUI;
  server.push('WildBossNty', { wildBossInfos: [info(1, 2), info(2, 3), info(3, 5), info(4, 2)] });
  const shown = (): number[] => rowsOf(page.bossScroller, WildBossItem_IR).map(({ data }) => data);
  // Bosses 2 and 1 are live in states 3 and 2, and the stronger leads. Boss 3 in state 5 follows,
  // and boss 4 stays last in spite of state 2 because it is locked.
  expect(shown()).toEqual([2, 1, 3, 4]);
  server.push('WildBossStatusNty', { wildBossInfos: [info(2, 4)] });
  // The status push names boss 2 alone, and the other three keep their states. In state 4 boss 2
  // is no longer live, so it drops behind 1 and also behind the stronger 3.
  expect(shown()).toEqual([1, 3, 2, 4]);
});

test.each([
  ['an escaped one', 4, 'wildboss_already_escaped', 0],
  ['a killed one', 3, 'wildboss_already_ownered', 0],
  ['one while another is held', 1, 'wildboss_has_occuping_boss', 0],
  ['the one that is held', 2, '', 1],
])('a challenge of %s', (_which, bossId, tip, fights) => {
  const [held] = WildBossMgr.ins()
    .getWildBossInfos()
    .filter(({ wildBossState }) => wildBossState === 3);
  // Makes the role itself the owner of the boss in state 3. That is why boss 1 is refused while
  // boss 2, the held one, can still be fought.
  server.push('WildBossStatusNty', { wildBossInfos: [{ ...held, ownerId: RoleMgr.ins().getRoleId() }] });
  const fight = vi.spyOn(BattleUtil, 'challengeByHand').mockReturnValue(true);
  openPanel<WildBossUI>(Panel.Panel_WildBossUI, { bossId }).challengeBtn.emit(Ev_Tap);
  // Compares how many tips appeared and how many fights began, not the wording of the tip.
  expect([tips.length, fight.mock.calls.length]).toEqual([Number(!!tip), fights]);
});

test('a boss belongs to whoever has taken it, until somebody takes it from him', () => {
  server.push('WildBossNty', { wildBossInfos: [info(1, 2)] });
  // The pushes build on one another: first the role takes the boss, then role 77 takes it away,
  // and at last owner 0 leaves it to nobody.
  const held = [RoleMgr.ins().getRoleId(), 77, 0].map((ownerId) => {
    server.push('WildBossOwnerChangeNty', { bossId: 1, ownerId, occupyTick: inSeconds(60) });
    return [WildBossMgr.ins().getOccupingBossId(), WildBossMgr.ins().getWildBossInfo(1)?.wildBossState];
  });
  // The first number is the boss that this role holds, -1 for none. With owner 77 the boss remains
  // in state 3 but is not ours; with owner 0 it returns to state 2.
  expect(held).toEqual([
    [1, 3],
    [-1, 3],
    [-1, 2],
  ]);
});

test('without a challenge left one is bought, and the panel follows the reply', () => {
  // The next challenge is 90 seconds off, so buying is the way to get one here.
  server.push('WildBossBriefInfoNty', { personalInfo: { currentAvaiableCount: 0, recoveryTick: inSeconds(90) } });
  const panel = openPanel<WildBossUI>(Panel.Panel_WildBossUI, { bossId: 2 });
  expect([panel.buyBtn.visible, panel.challengeBtn.visible]).toEqual([true, false]);
  panel.buyBtn.emit(Ev_Tap);
  const question = openPanel<{ confirmBtn: WildBossUI['buyBtn'] } & WildBossUI>(Panel.Panel_ConfirmUI);
  question.confirmBtn.emit(Ev_Tap);
  server.last('BuyDungeonChallengeReq').reply({ fightType: 14, count: 1, buyCount: 1 });
  // The same panel object is checked without being opened again, so the reply itself has to swap
  // the buttons.
  expect([panel.buyBtn.visible, panel.challengeBtn.visible]).toEqual([false, true]);
});

test('challenges of world bosses come back with time, and the wait for the next boss is the shortest', () => {
  const mgr = WorldBossMgr.ins();
  // Just the dead bosses among the displayed ones count, and the nearest of them returns 200
  // seconds after the fixed clock.
  expect(mgr.getMinReviveCountdown()).toBe(200);
  mgr.setPersonalTick(inSeconds(-1));
  mgr.update_1s(1);
  // The first call found the tick one second past, added a challenge and moved the tick ahead. The
  // clock has not moved, so this call adds nothing and the count stays at 3; the total of 7 is not
  // touched by recovery.
  mgr.update_1s(1);
  expect([mgr.getCurChanglle(), mgr.getAccumChanglleCnt()]).toEqual([3, 7]);
  mgr.setCurChanglle(5); // all that time gives
  // The tick is past once more, so the full count is what must stop the recovery.
  mgr.setPersonalTick(inSeconds(-1));
  mgr.update_1s(1);
  expect(mgr.getCurChanglle()).toBe(5);
});

test('a treasure is opened once, however often the player taps', () => {
  server.push('TreasureLeaderInfoNty', { infos: [{ treasureId: 1, state: 2, openTick: inSeconds(-1) }] });
  const hub = openPanel<BossUI>(Panel.Panel_BossUI, { tabType: 48 });
  const [row] = rowsOf((hub._subLayers.get(48) as SubTreasureLeaderUI).bossScroller, TreasureLeaderItem_IR);
  // Counting from here leaves out what opening the hall has sent. No reply comes between the two
  // taps, so the second must be held back before the server has answered.
  const sent = server.sent.length;
  row.openBtn.emit(Ev_Tap);
  row.openBtn.emit(Ev_Tap);
  expect(server.sent.length - sent).toBe(1);
});

test('after the fight with a daily boss the hall opens no wild boss of the same number', () => {
  // Daily boss 2 and wild boss 2 share their number. The daily follow-up passes on just the tab,
  // so the wild page must not take the 2 for one of its own.
  BattleUtil.doIt_afterResult(FightType_DailyBoss, 2);
  const hub = UILayerMgr.ins().getUILayer(Panel.Panel_BossUI) as BossUI;
  hub.selTab(47);
  server.last('InitWildBossReq').reply({});
  expect(UILayerMgr.ins().hasUILayer(Panel.Panel_WildBossUI)).toBe(false);
  // Closed so that the second follow-up opens a hall with its own data, this time including the
  // boss number.
  hub.close();
  BattleUtil.doIt_afterResult(FightType_WildBoss, 2);
  server.last('InitWildBossReq').reply({});
  expect(UILayerMgr.ins().hasUILayer(Panel.Panel_WildBossUI)).toBe(true);
});

// The first row lights the badge, and each later one breaks a single condition: no challenge, no
// hp, or boss 3, which is locked at level 35.
test.each([
  ['a living boss in reach and a challenge', 1, 900, 1, true],
  ['no challenge left', 1, 900, 0, false],
  ['a dead one', 1, 0, 1, false],
  ['one for stronger roles', 3, 900, 1, false],
])('the badge of the world bosses: %s', (_what, bossId, hp, currentAvaiableCount, lit) => {
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  server.push('UniversalBossNty', { briefBossInfos: [{ bossId, hp, reviveTick: inSeconds(60) }], personalInfo: { currentAvaiableCount } });
  expect(new Dot_bossUI_subQuanMinBossUI_challenge().checkActive()).toBe(lit);
});

// The times are offsets in seconds that the test adds to the server time: 60 is still ahead, -1
// has passed. The second and fourth rows differ in the card alone, so the card is what lights the
// badge there.
test.each([
  ['a free fight', { treasureId: 9, state: 1, openTick: 0 }, false, true],
  ['a treasure that is still closed', { treasureId: 1, state: 2, openTick: 60 }, false, false],
  ['a treasure that can be opened', { treasureId: 1, state: 2, openTick: -1 }, false, true],
  ['a free fight for card holders', { treasureId: 1, state: 2, openTick: 60 }, true, true],
])('the badge of the treasure leaders: %s', (_what, { treasureId, state, openTick }, hasCard, lit) => {
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  vi.spyOn(FuliMoonCardMgr.ins(), 'hasMoonCard').mockReturnValue(hasCard);
  server.push('TreasureLeaderInfoNty', { infos: [{ treasureId, state, openTick: NetTimer.ins().getServerTime() + openTick }] });
  expect(new Dot_bossUI_subTreasureLeaderUI_challenge().checkActive()).toBe(lit);
});

test('each boss page leads to a shop that has its goods', () => {
  const shopBehind = (tabType: number): object[] => {
    const page = openPanel<BossUI>(Panel.Panel_BossUI, { tabType })._subLayers.get(tabType) as SubQuanMinBossUI;
    tap(page.shopBtn);
    const pages = [...UILayerMgr.ins().getUILayer(Panel.Panel_Shop)!._subLayers.values()].map(({ data }) => data);
    // Has to follow the reading of the pages; otherwise the next call could still find the shop of
    // this one.
    UILayerMgr.ins().releaseAllUILayers();
    return pages;
  };
  expect([shopBehind(Tab_DailyBoss), shopBehind(Tab_WorldBoss)]).toEqual([[{ shopId: Shop_DailyBoss }], [{ shopId: Shop_PublicBoss }]]);
});

test('a dead world boss is called back for gold, and so are more challenges', () => {
  // This array grows with later calls, so it can be read both before and after a payment succeeds.
  const fights = vi.spyOn(BattleUtil, 'challengeByHand').mockReturnValue(true).mock.calls;
  // Without an item price gold is the way left to call the boss back.
  vi.spyOn(WorldBossCfg.ins(), 'getItemCostId').mockReturnValue(0);
  vi.spyOn(WorldBossCfg.ins(), 'getGoldCost').mockReturnValue(30);
  const page = openPanel<BossUI>(Panel.Panel_BossUI, { tabType: Tab_WorldBoss })._subLayers.get(Tab_WorldBoss) as SubQuanMinBossUI;
  const dead = rowsOf(page.bossScroller, QuanMinBossItem_IR).find(({ data }) => data === 2)!;
  const bought = (): number => server.sent.filter(({ name }) => name === 'BuyChallengeCountReq').length;
  const pay = (button: typeof page.buyBtn, gold: number): void => {
    setMoney(gold);
    tap(button);
    tap(question().confirmBtn);
    question()?.close(); // says what is missing
  };
  // One short of each price: 30 for the return, as set above, and 20 for a challenge. Neither may
  // go through, while the exact sums below must.
  pay(dead.reviveBtn, 29);
  pay(page.buyBtn, 19);
  expect([fights.length, bought()]).toEqual([0, 0]);
  pay(dead.reviveBtn, 30);
  pay(page.buyBtn, 20);
  expect([fights.length, bought()]).toEqual([1, 1]);
});

test('a treasure guard asks for its VIP level, and takes the money of its row', () => {
  const fights = vi.spyOn(BattleUtil, 'challengeByHand').mockReturnValue(true).mock.calls;
  const row = { monster_id: 111, unlock_lv: 1 };
  // Two guards of the test's own: 2 asks for VIP level 2 but no money, 3 costs 20 bound gold but
  // asks for no VIP level.
  IntfcProxy.getCnfMgr().registerTables({ treasure_leader: { 2: { ...row, vip_lv: 2 }, 3: { ...row, challenge_cost: [AttrType_GoldBind, 20] } } });
  const hub = openPanel<BossUI>(Panel.Panel_BossUI, { tabType: Tab_TreasureLeader });
  const [forVips, paid] = rowsOf((hub._subLayers.get(Tab_TreasureLeader) as SubTreasureLeaderUI).bossScroller, TreasureLeaderItem_IR);
  const vip = vi.spyOn(RoleMgr.ins(), 'getVip').mockReturnValue(1);
  tap(forVips.challengeBtn);
  // The 99 in the first purse must not make up for the 19 in the second, which is one below the
  // price.
  setMoney(99, 19);
  tap(paid.challengeBtn);
  expect(fights).toEqual([]);
  // The rows are not drawn again, so the VIP level has to be read at the tap.
  vip.mockReturnValue(2);
  tap(forVips.challengeBtn);
  setMoney(0, 20);
  tap(paid.challengeBtn);
  expect(fights.map(([, boss]) => boss)).toEqual([2, 3]);
});

test('who has held a wild boss until its time was over may fight another', () => {
  const ownerId = RoleMgr.ins().getRoleId();
  // Owner and state are the same both times, and just the time differs. With 60 seconds left boss
  // 2 is held; with 0 left the hold is already over and the result is -1.
  const held = [60, 0].map((left) => {
    server.push('WildBossStatusNty', { wildBossInfos: [{ ...info(2, 3), ownerId, occupyTick: inSeconds(left) }] });
    return WildBossMgr.ins().getOccupingBossId();
  });
  expect(held).toEqual([2, -1]);
});

test('an item calls a dead world boss back before gold does', () => {
  const fight = vi.spyOn(BattleUtil, 'challengeByHand').mockReturnValue(true);
  vi.spyOn(WorldBossCfg.ins(), 'getItemCostId').mockReturnValue(1001);
  // One item and no gold: the fight can start only if the item is what pays.
  hold(1001, 1);
  setMoney(0);
  const page = openPanel<BossUI>(Panel.Panel_BossUI, { tabType: Tab_WorldBoss })._subLayers.get(Tab_WorldBoss) as SubQuanMinBossUI;
  tap(rowsOf(page.bossScroller, QuanMinBossItem_IR).find(({ data }) => data === 2)!.reviveBtn);
  expect(question().data.msg).toContain('*1');
  tap(question().confirmBtn);
  expect(fight).toHaveBeenCalledOnce();
});

// Sweeping begins at level 20, and a guard in state 1 can still be fought then. In state 2 a wait
// of 1 second shows no button, while 0 already lets the treasure be opened.
test.each([
  [19, 1, 0, [true, false, false]],
  [20, 1, 0, [true, true, false]],
  [20, 2, 1, [false, false, false]],
  [20, 2, 0, [false, false, true]],
])('at level %i a treasure guard in state %i, with %i s to wait, can be fought, swept, opened: %j', (lv, state, wait, shows) => {
  vi.spyOn(RoleMgr.ins(), 'getLv').mockReturnValue(lv);
  server.push('TreasureLeaderInfoNty', { infos: [{ treasureId: 1, state, openTick: inSeconds(wait) }] });
  const hub = openPanel<BossUI>(Panel.Panel_BossUI, { tabType: Tab_TreasureLeader });
  const [row] = rowsOf((hub._subLayers.get(Tab_TreasureLeader) as SubTreasureLeaderUI).bossScroller, TreasureLeaderItem_IR);
  expect(shown(row.challengeBtn, row.sweepBtn, row.openBtn)).toEqual(shows);
});

test('of a world boss for stronger roles one only sees from which level on it can be fought, and hears nothing of its return', () => {
  const page = openPanel<BossUI>(Panel.Panel_BossUI, { tabType: Tab_WorldBoss })._subLayers.get(Tab_WorldBoss) as SubQuanMinBossUI;
  const last = rowsOf(page.bossScroller, QuanMinBossItem_IR).at(-1)!;
  expect([last.data, ...shown(last.lockLabel, last.challengeBtn, last.reviveBtn)]).toEqual([3, true, false, false]);
  const mentions = openPanel<WorldBossMentionUI>(Panel.Panel_WorldBossMentionUI);
  // Boss 3 is missing because its unlock level is above 35; the others stand with the higher
  // unlock level first.
  expect(rowsOf(mentions.mentionScroller, WorldbossmentionItem_IR).map(({ data }) => data.id)).toEqual([2, 1]);
});

test('without a challenge left no world boss is fought or called back', () => {
  const fight = vi.spyOn(BattleUtil, 'challengeByHand').mockReturnValue(true);
  WorldBossMgr.ins().setCurChanglle(0);
  const page = openPanel<BossUI>(Panel.Panel_BossUI, { tabType: Tab_WorldBoss })._subLayers.get(Tab_WorldBoss) as SubQuanMinBossUI;
  // The first two rows leave out the locked boss. Two buttons on each make four taps, and every
  // one has to end in a tip, with no question and no fight.
  for (const { challengeBtn, reviveBtn } of rowsOf(page.bossScroller, QuanMinBossItem_IR).slice(0, 2))
    for (const button of [challengeBtn, reviveBtn]) tap(button);
  expect([tips.length, fight.mock.calls, question()]).toEqual([4, [], undefined]);
});
