/*
 * Checks the gift activities from the server's side: a test pushes messages, sometimes replaces a
 * table, and then reads the states from the lines and managers. Times are built from the server
 * time of NetTimer, so that the day of an activity is known whenever the tests run. The last two
 * tests open real panels and look at their rows or at the request that a tap sends.
 */
import { expect, test, vi } from 'vitest';
import { NetTimer } from '../../../app/NetTimer';
import { DAY } from '../../../common/timeUnits';
import { Look_ExcNeidan } from '../../../common/model/slots';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { AuxType_mount, AuxType_pet, AuxType_wing } from '../../../ids/auxTypes';
import { NetMsg_CREATEACTIVITY_onCreateTimeNty } from '../../../ids/netMessages';
import { Clock } from '../../../platform/Clock';
import { emptyServerState } from '../../../platform/single';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { samples } from '../../../../testing/samples';
import { wearSampleSkins } from '../../../../testing/skins';
import { Panel_QiGuoTreeGiftUI, Panel_RebateHongbaoUI } from '../../../ids/panels';
import { server } from '../../../../testing/server';
import { anyReady, claimRows } from '../../../common/claim/GoalLine';
import * as Act from '../../../ids/activities';
import { dimensityCome, loginGifts, singleRechargeGifts, thanksGivingRecharge } from './giftLines';
import { headlineOf } from './headline';
import { LoginGiftMgr } from './LoginGiftMgr';
import { OptionalFashionMgr } from './OptionalFashionMgr';
import { PaidGift_IR, type QiGuoTreeGiftUI } from './PaidGiftsUI';
import { treeGifts } from './paidGifts';
import { RainbowGiftMgr } from './RainbowGiftMgr';
import { RainbowGiftUtil } from './RainbowGiftUtil';
import { RebateGiftCfg } from './RebateGiftCfg';
import { RebateHongbaoMgr } from './RebateHongbaoMgr';
import { RebateHongbaoItem_IR, type RebateHongbaoUI } from './RebateHongbaoUI';
import { SingleRechargeUtil } from './SingleRechargeUtil';

test('payments that wait for their reward come first, used-up amounts last; one without a limit never ends', () => {
  runActivities(Act.Activity_KaifuSingleRecharge_1074);
  // The activity has to run already, since getRealActId gives 0 while neither of the two does.
  const line = singleRechargeGifts(SingleRechargeUtil.getRealActId());
  // A function, because the rows must be sorted anew after the push.
  const order = (): number[] => claimRows(line).map(({ id }) => id);
  expect(order()).toEqual([1, 2, 3, 4, 5, 6]);
  // Each triple is id, times paid, times rewarded. Row 1 is paid and rewarded once, row 3 still
  // has one payment to reward, and row 6 has had all three of its payments rewarded.
  server.push('SingleRechargeNty', {
    infos: [[1, 1, 1] as const, [3, 1, 0] as const, [6, 3, 3] as const].map(([id, rechargeTime, rewardTime]) => ({ id, rechargeTime, rewardTime })),
  });
  // Row 3 waits for its reward and moves to the front; row 1 has reached its limit of 1 and moves
  // to the end. Row 6 stays among the locked ones, because without a limit three rewards do not
  // use it up.
  expect(order()).toEqual([3, 2, 4, 5, 6, 1]);
  expect([1, 3, 6].map(line.state)).toEqual(['taken', 'ready', 'locked']);
  expect([1, 6].map(line.times)).toEqual([1, 0]); // 0 is without limit
});

test.each([
  [[], '8'],
  [[1], '2'],
  [[1, 2], '7'],
  [[1, 2, 7], '8'],
])('with the log-in gifts %j taken the button shows picture %s', (taken, image) => {
  // The two counts differ on purpose of the check: days since the role was made decide the state,
  // so day 3 is reached although there was only one log-in.
  server.push('CreateTimeNty', { createDays: 3, loginDays: 1 });
  server.push('CreateActivityInfoNty', { loginGift: taken });
  expect(LoginGiftMgr.ins().getIconUrl()).toContain(`01batiandenglu${image}.png`);
  // Day 4 is beyond the 3 days reached, while day 3 is reached and in none of the four lists of
  // taken gifts.
  expect(loginGifts.state(4)).toBe('locked');
  expect(anyReady(loginGifts)).toBe(true); // the third day's
});

test('at thanksgiving only the reward of today counts, whatever was taken before', () => {
  runActivities(Act.Activity_FestivalThanksGivingRecharge);
  // The last reward taken is row 2, but today's row is 1, so 6 yuan make it ready.
  server.push('GanenEveryDayRechargeNty', { totalRechargeRmb: 6, rechargeAwardId: 2 });
  expect(anyReady(thanksGivingRecharge)).toBe(true);
  // The first call only builds the claim; the second pair of brackets sends it. The reply then
  // stores id 1 as the last taken, which turns today's row from ready to taken.
  thanksGivingRecharge.claim(1)();
  server.last('GanenEveryDayRechargeReq').reply({ rechargeAwardId: 1 });
  expect(anyReady(thanksGivingRecharge)).toBe(false);
});

test('what is recharged while the dimension comes down is rewarded once', () => {
  // The total of 98 yuan reaches the second row but not the third, and the first is already
  // rewarded.
  server.push('MoShiBefallNty', { totalRmb: 98, rechargeAwards: [1] });
  expect([1, 2, 3].map(dimensityCome.state)).toEqual(['taken', 'ready', 'locked']);
});

test('a gift of the fruit tree is sold on its days only', () => {
  // Midnight two days ago makes today the third day of the activity.
  const startTime = NetTimer.ins().getTotayZeroPointServerTime() - 2 * DAY;
  server.push('KaifuActivityTimeNty', { infos: [{ activityId: Act.Activity_KaifuQiguo, planId: 1, startTime, endTime: startTime + 7 * DAY }] });
  // On day 3 the range 1 to 2 is over and 4 to 7 has not begun, while 1 to 3 and 3 to 7 both
  // include it, so the ends of a range count. An empty or absent range sets no limit.
  const days = [[1, 2], [1, 3], [3, 7], [4, 7], [], undefined];
  IntfcProxy.getCnfMgr().registerTables({ kaifu_qiguo_tree: Object.fromEntries(days.map((open_day, i) => [i + 1, { plan: 1, open_day }])) });
  expect([1, 2, 3, 4, 5, 6].map(treeGifts.state)).toEqual(['locked', 'ready', 'ready', 'locked', 'ready', 'ready']);
  // With neither a description nor days, only the break between the two parts remains.
  expect(treeGifts.text!(5)).toBe('<br>');
});

test('what the red packets of the rebate offer goes by the day on which the activity began', () => {
  // Today is day 10 of the server and the activity began two days earlier, on day 8. That picks
  // row 2, for days 8 to 9; going by today would pick row 3.
  const startTime = NetTimer.ins().getTotayZeroPointServerTime() - 2 * DAY;
  server.push('KaifuTimeNty', { openServerDays: 10 });
  server.push('KaifuActivityTimeNty', {
    infos: [{ activityId: Act.Activity_KaifuRebateHongbao, planId: 1, startTime, endTime: startTime + 7 * DAY }],
  });
  const row = (...open_day: number[]): object => ({ plan: 1, open_day });
  IntfcProxy.getCnfMgr().registerTables({ rebate_hongbao: { 1: row(1, 7), 2: row(8, 9), 3: row(10, 99) } });
  expect(RebateHongbaoMgr.ins().getIds(1)).toEqual([2]);
});

// The first case meets every condition with nothing to spare. The next three each spoil one: the
// packet is claimed, the gold is one short, the yuan are one short. The last asks on day 1, when
// no earlier day can have earned a packet.
test.each([
  [2, 5000, 30, [], true],
  [2, 5000, 30, [1], false],
  [2, 4999, 30, [], false],
  [2, 5000, 29, [], false],
  [1, 5000, 30, [], false], // nothing lies before the first day
])('on day %i, with %i gold spent and %i yuan paid on the first and %j claimed, the packet is due: %s', (day, gold, rmb, claimed, due) => {
  server.push('RebateHongbaoNty', { day, consume: [{ ck: 1, cv: gold }], recharge: [{ ck: 1, cv: rmb }], receive: [{ ck: 1, cv: claimed }] });
  expect(RebateHongbaoMgr.ins().isCanGetReward(1)).toBe(due);
});

test('of a pack only its gold is paid back', () => {
  IntfcProxy.getCnfMgr().registerTables({
    kaifu_rebate_gift: {
      1: {
        multiple: 150,
        reward: [
          [1, 980],
          [2, 5000],
        ],
      },
      2: { multiple: 150, reward: [[2, 5000]] },
    },
  } as never);
  // Item 1 is the gold here: 980 at 150 percent is 1470. The 5000 of item 2 add nothing, so the
  // second pack gives 0.
  expect([1, 2].map((id) => RebateGiftCfg.ins().getRebateGold(id))).toEqual([1470, 0]);
});

// The first look is free, and with one taken the next needs 98 yuan, so 97 and 98 stand on either
// side of the limit. A draw that is still due keeps the activity open after its time; once all
// four looks are taken it closes before its time.
test.each([
  ['nothing taken', [], 0, 60, { draws: true, open: true }],
  ['one taken, too little recharged', [2], 97, 60, { draws: false, open: true }],
  ['enough recharged', [2], 98, 60, { draws: true, open: true }],
  ['enough recharged, and the time is over', [2], 98, -60, { draws: true, open: true }],
  ['too little recharged, and the time is over', [2], 97, -60, { draws: false, open: false }],
  ['all taken', [1, 2, 3, 4], 98, 60, { draws: false, open: false }],
] as const)('choice of looks, %s', (_case, gifts, rechargeRmb, left, { draws, open }) => {
  // The end lies 60 seconds after or before the present server time.
  server.push('FashionOptionalInfoNty', { gifts: [...gifts], rechargeRmb, activityTime: NetTimer.ins().getServerTime() + left });
  const mgr = OptionalFashionMgr.ins();
  expect([mgr.isCanDraw(), mgr.isOpen()]).toEqual([draws, open]);
});

test('the rainbow of the server’s opening goes before the other one, with its own list and plan', () => {
  // Both lists arrive before either activity runs and must be kept apart, as the running activity
  // decides which of them is read.
  server.push('KaifuRainbowGiftNty', { giftIds: [1, 2] });
  server.push('BGRainbowGiftNty', { giftIds: [3] });
  const seen = (): unknown => [RainbowGiftMgr.ins().getGiftIds(), RainbowGiftUtil.getPlanId()];
  runActivities([Act.Activity_BgRainbowGift, 2], Act.Activity_KaifuRainbowGift);
  expect(seen()).toEqual([[1, 2], 1]);
  runActivities([Act.Activity_BgRainbowGift, 2]);
  expect(seen()).toEqual([[3], 2]);
  // With neither running the list is empty and the plan falls back to 1.
  runActivities();
  expect(seen()).toEqual([[], 1]);
});

test('the HUD hears once that the choice of looks is over, after a reconnect too', () => {
  const activityTime = NetTimer.ins().getServerTime() + 60;
  const offered = (): void => server.push('FashionOptionalInfoNty', { gifts: [], rechargeRmb: 0, activityTime });
  offered();
  // Empties the managers as a lost connection does. A timer left from the first push would then
  // make the HUD hear twice.
  emptyServerState(); // the line was lost
  offered();
  offered();
  const hud = vi.fn();
  NetMsgHdlr.ins().addMsgHdlr(NetMsg_CREATEACTIVITY_onCreateTimeNty, hud);
  // This reaches the end time exactly and the HUD has heard nothing yet; the message comes within
  // the next 6 seconds, once for all three pushes.
  Clock.ins().advance(60_000);
  expect(hud).not.toHaveBeenCalled();
  Clock.ins().advance(6000);
  expect(hud).toHaveBeenCalledOnce();
});

const MOUNT = 3205;
const WING = 3215;
const PET = 11605;
const NEIDAN = 11833;
const HERBS = 1001;
// Mount and wing are described as items, and only the wing fills the place by itself. The pet
// shows its own look 6, with its skill described. The herbs have no look, so pet 2, handed in as
// the second argument, stands there for them.
test.each([
  [MOUNT, { looks: { [AuxType_mount]: 100001 }, large: false, title: 1, asItem: true }],
  [WING, { looks: { [AuxType_wing]: 100001 }, large: true, title: 2, asItem: true }],
  [PET, { looks: { [AuxType_pet]: 6 }, large: false, title: 0, asItem: false }],
  [NEIDAN, { looks: { [Look_ExcNeidan]: NEIDAN }, large: false, title: 0, asItem: true }],
  [HERBS, { looks: { [AuxType_pet]: 2 }, large: false, title: 0, asItem: false }],
])('item %i at the head of a tier is shown as %j', (itemId, headline) => {
  expect(headlineOf(itemId, 2)).toEqual(headline);
});

test('a red packet of the rebate is claimed for the day on which it was earned', () => {
  enterTestScene();
  wearSampleSkins();
  // Has to run before the panel opens, so that the rows find a packet from the day before.
  samples[Panel_RebateHongbaoUI]!.prepare!(); // the second day
  const [first] = rowsOf(openPanel<RebateHongbaoUI>(Panel_RebateHongbaoUI).rewardScroller, RebateHongbaoItem_IR);
  tap(first!.getBtn);
  // The request names day 1, on which the packet was earned, although it is claimed on day 2.
  expect(server.last('RebateHongbaoReq').message).toMatchObject({ day: 1, cfgId: 1 });
});

test('each gift of the tree has its own price', () => {
  enterTestScene();
  wearSampleSkins();
  // Skins and sample data must be in place before the panel opens and builds its rows.
  samples[Panel_QiGuoTreeGiftUI]!.prepare!();
  const rows = rowsOf(openPanel<QiGuoTreeGiftUI>(Panel_QiGuoTreeGiftUI).rewardScroller, PaidGift_IR);
  expect(rows.slice(0, 3).map(({ drawBtn }) => drawBtn.label)).toEqual(['6元', '30元', '68元']); // the second one is bought
});
