/*
 * Plays the talisman pages against a fake server: each test opens a panel, taps, and then pushes,
 * replies or refuses by hand. This makes the order of messages part of what is tested.
 * `beforeEach` builds the same scene and bag for every test, so the ids and counts below all rest
 * on that sample.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playFuzhou, wearFuzhou } from '../../../../sample/fuzhou/panels';
import { sent, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { BagType_Fuzhou } from '../../../common/item/itemTypes';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_ItemTap } from '../../../platform/events';
import type { List } from '../../../platform/ui/controls';
import { XiuchanMgr } from '../xiuchan/XiuchanMgr';
import { FuzhouFenjieItem_IR, type SubXcjnFenjieUI } from './SubXcjnFenjieUI';
import type { SubXcjnJuningUI } from './SubXcjnJuningUI';
import type { SubXcjnQiangzhouUI } from './SubXcjnQiangzhouUI';
import type { SubXcjnZhouyinUI } from './SubXcjnZhouyinUI';
import * as Tabs from './tabs';
import { XiuchanFuzhouBagMgr } from './XiuchanFuzhouBagMgr';
import { XiuchanFuzhouItem04_IR } from './XiuchanFuzhouItem04_IR';
import { FuzhouSelItem_IR, type XiuchanFuzhouSelUI } from './XiuchanFuzhouSelUI';
import type { XiuchanJuningUI } from './XiuchanJuningUI';

/**
 * Opens the hub on one page and takes that page out of the hub by its tab id. The cast trusts the
 * caller to name the class that belongs to the tab.
 */
const openTab = <Page extends AnyPanel>(tabType: number): Page =>
  openPanel<XiuchanJuningUI>(Panel.Panel_XiuchanJuningUI, { tabType })._subLayers.get(tabType) as Page;
const bag = (): XiuchanFuzhouBagMgr => XiuchanFuzhouBagMgr.ins();
/**
 * Pushes one change of the bag. A count of 0 removes the talisman, as the tests of making and of
 * badges rely on.
 */
const change = (id: number, count: number, itemId = 14222): void =>
  server.push('BagItemChangeNty', { bagType: BagType_Fuzhou, id, itemId, quality: 3, count });
/**
 * Pushes new tempering values for the worn talisman 1 of kind 1. Keys count from 1 in the order
 * given, so `temper(950, 110, 15)` sends 950 under key 1, 110 under key 2 and 15 under key 3.
 */
const temper = (...values: number[]): void =>
  server.push('XiuchanFuzhouInfoNty', { lv: 3, infos: [{ type: 1, equipId: 1, attrs: values.map((cv, i) => ({ ck: i + 1, cv })) }] });

beforeEach(() => {
  enterTestScene();
  playFuzhou();
  server.push('RoleInfoNty', { id: 7, lv: 31 });
});

test('a worn talisman can be looked at, but is no longer offered; a new log-in starts with an empty bag', () => {
  expect([bag().getItemId(1), bag().getFuzhouFc(1) > 0]).toEqual([14224, true]);
  expect(
    bag()
      .getUnEquipedItemsByType(1)
      .map(({ id }) => id),
  ).toEqual([3, 4, 5]);
  // Clearing and filling again plays the new log-in. The four counted below are of all kinds,
  // while the list above holds kind 1 only.
  bag().clear();
  wearFuzhou();
  expect(bag().getUnEquipedItems().length).toBe(4);
});

test('only what comes while one is being made is listed as made', () => {
  const page = openTab<SubXcjnJuningUI>(Tabs.Tab_Juning);
  const made = (): number[] => rowsOf(page.itemScroller, XiuchanFuzhouItem04_IR).map(({ data }) => data.item.id);
  // Three arrivals mark the borders: 20 comes before the tap, 21 between tap and reply, 22 after
  // the reply. Only 21 may be listed.
  change(20, 1);
  tap(page.makeBtn);
  change(21, 1);
  server.last('XiuchanFuzhouReq').reply();
  change(22, 1);
  expect(made()).toEqual([21]);
  change(21, 0);
  // Lets the waiting work run before the rows are read again; the removed talisman must then be
  // gone from the list and from the bag.
  Clock.ins().flush();
  expect([made(), bag().getItemById(21)]).toEqual([[], undefined]);
});

test('tempering shows what rose, and goes on by itself until it is refused or its page is hidden', () => {
  const page = openTab<SubXcjnQiangzhouUI>(Tabs.Tab_Qiangzhou);
  const changes = (): string[] => page.attrCompList.slice(0, 3).map((cell) => cell.attrValAddLabel.text);
  tap(page.upgradeBtn);
  // The new values are pushed before the reply, so they are in place when the page handles it. The
  // first attribute stood at 900, hence the `+50`.
  temper(950, 110, 15);
  server.last('XiuchanFuzhouReq').reply();
  expect(changes()).toEqual(['+50', '', '+0']);

  tap(page.autoUpgradeBtn);
  server.last('XiuchanFuzhouReq').reply();
  // One update after a good reply sends the next request by itself. That makes three: the single
  // tempering, the tap on the automatic one and this repeat.
  page.update(1);
  expect([sent('XiuchanFuzhouReq'), page.cancelUpgradeBtn.visible]).toEqual([3, true]);
  server.last('XiuchanFuzhouReq').refuse();
  expect(page.cancelUpgradeBtn.visible).toBe(false);
  tap(page.autoUpgradeBtn);
  // Hiding the page while the fourth request is still open must end the run: its reply and one
  // more update leave the count at four.
  page.onSubTabOut();
  server.last('XiuchanFuzhouReq').reply();
  page.update(1);
  expect(sent('XiuchanFuzhouReq')).toBe(4);
});

test('a kind of which nothing is worn can not be chosen; one at its top is not tempered', () => {
  const page = openTab<SubXcjnQiangzhouUI>(Tabs.Tab_Qiangzhou);
  const choose = (index: number): void => (page.fuzhouScroller.viewport as List).emit(Ev_ItemTap, index);
  // Stands in for a tap on a row of the list; the index counts from 0.
  choose(2);
  // The refused choice leaves the first kind on show, so its own value of 900 is still there.
  expect([tips.at(-1), page.attrCompList[0].attrLabel.text]).toEqual(['佩戴该类符咒后可淬炼', '生命+900']);
  choose(1);
  tap(page.upgradeBtn);
  // The limit is found before anything is sent: no request goes out, and the cost is hidden as
  // well.
  expect([tips.at(-1), sent('XiuchanFuzhouReq'), page.costGrp?.visible]).toEqual(['淬炼属性已达上限', 0, false]);
});

test('a seal fills bead by bead and names the energy that is missing', () => {
  const page = openTab<SubXcjnZhouyinUI>(Tabs.Tab_Zhouyin);
  const lit = page.beadImgList.filter(({ source }) => source === '357zhouyin_zhuzi02').length;
  expect(lit).toBe(2);
  // With this energy pushed the price can not be paid. The tap must end in a tip, with no request
  // sent.
  server.push('XiuchanLingnengNty', { infos: [{ id: 1, count: 100 }] });
  tap(page.upgradeBtn);
  expect([tips.at(-1), sent('XiuchanFuzhouReq')]).toEqual(['水灵不足', 0]);
});

test('the strongest talisman is offered first, and put on once', () => {
  const panel = openPanel<XiuchanFuzhouSelUI>(Panel.Panel_XiuchanFuzhouSelUI, { selIndex: 1 });
  const rows = rowsOf(panel.itemScroller, FuzhouSelItem_IR);
  // The order is by strength and not by id. Only 3 is stronger than the worn one, so only it has a
  // dot.
  expect(rows.map(({ data, dotImg }) => [data.item.id, dotImg.visible])).toEqual([
    [3, true],
    [5, false],
    [4, false],
  ]);
  // The second tap comes before any reply, and it must not send a second request.
  tap(rows[0]!.equipBtn);
  tap(rows[0]!.equipBtn);
  expect([sent('XiuchanFuzhouReq'), server.last('XiuchanFuzhouReq').message]).toMatchObject([1, { id: 1, type: 1, equipId: 3 }]);
});

test('what is locked is not taken apart until it is unlocked', () => {
  const page = openTab<SubXcjnFenjieUI>(Tabs.Tab_Fenjie);
  const row = (id: number): FuzhouFenjieItem_IR => rowsOf(page.itemScroller, FuzhouFenjieItem_IR).find(({ data }) => data.item.id === id)!;
  tap(page.selAllBtn);
  tap(page.fenjieBtn);
  expect(server.last('XiuchanFuzhouReq').message.ids).toEqual([4, 6]); // 5 is locked, 3 is too good
  tap(row(5).blockImg);
  // Type 2 asks for unlocking. The row may change only after the reply below, which also makes the
  // talisman selectable.
  expect(server.last('XiuchanFuzhouUnlockReq').message).toMatchObject({ type: 2, id: 5 });
  server.last('XiuchanFuzhouUnlockReq').reply();
  expect([row(5).selBtn.enabled, row(5).blockImg.source]).toEqual([true, '15weisuoding']);
});

test('badges: something better to wear, to temper, to seal, to take apart', () => {
  DotMgr.ins().initDotTree();
  // Reads one sort of badge for kinds 1 to 3, so each list below has one place per kind.
  const lit = (kind: number): boolean[] => [1, 2, 3].map((type) => DotMgr.ins().isDotActive(DotUtil.genXiuchanDotType(kind, type)));
  const spare = 1461;
  expect([lit(Tabs.Dot_Equip), lit(Tabs.Dot_Qiangzhou), lit(Tabs.Dot_Zhouyin), DotMgr.ins().isDotActive(spare)]).toEqual([
    [true, false, true],
    [true, false, false],
    [true, false, false],
    true,
  ]);
  // Takes away every unworn talisman. What is worn stays, but nothing better is left to put on and
  // nothing to take apart.
  for (const { id } of bag().getUnEquipedItems()) change(id, 0);
  expect([lit(Tabs.Dot_Equip), DotMgr.ins().isDotActive(spare)]).toEqual([[false, false, false], false]);
  XiuchanMgr.ins().clear();
  // Empty data after a clear means that nothing is worn, and `canTemper` asks for a worn talisman
  // first.
  server.push('XiuchanFuzhouInfoNty', {});
  expect(lit(Tabs.Dot_Qiangzhou)).toEqual([false, false, false]);
});
