/*
 * Plays draws from the tap to the list of prizes against a simulated server and clock. A test lets
 * activities run, opens a panel, taps a button and then compares the requests sent with what is on
 * screen. The server answers when a test calls `reply`, so the time between request and answer is
 * under control, and time passes through `Clock.advance` or a direct `update`. The order matters:
 * an activity must run before its panel opens, and a request must be out before `answer` can reply
 * to it.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, isOpen, openPanel, tips } from '../../../../testing/client';
import { setMoney, texts } from '../../../../testing/overlays';
import { hold, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { middle, touchAt } from '../../../../testing/sweeps/taps';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { DotMgr } from '../../../app/dot/DotMgr';
import { LocalMsgDispatcher } from '../../../boot/LocalMsgDispatcher';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { MsgTipMgr } from '../../../common/tip/MsgTipMgr';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import * as Activity from '../../../ids/activities';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { DotEvent_TreasureAward } from '../../../ids/dotEvents';
import { LocalMsg_TREASURE_RewardPanelClosed } from '../../../ids/localMessages';
import { NetMsg_ACTIVITY_onTreasureAward } from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Tap } from '../../../platform/events';
import { SceneNode } from '../../../platform/SceneNode';
import { Touches } from '../../../platform/Touches';
import { RoleMgr } from '../../../role/RoleMgr';
import { TreasureMgr } from '../treasure/TreasureMgr';
import { payDraw } from './DrawButton';
import { againButtons } from './drawAgain';
import type { FaxiangTreasureUI } from './FaxiangTreasureUI';
import { listPrizes } from './listPrizes';
import { TreaMgr } from './TreaMgr';
import type { TreasureGetRewardUI } from './TreasureGetRewardUI';
import { TurnTreasureCfg } from './TurnTreasureCfg';
import { wheelSlots } from './wheelSlots';
import type { WheelUI } from './WheelUI';
import { XiyouTreasureMgr } from './XiyouTreasureMgr';

/**
 * Counts the requests of that name since the scene began, so tests compare totals and not single
 * taps.
 */
const asked = (name = 'TreasureAwardReq'): number => server.sent.filter((one) => one.name === name).length;
const prizes = [{ itemId: 1001, count: 20 }];
/**
 * Replies to the latest draw with fixed parameters, whatever was asked; what a test checks in the
 * request it must read from `message`.
 */
const answer = (activityId: number): void => server.last('TreasureAwardReq').reply({ activityId, param1: 1, param2: 1, itemList: prizes });

beforeEach(() => {
  enterTestScene();
  // Enough gold that no draw fails for want of it, unless a test sets less.
  RoleMgr.ins().setAttrs([{ ck: AttrType_Gold, cv: 10_000 }]);
});

test('the hunt for faxiang spends what is free, then tickets, then gold', () => {
  runActivities(Activity.Activity_TreasureFaxiangTreasure);
  const hunt = openPanel<FaxiangTreasureUI>(Panel.Panel_FaxiangTreasureUI);
  const ticket = 20503;
  const free = (remainFree: number): void => server.push('XunbaoNty', { activityId: 2010, remainFree });
  // Reads what the player sees: the free label hides the price, so it is asked first.
  const price = (): string => (hunt.freeCostLabel.visible ? 'free' : hunt.oneCostLabel.text);
  const drawOnce = (): unknown[] => {
    // Read before the tap, because the answer may change the label.
    const shown = price();
    hunt.oneCostBtn.emit(Ev_Tap);
    const { message } = server.last('TreasureAwardReq');
    answer(2010);
    return [shown, message.param1, message.param2];
  };
  free(1);
  const seen = [drawOnce()];
  free(0);
  hold(ticket, 1);
  seen.push(drawOnce());
  hold(ticket, 0);
  // The third draw happens inside this list, after the ticket is gone. Draws for a ticket and for
  // gold both go out with cost 1; the label alone tells them apart, while the free draw has cost
  // 3.
  expect([...seen, drawOnce()]).toEqual([
    ['free', 3, 1],
    ['*1', 1, 1],
    ['100', 1, 1],
  ]);
});

describe('a wheel', () => {
  const openWheel = (panel: number, activityId: number): WheelUI => {
    runActivities(activityId);
    return openPanel<WheelUI>(panel);
  };
  const xiyou = (): WheelUI => openWheel(Panel.Panel_XiyouTreasureUI, Activity.Activity_KaifuXiyouTreasure);

  // Runs through both orders: the answer comes before the close, or after it. Either way the
  // prizes must not be lost with the panel.
  test('shows the prizes at once when it is closed while it turns, also when the answer comes later', () => {
    for (const answersFirst of [true, false]) {
      const wheel = xiyou();
      wheel.goldOneBtn!.emit(Ev_Tap);
      if (answersFirst) answer(1101);
      // Half a second is still within the turn, so the list must not be there yet.
      Clock.ins().advance(500);
      expect(isOpen(Panel.Panel_TreasureGetRewardUI)).toBe(false);
      wheel.close();
      if (!answersFirst) answer(1101);
      // Far less than the rest of the turn: closing must cut the turn short and not wait for it.
      Clock.ins().advance(40);
      expect(isOpen(Panel.Panel_TreasureGetRewardUI)).toBe(true);
      // Otherwise the list from the first round would already be open in the second.
      UILayerMgr.ins().releaseUILayerById(Panel.Panel_TreasureGetRewardUI);
    }
  });
  // A refusal has to free the wheel just as an answer does, or the second tap would be swallowed.
  test('can be turned again after a refusal', () => {
    const wheel = xiyou();
    wheel.goldOneBtn!.emit(Ev_Tap);
    server.last('TreasureAwardReq').refuse();
    wheel.goldOneBtn!.emit(Ev_Tap);
    expect(asked()).toBe(2);
  });
  test('tells who won what only after it has stopped', () => {
    const wheel = xiyou();
    wheel.goldOneBtn!.emit(Ev_Tap);
    // Taken after the tap, so requests sent by opening the panel do not count.
    const before = asked('ActivityTreasureInfoReq');
    answer(1101);
    // The answer alone must not fetch the list of winners, which would give the result away while
    // the wheel turns.
    expect(asked('ActivityTreasureInfoReq')).toBe(before);
    Clock.ins().advance(5000);
    expect([asked('ActivityTreasureInfoReq'), isOpen(Panel.Panel_TreasureGetRewardUI)]).toEqual([before + 1, true]);
  });
  // Here the turn comes before the request: after 2300 ms nothing has been sent and the mark is
  // visible, after 2500 ms the request is out and the mark is gone.
  test('without a pointer turns first; who leaves before the end has drawn nothing', () => {
    const dial = openWheel(Panel.Panel_QishouDialUI, Activity.Activity_TreasureQiShouTreasure);
    dial.goldTenBtn!.emit(Ev_Tap);
    Clock.ins().advance(2300);
    expect([asked(), dial.selImg.visible]).toEqual([0, true]);
    Clock.ins().advance(200);
    expect([asked(), dial.selImg.visible]).toEqual([1, false]);
    // Ends the first draw, so that the second tap is accepted and the close falls into a new turn.
    answer(2019);
    dial.goldTenBtn!.emit(Ev_Tap);
    dial.close();
    Clock.ins().advance(3000);
    // Still the one request of the first draw: closing has cancelled the second, although more
    // than a whole turn has passed.
    expect(asked()).toBe(1);
  });
  test('closes when its activity ends', () => {
    const wheel = xiyou();
    // Starting another activity in its place ends the one of the wheel.
    runActivities(Activity.Activity_KaifuTurnTreasure);
    expect([wheel.closed, tips]).toEqual([true, ['活动未开启']]);
  });
  // One prize for each plan, item 7 in plan 1 and item 8 in plan 2, so the item tells which plan
  // was read.
  const twoPlans = (): void =>
    IntfcProxy.getCnfMgr().registerTables({
      kaifu_xiyou_treasure: { 1: { plan: 1, position: 1, item_id: 7, item_count: 1 }, 2: { plan: 2, position: 2, item_id: 8, item_count: 1 } },
    });
  test('follows the plan that runs, not the one of its first opening', () => {
    twoPlans();
    const shown = (run: readonly [number, number]): unknown => {
      runActivities(run);
      // Asked under the same activity both times; the second answer must still name 6012, the one
      // that runs then.
      const { activityId, rewardData } = TreaMgr.ins().getData(Activity.Activity_KaifuXiyouTreasure);
      return [activityId, rewardData];
    };
    expect(shown([1101, 1])).toEqual([1101, [[7, 1]]]);
    expect(shown([6012, 2])).toEqual([6012, [[8, 1]]]);
  });
  test('has the prizes of a new plan while it is open, but not while it turns', () => {
    twoPlans();
    const wheel = xiyou();
    // A tap on a prize opens its tip through this method, and the second argument tells which
    // prize was meant.
    const tip = vi.spyOn(UILayerMgr.ins(), 'loadUILayer');
    const tapped = (): unknown => {
      wheel.rewardCompList[0].emit(Ev_Tap);
      return (tip.mock.lastCall as unknown[])[1];
    };
    const before = tapped();
    wheel.goldOneBtn!.emit(Ev_Tap);
    // The plan changes in the middle of the turn. The prizes must stay until the wheel stops,
    // since the answer belongs to what the player saw when tapping.
    runActivities([1101, 2]);
    expect(tapped()).toEqual(before);
    answer(1101);
    Clock.ins().advance(5000);
    expect(tapped()).not.toEqual(before);
  });
  test('lists its prizes although those of another draw are still listed', () => {
    const wheel = xiyou();
    wheel.goldOneBtn!.emit(Ev_Tap);
    // Opens the list for something else while the wheel turns; the prizes of the wheel must then
    // replace its content.
    openPanel(Panel.Panel_TreasureGetRewardUI, { activityId: 0 });
    answer(1101);
    Clock.ins().advance(5000);
    expect((UILayerMgr.ins().getUILayer(Panel.Panel_TreasureGetRewardUI) as TreasureGetRewardUI).rewardList).toMatchObject(prizes);
  });
});

test('of too many rows the first twelve fill the wheel, by place; a missing place closes up, but its light does not', () => {
  // Places run against the rows: row 1 has place 14 and row 14 has place 1. The light is on item
  // 109, which is in row 10 at place 5.
  const rows = Array.from({ length: 14 }, (_, i) => ({ position: 14 - i, item_id: 100 + i, item_count: 1, effect: Number(i === 9) }));
  IntfcProxy.getCnfMgr().registerTables({ wheel: { 0: { position: 0, item_id: 9 }, ...Object.fromEntries(rows.map((row, i) => [i + 1, row])) } });
  // Rows 1 and 2, at places 14 and 13, are left out as well. Row 0 has place 0 and must not
  // appear.
  const ids = [0, 3, 4, 5, 6, 7, 8, 10, 11, 12, 13, 14]; // without the place of row 9
  const { rewards, effects } = wheelSlots('wheel', ids);
  // Eleven prizes remain of twelve places. Item 108 at place 6 is missing, and 107 moves up behind
  // 109.
  expect(rewards.map(([itemId]) => itemId)).toEqual([113, 112, 111, 110, 109, 107, 106, 105, 104, 103, 102]);
  // Place 5 counted from 0.
  expect(effects).toEqual([4]);
  // With rows 1 and 2 back and no last place, thirteen prizes have a place, yet the wheel takes
  // twelve.
  expect(wheelSlots('wheel', [1, 2, ...ids], { last: Infinity }).rewards).toHaveLength(12);
});

/** The item that brings a tianxian of the highest quality. */
const RARE = 10713;
// Each row gives the activity, whether the caller plays the draw itself, the panels expected in
// their order and the number of badge events.
test.each([
  ['lists and celebrates the prizes', 2011, false, [Panel.Panel_TreasureGetRewardUI, Panel.Panel_UnlockNewFormUI], 1],
  ['leaves them to the panel that plays', 2011, true, [], 1],
  ['has a list of its own for fly equipment', 2014, false, [Panel.Panel_FlyTreasureGetRewardUI, Panel.Panel_UnlockNewFormUI], 1],
  ['only lists them', 2019, true, [Panel.Panel_TreasureGetRewardUI], 1],
  ['knows no activity that plays without being told so', 4020, true, [Panel.Panel_TreasureGetRewardUI, Panel.Panel_UnlockNewFormUI], 1],
  ['leaves all to who asked', 1175, false, [], 1],
  ['does not even touch the badges', 1152, false, [], 0],
  ['remembers the group of the god pet', 2018, false, [], 1],
])('after a draw the client %s (%i, %s)', (_what, activityId, isJump, panels, events) => {
  // The panels are recorded but not opened, so their own requests and badges cannot disturb the
  // counts.
  const load = vi.spyOn(UILayerMgr.ins(), 'loadUILayer').mockImplementation(() => {});
  const dots = vi.spyOn(DotMgr.ins(), 'triggerDotEvent');
  const heard = vi.fn();
  NetMsgHdlr.ins().requestMsg(NetMsg_ACTIVITY_onTreasureAward, { activityId, param1: 3, param2: 1, isJump }, heard);
  server.last('TreasureAwardReq').reply({ activityId, param1: 3, itemList: [{ itemId: RARE, count: 1 }] });
  expect(load.mock.calls.map(([id]) => id)).toEqual(panels);
  expect(dots.mock.calls.filter(([event]) => event === DotEvent_TreasureAward)).toHaveLength(events);
  // The one who asked hears the answer once in every case. The group is 3, the first parameter of
  // the draw, for 2018 alone, and stays 0 otherwise.
  expect([heard.mock.calls.length, TreasureMgr.ins().getPetGroupId()]).toEqual([1, activityId === 2018 ? 3 : 0]);
});

describe('the list of the prizes', () => {
  const open = (data: object): TreasureGetRewardUI => openPanel(Panel.Panel_TreasureGetRewardUI, { gainTipsNty: prizes, ...data });
  const drawnFrom = (activityId: number, treasureCountType = 10, treasureCostType = 1): TreasureGetRewardUI =>
    open({ activityId, treasureCostType, treasureCountType });
  const floats = (): ReturnType<typeof vi.spyOn> => vi.spyOn(MsgTipMgr.ins(), 'addItemTip');

  // The columns are the activity, the time until it closes, the item tips that float and the
  // messages that it has closed.
  test.each([
    [2001, 5000, 1, 0],
    [1151, 5000, 1, 1],
    [7021, 20_000, 0, 0],
  ])('of %i closes by itself after %i ms', (activityId, ms, floated, told) => {
    const tip = floats();
    const closed = vi.fn();
    LocalMsgDispatcher.ins().addMsgListener(LocalMsg_TREASURE_RewardPanelClosed, closed);
    const list = drawnFrom(activityId);
    // `update` takes seconds: for 5000 ms these are 20 steps of 0.25. The list must outlast
    // exactly that time and close with the next 0.2.
    for (let time = 0; time < ms; time += 250) list.update(0.25);
    expect(list.closed).toBe(false);
    list.update(0.2);
    expect([list.closed, tip.mock.calls.length, closed.mock.calls.length]).toEqual([true, floated, told]);
  });
  test('closed by hand it tells no scratch card', () => {
    const tip = floats();
    const closed = vi.fn();
    LocalMsgDispatcher.ins().addMsgListener(LocalMsg_TREASURE_RewardPanelClosed, closed);
    // The same activity that sends the message when time runs out; the tip still floats, but the
    // message must not follow a tap.
    drawnFrom(1151).closeBtn!.emit(Ev_Tap);
    expect([tip.mock.calls.length, closed.mock.calls.length]).toEqual([1, 0]);
  });
  // The columns are the activity, the number of draws just made, what paid for them and the
  // buttons expected. After one draw the offers are one and ten, after ten they are ten and fifty.
  test.each([
    ['after one', 2001, 1, 1, ['nTreasure1Btn', 'nTreasure10Btn']],
    ['after ten', 2001, 10, 1, ['treasure10Btn', 'treasure50Btn']],
    ['for bound gold only ten', 2001, 10, 2, ['treasure10Btn']],
    ['none after a free draw', 2001, 1, 3, []],
    ['none where it does not know the price', 2011, 10, 1, []],
  ])('offers further draws: %s', (_when, activityId, count, costType, expected) => {
    const list = drawnFrom(activityId, count, costType);
    expect(againButtons.filter((button) => list[button].visible)).toEqual(expected);
  });
  test('draws again for what the role has, and closes in any case', () => {
    const list = drawnFrom(2001);
    list.treasure10Btn.emit(Ev_Tap);
    expect([list.closed, server.last('TreasureAwardReq').message]).toMatchObject([true, { activityId: 2001, param1: 1, param2: 10 }]);
    // Too little for fifty draws: no second request goes out, a confirmation opens instead, and
    // the list closes nevertheless.
    RoleMgr.ins().setAttrs([{ ck: AttrType_Gold, cv: 100 }]);
    drawnFrom(2001).treasure50Btn.emit(Ev_Tap);
    expect([asked(), isOpen(Panel.Panel_ConfirmUI), isOpen(Panel.Panel_TreasureGetRewardUI)]).toEqual([1, true, false]);
  });
  test('tells what ten and what fifty more draws cost', () => {
    // Made-up prices, so that the test depends on no table and shows which label takes which cost.
    vi.spyOn(TreasureMgr.ins(), 'getTreasureTenTimesCost').mockReturnValue(90);
    vi.spyOn(TreasureMgr.ins(), 'getTreasureFiftyTimesCost').mockReturnValue(400);
    const list = drawnFrom(2001, 10);
    expect(texts(list.cost10Label, list.cost50Label)).toEqual(['90', '400']);
  });
  test('no vouchers are offered that a draw has used up, also when that is told after the prizes', () => {
    const voucher = TreasureMgr.ins().getGodEquipVoucherId();
    hold(voucher, 10);
    const list = drawnFrom(2007, 10);
    const before = list.cost10Label.text;
    // The vouchers vanish while the list is open, so its label must change without being opened
    // again.
    hold(voucher, 0);
    expect([before, list.cost10Label.text]).toEqual(['*10', String(TreasureMgr.ins().getTreasureTenTimesCost())]);
  });
  test('on the treasure wheel vouchers pay for single draws only', () => {
    const voucher = TreasureMgr.ins().getTreasureVoucherId();
    // Enough vouchers for ten draws, yet the offer of ten must show its price in gold. After a
    // single draw the two labels belong to one and ten draws.
    hold(voucher, 20);
    const list = drawnFrom(2001, 1);
    expect(texts(list.cost10Label, list.cost50Label)).toEqual(['*1', String(TreasureMgr.ins().getTreasureTenTimesCost())]);
  });
  test('the dial of the god equipment has its discount here too, though not for bound gold', () => {
    runActivities(2007, 1111);
    const price = (costType: number): string => {
      const list = drawnFrom(2007, 10, costType);
      list.close();
      return list.cost10Label.text;
    };
    // For gold the discount shows as 378, while bound gold stays at 540.
    expect([1, 2].map(price)).toEqual(['378', '540']);
  });
  // Cost 2 and count 10 are passed in but must fall back to 1, as activity 0 stands for no draw.
  test('a plain list knows nothing of a draw', () => {
    expect(open({ activityId: 0, treasureCostType: 2, treasureCountType: 10, isItem: true })).toMatchObject({
      treasureCostType: 1,
      treasureCountType: 1,
      isItem: false,
    });
  });
});

describe('a finger that goes on tapping', () => {
  const listed = (): TreasureGetRewardUI => UILayerMgr.ins().getUILayer(Panel.Panel_TreasureGetRewardUI) as TreasureGetRewardUI;
  const answerTen = (): void => server.last('TreasureAwardReq').reply({ activityId: 2001, param1: 1, param2: 10, itemList: prizes });
  let hunt: FaxiangTreasureUI;
  beforeEach(() => {
    // Touches go by place on the screen, so the parts need positions and sizes, which the sample
    // skins give them.
    wearSampleSkins();
    runActivities(Activity.Activity_TreasureFaxiangTreasure);
    hunt = openPanel<FaxiangTreasureUI>(Panel.Panel_FaxiangTreasureUI);
    listPrizes(Panel.Panel_TreasureGetRewardUI, { activityId: 2001, treasureCostType: 1, treasureCountType: 10, gainTipsNty: prizes });
    // Lets the list stand for a second, so the first tap of a test meets prizes that count as
    // seen.
    Clock.ins().advance(1000);
  });

  test('draws again only from prizes that the player has seen', () => {
    const place = middle(listed().treasure10Btn);
    touchAt(place);
    answerTen();
    // Taps 250 and 500 ms after the answer: they may neither draw again nor close the list with
    // the new prizes.
    for (let i = 0; i < 2; i++) {
      Clock.ins().advance(250);
      touchAt(place);
    }
    expect([asked(), listed().closed]).toEqual([1, false]);
  });
  test('loses no draw at a calm pace', () => {
    const place = middle(listed().treasure10Btn);
    // The counterpart to the test above: 600 ms after each answer a tap must count, so the
    // protection may not last longer.
    for (let draws = 1; draws <= 4; draws++) {
      touchAt(place);
      expect(asked()).toBe(draws);
      Clock.ins().advance(100);
      answerTen();
      Clock.ins().advance(600);
    }
  });
  test('buys nothing on the board below when it closes the list', () => {
    const place = middle(hunt.tenCostBtn);
    // The first tap lands beside the buttons of the list and closes it; the second meets the board
    // at the same place and must do nothing.
    for (let i = 0; i < 2; i++) touchAt(place);
    expect([listed(), asked()]).toEqual([undefined, 0]);
    touchAt(middle(hunt.oneCostBtn)); // another place is another wish
    expect(asked()).toBe(1);
  });
  test('buys nothing on the board when the list closes by itself just before the tap', () => {
    const place = middle(hunt.tenCostBtn);
    listed().close();
    Clock.ins().advance(1000);
    touchAt(place);
    answerTen();
    Clock.ins().advance(5000);
    // Six seconds in one step exceed the five after which this list closes by itself.
    listed().update(6);
    // Follows the close at once, so it was meant for the list; a second later the same tap draws.
    touchAt(place);
    expect(asked()).toBe(1);
    Clock.ins().advance(1000);
    touchAt(place);
    expect(asked()).toBe(2);
  });
  test('buys nothing with a tap during which the answer to the last one comes', () => {
    const place = middle(hunt.tenCostBtn);
    touchAt(place);
    Clock.ins().advance(1000);
    touchAt(place);
    // The finger goes down on the board and comes up over the list that opened in between. Neither
    // of them may take this as a tap.
    Touches.ins().begin(0, place.x, place.y);
    answerTen();
    Touches.ins().end(0, place.x, place.y);
    expect([asked(), listed().closed]).toEqual([1, false]);
  });
});

// When several run, the order in `xiyouActivities` decides and not that of the start. With none,
// the id is still 1101, but `isOpen` is false.
test.each([
  [[6012, 5039, 1101], 6012],
  [[5039, 1101], 5039],
  [[], 1101],
])('while %j run, the xiyou treasure is %i', (running, activityId) => {
  runActivities(...running);
  expect([XiyouTreasureMgr.ins().getActivityId(), XiyouTreasureMgr.ins().isOpen()]).toEqual([activityId, running.length > 0]);
});

test('recharging earns turns, tier by tier', () => {
  runActivities(Activity.Activity_KaifuTurnTreasure);
  const cfg = TurnTreasureCfg.ins();
  // Turns add up over the tiers: 97 has passed those at 6 and 30 and gives 2, while 98 reaches the
  // next and gives 4.
  expect([5, 6, 97, 98, 1000].map((rmb) => cfg.getAllCount(rmb))).toEqual([0, 1, 2, 4, 7]);
  // Past the last tier the answer stays at 328 and does not become empty.
  expect([5, 6, 328, 1000].map((rmb) => cfg.getNextRmb(rmb))).toEqual([6, 30, 328, 328]);
});

test('a draw for bound gold takes no other', () => {
  const send = vi.fn();
  const pay = (): void => payDraw({ btn: new SceneNode(), count: 1, price: 50, currency: AttrType_GoldBind }, send);
  // The 99 gold would cover the price of 50, but bound gold is one short, so nothing may be sent.
  // The second try has exactly 50 and no gold.
  setMoney(99, 49);
  pay();
  expect(send).not.toHaveBeenCalled();
  setMoney(0, 50);
  pay();
  expect(send).toHaveBeenCalledOnce();
});
