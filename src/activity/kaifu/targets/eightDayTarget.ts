/*
 * Works out, for one day of the eight-day target, which tasks are locked, ready or taken, and
 * whether a day or a progress box has something to claim. Nothing is stored here: each call asks
 * the config, the managers and the role's level again. The day's goal line feeds the list as well
 * as the day's dot, so both follow the same rule for what is ready.
 */
import { SysFuncSkipCfg } from '../../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { anyReady, type GoalLine } from '../../../common/claim/GoalLine';
import { GREEN_COLOR1_STR, RED_COLOR1_STR } from '../../../common/uiColors';
import { fontTag } from '../../../common/uiRichText';
import { Activity_KaifuEightDayTargetTask } from '../../../ids/activities';
import { RoleMgr } from '../../../role/RoleMgr';
import { act } from '../../base/act';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { EightDayTargetCfg } from './EightDayTargetCfg';
import { EightDayTargetMgr } from './EightDayTargetMgr';

/** A place in a ranking: the smaller, the better. */
const Task_Place = 5;
export const BOXES: readonly number[] = [1, 2, 3, 4];

const cfg = (): EightDayTargetCfg => EightDayTargetCfg.ins();
const mgr = (): EightDayTargetMgr => EightDayTargetMgr.ins();

function isComplete(taskId: number): boolean {
  const have = mgr().getTaskProgressNum(taskId);
  const need = cfg().getTaskCondition(taskId)[0];
  // A task without a condition is never complete; its text then shows 0 as the number needed.
  if (need === undefined) return false;
  // With a condition of 10, place 3 or 10 completes a place task and 12 does not. For other types
  // the number must reach the condition, so 3 of 3 is enough.
  return cfg().getTaskType(taskId) === Task_Place ? have > 0 && have <= need : have >= need; // 0: no place yet
}
/** The role's level is too low for it. */
export const isEarly = (taskId: number): boolean => cfg().getTaskOpenLv(taskId) > RoleMgr.ins().getLv();

/** The skip route to where a task is done; 0 for none. */
export function wayTo(taskId: number): number {
  const skipId = cfg().getTaskSkipId(taskId);
  // Callers get the type from the skip table, not the skip id, and 0 also when the table says the
  // entry does not skip.
  return skipId && SysFuncSkipCfg.ins().getIsSkip(skipId) ? SysFuncSkipCfg.ins().getType(skipId) : 0;
}
function textOf(taskId: number): string {
  const colour = isComplete(taskId) && !isEarly(taskId) ? GREEN_COLOR1_STR : RED_COLOR1_STR;
  const count = `(${mgr().getTaskProgressNum(taskId)}/${cfg().getTaskCondition(taskId)[0] ?? 0})`;
  return `${cfg().getTaskDesc(taskId)} ${fontTag(colour, count)}`;
}

/** The tasks of one day. */
export const eightDayTasks = (day: number): GoalLine => ({
  ids: () => cfg().getIdsByOpenDay(day),
  state: (id) => (mgr().isInTargetGifts(id) ? 'taken' : isComplete(id) && !isEarly(id) ? 'ready' : 'locked'),
  reward: (id) => cfg().getTaskReward(id),
  text: textOf,
  claim: (id) => act(Activity_KaifuEightDayTargetTask).claim(id),
  below: (id) => wayTo(id) && SysFuncSkipUtil.sysFuncSkipToUILayer(wayTo(id)),
  // Smaller comes first. A complete task of level 30 gets 30 and an incomplete one of level 20
  // gets 1020, which keeps complete tasks ahead as long as open levels stay below 1000.
  place: (id) => cfg().getTaskOpenLv(id) + (isComplete(id) ? 0 : 1000),
  weights: { taken: 100000 },
});

/** A reward of that day can be claimed, or could if the day had come. */
export const isDayLit = (day: number): boolean => anyReady(eightDayTasks(day));
export const hasDayCome = (day: number): boolean => day <= KaifuActivityMgr.ins().getOpenServerDays();

export const isBoxReached = (box: number): boolean => mgr().getCompleteNum() >= cfg().getProgressCondition(box);
export const isBoxReady = (box: number): boolean => isBoxReached(box) && !mgr().isInProgressGifts(box);
