/*
 * Samples for the panels of merged servers, which share the state from playMerged: five rank
 * activities are started, then the best arena rank and the recharged sum are pushed.
 */
import type { Sample } from '../samples';
import * as Act from '../../src/ids/activities';
import { Panel_ActivityRankUI, Panel_HefuActivityRankTipUI, Panel_HefuActivityUI } from '../../src/ids/panels';
import { runActivities } from '../activities';
import { server } from '../server';

function playMerged(): void {
  runActivities(
    Act.Activity_HefuArenaRank,
    Act.Activity_HefuRechargeRank,
    Act.Activity_HefuFestivalConsumeRank,
    Act.Activity_HefuScoreRank,
    Act.Activity_HefuLianyaoRank,
  );
  server.push('HefuArenaRankNty', { maxRank: 8 });
  server.push('HefuRechargeNty', { rmb: 328 });
}
/**
 * The activity that the rank panel is opened with has to be among those that playMerged starts.
 */
export const samples: Record<number, Sample> = {
  [Panel_HefuActivityUI]: { prepare: playMerged },
  [Panel_ActivityRankUI]: { data: { activityId: Act.Activity_HefuScoreRank }, prepare: playMerged },
  [Panel_HefuActivityRankTipUI]: { data: { roleId: 7 }, prepare: playMerged },
};
