/*
 * Fills the client with a half-played state of the draw activities by pushing made-up server
 * messages. The sample brings a role into play first, then sends the draws and at last sets the
 * activity of its panel running. The rows for rankings are made separately by rankRows.
 */
import { NetTimer } from '../../src/app/NetTimer';
import { DAY } from '../../src/common/timeUnits';
import * as Activity from '../../src/ids/activities';
import { Panel_LuckyShiLianChouUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

const people = ['苏沐雪', '云中鹤', '花想容', '陆长庚', '柳如是', '叶知秋', '沈星河', '白玉京'];
/**
 * Values fall evenly with the place: the first of the eight has 98,000 gold and the last 98,000 -
 * 7 × 7,400 = 46,200. The servers go round as 1, 2, 3.
 */
export const rankRows = (first: number): { rank: number; name: string; serverId: number; gold: number; fc: number }[] =>
  people.map((name, i) => ({ rank: first + i, name, serverId: 1 + (i % 3), gold: 98_000 - 7400 * i, fc: 186_000 - 9200 * i }));

/** A throw lies on the table, some cards are turned, and there is more of everything. */
export function tellWonderfulDraws(): void {
  server.push('CsmTreasureHuntNty', { gold: 8600, times: 6, gifts: [1] });
  server.push('CsmTreasureHuntIdxNty', { idx: 4 });
  // The fields have to agree with each other: three equal numbers belong to diceType 3.
  server.push('LuckDiceNty', { availableCnt: 3, haveChangedCount: 1, numList: [3, 3, 5, 3, 6], diceType: 3 });
  // Cards 3, 6 and 8 get the prizes 2, 5 and 8, the same as in getReward below.
  const reward = [3, 6, 8].map((ck, i) => ({ ck, cv: 2 + 3 * i }));
  server.push('WonderfulLuckyDrawNty', { info: { gold: 560, totalTimes: 5, alreadyTimes: 3, getReward: [2, 5, 8], reward } });
  const drawn = [Activity.Activity_WonderfulRechargeLuxuryGift, Activity.Activity_FestivalRechargeLuxuryGift, Activity.Activity_WonderfulLuckyGift];
  server.push('TreasureNty', { infos: drawn.map((activityId) => ({ activityId, count: 12, extraParam: 98, rewardIds: [1] })) });
  server.push('CrossServerConsumeNty', { rank: 4, gold: 75_800, endTime: NetTimer.ins().getServerTime() + 3 * DAY });
  server.push('CrossServerPkNty', { upFc: 12_600, gifts: [1], rank: 25 });
}

export const samples: Record<number, Sample> = {
  [Panel_LuckyShiLianChouUI]: {
    prepare: () => {
      playRole();
      tellWonderfulDraws();
      runActivities(Activity.Activity_WonderfulLuckyGift);
    },
  },
};
