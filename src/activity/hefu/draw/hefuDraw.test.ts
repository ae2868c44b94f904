/*
 * Tests the spending wheel and the refining pot from the player's side: the tests push server
 * messages, tap real pages and look at the requests, tips and badges that follow. Before each test
 * the scene is entered anew and both activities are set running. Requests stay unanswered until a
 * test replies or refuses, which makes it possible to check what happens in between.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables, tips } from '../../../../testing/client';
import { question, setMoney, tap, texts } from '../../../../testing/overlays';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { getAttrTypeImg } from '../../../common/item/uiPrice';
import * as Dots from '../../../dot/rules/hefuDraw';
import * as Activity from '../../../ids/activities';
import { AttrType_GoldBind } from '../../../ids/attrTypes';
import { DotEvent_BagItemChange } from '../../../ids/dotEvents';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import type { TreasureGetRewardUI } from '../../base/draw/TreasureGetRewardUI';
import type { HefuActivityUI } from '../HefuActivityUI';
import { Tab_HefuConsumeTreasure, Tab_HefuLianyao } from '../hefuTabs';
import { HefuConsumeTreasureCfg } from './HefuConsumeTreasureCfg';
import type { HefuLianyaoMyRewardUI } from './HefuLianyaoMyRewardUI';
import { HefuLianyaoMgr } from './HefuLianyaoMgr';
import type { SubHefuConsumeTreasureUI } from './SubHefuConsumeTreasureUI';
import type { SubHefuLianyaoUI } from './SubHefuLianyaoUI';

const TICKET = 21801;
const { Activity_HefuConsumeTreasure, Activity_HefuLianyao, Activity_WonderfulHefuLianyao } = Activity;

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  runActivities(Activity_HefuConsumeTreasure, Activity_HefuLianyao);
});
/**
 * Opens the hub on the given tab and returns the page behind it. The cast is unchecked, so the
 * type named by the caller has to fit the tab.
 */
function openPage<Page>(tabType: number): Page {
  return openPanel<HefuActivityUI>(Panel.Panel_HefuActivityUI, { tabType })._subLayers.get(tabType) as Page;
}
/**
 * The bodies of all requests of one name, in the order of sending. An empty list proves that
 * nothing was sent.
 */
const asked = (name: string): unknown[] => server.sent.filter((one) => one.name === name).map(({ message }) => message);

describe('the wheel for those who spend gold', () => {
  test.each([
    [0, 500],
    [499, 500],
    [500, 1000],
    [9_999, 10_000],
    [12_000, 10_000], // all draws are earned
  ])('with %i spent leads to %i', (spent, next) => {
    // Reaching a threshold exactly already leads to the next one: 499 still aims at 500, but 500
    // aims at 1000.
    expect(HefuConsumeTreasureCfg.ins().getNextGold(Activity_HefuConsumeTreasure, spent)).toBe(next);
  });
  test.each([
    [9, 1],
    [10, 10],
  ])('with %i draws in hand turns %i times', (count, draws) => {
    server.push('HefuConsumeTreasumeNty', { count, gold: 5000 });
    tap(openPage<SubHefuConsumeTreasureUI>(Tab_HefuConsumeTreasure).treasureBtn);
    // Time is moved on so that a request sent with a delay would be seen as well.
    Clock.ins().advance(3000);
    expect(asked('TreasureAwardReq')).toMatchObject([{ activityId: Activity_HefuConsumeTreasure, param1: 3, param2: draws }]);
  });
  test.each([
    [400, '寻宝机会不足，消费元宝可获得'],
    [10_000, '已获得全部寻宝机会'],
  ])('without draws says why, with %i spent', (gold, why) => {
    server.push('HefuConsumeTreasumeNty', { count: 0, gold });
    tap(openPage<SubHefuConsumeTreasureUI>(Tab_HefuConsumeTreasure).treasureBtn);
    Clock.ins().advance(3000);
    // Both halves matter: the right tip was shown, and even after the wait no draw was requested.
    expect([tips, asked('TreasureAwardReq')]).toEqual([[why], []]);
  });
});

describe('the refining pot', () => {
  const own = { count: 5, schedule: 30, resetCnt: 1 };
  const openPot = (): SubHefuLianyaoUI => openPage(Tab_HefuLianyao);
  const tickets = (count: number): void => server.push('BagInfoNty', { items: [{ id: 1, itemId: TICKET, count }] });

  test('takes tickets when they suffice, else gold; one draw at a time', () => {
    // Nine tickets cover the draws of 1 and of 9, whose prices show as tickets, but not the
    // largest draw, which shows its price of 4300 instead.
    tickets(9);
    const pot = openPot();
    const [, nine, many] = pot.drawBtnList;
    expect(texts(pot.costLabelList[0], pot.costLabelList[1], pot.costLabelList[2])).toEqual(['*1', '*9', '4300']);
    setMoney(0);
    tap(many);
    // With no money the large draw opens a question and sends nothing, so it does not block the
    // next draw.
    expect([asked('TreasureAwardReq'), UILayerMgr.ins().hasUILayer(Panel.Panel_ConfirmUI)]).toEqual([[], true]);
    tap(nine);
    tap(nine);
    // Two taps, one request: the second came while the first was unanswered. After the refusal
    // below, the button works again, which shows that a failed draw does not leave the page
    // locked.
    expect(asked('TreasureAwardReq')).toMatchObject([{ activityId: Activity_HefuLianyao, param1: 1, param2: 9 }]);
    server.last('TreasureAwardReq').refuse();
    tap(nine);
    expect(asked('TreasureAwardReq')).toHaveLength(2);
  });
  test('sells its next draws for the money that pays for the first', () => {
    // Only the draw of nine has a cost here, in bound gold. The 420 set on the next line are
    // exactly its price, and there is no other money to pay with.
    tables({ hefu_lianyao_cost: { 1: {}, 9: { cost: [AttrType_GoldBind, 420] }, 99: {} } });
    setMoney(0, 420);
    const data = { activityId: Activity_HefuLianyao, treasureCostType: 1, treasureCountType: 9 };
    const list = openPanel<TreasureGetRewardUI>(Panel.Panel_TreasureGetRewardUI, data);
    // The result panel was opened for a draw of nine, so its picture must show the currency of
    // that row and not a default one.
    expect(list.cost10Img.source).toBe(getAttrTypeImg(AttrType_GoldBind));
    tap(list.lianyao9Btn);
    expect(asked('TreasureAwardReq')).toMatchObject([{ param2: 9 }]);
  });
  test('gives what the refining value has reached, once, and shows the others', () => {
    server.push('LianYaoHuPersonalNty', own);
    const pot = openPot();
    const [, reached, later] = pot.targetCompList;
    tap(reached);
    tap(reached);
    // The value of 30 reaches the second goal but not the third. The second tap on the same cell
    // falls into the wait for an answer and adds no request.
    expect(asked('LianYaoHuLotteryGetReq')).toMatchObject([{ type: 1, cfgId: 2 }]);
    // The server lists the collected goals by id; that list turns the dot off and the mark for
    // collected on.
    server.push('LianYaoHuPersonalNty', { ...own, goalReward: [2] });
    expect([reached.gotImg!.visible, reached.dotImg.visible]).toEqual([true, false]);
    tap(later);
    // The count is still 1: a goal out of reach opens the preview and requests nothing.
    expect([asked('LianYaoHuLotteryGetReq').length, UILayerMgr.ins().hasUILayer(Panel.Panel_FireworksGiftPreViewUI)]).toEqual([1, true]);
  });
  test('is set back once, after a question while rewards are left', () => {
    // Nothing has been pushed yet, so no resets are left and the first tip appears. The next push
    // grants one reset with a value of 0, which brings the second tip.
    const pot = openPot();
    tap(pot.resetBtn);
    server.push('LianYaoHuPersonalNty', { ...own, schedule: 0 });
    tap(pot.resetBtn);
    expect(tips).toEqual(['重置次数不足', '炼妖值为0，无需重置']);
    server.push('LianYaoHuPersonalNty', own);
    tap(pot.resetBtn);
    // A reset and a value are there now, but goals are uncollected, so the tap has only raised the
    // question.
    expect(asked('LianYaoHuLotteryResetReq')).toEqual([]);
    tap(question().confirmBtn);
    // With all eight goals collected the tap skips the question, yet the count stays at 1 because
    // the confirmed request still waits for its reply.
    server.push('LianYaoHuPersonalNty', { ...own, goalReward: [1, 2, 3, 4, 5, 6, 7, 8] });
    tap(pot.resetBtn);
    expect(asked('LianYaoHuLotteryResetReq')).toHaveLength(1);
    server.last('LianYaoHuLotteryResetReq').reply();
    expect(tips.at(-1)).toBe('重置成功');
  });
  test('shows each log where it belongs, whichever answer comes first', () => {
    const pot = openPot();
    const [common, rare] = server.sent.filter(({ name }) => name === 'ActivityTreasureInfoReq');
    // The rare log is requested under a number of its own, and that tells the two requests apart.
    expect([common, rare].map((one) => one!.message.activityId)).toEqual([7021, 702100]);
    // The answers come in reverse order on purpose: an answer must go to the list that asked for
    // it, not to the one that is next in line.
    rare!.reply({ record: [{ name: '青衣', itemId: 3106, count: 1 }] });
    common!.reply({ record: [{ name: '云起', itemId: 1001, count: 1 }] });
    const names = [pot.logScroller, pot.rareLogScroller].map(
      ({ viewport }) => (viewport as never as { dp: { source: { name: string }[] } }).dp.source[0]!.name,
    );
    expect(names).toEqual(['云起', '青衣']);
  });
  test('keeps its prizes until they are collected', () => {
    const bag = openPanel<HefuLianyaoMyRewardUI>(Panel.Panel_HefuLianyaoMyRewardUI);
    expect(bag.getBtn.enabled).toBe(false);
    server.push('LianYaoHuPersonalNty', { ...own, bag: [{ ck: 1001, cv: 5 }] });
    expect(bag.getBtn.enabled).toBe(true);
    tap(bag.getBtn);
    // Type 2 is the bag, and the id 1 takes all of its prizes at once, not the prize with that
    // number.
    expect(asked('LianYaoHuLotteryGetReq')).toMatchObject([{ type: 2, cfgId: 1 }]);
  });
  // Each row holds a badge, a state just short of the reward and one that earns it, such as 99 and
  // 100 draws. In the last row goal 1 is already collected, so that only the step from 29 to 30
  // can light the badge.
  test.each([
    [Dots.Dot_hefuActivityUI_hefuLianyaoFinalRewardUI_draw, { count: 99 }, { count: 100 }],
    [Dots.Dot_hefuActivityUI_hefuLianyaoMyRewardUI_draw, {}, { bag: [{ ck: 1001, cv: 1 }] }],
    [Dots.Dot_hefuActivityUI_subHefuLianyaoUI_targetReward_draw, { schedule: 29, goalReward: [1] }, { schedule: 30, goalReward: [1] }],
  ])('calls the player for a reward: %#', (Badge, before, after) => {
    const badge = new Badge(1, Activity_HefuLianyao);
    const lit = (own: object): boolean => {
      server.push('LianYaoHuPersonalNty', own);
      return badge.checkActive();
    };
    expect([lit(before), lit(after)]).toEqual([false, true]);
    // No activity runs any more, and although the pushed state still holds a reward, the badge
    // must go out.
    runActivities();
    expect(badge.checkActive()).toBe(false);
  });
  test('calls the player for a single ticket', () => {
    const badge = new Dots.Dot_hefuActivityUI_subHefuLianyaoUI_lianyao(1, Activity_HefuLianyao);
    expect(badge.checkActive()).toBe(false);
    tickets(1);
    // The badge listens for changes of the ticket and not of other items such as 1001, so an
    // unrelated change in the bag does not wake it.
    expect([badge.checkActive(), badge.hasEventReg(DotEvent_BagItemChange, TICKET), badge.hasEventReg(DotEvent_BagItemChange, 1001)]).toEqual([
      true,
      true,
      false,
    ]);
  });
  test('is open in each of its hubs', () => {
    // The call replaces the running activities, so here the pot is open through the wonderful hub
    // alone; the empty call below closes it.
    runActivities(Activity_WonderfulHefuLianyao);
    expect(HefuLianyaoMgr.ins().checkLianyaoOpen()).toBe(true);
    runActivities();
    expect(HefuLianyaoMgr.ins().checkLianyaoOpen()).toBe(false);
  });
});
