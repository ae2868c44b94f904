import { ActivityListCfg } from '../activity/base/ActivityListCfg';
import { openPanel } from '../common/openPanel';
import { SysFuncSkipCfg } from '../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../app/sys/SysFuncSkipUtil';
import { townIcons } from './town/townIcons';

/** Follows the skip route that the activity's row names. Without one it leads where the activity's icon in town does. */
export function skipToActivity(activityId: number): void {
  const skipId = ActivityListCfg.ins().getActivitySkipId(activityId);
  const target = skipId
    ? undefined
    : townIcons()
        .find(({ activities }) => activities.includes(activityId))
        ?.target?.();
  if (target) openPanel(...target);
  else SysFuncSkipUtil.sysFuncSkipToUILayer(SysFuncSkipCfg.ins().getType(skipId));
}
