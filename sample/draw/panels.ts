/*
 * Prepares the draw panels, each with the activity it belongs to running. The preparation fills
 * the bag, starts that activity and pushes both the luck and the turns, whichever panel is shown.
 * The reward panel is different: it shows prizes handed over as data and needs only the bag.
 */
import * as Activity from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/**
 * Count and quality rise with the place: item 1 comes 10 times with quality 1, and item 1001 comes
 * 60 times with quality 6.
 */
const prizes = [1, 2, 3, 4, 5, 1001].map((itemId, i) => ({ itemId, count: (i + 1) * 10, quality: i + 1 }));

/** A role that can draw while this activity runs. */
const playDraws = (activityId: number) => (): void => {
  // Runs only when a sample is prepared, not while the table is being built.
  fillBag();
  runActivities(activityId);
  server.push('XiyouTreasureInfoNty', { lucky: 46 });
  server.push('ZhuanyizhuanNty', { count: 1, rmb: 100 });
};

export const samples: Record<number, Sample> = {
  [Panel.Panel_FaxiangTreasureUI]: { prepare: playDraws(Activity.Activity_TreasureFaxiangTreasure) },
  [Panel.Panel_HetiTreasureUI]: { prepare: playDraws(Activity.Activity_KaifuHeTiTreasure) },
  [Panel.Panel_QishouDialUI]: { prepare: playDraws(Activity.Activity_TreasureQiShouTreasure) },
  [Panel.Panel_QueenTreasureUI]: { prepare: playDraws(Activity.Activity_KaifuQueenCome) },
  [Panel.Panel_TreasureGetRewardUI]: {
    data: { activityId: Activity.Activity_Treasure2001, treasureCostType: 1, treasureCountType: 10, gainTipsNty: prizes },
    prepare: fillBag,
  },
  [Panel.Panel_TurnTreasureUI]: { prepare: playDraws(Activity.Activity_KaifuTurnTreasure) },
  [Panel.Panel_XiyouTreasureUI]: { prepare: playDraws(Activity.Activity_KaifuXiyouTreasure) },
};
