/*
 * Fills the page of limited-time activities with progress and then starts the activities. Each
 * feature with its own pages tells its part through its own function, and the goals told here
 * cover the rest. The role has to be there first, and the activities are started last, when their
 * progress has already been told. Both panels share this one state.
 */
import * as Activity from '../../src/ids/activities';
import { Panel_DailyRechargeSelectRewardUI, Panel_WonderfulActivityUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { tellFestivalBosses } from '../festivalBoss/panels';
import { tellFestivalDraws } from '../festivalDraw/panels';
import { tellFestivalRecharge } from '../festivalRecharge/panels';
import { tellStarShop } from '../festivalShop/panels';
import { tellHefuDraws } from '../hefuDraw/panels';
import { playRole } from '../role/panels';
import { tellWonderfulDraws } from '../wonderfulDraw/panels';

/**
 * Picks activities by number, 4001 to 4999, so a new id in that range joins the sample by itself.
 */
const all = Object.values(Activity).filter((id) => id > 4000 && id < 5000);

/** Progress in goals; some are reached, and the first reward of each is taken. */
export function tellWonderfulGoals(): void {
  // One list serves most of the messages below. They differ in shape: some carry it at the top,
  // others inside info, and one under another name.
  const gifts = [1];
  server.push('WonderfulLoginRewardNty', { days: 3 });
  server.push('AccuRechargeNty', { rmb: 98, gifts });
  server.push('FestivalRebateNty', { gold: 1200, gifts });
  server.push('WonderfulTotalRechargeNty', { info: { rmb: 98, gifts } });
  server.push('WonderfulContinuousRechargeNty', { info: { gifts, rmb: 98, maxDay: 2, day: 2 } });
  server.push('WonderfulGrowthGiftNty', { giftArr: [] });
  server.push('WonderfulXilianKuanghuanNty', { info: { times: 20, gifts } });
  server.push('MinggePowerNty', { receivedRewards: gifts, minggeFighting: 5200 });
  server.push('WonderfulStrongestFaxiangNty', { gifts, condition: 12 });
  // Reward 11 stands in both lists and 12 only in canDraw, so the page gets one reward of each
  // kind to show.
  server.push('WonderfulFreedomAccuRechargeNty', { confire: true, rewardType: 1, rmb: 30, canDraw: [11, 12], gifts: [11] });
}
/** A feature with pages there tells its own progress. */
function playWonderful(): void {
  playRole();
  tellFestivalDraws();
  tellFestivalRecharge();
  tellFestivalBosses();
  tellStarShop();
  tellHefuDraws();
  tellWonderfulGoals();
  tellWonderfulDraws();
  // One more activity is named outright, so it runs whatever its number is.
  runActivities(...all, Activity.Activity_BgXiyouTreasure);
}

export const samples: Record<number, Sample> = {
  [Panel_WonderfulActivityUI]: { prepare: playWonderful },
  [Panel_DailyRechargeSelectRewardUI]: { prepare: playWonderful },
};
