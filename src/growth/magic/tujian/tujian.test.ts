/*
 * Checks the album from its config and naming rules up to the panels, mostly against sample data
 * that is loaded afresh before each test. A test sets its state by holding items or by pushing a
 * server message, then taps panel parts and looks at the requests sent, the tips and the rows
 * shown. Server answers are given by hand through reply or refuse, so the state between a request
 * and its answer can be examined too. The expected ids and counts depend on the sample cards, so a
 * change of that data has to be followed here.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playAlbum } from '../../../../sample/tujian/panels';
import { hold, sent, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { FuncMgr } from '../../../app/FuncMgr';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { claimRows } from '../../../common/claim/GoalLine';
import { fcOfTotals } from '../../../common/growth/fcSums';
import { hasParticleInGrp } from '../../../common/uiEffect';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { AttrType_Hp } from '../../../ids/attrTypes';
import { Func_Tujian149 } from '../../../ids/functions';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { rewardLine } from './rewardLine';
import { Tab_Decompose } from './tabs';
import { TujianCardItem_IR } from './TujianCardItem_IR';
import type { TujianCardUI } from './TujianCardUI';
import { TujianCfg } from './TujianCfg';
import { TujianMgr } from './TujianMgr';
import type { TujianUpStarUI } from './TujianUpStarUI';
import { TujianUtil } from './TujianUtil';

/**
 * The item that pays for stars in the sample data; card 101 needs 24 of it for its next star,
 * which is why 23 and 24 are the amounts tried below.
 */
const Fragment = 14300;
const cardsOf = (panel: TujianCardUI): TujianCardItem_IR[] => rowsOf(panel.cardScroller, TujianCardItem_IR);

// The scene has to stand before the sample album is played into it.
beforeEach(() => {
  enterTestScene();
  playAlbum();
});

// Type 11 takes the first rare function, 293, but its pictures come from album 11 - 10 = 1. Type
// 16 lies past the end of both lists, so the function falls back to -1 and the picture names to
// empty strings.
test.each([
  [11, 293, '152lingshouxi1', '152shou'],
  [12, 292, '152yaomoxi1', '152mo'],
  [13, 294, '152xianfoxi1', '152xian'],
  [16, -1, '', ''],
])('album %i opens with function %i and looks like the ordinary one', (type, func, big, small) => {
  expect([TujianUtil.tujianType2FuncId(type), TujianUtil.getBigTypeImg(type), TujianUtil.getSmallTypeImg(type)]).toEqual([func, big, small]);
});

test('a star can be raised while the card is active, below its top, and its fragments are there', () => {
  const can = (): boolean[] => [101, 103, 104].map((id) => TujianMgr.ins().canTujianUpStar(id)); // 103 is at its top, 104 inactive
  expect(can()).toEqual([true, false, false]);
  // One fragment below the price of card 101, so the only card that could be raised drops out as
  // well.
  hold(Fragment, 23);
  expect(can()).toEqual([false, false, false]);
});

test('each spare copy gives its fragments, and a suit wants its cards', () => {
  const card = 101;
  const cfg = TujianCfg.ins();
  // Enough items for three activations, so three copies are to be counted, each worth the card's
  // decompose count.
  hold(cfg.getActItemId(card), 3 * cfg.getActItemCnt(card));
  expect(TujianMgr.ins().countFragments([card])).toBe(3 * cfg.getDecomposeCount(card));
  // With no active card the config still knows a first suit for album 1, but none is reached,
  // which the manager reports as -1.
  server.push('TuJianInfoNty', { cards: [] });
  expect([cfg.get1stSuitIdByType(1) > 0, TujianMgr.ins().getCurSuitIdByType(1)]).toEqual([true, -1]);
});

test('of the cards only the one that has just been activated shines, and only once', () => {
  const panel = openPanel<TujianCardUI>(Panel.Panel_TujianCardUI);
  const shining = (): number[] =>
    cardsOf(panel)
      .filter((card) => hasParticleInGrp(card, 'UI_128'))
      .map(({ data }) => data.id);
  // The inactive card 104 stands first because its activate button is to be seen.
  const [first] = cardsOf(panel);
  expect([first!.data.id, first!.activeBtn.visible]).toEqual([104, true]);
  tap(first!.activeBtn);
  // The second tap comes before the answer and must not send a second request.
  tap(first!.activeBtn);
  expect(sent('TuJianActiveReq')).toBe(1);
  server.last('TuJianActiveReq').reply();
  // After the reply the card has star 1, and the remembered id of the card just activated is back
  // at -1, so a later redraw finds nothing to start an effect for.
  expect([shining(), TujianMgr.ins().getStar(104), TujianMgr.ins().getTmpActiveCardId()]).toEqual([[104], 1, -1]);
  const effect = cardsOf(panel)
    .find(({ data }) => data.id === 104)!
    .getChildByName('UI_128');
  // Changing the held item makes the panel react while the effect plays. The effect object fetched
  // before must still hang on the row of card 104, neither lost nor moved to another card.
  hold(14304, 0);
  expect([shining(), effect?.parent]).toEqual([[104], cardsOf(panel).find(({ data }) => data.id === 104)]);
});

test('a closed album tells when it opens and is not shown', () => {
  // Closes album 2 alone; the other functions count as open.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockImplementation((func) => func !== Func_Tujian149);
  const panel = openPanel<TujianCardUI>(Panel.Panel_TujianCardUI);
  tap(panel.typeItemList[1]);
  // Tapping album 2 gives one tip and leaves the first row at card 104, so the selection has not
  // moved. Album 3 is open, and its cards have race 3.
  expect([tips.length, cardsOf(panel)[0]!.data.id]).toEqual([1, 104]);
  tap(panel.typeItemList[2]);
  expect(TujianCfg.ins().getRace(cardsOf(panel)[0]!.data.id)).toBe(3);
});

test('spare copies are taken apart once, after the show, and are there again when the server refuses', () => {
  const panel = openPanel<TujianCardUI>(Panel.Panel_TujianCardUI);
  panel.selTab(Tab_Decompose);
  tap(panel.oneKeyDecomposeBtn);
  // Choosing another album during the show must not change which cards are taken apart; the
  // request below still names 101 and 102.
  tap(panel.typeItemList[1]);
  // One second is less than DECOMPOSE_TICK, 1.5, so the cards have begun to fade but nothing has
  // been sent.
  panel.update(1);
  expect([sent('TuJianDecomposeReq'), cardsOf(panel)[0]!.iconImg.alpha < 1]).toEqual([0, true]);
  Clock.ins().advance(2000);
  // The first request is still unanswered here, so this tap must not lead to another one.
  tap(panel.oneKeyDecomposeBtn);
  Clock.ins().advance(2000);
  expect(sent('TuJianDecomposeReq')).toBe(1);
  expect(server.last('TuJianDecomposeReq').message.cardIds).toEqual([101, 102]);
  // A refusal has to bring the faded rows back to full alpha, since the copies still belong to the
  // player.
  server.last('TuJianDecomposeReq').refuse();
  expect(cardsOf(panel).map(({ data, iconImg }) => [data.id, iconImg.alpha])).toEqual([
    [101, 1],
    [102, 1],
  ]);
});

test('raising a star: too few fragments lead to the shop, the top is told', () => {
  const open = (id: number): TujianUpStarUI => openPanel(Panel.Panel_TujianUpStarUI, { id });
  hold(Fragment, 23);
  const panel = open(101);
  tap(panel.upBtn);
  // The price is 24 and 23 are held, so the shop opens with the missing 1 as the amount to buy.
  expect(UILayerMgr.ins().getUILayer(Panel.Panel_ItemQuickBuy)?.data).toMatchObject({ itemId: Fragment, buyCount: 1 });
  hold(Fragment, 24);
  tap(panel.upBtn);
  server.last('TuJianUpgradeReq').reply({ cardId: 101, star: 3 });
  expect(TujianMgr.ins().getStar(101)).toBe(3);
  panel.close();
  // Card 103 is at its top star: the tap gives a tip, and the count of requests stays at the 1
  // sent for card 101.
  tap(open(103).upBtn);
  expect([sent('TuJianUpgradeReq'), tips.at(-1)]).toEqual([1, '已达最高星级']);
});

test('an album is worth its cards with their stars, and the suit that they complete', () => {
  // Cards 1 and 2 give hp 100 and atk 10. Star 1 adds hp 5, star 2 adds 20 as its whole worth, not
  // 5 + 20. Two cards reach the suit of count 2, whose 75 replaces the 1 of the smaller suit. That
  // makes hp 200 and atk 10; the 5000 of card 3 stays out because it is not active.
  IntfcProxy.getCnfMgr().registerTables({
    tujian_base: { 1: { race: 1, hp: 100 }, 2: { race: 1, atk: 10 }, 3: { race: 1, hp: 5000 } },
    tujian_upstar: { 1: { category: 0, quality: 1, star: 1, hp: 5 }, 2: { category: 0, quality: 1, star: 2, hp: 20 } },
    tujian_suit: { 1: { race: 1, count: 1, attrtype1: AttrType_Hp, attrval1: 1 }, 2: { race: 1, count: 2, attrtype1: AttrType_Hp, attrval1: 75 } },
  });
  server.push('TuJianInfoNty', {
    cards: [
      { cardId: 1, star: 1 },
      { cardId: 2, star: 2 },
    ],
  });
  expect(TujianMgr.ins().getTotalFcByType(1)).toBe(fcOfTotals(100 + 5 + 20 + 75, 10, 0));
});

test('rewards: what can be claimed first, then what is not reached, then what is taken', () => {
  // Reward 2 goes last although its id comes second: it is already taken, and the line gives its
  // negative weights only to ready and locked rewards.
  expect(claimRows(rewardLine).map(({ id }) => id)).toEqual([1, 3, 4, 5, 6, 2]);
});

test('badges follow the cards, their items and the fragments', () => {
  DotMgr.ins().initDotTree();
  const lit = (): boolean[] => [0, 1, 2].map((kind) => DotMgr.ins().isDotActive(DotUtil.genTujianDotType(1, kind)));
  const rewards = 1085;
  const bonds = 1086;
  expect([...lit(), DotMgr.ins().isDotActive(rewards), DotMgr.ins().isDotActive(bonds)]).toEqual([true, true, true, true, false]);
  // Takes away the fragments and the items behind the cards, so that all three badges of album 1
  // go out.
  for (const item of [Fragment, 14301, 14302, 14304]) hold(item, 0);
  expect(lit()).toEqual([false, false, false]);
  // No item changes here; these two active cards alone have to light the badge of the bonds.
  server.push('TuJianInfoNty', { cards: [{ cardId: 1301 }, { cardId: 1302 }] });
  expect(DotMgr.ins().isDotActive(bonds)).toBe(true);
});
