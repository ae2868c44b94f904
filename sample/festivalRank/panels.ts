/*
 * Fills three rank managers with one shared list of four racers, and registers their detail panels
 * with playFestival as the preparing step. The own place and value are handed over beside the list
 * and have to agree with its fourth row.
 */
import { CelebrateRankMgr } from '../../src/activity/festival/rank/CelebrateRankMgr';
import { TreasureRankMgr } from '../../src/activity/festival/rank/TreasureRankMgr';
import { WishRankMgr } from '../../src/activity/festival/rank/WishRankMgr';
import { SN } from '../../src/boot/SN';
import { Activity_FestivalCelebrationRank, Activity_FestivalWishRank } from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { RankType_XiyouXunbao } from '../../src/ids/rankTypes';
import type { Sample } from '../../testing/samples';
import { playFestival } from '../festival/panels';

const names = ['陆长庚', '柳如是', '云中鹤', '花想容'];
/**
 * Scores fall by 40 a place, 240, 200, 160 and 120, and the role ids run from 903 to 906.
 */
const ranks = names.map((name, i) => ({ rank: i + 1, name, serverId: 2, fc: 184_600 - 9000 * i, score: 240 - 40 * i, param1: 0, roleId: 903 + i }));
const OWN_PLACE = 4;
const OWN_VALUE = 120;

/** Who leads in the races of a festival. */
export function tellFestivalRanks(): void {
  // The id and name repeat those of the first row, so that the leader and the list agree.
  const leader = { ...SN.PBMSG('UserInfo'), id: 903, name: names[0]!, career: 3, lv: 71 };
  for (const mgr of [CelebrateRankMgr.ins(), WishRankMgr.ins()]) mgr.setRankInfo(ranks, OWN_PLACE, OWN_VALUE, 0, leader);
  TreasureRankMgr.ins().initSelfRankInfo(ranks, OWN_PLACE, OWN_VALUE, leader);
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_CelebrateRankDetailUI]: { data: { rankType: 0, activityId: Activity_FestivalCelebrationRank }, prepare: playFestival },
  [Panel.Panel_WishRankDetailUI]: { data: { rankType: 0, activityId: Activity_FestivalWishRank }, prepare: playFestival },
  [Panel.Panel_TreasureRankDetailUI]: { data: { rankType: RankType_XiyouXunbao }, prepare: playFestival },
};
