/*
 * Drives the fly equipment through server pushes and taps, then checks the texts shown, the
 * requests sent and the state of `FlyEquipMgr`. The helpers push coins, ascension and pieces.
 * `beforeEach` gives plenty of everything, so a test sets only what it wants to be scarce.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { hold, server } from '../../../../testing/server';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { EquipSrc_Fly } from '../../../common/item/equipSrc';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { AttrType_Coin } from '../../../ids/attrTypes';
import * as Panel from '../../../ids/panels';
import { Ev_Tap } from '../../../platform/events';
import type { FlyUI } from '../fly/FlyUI';
import { Tab_FlyEquip } from '../fly/tabs';
import { FlyEquipFenjieItem_IR, type FlyEquipFenjieUI } from './FlyEquipFenjieUI';
import { FlyEquipMgr } from './FlyEquipMgr';
import type { FlyEquipSuitTipUI } from './FlyEquipSuitTipUI';
import type { FlyEquipTipUI } from './FlyEquipTipUI';
import { canRaiseFlyEquip } from './raising';
import type { SubFlyEquipUI } from './SubFlyEquipUI';

const CRYSTAL = 12301;
/**
 * Coins are an attribute of the role, so setting them means pushing the role's info.
 */
const purse = (coin: number): void => server.push('RoleInfoNty', { id: 7, lv: 60, attrs: [{ ck: AttrType_Coin, cv: coin }] });
const ascend = (lv: number): void => server.push('FlyFeishengInfoNty', { lv });
/** Pieces have the ids 1, 2 and on; the first `worn` of them are worn. Their item ids end in the slot, after the level. */
function own(itemIds: readonly number[], worn = itemIds.length): void {
  server.push('EquipmentBagNty', { equipments: itemIds.map((itemId, i) => ({ id: i + 1, itemId, equipSrc: EquipSrc_Fly })) });
  // The slot is the rest after dividing by 100: 6205 goes to slot 5. With three pieces and `worn`
  // 1, only the piece with id 1 is put on.
  server.push('FlyEquipInfoNty', { worn: itemIds.slice(0, worn).map((itemId, i) => ({ ck: itemId % 100, cv: i + 1 })) });
}
function openTab(): SubFlyEquipUI {
  const hub = openPanel<FlyUI>(Panel.Panel_FlyUI);
  hub.selTab(Tab_FlyEquip);
  // A map keeps the order of insertion, so the last layer is the page that was just opened.
  return [...hub._subLayers.values()].at(-1) as SubFlyEquipUI;
}

beforeEach(() => {
  purse(99_999);
  hold(CRYSTAL, 99);
  ascend(20);
});

describe('a worn piece', () => {
  const short = Panel.Panel_CoinNotEnough;
  // Each row gives the state, the expected tips and whether the coin panel opens. The second row
  // lacks coins, items and ascension together, which pins down that coins are checked first.
  test.each([
    ['at the top', { itemId: 6501 }, ['已达最高等级'], false],
    ['without coin, before anything else is said', { coin: 1999, items: 0, lv: 1 }, [], true],
    ['whose next level needs a higher ascension', { lv: 3 }, ['所需飞升等级：4'], false],
  ])('is not raised %s', (_when, state, told, coinShort) => {
    // A row names only what differs; the rest falls back to values that would allow the raise.
    const { itemId = 6101, coin = 99_999, items = 99, lv = 20 }: Record<string, number> = state;
    own([itemId]);
    purse(coin);
    hold(CRYSTAL, items);
    ascend(lv);
    enterTestScene();
    openTab().upBtn.emit(Ev_Tap);
    expect([tips, server.sent, UILayerMgr.ins().hasUILayer(short), canRaiseFlyEquip(1)]).toEqual([told, [], coinShort, false]);
  });
  test('is replaced by the next level of its slot', () => {
    own([6101]);
    enterTestScene();
    const tab = openTab();
    tab.upBtn.emit(Ev_Tap);
    expect(server.last('FlyEquipUpgradeReq').message).toMatchObject({ part: 1 });
    // The new piece arrives before the reply, as from the server, so the refresh in the reply's
    // callback already finds it.
    own([6201]);
    server.last('FlyEquipUpgradeReq').reply();
    expect([tab.curNameLabel.text, tab.nextNameLabel.text]).toEqual(['凌霄剑', '紫府剑']);
  });
});

test('the best pieces that the player may hold are put on together', () => {
  // The pieces get the ids 1 to 5, and only 6101 is worn. Ascension 4 allows level 2 but not 6301,
  // so slot 1 gets id 2, while the empty slots 2 and 5 get ids 4 and 5.
  own([6101, 6201, 6301, 6102, 6205], 1);
  ascend(4);
  enterTestScene();
  const tab = openTab();
  tab.equipAllBtn.emit(Ev_Tap);
  const { infos } = server.last('FlyEquipAllReq').message as { infos: { ck: number; cv: number }[] };
  expect(infos.map(({ ck, cv }) => [ck, cv])).toEqual([
    [1, 2],
    [2, 4],
    [5, 5],
  ]);
});

test('pieces for another profession stay in the bag', () => {
  const piece = (lv: number, profession: number): object => ({ type: 1, lv, profession, fly_lv: 1 });
  // Profession 0 fits anyone. The role has profession 1, so 6301 is passed over despite its higher
  // level, and 6201 wins over 6101.
  IntfcProxy.getCnfMgr().registerTables({ fly_equip: { 6101: piece(1, 0), 6201: piece(2, 1), 6301: piece(3, 2) } });
  server.push('RoleInfoNty', { id: 7, lv: 60, career: 1 });
  own([6101, 6201, 6301], 0);
  expect(FlyEquipMgr.ins().getCanFlyEquipable(1)?.itemId).toBe(6201);
});

test('a worn piece is shown to others, though the tap closes its tip', () => {
  own([6101]);
  enterTestScene();
  // The id marks the piece as held, without which the display button would be hidden.
  const panel = openPanel<FlyEquipTipUI>(Panel.Panel_FlyEquipTipUI, { itemId: 6101, id: 1 });
  tap(panel.displayBtn);
  expect(panel.closed).toBe(true);
  server.last('FlyEquipDisplayReq').reply();
  expect(tips).toEqual(['已向其他道友展示']);
});

describe('a full set', () => {
  // Level 3 gives 6301, 6302 and on, one piece per slot; fewer `slots` leave the last ones empty.
  const set = (lv: number, slots = 10): number[] => Array.from({ length: slots }, (_, i) => 6001 + 100 * lv + i);
  const shown = (): string[] => {
    enterTestScene();
    const { curLabel, curAttrLabelList, nextLabel, nextAttrLabelList } = openPanel<FlyEquipSuitTipUI>(Panel.Panel_FlyEquipSuitTipUI);
    // Reduces each text to its first number, so 1.50% becomes 1.50; a text without digits stays as
    // it is. Index 1 is the first of the two percentages.
    return [curLabel, curAttrLabelList[1], nextLabel, nextAttrLabelList[1]].map(({ text }) => text.replace(/\D*([\d.]+).*/, '$1'));
  };
  // In the second row nine pieces have level 3 and slot 10 has level 2, so the set counts as 2. In
  // the last row the missing tenth piece counts as 0, so nothing is active.
  test.each([
    ['that is far too low leads to the first resonance', set(0), ['无', '', '2', '1.50']],
    ['resonates at its lowest level', [...set(3, 9), 6210], ['2', '1.50', '3', '2.25']],
    ['can go no higher than the last one', set(5), ['5', '3.75', '5', '3.75']],
    ['lacks a piece', set(5, 9), ['无', '', '2', '1.50']],
  ])('%s', (_what, itemIds, texts) => {
    own(itemIds);
    expect(shown()).toEqual(texts);
  });
});

test('only spare pieces are taken apart, each once', () => {
  own([6101, 6102, 6103], 1);
  enterTestScene();
  const panel = openPanel<FlyEquipFenjieUI>(Panel.Panel_FlyEquipFenjieUI);
  // A function, since the rows must be read again after the deletion.
  const rows = (): FlyEquipFenjieItem_IR[] => rowsOf(panel.equipScroller, FlyEquipFenjieItem_IR);
  expect(rows().map(({ data }) => data.id)).toEqual([2, 3]);
  rows()[0].fenjieBtn.emit(Ev_Tap);
  // The first request is still unanswered, so this tap must add nothing to what was sent.
  rows()[0].fenjieBtn.emit(Ev_Tap);
  expect(server.sent.map(({ message }) => message)).toMatchObject([{ id: 2 }]);
  server.push('EquipmentDeleteNty', { ids: [2] });
  expect([rows().map(({ data }) => data.id), FlyEquipMgr.ins().isFlyEquipedById(1)]).toEqual([[3], true]);
});
