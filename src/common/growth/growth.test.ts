/*
 * Plays through the paying and the timing of growth steps: how a step is paid, when the player is
 * asked for gold, how a run moves from reply to reply, and how capacity is added up. Balances
 * arrive as pushed messages and shop prices are mocked, while replies and time are driven by hand
 * through callbacks and `update`. In the run tests the order of these calls matters, because a
 * step waits for its reply first and for its delay after that.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { question, tap } from '../../../testing/overlays';
import { server } from '../../../testing/server';
import type { PanelUILayer } from '../../app/PanelUILayer';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AttrType_Atk, AttrType_Gold, AttrType_GoldBind, AttrType_Hp } from '../../ids/attrTypes';
import { Cost_AutoBuyGold, Cost_AutoBuyGoldBind, Cost_ItemOnly } from '../../ids/costs';
import { Panel_SysDescUI } from '../../ids/panels';
import { Shop_Gold, Shop_GoldBind } from '../../ids/shops';
import { ShopMgr } from '../../shop/base/ShopMgr';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { AutoUpgrade } from './AutoUpgrade';
import { fcOfEach, fcOfMerged, fcOfTotals } from './fcSums';
import { type Bill, payCheck, StepPayment } from './payment';
import { StepRun } from './StepRun';

const purse = (goldBind: number, gold: number): void =>
  server.push('RoleInfoNty', {
    attrs: [
      { ck: AttrType_GoldBind, cv: goldBind },
      { ck: AttrType_Gold, cv: gold },
    ],
  });
/** Item 7 costs 10 in both shops, item 8 is not sold. */
function openShops(): void {
  const price = (itemId: number): number | undefined => (itemId === 7 ? 10 : undefined);
  vi.spyOn(ShopMgr.getCfg(Shop_Gold), 'getGoldCostByItemId').mockImplementation(price);
  vi.spyOn(ShopMgr.getCfg(Shop_GoldBind), 'getGoldbindCostByItemId').mockImplementation(price);
}
/**
 * Three items are missing unless a row says otherwise. At 10 apiece they cost 30, so balances of
 * 29 and 30 lie on either side of the limit.
 */
const bill = (more: Partial<Bill> = {}): Bill => ({ itemId: 7, need: 5, have: 2, ...more });

// The columns are the kind chosen, changes to the bill, bound gold, gold, the answer, and the kind
// that pays. The last can differ from the first: gold gives way when bound gold covers the price.
// With the discount the price is 10 * 3 * 0.5 = 15.
test.each([
  ['enough items', Cost_ItemOnly, { have: 5 }, 0, 0, 'pay', Cost_ItemOnly],
  ['items short', Cost_ItemOnly, {}, 99, 99, 'itemShort', Cost_ItemOnly],
  ['bought with bound gold', Cost_AutoBuyGoldBind, {}, 30, 0, 'pay', Cost_AutoBuyGoldBind],
  ['bound gold short', Cost_AutoBuyGoldBind, {}, 29, 99, 'askGold', Cost_AutoBuyGoldBind],
  ['a discount helps', Cost_AutoBuyGoldBind, { discount: 0.5 }, 15, 0, 'pay', Cost_AutoBuyGoldBind],
  ['gold, but bound gold suffices', Cost_AutoBuyGold, {}, 30, 99, 'pay', Cost_AutoBuyGoldBind],
  ['gold', Cost_AutoBuyGold, {}, 29, 30, 'pay', Cost_AutoBuyGold],
  ['gold short', Cost_AutoBuyGold, {}, 29, 29, 'goldShort', Cost_AutoBuyGold],
  ['gold, whatever bound gold there is', Cost_AutoBuyGold, { backToBound: 'never' }, 99, 99, 'pay', Cost_AutoBuyGold],
  ['gold for what the bound-gold shop lacks', Cost_AutoBuyGold, { backToBound: 'boundShopItem' }, 99, 99, 'pay', Cost_AutoBuyGold],
  ['gold alone is taken', Cost_AutoBuyGold, { buy: 'gold' }, 30, 30, 'pay', Cost_AutoBuyGold],
  ['nothing but the item is taken', Cost_AutoBuyGold, { buy: 'nothing' }, 99, 99, 'itemShort', Cost_AutoBuyGold],
  ['no shop sells it', Cost_AutoBuyGold, { itemId: 8 }, 99, 99, 'itemShort', Cost_AutoBuyGold],
] as const)('paying for a step: %s', (_, kind, more, goldBind, gold, answer, paidWith) => {
  openShops();
  purse(goldBind, gold);
  expect(payCheck(bill(more), kind)).toEqual({ answer, kind: paidWith });
});

test('after the player has agreed to gold it is used, until bound gold suffices again', () => {
  enterTestScene();
  openShops();
  purse(0, 99);
  // No box is bound here, so `kind` is simply what `setAutoBuy` or an answer has chosen.
  const payment = new StepPayment({ shown: true });
  payment.setAutoBuy(true);
  // Hands itself on as the next `again`, as a panel does when it repeats the step after the player
  // has agreed.
  const again = vi.fn(() => payment.settle(bill(), again));
  expect(payment.settle(bill(), again)).toBe(false);
  tap(question().confirmBtn);
  expect([again.mock.results[0].value, payment.kind]).toEqual([true, Cost_AutoBuyGold]);
  // Taking the tick away goes back to items but keeps the consent, so the next tick chooses gold
  // without asking.
  payment.setAutoBuy(false);
  payment.setAutoBuy(true);
  expect(payment.kind).toBe(Cost_AutoBuyGold);
  // Now bound gold covers the 30. The switch back also ends the consent: gold would have to be
  // agreed to again.
  purse(99, 99);
  expect([payment.settle(bill(), again), payment.kind]).toEqual([true, Cost_AutoBuyGoldBind]);
});

test('the answer to a question of a closed panel pays for nothing', () => {
  enterTestScene();
  openShops();
  purse(0, 99);
  const panel = { shown: true };
  const payment = new StepPayment(panel);
  payment.setAutoBuy(true);
  const again = vi.fn();
  payment.settle(bill(), again);
  // The question is already open. `StepPayment` keeps the panel object itself and reads `shown`
  // from it, so changing the field is enough to close the panel for it.
  panel.shown = false;
  tap(question().confirmBtn);
  expect(again).not.toHaveBeenCalled();
});

test('an automatic run goes from reply to reply and ends with the first step that fails', () => {
  const panel = { addRun: vi.fn(), pauseRefreshDots: vi.fn(), resumeRefreshDots: vi.fn() };
  let steps = 0;
  // Holds the callback of the latest step, so calling it before another step has been made repeats
  // or delays that step's reply.
  let replied = (_goOn: boolean): void => {};
  const run: AutoUpgrade = new AutoUpgrade({
    panel,
    step: () => {
      // Sets the delay to the next step, which `StepRun.up` does after sending.
      run.tick = 0.3;
      if (++steps > 3) return false;
      replied = run.awaitReply();
      return true;
    },
  });
  run.start();
  run.update(9); // waits for the reply, however long
  expect([steps, run.running]).toEqual([1, true]);
  replied(true);
  // The first 0.2 s leave part of the 0.3 s delay; the second use it up, and exactly one step
  // follows.
  run.update(0.2);
  run.update(0.2);
  expect(steps).toBe(2);
  run.stop();
  replied(true); // too late
  run.update(9);
  expect([steps, run.running, panel.resumeRefreshDots.mock.calls.length]).toEqual([2, false, 1]);
  // This start makes the third step at once. After its reply and the delay the fourth returns
  // false, which ends the run, so the badges have been paused and resumed twice.
  run.start();
  replied(true);
  run.update(1);
  expect([steps, run.running, panel.pauseRefreshDots.mock.calls.length, panel.resumeRefreshDots.mock.calls.length]).toEqual([4, false, 2, 2]);
});

test('a run takes over the step that is out, by hand or of the run before, and offers nothing when its items are used up', () => {
  enterTestScene();
  // A real panel, since its `update` is what moves the run on.
  const panel = openPanel<PanelUILayer>(Panel_SysDescUI, { key: 'pet' });
  const answers: ((goOn: boolean) => void)[] = [];
  const sources = vi.spyOn(ShopUtil, 'openItemSrcOrBuyUI').mockReturnValue();
  let have = 5;
  const run = new StepRun({ panel, bill: () => bill({ have, buy: 'nothing' }), send: (_kind, replied) => answers.push(replied) });
  // Sends the one step that stays out during the next four calls. The second `up` is turned away
  // while the reply is awaited, and the restarted run waits for that same reply instead of sending
  // again.
  run.up();
  run.up();
  run.auto.start();
  run.auto.stop();
  run.auto.start();
  expect([answers.length, run.running]).toEqual([1, true]);
  answers[0](true);
  panel.update(1);
  expect([answers.length, run.running]).toEqual([2, true]);
  // `bill` is a function, so the next step sees the empty bag. Later steps of a run are quiet: it
  // ends without opening the way to the item.
  have = 0;
  answers[1](true);
  panel.update(1);
  expect([answers.length, run.running, sources.mock.calls.length]).toEqual([2, false, 0]);
  // The first step of a run is not quiet, so the same shortage now opens it.
  run.auto.start(); // the player's own tap
  expect(sources).toHaveBeenCalledOnce();
});

test('three ways to add up capacity, and each rounds in its own place', () => {
  IntfcProxy.getCnfMgr().registerTables({ fccalcfactor: { 1: { hp: 0.5, atk: 0.5, defense: 0.5 } } });
  // Health comes twice. Merged, 5 replaces 3: 2.5 + 1.5 = 4. Alone, 1.5, 1.5 and 2.5 round down to
  // 1, 1 and 2. As totals, 8 and 3 give 5.5, rounded down to 5.
  const pairs = [
    [AttrType_Hp, 3],
    [AttrType_Atk, 3],
    [AttrType_Hp, 5],
  ] as const;
  expect([fcOfMerged(pairs), fcOfEach(pairs), fcOfTotals(8, 3, 0)]).toEqual([4, 1 + 1 + 2, 5]);
});
