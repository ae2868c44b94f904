import { expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { server } from '../../../../testing/server';
import { anyReady, claimRows } from '../../../common/claim/GoalLine';
import * as Act from '../../../ids/activities';
import { loginGifts, singleRechargeGifts, thanksGivingRecharge } from './giftLines';
import { LoginGiftMgr } from './LoginGiftMgr';
import { RebateHongbaoMgr } from './RebateHongbaoMgr';
import { SingleRechargeUtil } from './SingleRechargeUtil';

test('payments that wait for their reward come first, used-up amounts last; one without a limit never ends', () => {
  runActivities(Act.Activity_KaifuSingleRecharge_1074);
  const line = singleRechargeGifts(SingleRechargeUtil.getRealActId());
  const order = (): number[] => claimRows(line).map(({ id }) => id);
  expect(order()).toEqual([1, 2, 3, 4, 5, 6]);
  server.push('SingleRechargeNty', {
    infos: [[1, 1, 1] as const, [3, 1, 0] as const, [6, 3, 3] as const].map(([id, rechargeTime, rewardTime]) => ({ id, rechargeTime, rewardTime })),
  });
  expect(order()).toEqual([3, 2, 4, 5, 6, 1]);
  expect([1, 3, 6].map(line.state)).toEqual(['taken', 'ready', 'locked']);
});

test.each([
  [[], '8'],
  [[1], '2'],
  [[1, 2], '7'],
  [[1, 2, 7], '8'],
])('with the log-in gifts %j taken the button shows picture %s', (taken, image) => {
  server.push('CreateTimeNty', { createDays: 3, loginDays: 1 });
  server.push('CreateActivityInfoNty', { loginGift: taken });
  expect(LoginGiftMgr.ins().getIconUrl()).toContain(`01batiandenglu${image}.png`);
  expect(loginGifts.state(4)).toBe('locked');
  expect(anyReady(loginGifts)).toBe(true); // the third day's
});

test('at thanksgiving only the reward of today counts, whatever was taken before', () => {
  runActivities(Act.Activity_FestivalThanksGivingRecharge);
  server.push('GanenEveryDayRechargeNty', { totalRechargeRmb: 6, rechargeAwardId: 2 });
  expect(anyReady(thanksGivingRecharge)).toBe(true);
  server.push('GanenEveryDayRechargeNty', { totalRechargeRmb: 6, rechargeAwardId: 1 });
  expect(anyReady(thanksGivingRecharge)).toBe(false);
});

test.each([
  [2, 5000, 30, [], true],
  [2, 5000, 30, [1], false],
  [2, 4999, 30, [], false],
  [2, 5000, 29, [], false],
  [1, 5000, 30, [], false], // nothing lies before the first day
])('on day %i, with %i gold spent and %i yuan paid on the first and %j claimed, the packet is due: %s', (day, gold, rmb, claimed, due) => {
  server.push('RebateHongbaoNty', { day, consume: [{ ck: 1, cv: gold }], recharge: [{ ck: 1, cv: rmb }], receive: [{ ck: 1, cv: claimed }] });
  expect(RebateHongbaoMgr.ins().isCanGetReward(1)).toBe(due);
});
