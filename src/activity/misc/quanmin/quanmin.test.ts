/*
 * Drives the real panels against a test server and a clock moved by hand. State comes in as
 * pushes, buttons are tapped, the clock is moved past the run of the mark, and then the requests
 * that went out are compared. Replies are given explicitly, which lets a test tap while a draw is
 * still unanswered.
 */
import { expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { setMoney, tap } from '../../../../testing/overlays';
import { samples } from '../../../../testing/samples';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { Activity_BgQuanminLuck, Activity_KaifuQuanminLuck } from '../../../ids/activities';
import { Panel_QuanminLuckGetRewardUI, Panel_QuanminLuckUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { luckCounts } from './luckCounts';
import type { QuanminLuckGetRewardUI } from './QuanminLuckGetRewardUI';
import type { QuanminLuckUI } from './QuanminLuckUI';

/**
 * The batch size of each draw request so far, in the order sent; a refused tap simply leaves no
 * entry.
 */
const asked = (): number[] => server.sent.filter(({ name }) => name === 'QuanminLotteryReq').map(({ message }) => message.times);

// A ten costs 480 here, so 479 gold is one short and only the single draw goes out. The replies
// lower neither gold nor free draws, which is why a single draw still follows the ten in two rows.
test.each([
  { free: 3, gold: 0, times: [1] },
  { free: 10, gold: 0, times: [10, 1] },
  { free: 0, gold: 480, times: [10, 1] },
  { free: 0, gold: 479, times: [1] },
])('with $free free draws and $gold gold, draws of $times can be made', ({ free, gold, times }) => {
  enterTestScene();
  wearSampleSkins();
  samples[Panel_QuanminLuckUI]!.prepare!();
  server.push('QuanminLotteryUserInfoNty', { info: { gifts: [], lotteryTimes: 0, freeTimes: free } });
  setMoney(gold);
  const { oneBtn, tenBtn } = openPanel<QuanminLuckUI>(Panel_QuanminLuckUI);
  for (const button of [tenBtn, oneBtn]) {
    tap(button);
    // The second tap falls into the run of the first and must not add a request.
    tap(button);
    Clock.ins().advance(2500);
    // After a refused ten nothing has been sent yet, so there is no request to answer.
    if (asked().length) server.last('QuanminLotteryReq').reply();
  }
  expect(asked()).toEqual(times);
});

test('a reward for drawing often is taken once', () => {
  enterTestScene();
  wearSampleSkins();
  samples[Panel_QuanminLuckUI]!.prepare!();
  server.push('QuanminLotteryUserInfoNty', { info: { gifts: [1], lotteryTimes: 10, freeTimes: 0 } });
  expect([1, 2, 3].map(luckCounts.state)).toEqual(['taken', 'ready', 'locked']);
});

test('the wheel and the list of its prizes draw one thing at a time, and list what was won last', () => {
  enterTestScene();
  wearSampleSkins();
  runActivities(Activity_KaifuQuanminLuck);
  setMoney(10_000);
  const wheel = openPanel<QuanminLuckUI>(Panel_QuanminLuckUI);
  const list = (): QuanminLuckGetRewardUI => UILayerMgr.ins().getUILayer(Panel_QuanminLuckGetRewardUI) as QuanminLuckGetRewardUI;
  const win = (itemId: number): void => server.last('QuanminLotteryReq').reply({ gainTips: { itemlist: [{ itemId, count: 1 }] } });
  const listed = (): number[] => list().data.gainTipsNty.map(({ itemId }) => itemId);
  tap(wheel.oneBtn);
  Clock.ins().advance(5000);
  win(1001);
  tap(list().buyOneBtn);
  // The draw begun from the list is still open, so this tap is dropped: the requests stay at 1, 1.
  tap(wheel.tenBtn); // before the answer
  Clock.ins().advance(5000);
  expect(asked()).toEqual([1, 1]);
  win(1002);
  // The list holds the latest win alone; 1001 from the draw before is gone.
  expect(listed()).toEqual([1002]);
  tap(wheel.tenBtn);
  Clock.ins().advance(5000);
  win(1008);
  expect([asked(), listed()]).toEqual([[1, 1, 10], [1008]]);
  runActivities(Activity_BgQuanminLuck); // another round, with its own prices
  expect(wheel.closed).toBe(true);
});
