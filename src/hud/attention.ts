import * as UIUtil from '../common/UIUtil';
import type { SceneNode } from '../platform/SceneNode';
import { TmpSettingMgr } from '../app/sys/TmpSettingMgr';

const ATTENTION = 'UI_179';

/** An entry that shines until the player has tried it in this run: its key of the session settings, and the effect's place. */
export interface Attention {
  setting: number;
  group: SceneNode | undefined;
  dx: number;
  dy: number;
}
export function addAttention(entry: Attention | undefined): void {
  if (entry?.group && !TmpSettingMgr.ins().getSetting(entry.setting)) setAttention(entry.group, true, entry.dx, entry.dy);
}
export function endAttention(entry: Attention | undefined): void {
  if (!entry) return;
  TmpSettingMgr.ins().setSetting(entry.setting, true);
  UIUtil.removeMcFromGrp(entry.group, ATTENTION);
}

/** The same for an activity, on the days that its row names. */
export function refreshMcGrp(group: SceneNode, activityId: number, dx = 0, dy = 0): void {
  setAttention(group, TmpSettingMgr.ins().checkParticle(activityId), dx, dy);
}

/** An effect that plays already goes on undisturbed. */
export function setAttention(group: SceneNode, on: boolean, dx = 0, dy = 0): void {
  if (on) UIUtil.addMcToGrp(group, ATTENTION, dx, dy, ATTENTION, -1, false);
  else UIUtil.removeMcFromGrp(group, ATTENTION);
}
