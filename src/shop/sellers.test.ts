import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../testing/activities';
import { enterTestScene, openPanel } from '../../testing/client';
import { hubTabs } from '../../testing/hubTabs';
import { question, setMoney, tap } from '../../testing/overlays';
import { samples } from '../../testing/samples';
import { server } from '../../testing/server';
import { wearSampleSkins } from '../../testing/skins';
import { holdSteady } from '../../testing/sweeps/steady';
import { controls, touch } from '../../testing/sweeps/taps';
import * as payRecords from '../app/payRecords';
import type { AnyPanel } from '../app/PanelUILayer';
import { UILayerMgr } from '../app/UILayerMgr';
import { PlatformUtil } from '../boot/PlatformUtil';
import { IntfcProxy } from '../engine/IntfcProxy';
import * as Act from '../ids/activities';
import { AttrType_Gold, AttrType_GoldBind } from '../ids/attrTypes';
import * as Panel from '../ids/panels';
import { Shop_Gold } from '../ids/shops';
import { Clock } from '../platform/Clock';
import { outside } from '../platform/outside';
import type { SceneNode } from '../platform/SceneNode';
import { DOUBLE_TAP } from '../platform/Touches';
import { Group } from '../platform/ui/controls';
import { withProps } from '../platform/withProps';
import { buyAll } from './base/buyAll';
import { ShopMgr } from './base/ShopMgr';
import type { ConfirmFiveRechargeUI } from './recharge/ConfirmFiveRechargeUI';
import { RechargeMgr } from './recharge/RechargeMgr';

beforeEach(() => {
  holdSteady();
  enterTestScene();
  wearSampleSkins();
  outside.page.SERVER_CNF = { SDK: 'h5' };
  withProps(outside.page.gaproxy, payRecords);
});

/** The button whose name ends so, on the panel or the first tab that has it. */
function find(panel: AnyPanel, button: string): SceneNode {
  const search = (): SceneNode | undefined => [...controls(panel)].find(([name]) => name.endsWith(button))?.[1];
  const here = search();
  if (here) return here;
  for (const _tab of hubTabs(panel)) {
    Clock.ins().step(20);
    const there = search();
    if (there) return there;
  }
  throw new Error(`no ${button}`);
}
const tellPacks = (...gift: number[]): void => server.push('HolidayGiftNty', { infos: [{ activityId: Act.Activity_HefuGift, gift }] });
function open(panelId: number, button: string): SceneNode {
  const { prepare, data } = samples[panelId] ?? {};
  prepare?.();
  if (panelId === Panel.Panel_HefuGiftUI) tellPacks(1); // gold pays for the first
  const panel = openPanel(panelId, data);
  Clock.ins().step(20);
  return find(panel, button);
}
const five = (): ConfirmFiveRechargeUI | undefined =>
  UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmFiveRechargeUI) as ConfirmFiveRechargeUI | undefined;
/** A tap some seconds after the last one, and yes to what it asks. Returns the products that are ordered. */
function buy(button: SceneNode): number[] {
  const before = server.sent.length;
  vi.setSystemTime(Date.now() + 6000);
  touch(button);
  agree();
  return ordersSince(before);
}
function agree(): void {
  const yes = five()?.continueBtn ?? question()?.confirmBtn;
  if (yes) tap(yes);
}
const ordersSince = (before: number): number[] =>
  server.sent.slice(before).flatMap(({ name, message }) => (name === 'GenPayOrderIdReq' ? [message.productId] : []));
/** The player leaves the channel's page without paying. */
function cancel(): void {
  server.last('GenPayOrderIdReq').reply({ orderId: 'o1' });
  PlatformUtil.SDKPayCallback_H5({ code: 2 });
  Clock.ins().advance(DOUBLE_TAP);
}

test.each([
  [Panel.Panel_SkinRenewUI, 'renewBtn', 10000],
  [Panel.Panel_FlyDiscountGiftUI, 'purchaseBtn', 15011],
  [Panel.Panel_FiveTimesRechargeUI, 'FiveTimesRechargeItem_IR[0]', 2],
  [Panel.Panel_FirstRechargeLoginGiftUI, 'buyBtn', 14702],
  [Panel.Panel_FuliUI, 'SubFuliLifeLongCardUI.buyBtn', 1004],
  [Panel.Panel_FuliUI, 'SubFuliMoonCardUI.renewBtn', 1002],
  [Panel.Panel_RechargeDirectlyUI, 'rechargeBtn2', 15033],
  [Panel.Panel_DailyBuyUI, 'SubDailyBuyUI.buyBtn', 15037],
  [Panel.Panel_OneYuanGiftUI, 'buyBtn[0]', 15028],
  [Panel.Panel_HefuGiftUI, 'purchaseBtn', 21600],
  [Panel.Panel_MinggeDiscountShopUI, 'buyBtn[2]', 20901],
  [Panel.Panel_MagicLimitTimeUnlockUI, 'unlockBtn', 8],
  [Panel.Panel_FestivalActivityUI, 'FestivalThreeTimesRechargeItem_IR.recharge[0]', 2],
  [Panel.Panel_WonderfulActivityUI, 'SubLuckyGiftUI.buyBtn', 23201],
  [Panel.Panel_GrowUpUI, 'SubGrowUpUI.buyBtn', 1030],
  [Panel.Panel_RebateGiftUI, 'drawBtn[0]', 25812],
])('panel %i, %s: two taps order product %i once, and a cancelled payment can be made after all', (panelId, button, product) => {
  vi.spyOn(RechargeMgr.ins(), 'hasFirstBonus').mockReturnValue(false); // gold alone would be sold at once again
  const seller = open(panelId, button);
  expect([buy(seller), buy(seller)]).toEqual([[product], []]);
  cancel();
  expect(buy(seller)).toEqual([product]);
});

test.each([
  [Panel.Panel_FlyDiscountGiftUI, 'purchaseBtn'],
  [Panel.Panel_DailyBuyUI, 'SubDailyBuyUI.buyBtn'],
  [Panel.Panel_OneYuanGiftUI, 'buyBtn[0]'],
  [Panel.Panel_HefuGiftUI, 'purchaseBtn'],
  [Panel.Panel_MinggeDiscountShopUI, 'buyBtn[2]'],
  [Panel.Panel_MagicLimitTimeUnlockUI, 'unlockBtn'],
  [Panel.Panel_FestivalActivityUI, 'FestivalThreeTimesRechargeItem_IR.recharge[0]'],
  [Panel.Panel_WonderfulActivityUI, 'SubLuckyGiftUI.buyBtn'],
  [Panel.Panel_GrowUpUI, 'SubGrowUpUI.buyBtn'],
  [Panel.Panel_RebateGiftUI, 'drawBtn[0]'],
])('panel %i, %s: nothing is sold, and no question stands, once the activity has ended', (panelId, button) => {
  const seller = open(panelId, button);
  touch(seller);
  if (ordersSince(0).length) cancel();
  const before = server.sent.length;
  runActivities();
  agree();
  expect([buy(seller), ordersSince(before), question()]).toEqual([[], [], undefined]);
});

const tellBought = (activityId: number) => (gift: number[]) => server.push('ActivityGiftNty', { activityId, gift });
test.each([
  [Panel.Panel_MinggeDiscountShopUI, 'buyBtn[0]', tellBought(Act.Activity_KaifuMinggeDiscountShop), [20901, 20902]],
  [Panel.Panel_WonderfulActivityUI, 'SubLuckyGiftUI.buyBtn', tellBought(Act.Activity_WonderfulLuckyGift), [23201, 23202]],
  [Panel.Panel_QiGuoTreeGiftUI, 'drawBtn[0]', (gifts: number[]) => server.push('QiGuoTreeGiftNty', { gifts }), [25821, 25822]],
])('panel %i, %s: who taps on while a pack is paid does not order the one that takes its place', (panelId, button, tell, [first, second]) => {
  const row = { price: 30, reward: [[1001, 1]], limit_count: 1, order: 1 };
  IntfcProxy.getCnfMgr().registerTables({ kaifu_mingge_shop2: { 1: { ...row, recharge_id: first }, 2: { ...row, recharge_id: second } } });
  const { prepare, data } = samples[panelId]!;
  prepare!();
  tell([]);
  const panel = openPanel(panelId, data);
  Clock.ins().step(20);
  const seller = find(panel, button);
  expect(buy(seller)).toEqual([first]);
  server.last('GenPayOrderIdReq').reply({ orderId: 'o1' });
  PlatformUtil.SDKPayCallback_H5({ code: 0 });
  tell([1]);
  expect(buy(seller)).toEqual([]);
  Clock.ins().advance(1000);
  expect(buy(seller)).toEqual([second]);
});

/** Payments in another window, or on another device. */
const usedUp: Record<string, () => void> = {
  unlocked: () => server.push('GenerateTotalRechargeNty', { actId: Act.Activity_KaifuMagicLimitTimeUnlock, rmb: 1588, specialMark: true }),
  'first recharge': () => server.push('RechargeRmbNty', { rechargeInfo: { fiveTimes: true } }),
  'three times': () => server.push('KaixueRechargeNty', { rechargeId: 2 }),
  packs: () => tellPacks(1, 2, 3),
};
test.each([
  [Panel.Panel_MagicLimitTimeUnlockUI, 'unlockBtn', 'unlocked'],
  [Panel.Panel_FiveTimesRechargeUI, 'FiveTimesRechargeItem_IR[0]', 'first recharge'],
  [Panel.Panel_FestivalActivityUI, 'FestivalThreeTimesRechargeItem_IR.recharge[0]', 'three times'],
  [Panel.Panel_HefuGiftUI, 'purchaseBtn', 'packs'],
])('panel %i, %s: the question takes no money once the offer is used up (%s), or its panel has closed', (panelId, button, end) => {
  for (const change of [() => UILayerMgr.ins().releaseUILayerById(panelId), usedUp[end]]) {
    const seller = open(panelId, button);
    Clock.ins().advance(DOUBLE_TAP);
    touch(seller);
    const box = five() ?? question();
    expect(box.closed).toBe(false);
    change();
    agree();
    expect([box.closed, ordersSince(0)]).toEqual([true, []]);
    UILayerMgr.ins().releaseAllUILayers();
  }
});

test.each([
  [Panel.Panel_AdventureUI, 'SubTSLXUI.resetBtn'],
  [Panel.Panel_AdventureUI, 'SubExpeditionUI.resetBtn'],
  [Panel.Panel_AdventureUI, 'JZWDTowerItem_IR.addBtn[1]'],
  [Panel.Panel_FubenUI, 'SubXingjunDazhenUI.addBtn'],
  [Panel.Panel_BossUI, 'SubQuanMinBossUI.buyBtn'],
  [Panel.Panel_JindiBossUI, 'buyBtn'],
  [Panel.Panel_ArenaUI, 'SubArenaUI.addBtn'],
  [Panel.Panel_ArenaUI, 'SubFlyUpFightUI.addBtn'],
  [Panel.Panel_ArenaUI, 'SubKFBZUI.addBtn'],
  [Panel.Panel_ArenaUI, 'SubXianmoUI.addBtn'],
  [Panel.Panel_YabiaoUI, 'quickLabel'],
  [Panel.Panel_KuafuMarryUI, 'SubKuafuMarryQueqiaoUI.goldGrp'],
  [Panel.Panel_GuildConvertUI, 'refreshBtn'],
])('panel %i, %s: gold goes once before the answer, and none after the panel has closed', (panelId, button) => {
  const seller = open(panelId, button);
  setMoney(9999, 9999);
  const sent = (answer: () => void): number => {
    const before = server.sent.length;
    touch(seller);
    expect(question()?.closed).toBe(false);
    answer();
    return server.sent.length - before;
  };
  expect([sent(agree), sent(agree)]).toEqual([1, 0]);
  const leave = (): void => {
    UILayerMgr.ins().releaseUILayerById(panelId);
    agree();
  };
  expect([sent(leave), question()]).toEqual([0, undefined]);
});

test('all that a shop has left is bought at the prices that the player has read, in each currency', () => {
  const shopId = Shop_Gold;
  vi.spyOn(ShopMgr.getMgr(shopId), 'getLave').mockReturnValue(2);
  const prices: Record<number, number> = { 1: 18, 2: 500, 3: 80 };
  const cfg = { getPrice: (id: number) => prices[id], getAttrType: (id: number) => (id === 3 ? AttrType_GoldBind : AttrType_Gold) };
  const bought: number[] = [];
  let ids = [1];
  const ask = (): void => buyAll(new Group(), { cfg, goods: () => ids.map((id) => ({ id, shopId })), buy: ({ id }) => bought.push(id) });
  ask();
  expect(question().msgLabel.text).toBe('花费36元宝买下全部商品？');
  setMoney(2000, 100);
  ids = [2, 3]; // the goods are renewed
  agree();
  expect([question().msgLabel.text, bought]).toEqual(['花费1000元宝、160绑定元宝买下全部商品？', []]);
  question().update(1);
  agree();
  expect(bought).toEqual([]); // too little bound gold
  setMoney(2000, 160);
  ask();
  agree();
  expect(bought).toEqual([2, 3]);
});
