import { ActivityListCfg } from '../../activity/base/ActivityListCfg';
import { SysFuncSkipCfg } from '../sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../sys/SysFuncSkipUtil';

/** Follows the skip route that the activity's row names. */
export function skipToActivity(activityId: number): void {
  const skipId = ActivityListCfg.ins().getActivitySkipId(activityId);
  SysFuncSkipUtil.sysFuncSkipToUILayer(SysFuncSkipCfg.ins().getType(skipId));
}
