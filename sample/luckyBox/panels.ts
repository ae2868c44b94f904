/*
 * Sets up both lucky box panels with one scene. play brings in the role and the running activities
 * first, then pushes the points, the opened boxes and the day's boxes as messages from the server.
 */
import { Activity_KaifuLBNTerRecharge, Activity_KaifuLuckyBoxNew } from '../../src/ids/activities';
import { AttrType_LuckyBoxPoints } from '../../src/ids/attrTypes';
import { Panel_LuckyBoxNewUI, Panel_LuckyBoxUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/** Eight boxes are open, the points pay for one more. */
function play(): void {
  playRole();
  runActivities(Activity_KaifuLuckyBoxNew, Activity_KaifuLBNTerRecharge);
  server.push('RoleAttrChangedNty', { attrs: [{ ck: AttrType_LuckyBoxPoints, cv: 120 }] });
  server.push('GenerateLotteryNty', { activityId: Activity_KaifuLuckyBoxNew, drawIds: [1, 2, 3, 4, 5, 6, 8, 11] });
  // The count has to agree with the number of hadIds, as the sample server derives it from their
  // length.
  server.push('XingyunbaoxiangNty', { todayCount: 2, hadIds: [2, 5] });
}
export const samples: Record<number, Sample> = { [Panel_LuckyBoxNewUI]: { prepare: play }, [Panel_LuckyBoxUI]: { prepare: play } };
