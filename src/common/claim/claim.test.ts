/*
 * Tests goal lines from the plain rules up to rows that are tapped. The first tests call `goal`,
 * `payout`, `anyReady` and `claimRows` directly; the later ones put rows into a list on a test
 * scene, tap their buttons and look at the requests that reach the fake server. Most share one
 * line of three ids, of which each test replaces only the members it is about.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene } from '../../../testing/client';
import { shown, tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { NetMsg_SHOP_onShopBuying } from '../../ids/netMessages';
import { Clock } from '../../platform/Clock';
import { ArrayCollection, ItemRenderer, List } from '../../platform/ui/controls';
import { bindList } from '../../platform/ui/bindList';
import { patchTable } from '../cnfPatch';
import type { CommonRewardItem1_IR, RewardEntry } from '../item/rewardCells';
import { ClaimRow_IR } from './ClaimRow_IR';
import { anyReady, claimBy, type ClaimEntry, claimRows, goal, type GoalLine, payout } from './GoalLine';

const makeLine = (more: Partial<GoalLine> = {}): GoalLine => ({
  ids: () => [1, 2, 3],
  state: (id) => goal(20, id * 10, id === 1), // 1 is taken, 2 reached, 3 not
  reward: () => [[1001, 1]],
  // Returns a function and sends nothing yet; the request goes out when the row calls it on a tap.
  claim: (id) => claimBy(NetMsg_SHOP_onShopBuying, { shopId: 1, id, count: 1 }),
  ...more,
});
/**
 * The rows come back in the order of `claimRows`, and the tests that take them apart by position
 * rely on it: without weights that is taken, ready, locked.
 */
function showRows(line: GoalLine, irsn: string, ir: new () => ClaimRow_IR = ClaimRow_IR): ClaimRow_IR[] {
  wearSampleSkins();
  const list = enterTestScene().addChild(new List<ClaimEntry>());
  bindList(list, { dp: new ArrayCollection(claimRows(line)), ir, irsn });
  return rowsOf(list, ClaimRow_IR);
}

test.each([
  [{}, [1, 2, 3]],
  [{ taken: 100000 }, [2, 3, 1]],
  [{ taken: 10, locked: -10 }, [3, 2, 1]],
  [{ ready: 1000 }, [1, 3, 2]],
])('with the weights %j the rows stand as %j', (weights, order) => {
  // A weight is added to the id: with taken 10 and locked -10 the ids 1, 2, 3 weigh 11, 2 and -7,
  // which gives 3, 2, 1.
  expect(claimRows(makeLine({ weights })).map(({ id }) => id)).toEqual(order);
});

test('the badge is lit by a reached row that is not taken, never by one without a goal', () => {
  expect(anyReady(makeLine())).toBe(true);
  // Leaves only the taken and the locked row, so nothing is ready.
  expect(anyReady(makeLine({ ids: () => [1, 3] }))).toBe(false);
  expect(goal(5, undefined, false)).toBe('locked');
});

test.each([
  [0, 0, 1, 'locked'],
  [2, 1, 3, 'ready'],
  [1, 1, 3, 'locked'],
  [4, 3, 3, 'taken'], // paid once more than the offer allows
  [9, 9, 0, 'locked'],
])('%i payments, %i rewarded, %i allowed: %s', (paid, rewarded, times, state) => {
  // The limit is looked at before open payments: 4 paid, 3 rewarded of 3 is taken although 4 > 3.
  // With a limit of 0 only the payments count, and 9 > 9 fails, so it is locked.
  expect(payout(paid, rewarded, times)).toBe(state);
});

test('each row shows its one control, and the way to a goal that is not reached', () => {
  const below = vi.fn();
  const [taken, ready, locked] = showRows(makeLine({ below }), 'claimGoRowSkin');
  const controls = ({ hasDrawImg, drawBtn, goBtn, dotImg }: ClaimRow_IR): boolean[] => shown(hasDrawImg!, drawBtn, goBtn!, dotImg!);
  expect([taken, ready, locked].map(controls)).toEqual([
    [true, false, false, false],
    [false, true, false, true],
    [false, false, true, false],
  ]);
  tap(locked.goBtn!);
  expect(below).toHaveBeenCalledExactlyOnceWith(3);
});

test('a pack is opened only where the row has cells for pieces', () => {
  patchTable('item', { 90: { type: 4, reward: [[2, 11, 3]] } });
  class PlainRow extends ClaimRow_IR {
    /**
     * Replaces the whole object, so the cell class `ir` of the base row is gone as well, not just
     * the skin name.
     */
    protected override readonly strip = { irsn: 'reward_item19' };
  }
  const counts = [ClaimRow_IR, PlainRow].map((ir) => {
    const [row] = showRows(makeLine({ reward: () => [[90, 5]] }), 'claimStripRowSkin', ir);
    return rowsOf(row.rewardScroller!, ItemRenderer<RewardEntry>).map((cell) => (cell as CommonRewardItem1_IR).cntLabel.visible);
  });
  // The count 5 is hidden where the row's cells open the pack, and shown where the pack stands as
  // a plain item.
  expect(counts).toEqual([[false], [true]]);
});

test('what comes under the finger with a late answer is not bought before it can be read', () => {
  const below = vi.fn();
  const line = makeLine({ below, state: () => 'locked' });
  const [row] = showRows(line, 'claimGoRowSkin');
  tap(row.goBtn!);
  Clock.ins().step(1000);
  // The same row object now stands for another locked goal. `refresh` passes the id to `tapMeans`
  // for such a row, so the meaning of a tap changes from 1 to 2.
  row.data = { line, id: 2 };
  tap(row.goBtn!);
  // The tap right after the change is swallowed; the one after the 300 of waiting below gets
  // through.
  expect(below.mock.calls).toEqual([[1]]);
  Clock.ins().advance(300);
  tap(row.goBtn!);
  expect(below.mock.calls).toEqual([[1], [2]]);
});

test('rewards that wait are claimed as quickly as the player taps', () => {
  const line = makeLine({ state: () => 'ready' });
  const [row] = showRows(line, 'claimRowSkin');
  tap(row.drawBtn);
  server.last('ShopBuyingReq').reply();
  // For a ready row `tapMeans` gets `true` whatever the id is, so the meaning stays the same and
  // the next tap counts at once.
  row.data = { line, id: 2 };
  tap(row.drawBtn);
  expect(server.sent).toHaveLength(2);
});

test('a second tap claims nothing more until the server has answered the first', () => {
  const [, ready, locked] = showRows(makeLine(), 'claimRowSkin');
  tap(ready.drawBtn);
  // Redrawing must not lift the block: each tap makes a new claim function, so the wait for the
  // answer is kept in `requestOnce` and not in the row.
  ready.dataChanged(); // the list is drawn anew each second, perhaps
  tap(ready.drawBtn);
  expect(server.sent).toHaveLength(1);
  // A refusal is an answer too, so the player can try again.
  server.last('ShopBuyingReq').refuse();
  tap(ready.drawBtn);
  expect(server.sent).toHaveLength(2);
  // This line has no `below` and the skin no "not yet" part, so the draw button stays visible for
  // the locked goal but takes no taps.
  expect([locked.drawBtn.visible, locked.drawBtn.touchEnabled]).toEqual([true, false]);
});
