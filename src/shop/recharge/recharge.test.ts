/*
 * Drives the recharge and VIP panels, the payment rules and the configs through a test scene, with
 * server pushes in and recorded payments or requests out. Each test starts from the same five
 * products and the same server time. Three clocks matter: the server time for what ends, the
 * device time for the gate between payments, and the frame clock for taps and gliding. A test
 * moves just those that its case needs.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { runActivities } from '../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { question, shown, tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { sent, server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { DotMgr } from '../../app/dot/DotMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { Activity_KaifuRechargeMostone } from '../../ids/activities';
import * as Panel from '../../ids/panels';
import { outside } from '../../platform/outside';
import { Group } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { FuliWeekCardMgr } from '../card/FuliWeekCardMgr';
import type { ConfirmFiveRechargeUI } from './ConfirmFiveRechargeUI';
import { payOrRecommend } from './fiveTimes';
import { RechargeCfg } from './RechargeCfg';
import { RechargeGuideUI } from './RechargeGuideUI';
import { RechargeItem_IR } from './RechargeItem_IR';
import { RechargeMgr } from './RechargeMgr';
import { RechargeMostone_IR } from './RechargeMostone_IR';
import type { RechargeUI } from './RechargeUI';
import { ThreeTimesRebateCfg } from './ThreeTimesRebateCfg';
import type { VipUI } from './VipUI';
import { VipUtil } from './VipUtil';
import { Clock } from '../../platform/Clock';

/**
 * Server time in seconds; the end times below are counted from it.
 */
const NOW = 1_000_000;
const GOLD = 1;
const FOREVER = 2;
const WEEK_CARD = 1002;
const MOON_CARD = 1003;

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  tips.length = 0;
  NetTimer.ins().setServerTime(NOW);
  // Product 3 has no order, so the panel must not list it, though it costs the same as FOREVER.
  // The other orders differ from the order of the ids: FOREVER has a low id but comes last.
  const rechargedetail = {
    [GOLD]: { type: 1, price: 6, gold: 60, first_extra: 60, order: 1 },
    [FOREVER]: { type: 6, price: 648, gold: 6480, first_extra: 500, forever_double: 1, order: 4 },
    3: { type: 9, price: 648, gold: 0 }, // an offer of another panel
    [WEEK_CARD]: { type: 2, price: 12, gold: 120, order: 2 },
    [MOON_CARD]: { type: 3, price: 28, gold: 280, order: 3 },
  };
  IntfcProxy.getCnfMgr().registerTables({ rechargedetail });
});
const recharged = (info: object): void => server.push('RechargeRmbNty', { rechargeInfo: info });
/**
 * Marks each id as bought once: `counts(1, 2)` gives `[{ ck: 1, cv: 1 }, { ck: 2, cv: 1 }]`.
 */
const counts = (...ids: number[]): object[] => ids.map((ck) => ({ ck, cv: 1 }));
const rows = (): RechargeItem_IR[] => rowsOf(openPanel<RechargeUI>(Panel.Panel_Recharge).itemScroller, RechargeItem_IR);
/** What is paid from now on; between two payments some time passes, as the gate demands. */
function payments(): number[] {
  const paid: number[] = [];
  let passed = 0;
  // Reads `passed` at each call, so the time moves on with every payment recorded below.
  vi.spyOn(outside, 'deviceTime').mockImplementation(() => 1e12 + passed);
  vi.spyOn(PlatformUtil, 'simulatorRecharge').mockImplementation((id, _extra, ended) => {
    paid.push(id);
    passed += 10_000;
    ended?.(false); // so that the next one is not refused
  });
  return paid;
}

test('stones come with the gold until they end', () => {
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  runActivities(Activity_KaifuRechargeMostone);
  const { itemScroller } = openPanel<RechargeUI>(Panel.Panel_Recharge);
  expect(rowsOf(itemScroller, RechargeMostone_IR)).not.toEqual([]);
  // Running no activity ends the stones while the panel is open. The same scroller must then hold
  // ordinary rows, without the panel being opened again.
  runActivities();
  expect(rowsOf(itemScroller, RechargeItem_IR).map(({ data }) => data.id)).toEqual(VipUtil.getShownRechargeIds());
});

test('the panel lists gold and cards in order, with the bonus of what is new', () => {
  recharged({ totalRmb: 6, counts: counts(GOLD, FOREVER) });
  // For each row the id, then whether the mark, the gift and the sign of the unlimited bonus are
  // seen.
  const looks = () => rows().map((row) => [row.data.id, ...shown(row.markImg, row.giftImg, row.unlimitedImg)]);
  expect(looks()).toEqual([
    [GOLD, false, false, false], // bought before
    [WEEK_CARD, true, false, false],
    [MOON_CARD, true, false, false],
    [FOREVER, false, true, true],
  ]);
  UILayerMgr.ins().releaseUILayerById(Panel.Panel_Recharge);
  // GOLD is not among the counts now, so it is new again and gets both its mark and its bonus.
  recharged({ counts: counts(FOREVER) });
  expect(looks()[0]).toEqual([GOLD, true, true, false]);
});

test('while the rebate grows with the payment, only the largest product is bought without a question', () => {
  const paid = payments();
  recharged({ threeTimesEndTime: NOW + 60 });
  const [gold, weekCard, moonCard, best] = rows();
  // The best product needs no question, and the rebate does not concern cards, so both are paid at
  // once.
  for (const row of [best, moonCard]) tap(row.rechargeBtn);
  expect(paid).toEqual([FOREVER, MOON_CARD]);
  // The count of payments stays at 2: ordinary gold that is not the best waits for the answer.
  tap(gold.rechargeBtn);
  expect([paid.length, question().data.msg]).toEqual([2, StrUtil.ins().getString('recharge_three_times_rebate_tip')]);
  // A running week card stops the tap with a tip, before any payment.
  vi.spyOn(FuliWeekCardMgr.ins(), 'hasWeekCard').mockReturnValue(true);
  tap(weekCard.rechargeBtn);
  expect([paid.length, tips]).toEqual([2, [StrUtil.ins().getString('recharge_already_has_mooncard')]]);
});

test('gold whose first purchase brings more is ordered once until the server has told of that; then as often as one likes', () => {
  const paid = payments();
  // Replaces the mock of `payments` with one that never calls `ended`, so the first order stays
  // open as far as the client knows.
  vi.mocked(PlatformUtil.simulatorRecharge).mockImplementation((id) => void paid.push(id));
  const buy = (): void => {
    // Ten seconds on the device clock pass the gate between payments, and the second on the frame
    // clock below passes the guard against double taps. What is still refused is refused because
    // of the bonus.
    vi.spyOn(outside, 'deviceTime').mockReturnValue(outside.deviceTime() + 10_000);
    Clock.ins().advance(1000);
    tap(rows()[0].rechargeBtn);
  };
  for (const _tap of [1, 2]) buy();
  expect(paid).toEqual([GOLD]);
  // Once the count has arrived the bonus is gone, and both further orders go through: one before
  // and two after make three.
  recharged({ counts: counts(GOLD) });
  for (const _tap of [1, 2]) buy();
  expect(paid).toEqual([GOLD, GOLD, GOLD]);
});

test('a double tap does not pay for gold whose bonus the first payment has used up', () => {
  // These payments end at once and move the device time on, so neither an open order nor the gate
  // can refuse the second tap. Only the guard on the button is left to do so.
  const paid = payments();
  recharged({});
  const [{ rechargeBtn }] = rows();
  tap(rechargeBtn);
  recharged({ counts: counts(GOLD) });
  // The steps add up: the taps come 200 ms and 900 ms after the push that took the bonus away. The
  // first is held back, the second pays.
  for (const ms of [200, 700]) {
    Clock.ins().advance(ms);
    tap(rechargeBtn);
    expect(paid.length).toBe(ms === 200 ? 1 : 2);
  }
});

test.each([
  ['ordinary gold as often as one likes', 6, [GOLD, GOLD]],
  ['gold that is always doubled, where no other has the price', 648, [FOREVER, FOREVER]],
  ['no card: the player chooses for himself', 28, []],
])('a row for a single payment buys %s', (_what, rmb, expected) => {
  const paid = payments();
  vi.mocked(PlatformUtil.simulatorRecharge).mockImplementation((id) => void paid.push(id));
  // Both kinds of gold count as bought, so no first bonus keeps the second order from going out.
  recharged({ counts: counts(GOLD, FOREVER) });
  for (const _tap of [1, 2]) {
    vi.spyOn(outside, 'deviceTime').mockReturnValue(outside.deviceTime() + 10_000);
    VipUtil.doRecharge(rmb);
  }
  // The recharge panel opens exactly where nothing was paid. Only a card costs 28, so that case
  // ends in the panel.
  expect([paid, UILayerMgr.ins().hasUILayer(Panel.Panel_Recharge)]).toEqual([expected, !expected.length]);
});

test('who is short of gold is led to the recharge panel only where the host shows it', () => {
  const host = vi.spyOn(PlatformUtil, 'canShowRecharge').mockReturnValue(false);
  VipUtil.openGoldNotEnougthTip();
  expect([tips, question()]).toEqual([[StrUtil.ins().getString('role_gold_not_enough')], undefined]);
  host.mockReturnValue(true);
  VipUtil.openGoldNotEnougthTip();
  tap(question().confirmBtn);
  expect(UILayerMgr.ins().getUILayer(Panel.Panel_Recharge)).toBeDefined();
});

test('a product of an offer is found neither by its price nor in the panel; a test price changes what is paid, not what is found', () => {
  // Two products cost 648, yet the search by price gives 0 for it: one belongs to another panel
  // and the other is the gold that is always doubled. `doRecharge` finds the latter among the
  // listed products instead.
  expect([648, 6].map((rmb) => RechargeCfg.ins().getIdByRMB(rmb))).toEqual([0, GOLD]);
  expect([VipUtil.getRechargeDisplayIds(), RechargeCfg.ins().getMaxPrice()]).toEqual([[GOLD, WEEK_CARD, MOON_CARD, FOREVER], 648]);
  vi.spyOn(PlatformUtil, 'getTestRechargePrice').mockReturnValue(1);
  expect([RechargeCfg.ins().getMaxPrice(), RechargeCfg.ins().getIdByRMB(6)]).toEqual([1, GOLD]);
});

test.each([
  [0, 0, 10],
  [10, 2, 100],
  [99, 2, 100],
  [500, 3, 0],
])('for %i yuan the rebate is %i times, and the next step begins at %i', (amount, times, next) => {
  // A step is reached at its exact amount: 10 already gives 2 times, and the next step is the
  // first above it, 100. At 500 no step is left, so the next one is 0.
  IntfcProxy.getCnfMgr().registerTables({ three_times_rebate: { 1: { money: 10, times: 2 }, 2: { money: 100, times: 3 } } });
  const cfg = ThreeTimesRebateCfg.ins();
  expect([cfg.GetTimesByRechargeMoney(amount), cfg.GetNextLevelNeededMoney(amount)]).toEqual([times, next]);
});

test('the VIP level that gives more than now', () => {
  // The levels 1, 4 and 6 have no value here, which reads as 0.
  IntfcProxy.getCnfMgr().registerTables({ vipprivilege: { 9: { vip2: 1, vip3: 1, vip5: 4 } } });
  const at = (vip: number): number[] => {
    vi.spyOn(RoleMgr.ins(), 'getVip').mockReturnValue(vip);
    return [VipUtil.getPrivilegeParam(9), VipUtil.getNewPrivilegeUnlockLv(9), VipUtil.getPrivilegeUnlockVip(9)];
  };
  // At level 2 the value is 1. Level 3 gives 1 as well and level 4 nothing, so level 5 with its 4
  // is the first to give more. At level 5 no level does, and the answer is the highest level plus
  // one: 6 + 1 = 7.
  expect([0, 2, 5].map(at)).toEqual([
    [0, 2, 2],
    [1, 5, 2],
    [4, 7, 2], // above the highest level
  ]);
});

test('what ends or comes by the clock alone is told once', () => {
  const dots = vi.spyOn(DotMgr.ins(), 'triggerDotEvent').mockImplementation(() => {});
  const tick = (time: number): void => {
    NetTimer.ins().setServerTime(time);
    RechargeMgr.ins().update_1s(1);
  };
  recharged({ threeTimesEndTime: NOW + 10 });
  server.push('FirstRechargeGiftNty', { open: true, plan: 1, zeroTime: NOW, gifts: [1] });
  // The pushes above trigger dots of their own, which must not count. The spy on `DNM` is set
  // after them for the same reason.
  dots.mockClear();
  const refresh = vi.spyOn(SN, 'DNM');
  // The rebate ends at NOW + 10 and is told once, not again at the later tick. After exactly 86400
  // seconds, one day, the gift of the second day cannot be drawn yet; one second later it can.
  for (const time of [NOW + 5, NOW + 10, NOW + 86400]) tick(time);
  expect([refresh.mock.calls.length, dots.mock.calls.length, RechargeMgr.ins().isFirstRchgGiftCanDraw(2)]).toEqual([1, 0, false]);
  for (const time of [NOW + 86401, NOW + 86402]) tick(time);
  expect([refresh.mock.calls.length, dots.mock.calls.length, RechargeMgr.ins().isFirstRchgGiftCanDraw(2)]).toEqual([2, 1, true]);
});

describe('the VIP panel', () => {
  // `ids` are the levels whose reward has been taken; those up to `vip` that are not among them
  // can be claimed.
  const open = (vip: number, ids: number[], data?: object): VipUI => {
    vi.spyOn(RoleMgr.ins(), 'getVip').mockReturnValue(vip);
    server.push('VipRewardNty', { ids });
    return openPanel<VipUI>(Panel.Panel_VipUI, data);
  };
  // The dot is the last child of its arrow, because the panel adds it after the skin's own parts.
  const badges = (panel: VipUI): boolean[] => [panel.preBtn, panel.nextBtn].map((arrow) => arrow.children.at(-1)!.visible);

  test('opens where a reward waits, and its arrows lead to the others', () => {
    // At level 4 with 1 and 3 taken, the rewards of 2 and 4 wait. The panel opens on the lower
    // one, and the dot on the next arrow stands for level 4.
    const panel = open(4, [1, 3]);
    expect([panel.lvImg.source, badges(panel)]).toEqual([expect.stringContaining('vip2'), [false, true]]);
    tap(panel.drawBtn);
    expect(server.last('VipRewardReq').message.id).toBe(2);
    server.push('VipRewardNty', { ids: [1, 2, 3] });
    expect([...shown(panel.drawBtn, panel.hasDrawImg), ...badges(panel)]).toEqual([false, true, false, true]);
    // Three steps lead from level 2 to 5. Level 4 now lies behind, so the dot has moved to the
    // other arrow.
    tap(panel.nextBtn);
    tap(panel.nextBtn);
    tap(panel.nextBtn);
    expect([panel.drawBtn.visible, panel.hasDrawImg.visible, badges(panel)]).toEqual([false, false, [true, false]]); // level 5 is not reached
  });
  test('asks for a reward once, whatever is pushed before the answer', () => {
    const panel = open(2, [1]);
    const asked = (): number => sent('VipRewardReq');
    tap(panel.drawBtn);
    // This push redraws the panel while the request is open, and the button must not ask again
    // because of that.
    recharged({ totalRmb: 30 });
    tap(panel.drawBtn);
    expect(asked()).toBe(1);
    server.last('VipRewardReq').refuse();
    tap(panel.drawBtn);
    expect(asked()).toBe(2);
  });
  // All rewards are taken, so the role's level decides: level 0 opens on 1, and level 6, the
  // highest, on itself with a full bar.
  test.each([
    [0, 1, true],
    [6, 6, false],
  ])('at level %i it opens on %i; the way to the next one shows: %s', (vip, selected, way) => {
    const panel = open(vip, [1, 2, 3, 4, 5, 6]);
    expect([panel.lvImg.source, panel.nextGrp.visible]).toEqual([expect.stringContaining(`vip${selected}`), way]);
    expect(panel.vipBar.value === panel.vipBar.maximum).toBe(!way);
  });
});

test('another product than the recommended one is bought after the player has heard of that', () => {
  const paid = payments();
  const asker = new Group();
  vi.spyOn(RechargeCfg.ins(), 'getRecommondRechargeId').mockReturnValue(FOREVER);
  const choose = (control: 'closeBtn' | 'continueBtn' | 'rechargeBtn'): void => {
    payOrRecommend(asker, GOLD);
    tap((UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmFiveRechargeUI) as ConfirmFiveRechargeUI)[control]);
  };
  payOrRecommend(asker, FOREVER);
  // Closing pays nothing, going on pays for GOLD, and the recharge button pays for the recommended
  // product. With the first call, which asks nothing, that makes three payments.
  for (const control of ['closeBtn', 'continueBtn', 'rechargeBtn'] as const) choose(control);
  expect(paid).toEqual([FOREVER, GOLD, FOREVER]);
});

test('the guide turns its pages, and only going on to pay uses it up', () => {
  const pay = vi.fn();
  const open = (): RechargeGuideUI => openPanel(Panel.Panel_RechargeGuideUI, pay);
  const guide = open();
  const page = (): number => guide.pageScroller.viewport!.scrollH / guide.pageScroller.width;
  // The tab of the page in view is the one that is disabled.
  const lit = (): number => guide.tabBtnList.findIndex(({ enabled }) => !enabled);
  // A page turns when two seconds have added up: 1.9 is not enough, 0.1 more is. After the last
  // page the guide stays where it is.
  const pages = [1.9, 0.1, 2, 2].map((seconds) => {
    guide.update(seconds);
    for (let frame = 0; frame < 10; frame++) Clock.ins().step(40); // a page glides in
    return [page(), lit()];
  });
  expect(pages).toEqual([0, 1, 2, 2].map((nth) => [nth, nth]));
  guide.pageScroller.viewport!.scrollH = 0; // by the player's finger
  expect(lit()).toBe(0);
  tap(guide.closeBtn);
  expect([pay.mock.calls.length, RechargeGuideUI.getRechargeGuideCount()]).toEqual([0, 0]);
  // Each time the player goes on to pay, one use is counted, and after three the guide is no
  // longer needed. Closing it above counted nothing.
  for (let time = 0; time < 3; time++) tap(open().rechargeBtn);
  expect([pay.mock.calls.length, RechargeGuideUI.needRechargeGuide()]).toEqual([3, false]);
});
