/*
 * Tests the exchange page and the rule that keeps its ingredients in the bag, on three sample
 * exchanges set up before each test. The first test opens the page, taps, answers as the server
 * would and reads the rows again after a push. The second needs no page: it asks the configuration
 * about three items while different activities run.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { shown, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { BagMgr } from '../../../common/item/BagMgr';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import * as Activity from '../../../ids/activities';
import { Panel_FestivalActivityUI } from '../../../ids/panels';
import type { FestivalActivityUI } from '../FestivalActivityUI';
import { Tab_Convert } from '../festivalTabs';
import { FestivalConvertCfg } from './FestivalConvertCfg';
import { FestivalConvertItem_IR, type SubFestivalConvertUI } from './SubFestivalConvertUI';

const LANTERN = 1;
const CAKE = 2;
const FLOWER = 3;
const JADE = 4;
const COIN = 5;
const KEY = 6;
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  const row = { plan: 1, open_day: [], reward: [[COIN, 10]] };
  // One of each ingredient, which makes exchange 1 the full one.
  const full = [LANTERN, CAKE, FLOWER, JADE].map((itemId) => [itemId, 1]);
  IntfcProxy.getCnfMgr().registerTables({
    festival_exchange_reward: {
      1: { ...row, count: 1, items: full },
      2: { ...row, count: 2, items: [[LANTERN, 3]] },
      3: { ...row, count: 2, items: [[JADE, 9]] },
    },
    festival_exchange_items: { 1: { items: [LANTERN, CAKE, FLOWER, JADE], box_key: [KEY] } },
  } as never);
});

test('an exchange that the bag covers can be made as often as its limit says; small ones shine once the full one is used up', () => {
  // The bag claims 3 of whatever it is asked for. That covers exchange 1 (1 of each) and exchange
  // 2 (exactly 3 lanterns), but not exchange 3 (9 jade).
  vi.spyOn(BagMgr.ins(), 'getItemCountByItemId').mockReturnValue(3);
  runActivities(Activity.Activity_FestivalConvert);
  const page = openPanel<FestivalActivityUI>(Panel_FestivalActivityUI)._subLayers.get(Tab_Convert) as SubFestivalConvertUI;
  const rows = (): FestivalConvertItem_IR[] => rowsOf(page.rewardScroller, FestivalConvertItem_IR);
  // A row is boiled down to the times left, whether its button can be tapped and whether its dot
  // shines.
  const state = (): unknown[] => rows().map(({ countLabel, drawBtn, dotImg }) => [countLabel.text, drawBtn.touchEnabled, dotImg.visible]);
  // Exchange 2 can be made but its dot stays dark, because the full exchange is still open.
  expect(state()).toEqual([
    ['1', true, true],
    ['2', true, false],
    ['2', false, false],
  ]);
  tap(rows()[0].drawBtn);
  // The second tap comes before the reply and must not send another request.
  tap(rows()[0].drawBtn);
  expect(sent('HolidayExchangeRewardReq')).toBe(1);
  server.last('HolidayExchangeRewardReq').reply();
  expect(server.last('HolidayExchangeRewardReq').message).toMatchObject({ cfgId: 1 });
  // Two exchanges are told against a limit of 1, and the row has to read 0, not -1.
  server.push('HolidayExchangeNty', { exchangeCount: [{ ck: 1, cv: 2 }] });
  expect(state()).toEqual([
    ['0', false, false],
    ['2', true, true],
    ['2', false, false],
  ]);
  const [, one] = rows();
  // A single ingredient needs no plus sign, and one equal sign is enough.
  expect(shown(one.plusLabelList[0], one.equalLabelList[0], one.equalLabelList[1])).toEqual([false, true, false]);
  expect(one.rewardItemList[0].cntLabel.text).toBe('3/3');
});

test('the bag keeps what a running exchange or the boxes take', () => {
  // An ingredient, a box key and an item that neither activity takes; true means that it may be
  // converted.
  const free = (): boolean[] => [LANTERN, KEY, COIN].map((itemId) => FestivalConvertCfg.ins().checkCanConvert(itemId));
  expect(free()).toEqual([true, true, true]);
  runActivities(Activity.Activity_WonderfulFestivalConvert);
  expect(free()).toEqual([false, true, true]);
  // This call replaces the running activity instead of adding to it: the lantern is free again and
  // the key is kept.
  runActivities(Activity.Activity_FestivalBoxGreatGift);
  expect(free()).toEqual([true, false, true]);
});
