/*
 * Prepares the sample panels of the opening races with fixed invented progress. play serves the
 * races whose activities have consecutive ids: it runs them, pushes one ranking for each rank
 * type, and then the task, upgrade and recharge notices for each id. The mount race needs only a
 * ranking and has its own playUpRank.
 */
import * as Act from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import {
  RankType_ChangePro,
  RankType_Faxiang,
  RankType_FaxiangXunbao,
  RankType_Fly,
  RankType_Mount,
  RankType_Shenqi,
  RankType_Tianxian,
  RankType_Xingjun,
} from '../../src/ids/rankTypes';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

const names = ['陆长庚', '柳如是', '云中鹤', '花想容'];
const taskData = [1, 2, 3].map((ck) => ({ ck, cv: 4 }));
const hadData = [
  { ck: 5, cv: 6 },
  { ck: 4, cv: 3 },
];

/**
 * The range includes both ends, and every id between them is run, so it relies on the numbering of
 * the activities. Ids in more are run as well, but being listed there brings them no notices.
 */
function play(races: readonly number[], from: number, to: number, more: readonly number[] = []): void {
  playRole();
  // From 10 to 12 the length is 3, which gives 10, 11 and 12.
  runActivities(...Array.from({ length: to - from + 1 }, (_, i) => from + i), ...more);
  for (const rankType of races) {
    const rankMetaDatas = names.map((name, i) => ({ rank: i + 1, name, param1: 184_600 - 9000 * i }));
    server.push('RankDatasNty', { rankDatas: { rankType, userInfo1st: { id: 903, name: names[0], career: 3, lv: 71 }, rankMetaDatas } });
  }
  // Each id gets all three notices, whatever its kind, so the caller need not say which activity
  // is the upgrade, the task or the recharge one.
  for (let activityId = from; activityId <= to; activityId++) {
    server.push('RankActivityTaskNty', { activityId, taskData, complexTaskData: [{ taskId: 11, hadData }], gotGiftIds: [2] });
    server.push('RankActivityUpgradeNty', { activityId, upgradeData: [{ ck: 1, cv: 7 }], gotGiftIds: [1] });
    server.push('RankActivityRechargeNty', { activityId, rmb: 70, rechargeGifts: [1] });
  }
  // Carries no activity id, so it goes out once, after the loop.
  server.push('KaifuShenqiRechargeNty', { rmb: 70 });
}
const hunts = [Act.Activity_KaifuJindiHunt, Act.Activity_KaifuXunbaoHunt, Act.Activity_KaifuFaxiangRank];
const playShenqi = (): void => play([RankType_Shenqi], Act.Activity_KaifuShenqiUp, Act.Activity_KaifuShenqiRecharge);

function playUpRank(): void {
  playRole();
  runActivities(Act.Activity_KaifuUpRankMount);
  // The first name is left out and the ranks start at 2, so nobody holds rank 1. Ranks 2 to 4 get
  // 9, 8 and 7 as param1, and 40, 47 and 54 as param4.
  const rankMetaDatas = names.slice(1).map((name, i) => ({ rank: i + 2, name, param1: 9 - i, param4: 40 + 7 * i }));
  server.push('RankDatasNty', { rankDatas: { rankType: RankType_Mount, rankMetaDatas } });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_UpRankRankUI]: { data: { rankType: RankType_Mount }, prepare: playUpRank },
  [Panel.Panel_ShenqiRankUI]: { prepare: playShenqi },
  [Panel.Panel_ShenqiRankDetailedUI]: { data: { rankType: RankType_Shenqi }, prepare: playShenqi },
  [Panel.Panel_ChangeProRankUI]: {
    prepare: () =>
      play([RankType_ChangePro, RankType_FaxiangXunbao, RankType_Faxiang], Act.Activity_KaifuChangeProUp, Act.Activity_KaifuChangeProShop, hunts),
  },
  [Panel.Panel_XingjunRankUI]: { prepare: () => play([RankType_Xingjun], Act.Activity_KaifuXingjunUp, Act.Activity_KaifuXingjunRank) },
  [Panel.Panel_FlyRankUI]: { prepare: () => play([RankType_Fly], Act.Activity_KaifuFlyUp, Act.Activity_KaifuFlyLimit) },
  [Panel.Panel_TianxianRankUI]: { prepare: () => play([RankType_Tianxian], Act.Activity_KaifuTianxianUp, Act.Activity_KaifuTianxianLimit) },
};
