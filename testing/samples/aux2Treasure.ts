/*
 * Samples for three treasure panels, which take no open data and share one prepare. It plays the
 * tianxian sample, fills the bag and then starts both treasure activities, so each panel finds the
 * same state.
 */
import { Activity_TreasureXingjunTreasure, Activity_TreasureXunbaoTreasure } from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../activities';
import type { Sample } from '../samples';
import { fillBag } from './common';
import { playTianxian } from './tianxian';

function prepare(): void {
  playTianxian();
  fillBag();
  runActivities(Activity_TreasureXingjunTreasure, Activity_TreasureXunbaoTreasure);
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_TianxianTreasurePreviewUI]: { prepare },
  [Panel.Panel_TianxianTreasureUI]: { prepare },
  [Panel.Panel_XingjunTreasureUI]: { prepare },
};
