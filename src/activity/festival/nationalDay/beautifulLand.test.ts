/*
 * Plays the card collection through its page and its card panel against a fake server. The setup
 * gives four cards at 50 gold each, of which card 2 is already active. The first test activates a
 * card by its item and follows order, count and dot; the second pays with gold and covers a price
 * out of reach and a refusal.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { sentNames, setMoney, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { hold, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { Activity_FestivalBeautifulLand } from '../../../ids/activities';
import { Panel_FestivalActivityUI, Panel_FestivalSunvoTipUI } from '../../../ids/panels';
import type { FestivalActivityUI } from '../FestivalActivityUI';
import { Tab_BeautifulLand } from '../festivalTabs';
import type { FestivalSunvoTipUI } from './FestivalSunvoTipUI';
import { type SubBeautifulLandUI, SubBeautifulLandUI_IR } from './SubBeautifulLandUI';

const TITLE = 882;
beforeEach(() => {
  enterTestScene();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  const card = (itemid: number): object => ({ plan: 1, open_day: [1, 9], itemid, gold_active: 50 });
  IntfcProxy.getCnfMgr().registerTables({ guoqing_itemcard_collect: { 1: card(23001), 2: card(23002), 3: card(23003), 4: card(23004) } });
  runActivities(Activity_FestivalBeautifulLand);
  server.push('HolidayGiftNty', { infos: [{ activityId: Activity_FestivalBeautifulLand, gift: [2] }] });
});

test('cards with their item come first, then the active ones; an activated card changes at once', () => {
  DotMgr.ins().initDotTree();
  // Only card 1 can now be activated by item, so it leads, card 2 follows as the active one, and 4
  // and 3 have neither.
  hold(23001, 1);
  const hub = openPanel<FestivalActivityUI>(Panel_FestivalActivityUI, { tabType: Tab_BeautifulLand });
  const page = hub._subLayers.get(Tab_BeautifulLand) as SubBeautifulLandUI;
  const ids = (): number[] => rowsOf(page.cardScroller, SubBeautifulLandUI_IR).map(({ data }) => data.id);
  expect([ids(), page.countLabel.text, DotMgr.ins().isDotActive(TITLE)]).toEqual([[1, 2, 4, 3], '1/4', true]);
  const card = openPanel<FestivalSunvoTipUI>(Panel_FestivalSunvoTipUI, { id: 1 });
  tap(card.activeBtn);
  // The second tap comes before the reply and must not send another request.
  tap(card.activeBtn);
  expect(sentNames()).toEqual(['ActivityGetReq']);
  // The item leaves the bag before the reply, so no card can be activated by item and the dot goes
  // out. No new list of active cards is pushed: the reply alone must raise the count from 1/4 to
  // 2/4.
  hold(23001, 0);
  server.last('ActivityGetReq').reply();
  expect([ids(), page.countLabel.text, DotMgr.ins().isDotActive(TITLE)]).toEqual([[2, 1, 4, 3], '2/4', false]);
  expect([tips, card.closed]).toEqual([['成功激活昆仑雪顶'], true]);
});

test('a card without its item costs gold, and a refused one stays open', () => {
  // One below the price of 50: the tap brings the tip and sends nothing. With exactly 50 the
  // request goes out.
  setMoney(49);
  const card = openPanel<FestivalSunvoTipUI>(Panel_FestivalSunvoTipUI, { id: 3 });
  tap(card.activeBtn);
  expect([sentNames(), tips]).toEqual([[], ['元宝不足']]);
  setMoney(50);
  tap(card.activeBtn);
  server.last('ActivityGetReq').refuse();
  expect(card.closed).toBe(false);
});
