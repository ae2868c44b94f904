/*
 * Brings the client into one fixed situation of the star draw, so that its panels can be shown
 * without a real game. Both activities are set running before their data is pushed. The four
 * samples share that situation through playStars and differ only in the data with which they are
 * opened.
 */
import { Activity_KaifuQiXingLZ_1177, Activity_KaifuQiXingRank } from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { RankType_QiXing } from '../../src/ids/rankTypes';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/** Three stars are lit, the first box is empty and the first of the rewards for draws taken. */
function playStars(): void {
  fillBag();
  runActivities(Activity_KaifuQiXingLZ_1177, Activity_KaifuQiXingRank);
  // starList holds the stars that are still missing, so 2, 4, 6 and 7 leave 1, 3 and 5 lit.
  server.push('QiXingLianZhuNty', {
    starList: [2, 4, 6, 7],
    todayExtractCount: 4,
    todayResetCount: 1,
    totalExtractCount: 18,
    totalCntAward: [1],
    getStarRate: 4,
    starCntAward: [{ ck: 1, cv: 1 }],
  });
  // The values fall by 70 a place: 320, 250, 180.
  const rankMetaDatas = ['陆长庚', '柳如是', '云中鹤'].map((name, i) => ({ rank: i + 1, name, param1: 320 - 70 * i }));
  server.push('RankDatasNty', {
    rankDatas: { rankType: RankType_QiXing, userInfo1st: { id: 903, name: '陆长庚', career: 3, lv: 71 }, rankMetaDatas },
  });
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_QiXingLZUI]: { prepare: playStars },
  [Panel.Panel_QiXingLZResetTip]: { prepare: playStars, data: { tipKey1: 'qixinglz_reset_tip', tipKey2: 'qixinglz_reset_note' } },
  [Panel.Panel_QiXingLZTargetUI]: { prepare: playStars, data: { activityId: Activity_KaifuQiXingLZ_1177 } },
  [Panel.Panel_QiXingLZPreviewUI]: { prepare: playStars, data: { rewardId: 7, plan: 1, tipsTxt: '点亮7颗星珠后可领取' } },
};
