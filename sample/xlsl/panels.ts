/*
 * Feeds the XLSL panels with made-up server messages, so that they can be shown without a running
 * event. Each entry gives the data a panel opens with, a step to run beforehand, or neither. The
 * shared step plays the role first and then pushes the event's times, the revive state and the
 * chests; withRanks runs that step and adds a ranking of the wanted type one frame later.
 */
import * as Panel from '../../src/ids/panels';
import { Clock } from '../../src/platform/Clock';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { inSeconds, ranks } from '../../testing/specialMaps';
import { playRole } from '../role/panels';

const rewards = (...itemIds: number[]): { ck: number; cv: number }[] => itemIds.map((ck) => ({ ck, cv: 5 }));
function prepare(): void {
  playRole();
  server.push('KFXiuluoInfoNty', { isOpen: true, isCanTotal: true, appearTime: inSeconds(-1), closeTime: inSeconds(1500) });
  server.push('KFXiuluoReviveInfoNty', {
    buffLv: 3,
    reviveCountdown: 30,
    lostBoxs: [
      { ck: 6011, cv: 2 },
      { ck: 6012, cv: 1 },
    ],
  });
  // Chests are listed singly and in order, so 6011 stands here twice, whereas lostBoxs above pairs
  // an id with its count.
  server.push('KFXiuluoChestInfoNty', { chestList: [6011, 6012, 6011] });
}
/** Comes when the panel has asked for it. */
function withRanks(rankType: number): Sample['prepare'] {
  // The first place carries 3 chests, the second 2, and so on down.
  const places = ranks.map((one, i) => ({ ...one, chest: 3 - i }));
  return () => {
    prepare();
    Clock.ins().nextFrame(() => server.push('KFXiuluoRankNty', { rankType, ranks: places, myRank: 12, myHurt: 640, groupId: 3 }));
  };
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_XLSLEnterUI]: { prepare: withRanks(3) },
  [Panel.Panel_XLSLBuffDetailedUI]: { prepare },
  [Panel.Panel_XLSLScoreRankUI]: { data: { rankType: 2 }, prepare: withRanks(2) },
  [Panel.Panel_XLSLHurtRankUI]: { prepare: withRanks(1) },
  [Panel.Panel_XLSLReviveUI]: { prepare },
  [Panel.Panel_XLSLRewardViewUI]: {},
  [Panel.Panel_XLSLRewardUI]: {
    data: { xiuluo_end_nty: { rank: 12, score: 640, scoreRewards: rewards(1001, 1002), campRewards: rewards(1001, 1002, 1003, 1004, 1005, 1008) } },
  },
};
