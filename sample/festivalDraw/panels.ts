/*
 * Puts the test server in the middle of the festival draws, with some of each used up and some
 * left. tellFestivalDraws pushes the state of the wheels, chosen prizes, boxes, fireworks and
 * jackpot, and the festival sample calls it too. Two samples prepare with it, while the box
 * rewards come from fixed data.
 */
import * as Activity from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/** A role that has some draws left, has chosen its prizes and recharged for keys. */
export function tellFestivalDraws(): void {
  fillBag();
  server.push('KaixueActiveLottryNty', { actId: Activity.Activity_FestivalNationalActiveTreasure, day: 1, count: 1, remainFree: 2, gotCfgId: [26] });
  server.push('GuoqingLeichongZhuanbanNty', { rmb: 98, count: 1 });
  // Each optional treasure keeps its own choice of types, so there is one message per activity.
  server.push('KaixueZixuanLottryNty', { actId: Activity.Activity_FestivalOptionalTreasure_5017, lottryTypes: [1, 3, 7] });
  server.push('KaixueZixuanLottryNty', { actId: Activity.Activity_FestivalOptionalTreasure_5043, lottryTypes: [101, 103, 107, 108] });
  // The first recharge has its rewards taken as often as it was made, the second only once out of
  // 3 times, so both states can be seen.
  server.push('HolidayBoxGiftNty', {
    boxInfo: { openTimes: [{ ck: 4, cv: 3 }] },
    rechargeInfos: [
      { id: 1, rechargeTime: 1, rewardTime: 1 },
      { id: 2, rechargeTime: 3, rewardTime: 1 },
    ],
  });
  // 6 of 9 fireworks are fired, which leaves 3.
  server.push('FireworksNty', { fireTimes: 6, canFireTimes: 9, gold: 950, gifts: [1] });
  server.push('CelebrationLotteryInfoNty', { jackpot: 88_600 });
}
/**
 * The fireworks panel also needs its activity running, which the state alone does not bring about.
 */
function fire(): void {
  tellFestivalDraws();
  runActivities(Activity.Activity_BgFireworksGift);
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_OptionalTreasureChooseUI]: { prepare: tellFestivalDraws },
  [Panel.Panel_FireworksGiftUI]: { prepare: fire },
  [Panel.Panel_BoxGreatGiftRewardShowUI]: {
    data: {
      boxReward: [
        {
          boxId: 1,
          desc: '青铜宝箱可能获得',
          reward: [
            [1001, 30],
            [3, 30000],
            [1006, 10],
          ],
        },
        {
          boxId: 2,
          desc: '黄金宝箱可能获得',
          reward: [
            [1003, 1],
            [2, 60],
          ],
        },
      ],
    },
  },
};
