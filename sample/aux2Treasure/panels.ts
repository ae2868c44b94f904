/*
 * Gives three treasure panels their samples, which share one `prepare`: it plays the tianxian
 * set-up, fills the bag and runs the xingjun and xunbao activities. None of them carries data of
 * its own.
 */
import { Activity_TreasureXingjunTreasure, Activity_TreasureXunbaoTreasure } from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { fillBag } from '../common/panels';
import { playTianxian } from '../tianxian/panels';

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
