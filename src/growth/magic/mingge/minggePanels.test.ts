/*
 * Drives the mingge panels as a player would: it taps their buttons and compares the requests
 * sent, the tips and what the panels then show. The tests play the server's part themselves: they
 * push changes of the bag and answer a request with reply or refuse at a chosen moment. An open
 * request and the short pause after a reply both hold back further taps, so some tests count what
 * was sent and move the Clock on before tapping again.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { minggeRecord, playMingge } from '../../../../sample/mingge/panels';
import { hold, sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import type { ConfirmUI } from '../../../common/tip/ConfirmUI';
import { AttrType_Coin } from '../../../ids/attrTypes';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import type { MinggeAwakeUI } from './MinggeAwakeUI';
import type { MinggeCell } from './MinggeCell';
import type { MinggeComposeSelUI } from './MinggeComposeSelUI';
import { MinggeComposeSelItem_IR } from './MinggeComposeSelUI';
import type { MinggeComposeUI } from './MinggeComposeUI';
import { MinggeEquipItem_IR } from './MinggeEquipItem_IR';
import type { MinggeEquipUI } from './MinggeEquipUI';
import { MinggeFenjieSelItem_IR } from './MinggeFenjieSelItem_IR';
import type { MinggeFenjieSelUI } from './MinggeFenjieSelUI';
import { MinggeMgr } from './MinggeMgr';
import type { MinggeTipUI } from './MinggeTipUI';
import { type MinggeUI, Tab_Mingge, Tab_Niming } from './MinggeUI';
import type { SubMinggeUI } from './SubMinggeUI';
import type { SubNimingUI } from './SubNimingUI';

/**
 * The class is taken on the caller's word, with no check at run time; a panel that is not open
 * gives undefined.
 */
const panelOf = <T extends AnyPanel>(id: number): T | undefined => UILayerMgr.ins().getUILayer(id) as T | undefined;
const openTab = <Page extends AnyPanel>(tabType: number): Page =>
  openPanel<MinggeUI>(Panel.Panel_MinggeUI, { tabType })._subLayers.get(tabType) as Page;
/** The skin has more cells than the class names. */
const cellOf = (page: SubMinggeUI, name: string): MinggeCell => (page as unknown as Record<string, MinggeCell>)[name]!;
const coin = (cv: number): void => server.push('RoleAttrChangedNty', { attrs: [{ ck: AttrType_Coin, cv }] });

beforeEach(() => {
  wearSampleSkins();
  enterTestScene();
  playMingge();
});

test('the chosen part keeps its place from set to set and from kind to kind', () => {
  const page = openTab<SubMinggeUI>(Tab_Mingge);
  // Opens the choice through the button and reads what it was given, then closes it so that the
  // next call starts anew.
  const opened = (): object | undefined => {
    tap(page.equipBtn);
    const choice = panelOf<MinggeEquipUI>(Panel.Panel_MinggeEquipUI);
    choice?.close();
    return choice?.data;
  };
  // Part 1 is chosen at first, and the second set turns it into 1 + 6 = 7.
  tap(page.goldenBtn);
  tap(page.goldToggleBtn2);
  expect(opened()).toEqual({ partType: 7, minggeType: 2 });
  // Another part than the chosen one, so this tap chooses 12 and opens nothing.
  tap(cellOf(page, 'goldenComp12').iconImg);
  expect(opened()).toEqual({ partType: 12, minggeType: 2 });
  tap(page.goldToggleBtn1);
  expect([opened(), page.goldToggleBtn1.visible, page.goldToggleBtn2.visible]).toEqual([{ partType: 6, minggeType: 2 }, false, true]);
  // In the second set 6 becomes 12 again, and the ordinary kind, which starts at the first set,
  // turns it back into 6.
  tap(page.goldToggleBtn2);
  tap(page.normalBtn);
  expect(opened()).toEqual({ partType: 6, minggeType: 1 });
});

test('a second set that is not open yet can not be shown', () => {
  server.push('MinggeEquipNty', { isSecondGoldenOpen: false });
  const page = openTab<SubMinggeUI>(Tab_Mingge);
  tap(page.goldenBtn);
  tap(page.goldToggleBtn2);
  // The second toggle is still visible, which means that the first set is still shown.
  expect([tips, page.goldToggleBtn2.visible]).toEqual([['第一组金色命格全部佩戴后开启'], true]);
});

test('a mingge is raised with fragments; without them nothing is sent, and at the top the server decides', () => {
  const page = openTab<SubMinggeUI>(Tab_Mingge);
  tap(page.upgradeBtn);
  expect(server.last('UpgradeMinggeReq').message).toMatchObject({ id: 1, quality: 5 });
  server.last('UpgradeMinggeReq').reply();
  // One short of the price of 90. The label follows the change of the bag at once, and the tap
  // below leaves the count of requests at 1.
  hold(14050, 89);
  expect(page.upgradeCostLabel.text).toBe('89/90');
  tap(page.upgradeBtn);
  expect(sent('UpgradeMinggeReq')).toBe(1);
  // At level 10 there is no next level to show, and the 89 fragments do not stop the request
  // below.
  server.push('MinggeBagNty', { mingges: [minggeRecord([1, 14011, 5, 10])] });
  expect([page.nextAttrGrp.visible, page.upgradeCostLabel.visible]).toEqual([false, false]);
  tap(page.upgradeBtn);
  expect(sent('UpgradeMinggeReq')).toBe(2);
});

test('the first tap on a worn mingge chooses it, the second one offers others', () => {
  const page = openTab<SubMinggeUI>(Tab_Mingge);
  const second = cellOf(page, 'minggeComp2');
  tap(second.iconImg);
  expect(panelOf(Panel.Panel_MinggeEquipUI)).toBeUndefined();
  tap(second.iconImg);
  const choice = panelOf<MinggeEquipUI>(Panel.Panel_MinggeEquipUI)!;
  const rows = rowsOf(choice.itemScroller, MinggeEquipItem_IR);
  expect(rows.map(({ data, dotImg }) => [data.item.id, dotImg?.visible])).toEqual([
    [14, true],
    [16, true],
    [12, false],
  ]);
  tap(rows[0]!.equipBtn!);
  expect(server.last('EquipMinggeReq').message).toMatchObject({ typeAndId: { ck: 2, cv: 14 } });
  server.last('EquipMinggeReq').reply();
  expect(panelOf(Panel.Panel_MinggeEquipUI)).toBeUndefined();
});

test('the weakest are offered first for taking apart, each once', () => {
  const panel = openPanel<MinggeFenjieSelUI>(Panel.Panel_MinggeFenjieSelUI);
  // Read anew each time, because the list changes and a row kept from before could show another
  // mingge.
  const rows = (): MinggeFenjieSelItem_IR[] => rowsOf(panel.itemScroller, MinggeFenjieSelItem_IR);
  expect(rows().map(({ data }) => data.id)).toEqual([11, 12, 16, 13, 14, 15, 17, 18]);
  tap(rows()[0]!.fenjieBtn);
  // The first request is still unanswered, so this tap is dropped. The refusal below opens the way
  // for another try with the same row.
  tap(rows()[0]!.fenjieBtn);
  expect(sent('DecomposeMinggeReq')).toBe(1);
  server.last('DecomposeMinggeReq').refuse(9);
  tap(rows()[0]!.fenjieBtn);
  server.push('MinggeBagNty', { mingges: [{ id: 11, itemId: 14001, count: 0 }] });
  server.last('DecomposeMinggeReq').reply();
  expect([sent('DecomposeMinggeReq'), rows()[0]!.data.id]).toEqual([2, 12]);
  tap(rows()[0]!.fenjieBtn); // the second of a quick double one
  expect(sent('DecomposeMinggeReq')).toBe(2);
  // Once the pause is over, a tap counts as meant for the new first row, 12.
  Clock.ins().advance(500);
  tap(rows()[0]!.fenjieBtn);
  expect(server.last('DecomposeMinggeReq').message).toMatchObject({ ids: [12] });
});

test('a raised mingge is used for a golden one only if the player says so, and is asked about once', () => {
  const panel = openPanel<MinggeComposeUI>(Panel.Panel_MinggeComposeUI);
  tap(panel.minggeCompList[0].selBtn!);
  const choice = panelOf<MinggeComposeSelUI>(Panel.Panel_MinggeComposeSelUI)!;
  tap(rowsOf(choice.itemScroller, MinggeComposeSelItem_IR)[0]!.equipBtn!);
  // The box is left unticked the first time, so that the question comes up again on making.
  const answer = (ticked = false): void => {
    const question = panelOf<ConfirmUI>(Panel.Panel_ConfirmUI)!;
    question.noTipCheck.selected = ticked;
    tap(question.confirmBtn);
  };
  answer();
  expect(panelOf(Panel.Panel_MinggeComposeSelUI)).toBeUndefined();
  tap(panel.composeBtn);
  expect(sent('CompoundMinggeReq')).toBe(0);
  answer(true);
  // The chosen 15 takes the first slot, and 14 and 16 fill the others.
  expect(server.last('CompoundMinggeReq').message).toMatchObject({ cfgId: 14031, id: [15, 14, 16] });
  server.last('CompoundMinggeReq').refuse(9);
  tap(panel.composeBtn);
  expect(sent('CompoundMinggeReq')).toBe(2);
});

test('a double tap makes one golden mingge, though the slots fill anew', () => {
  // Three more red ones, so that the slots can be filled again after the first three are used, and
  // the button has something to send.
  server.push('MinggeBagNty', { mingges: [31, 32, 33].map((id) => ({ id, itemId: 14011, count: 1, lv: 1, quality: 5 })) });
  const { composeBtn } = openPanel<MinggeComposeUI>(Panel.Panel_MinggeComposeUI);
  tap(composeBtn);
  server.push('MinggeBagNty', { mingges: [13, 14, 16].map((id) => ({ id, itemId: 13998 + id, count: 0 })) });
  server.last('CompoundMinggeReq').reply();
  // The slots now hold 31, 32 and 33, and a quick second tap must not spend them.
  tap(composeBtn);
  expect(sent('CompoundMinggeReq')).toBe(1);
  Clock.ins().advance(300);
  tap(composeBtn);
  expect(server.last('CompoundMinggeReq').message).toMatchObject({ id: [31, 32, 33] });
});

test('a golden mingge can not be made while a slot is empty', () => {
  server.push('MinggeBagNty', { mingges: [13, 14].map((id) => ({ id, itemId: 13998 + id, count: 0 })) });
  tap(openPanel<MinggeComposeUI>(Panel.Panel_MinggeComposeUI).composeBtn);
  expect([sent('CompoundMinggeReq'), tips]).toEqual([0, ['红色命格不足，无法合成']]);
});

test('an awakening takes coin and the weakest spare golden mingge', () => {
  const panel = openPanel<MinggeAwakeUI>(Panel.Panel_MinggeAwakeUI, { selType: 1 });
  // One coin below the price; exactly 15,000 is enough further down.
  coin(14_999);
  tap(panel.awakeBtn);
  expect([sent('GoldenMinggeAwakeReq'), !!panelOf(Panel.Panel_CoinNotEnough)]).toEqual([0, true]);
  coin(15_000);
  tap(panel.awakeBtn);
  // 4 is the worn one that is awakened; of the spare 17 and 18, the weaker 18 is used.
  expect(server.last('GoldenMinggeAwakeReq').message).toMatchObject({ id: 4, useId: 18 });
  server.push('MinggeBagNty', {
    mingges: [
      { id: 18, itemId: 14031, count: 0 },
      { id: 17, itemId: 14033, count: 0 },
    ],
  });
  server.last('GoldenMinggeAwakeReq').reply();
  expect([panel.awakeItemCostLabel.text, panel.materialNameLabel.text]).toEqual(['0/1', '']);
  // Without waiting, the pause after the reply could be what stops the tap, and not the lack of
  // mingge.
  Clock.ins().advance(300);
  tap(panel.awakeBtn);
  expect([sent('GoldenMinggeAwakeReq'), tips]).toEqual([1, ['没有可消耗的金色命格']]);
});

test('an awakening that used up the last plain mingge takes no raised one with the second tap of a double one', () => {
  coin(1e9);
  const panel = openPanel<MinggeAwakeUI>(Panel.Panel_MinggeAwakeUI, { selType: 1 });
  // 17 is now raised, so it is what remains as material once the plain 18 is gone.
  server.push('MinggeBagNty', { mingges: [{ id: 17, itemId: 14033, count: 1, lv: 9, stage: 3, quality: 5 }] });
  tap(panel.awakeBtn);
  server.push('MinggeBagNty', { mingges: [{ id: 18, itemId: 14031, count: 0 }] });
  server.last('GoldenMinggeAwakeReq').reply();
  expect([panel.materialComp.starGrp!.visible, panel.materialComp.starLabel!.text]).toEqual([true, '3']);
  // This tap would cost the raised 17, which the panel already shows as the next material.
  tap(panel.awakeBtn);
  expect(sent('GoldenMinggeAwakeReq')).toBe(1);
  Clock.ins().advance(300);
  tap(panel.awakeBtn);
  expect(server.last('GoldenMinggeAwakeReq').message).toMatchObject({ useId: 17 });
  server.push('MinggeBagNty', { mingges: [{ id: 17, itemId: 14033, count: 0 }] });
  server.last('GoldenMinggeAwakeReq').reply();
  expect(panel.materialComp.starGrp!.visible).toBe(false);
});

test('the ground of a tip grows with its attributes', () => {
  const height = (minggeItem: object): number => {
    const panel = openPanel<MinggeTipUI>(Panel.Panel_MinggeTipUI, { minggeItem });
    const { baseImg, awakeGrp } = panel;
    panel.close();
    // The awakening group has its own height, taken off here so that the three tips are compared
    // by their attributes alone.
    return baseImg.height - (awakeGrp.visible ? awakeGrp.height : 0);
  };
  expect(
    [
      { itemId: 14001, minggeType: 1 },
      { itemId: 14011, minggeType: 1 },
      { itemId: 14031, minggeType: 2, id: 4 },
    ].map(height),
  ).toEqual([280, 305, 305]);
});

test('the hunt: nothing is sent without a price or without coin, and poor finds are taken apart at once', () => {
  const page = openTab<SubNimingUI>(Tab_Niming);
  tap(page.fenjieBtn);
  expect(server.last('DecomposeMinggeReq').message).toMatchObject({ ids: [11] });
  server.last('DecomposeMinggeReq').reply();
  expect(MinggeMgr.ins().getHuntMinggeIds()).toEqual([12, 13]);

  // With a price of 0 the tap does nothing, and with 100,000 it opens the panel for too little
  // coin; both are checked together below.
  server.push('MinggeHuntNty', { star: 1, cost: 0 });
  tap(page.huntBtn);
  server.push('MinggeHuntNty', { star: 1, cost: 100_000 });
  tap(page.huntBtn);
  expect([sent('MinggeHuntReq'), !!panelOf(Panel.Panel_CoinNotEnough)]).toEqual([0, true]);
  server.push('MinggeHuntNty', { star: 1, cost: 200 });
  tap(page.tenBtn);
  // Pushed before the reply, because the callback of the request is what looks at the mark.
  server.push('MinggeHuntNty', { star: 2, cost: 400, isPopFenjieTip: true });
  server.last('MinggeHuntReq').reply();
  tap(panelOf<ConfirmUI>(Panel.Panel_ConfirmUI)!.confirmBtn);
  expect(!!panelOf(Panel.Panel_MinggeFenjieSelUI)).toBe(true);
});
