/*
 * Tests the exchange, the single recharges and the shops through the client's own panels, with
 * small tables and pushes in place of a real server. Each test sets its tables first, then starts
 * the activity, and checks what is shown, which badges are lit and what was sent.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, lit, openPanel, tables, tips } from '../../../../testing/client';
import { sentNames, setMoney, shown, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playRole } from '../../../../sample/role/panels';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { BagMgr } from '../../../common/item/BagMgr';
import * as Activity from '../../../ids/activities';
import { Panel_TjhlActivityUI } from '../../../ids/panels';
import type { TjhlActivityUI } from './TjhlActivityUI';
import { type SubTjhlDiscountGiftUI, TjhlDiscountGiftItem_IR } from './SubTjhlDiscountGiftUI';
import { TjhlExchangeItem1_IR, type SubTjhlExchangeUI } from './SubTjhlExchangeUI';
import { tjhlSingleRecharge } from './tjhlLines';

const TICKET = 1;
const PRIZE = 1001;
const reward = [[PRIZE, 1]];
/**
 * Row ids start at 1, so counts(0, 998, 999) gives 0 to row 1, 998 to row 2 and 999 to row 3.
 */
const counts = (...values: number[]): { ck: number; cv: number }[] => values.map((cv, i) => ({ ck: i + 1, cv }));
/**
 * The count is the same for whatever item is asked about.
 */
const hold = (count: number): unknown => vi.spyOn(BagMgr.ins(), 'getItemCountByItemId').mockReturnValue(count);

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  playRole();
  DotMgr.ins().initDotTree();
});
/**
 * Gives back the page of the hub's current tab. The cast isn't checked, so the caller must name
 * the page type that belongs to the activity.
 */
function open<Page extends AnyPanel>(activityId: number): Page {
  runActivities(activityId);
  const hub = openPanel<TjhlActivityUI>(Panel_TjhlActivityUI);
  return hub._subLayers.get(hub.tabType) as Page;
}

const exchange = (count: number, need: number): object => ({ plan: 1, items: [[TICKET, need]], reward, count });
// With 3 tickets, row 1 has one exchange left and is covered. Row 2 costs 4, so it keeps its
// button without a badge. Row 3 has used 999 of 999 and ends like any other, although its label
// still says it is endless.
test('an exchange needs its price and ends with its limit, the endless one too', () => {
  tables({ tjhl_exchange_reward: { 1: exchange(1, 3), 2: exchange(999, 4), 3: exchange(999, 1) } });
  hold(3);
  server.push('TianjianghaoliExchangeNty', { infos: counts(0, 998, 999) });
  const page = open<SubTjhlExchangeUI>(Activity.Activity_BgTjhlExchange);
  const rows = rowsOf(page.rewardScroller, TjhlExchangeItem1_IR);
  expect(rows.map((row) => [row.leftLabel.text, ...shown(row.exchangeBtn, row.dotImg, row.hasDrawImg)])).toEqual([
    ['1', true, true, false],
    ['无限', true, false, false],
    ['无限', false, false, true],
  ]);
  tap(rows[1].exchangeBtn);
  expect([sentNames().includes('ActivityGetReq'), tips.length]).toEqual([false, 1]);
  // The second tap comes before any reply and must not send a second request.
  tap(rows[0].exchangeBtn);
  tap(rows[0].exchangeBtn);
  expect(server.sent.filter(({ name }) => name === 'ActivityGetReq').map(({ message }) => message)).toEqual([{ activityId: 6018, cfgId: 1 }]);
});

// With 3 tickets, row 1 costs 9 and holds the badge back although row 2 costs 1. Once row 1 is
// used up, row 2 is the first one left and lights it. Badge 1316 is lit before the visit and out
// after it.
test('the badge of the exchange looks at the first row that is left; the player can silence it, and a visit ends the reminder', () => {
  tables({ tjhl_exchange_reward: { 1: exchange(1, 9), 2: exchange(5, 1) } });
  hold(3);
  runActivities(Activity.Activity_BgTjhlExchange);
  const after = (done: number): boolean[] => {
    server.push('TianjianghaoliExchangeNty', { infos: counts(done) });
    return [lit(1315), lit(1316)];
  };
  expect([after(0), after(1)]).toEqual([
    [false, true],
    [true, true],
  ]);
  const page = open<SubTjhlExchangeUI>(Activity.Activity_BgTjhlExchange);
  tap(page.hideDotCheck);
  expect([lit(1315), lit(1316)]).toEqual([false, false]);
});

test.each([
  [2, 1, 3, 'ready'],
  [1, 1, 3, 'locked'],
  [3, 3, 3, 'taken'],
  [2, 1, 1, 'taken'],
  [1, 0, 0, 'taken'],
])('%i payments, %i rewards of at most %i: %s', (paid, drawn, times, state) => {
  // The last two cases of the table have a limit that is already reached, 1 of 1 and 0 of 0, so
  // payments beyond it change nothing.
  tables({ tjhl_single_recharge: { 1: { plan: 1, rmb: 30, times, rewards: reward } } });
  runActivities(Activity.Activity_BgTjhlSingleRchg);
  server.push('TianjianghaoliSingleRechargeNty', { recharges: counts(paid), draws: counts(drawn) });
  expect([tjhlSingleRecharge.state(1), lit(1308)]).toEqual([state, state === 'ready']);
});

test('each shop sells its own packs, once each and for gold that is there', () => {
  const pack = { plan: 1, activityId: 6023, reward, desc: '' };
  // With 100 gold, pack 1 can just be bought, pack 2 is one gold too dear, and pack 3 belongs to
  // another shop and isn't listed.
  tables({ tjhl_discount_gift: { 1: { ...pack, price: 100 }, 2: { ...pack, price: 101 }, 3: { ...pack, activityId: 6022, price: 1 } } });
  setMoney(100);
  const page = open<SubTjhlDiscountGiftUI>(Activity.Activity_BgTjhlXiantongGift);
  const rows = (): TjhlDiscountGiftItem_IR[] => rowsOf(page.rewardScroller, TjhlDiscountGiftItem_IR);
  // Each row is tapped twice, yet one request goes out. Afterwards the bought pack sinks below the
  // other and loses its button.
  for (const { buyBtn } of [...rows(), ...rows()]) tap(buyBtn);
  expect(server.sent.filter(({ name }) => name === 'KaifuGiftBuyReq').map(({ message }) => message)).toEqual([{ activityId: 6023, cfgId: 1 }]);
  server.push('ActivityGiftNty', { activityId: 6023, gift: [1] });
  expect(rows().map(({ data, buyBtn }) => [data.id, buyBtn.visible])).toEqual([
    [2, true],
    [1, false],
  ]);
});
