import * as UIUtil from '../../../common/UIUtil';
import type { SceneNode } from '../../../platform/SceneNode';
import { TmpSettingMgr } from '../../sys/TmpSettingMgr';

const EFFECT = 'UI_179';

/** An entry that shines until the player has tried it in this run: its key of the session settings, and the effect's place. */
export interface Attention {
  setting: number;
  group: SceneNode | undefined;
  dx: number;
  dy: number;
}
export function addAttention({ setting, group, dx, dy }: Attention): void {
  if (group && !TmpSettingMgr.ins().getSetting(setting)) UIUtil.addMcToGrp(group, EFFECT, dx, dy, EFFECT);
}
export function endAttention({ setting, group }: Attention): void {
  TmpSettingMgr.ins().setSetting(setting, true);
  UIUtil.removeMcFromGrp(group, EFFECT);
}

/** The same for an activity, on the days that its row names. */
export function refreshMcGrp(group: SceneNode, activityId: number, dx = 0, dy = 0): void {
  if (TmpSettingMgr.ins().checkParticle(activityId)) UIUtil.addMcToGrp(group, EFFECT, dx, dy, EFFECT);
  else UIUtil.removeMcFromGrp(group, EFFECT);
}
