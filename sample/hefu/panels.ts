/*
 * Sample state for the panels of the activities after a merge. Helpers of other features push
 * their own progress, and the rest is pushed here around a run of all these activities.
 */
import type { Sample } from '../../testing/samples';
import * as Act from '../../src/ids/activities';
import { Panel_ActivityRankUI, Panel_HefuActivityRankTipUI, Panel_HefuActivityUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import { server } from '../../testing/server';
import { tellHefuBosses } from '../hefuBoss/panels';
import { tellHefuDraws } from '../hefuDraw/panels';
import { tellHefuLists } from '../hefuLists/panels';

/** All activities after a merge of servers. */
const all = Object.values(Act).filter((id) => id > 7000 && id < 8000);

/** A feature with pages there tells its own progress. */
function playMerged(): void {
  tellHefuDraws();
  tellHefuBosses();
  runActivities(...all);
  // An arena place and a recharged sum, sent directly because the helpers called here belong to
  // draws, bosses and lists.
  server.push('HefuArenaRankNty', { maxRank: 8 });
  server.push('HefuRechargeNty', { rmb: 328 });
  tellHefuLists();
}
/**
 * The ranking panels share this preparation; their data names the ranking or the role to open.
 */
export const samples: Record<number, Sample> = {
  [Panel_HefuActivityUI]: { prepare: playMerged },
  [Panel_ActivityRankUI]: { data: { activityId: Act.Activity_HefuScoreRank }, prepare: playMerged },
  [Panel_HefuActivityRankTipUI]: { data: { roleId: 7 }, prepare: playMerged },
};
