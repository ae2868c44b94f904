/*
 * Pushes the server messages that the mingge and xiantong race panels read, and ties panel ids to
 * these preparations. Each preparation first plays the base sample of its feature, then pushes a
 * ranking, starts the activities, and last pushes the gift and recharge state. The detailed
 * xiantong panel shares the preparation of the plain one and only adds a rank type as its data.
 */
import {
  Activity_KaifuGuaGuaLe,
  Activity_KaifuMinggeRecharge,
  Activity_KaifuMinggeSevenStar,
  Activity_KaifuMinggeUp,
} from '../../src/ids/activities';
import { Activity_KaifuXianJun, Activity_KaifuXiantongRecharge, Activity_KaifuXiantongUp } from '../../src/ids/activities';
import { AuxType_xiantong } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import { RankType_Mingge, RankType_Xiantong } from '../../src/ids/rankTypes';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playMingge } from '../mingge/panels';
import { playXiantong } from '../xiantong/panels';

const names = ['陆长庚', '柳如是', '云中鹤', '花想容'];
/**
 * Both ends are included, so range(3, 5) gives 3, 4 and 5. The callers pass two activity ids and
 * start every number between them as well.
 */
const range = (from: number, to: number): number[] => Array.from({ length: to - from + 1 }, (_, i) => from + i);
function playRace(rankType: number, cfgId = 0): void {
  // The value falls by 9000 a rank, from 184600 for the first name to 157600 for the fourth, so
  // the list is already in descending order.
  const rankMetaDatas = names.map((name, i) => ({ rank: i + 1, name, param1: 184_600 - 9000 * i }));
  server.push('RankDatasNty', { rankDatas: { rankType, cfgId, userInfo1st: { id: 903, name: names[0], career: 3, lv: 71 }, rankMetaDatas } });
}
function playMinggeRank(): void {
  playMingge();
  playRace(RankType_Mingge);
  runActivities(...range(Activity_KaifuMinggeUp, Activity_KaifuMinggeRecharge), Activity_KaifuMinggeSevenStar, Activity_KaifuGuaGuaLe);
  server.push('GuagualeNty', { consume: 1200, num: 12, count: 3, cards: [2, 5, 7].map((ck) => ({ ck, cv: ck })) });
  server.push('MinggeRankGiftNty', {
    minggeGotGift: [1],
    minggeRecharge: [1],
    minggeGift: [1, 2],
    safetProductIds: [1, 2],
    huntCount: 12,
    totalLv: 14,
    qualityNum: [{ ck: 3, cv: 2 }],
    qixinglianzhu: [1],
  });
  server.push('KaifuMinggeRechargeNty', { rmb: 70 });
}
function playXiantongRank(): void {
  playXiantong();
  playRace(RankType_Xiantong, 3);
  runActivities(...range(Activity_KaifuXiantongUp, Activity_KaifuXiantongRecharge), Activity_KaifuXianJun);
  server.push('XiantongActivityGiftNty', { xiantongGift: [1], xiantongRecharge: [1] });
  server.push('KaifuXiantongRechargeNty', { rmb: 70 });
  server.push('XingjundianhuanTaskNty', { taskData: [{ ck: 1, cv: 9 }], giftIds: [1] });
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_xiantong, info: { typeId: 2, lv: 6, skillUpStar: 1 } });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_MinggeRankUI]: { prepare: playMinggeRank },
  [Panel.Panel_XiantongRankUI]: { prepare: playXiantongRank },
  [Panel.Panel_XiantongRankDetailedUI]: { data: { rankType: RankType_Xiantong }, prepare: playXiantongRank },
};
