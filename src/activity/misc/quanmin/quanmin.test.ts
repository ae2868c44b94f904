import { expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { setMoney, tap } from '../../../../testing/overlays';
import { samples } from '../../../../testing/samples';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { Panel_QuanminLuckUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { luckCounts } from './luckCounts';
import type { QuanminLuckUI } from './QuanminLuckUI';

const asked = (): number[] => server.sent.filter(({ name }) => name === 'QuanminLotteryReq').map(({ message }) => message.times);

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
    tap(button);
    Clock.ins().advance(2500);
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
