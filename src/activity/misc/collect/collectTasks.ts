/*
 * Describes the collection tasks as rows of a goal line. Goals, rewards and wording come from the
 * config, progress and taken state from the manager, and a claim goes out as a message with the
 * task's id.
 */
import { SysFuncSkipCfg } from '../../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import { fontTag } from '../../../common/uiRichText';
import { NetMsg_COLLECTTASK_CollectTaskRwd } from '../../../ids/netMessages';
import { CollectTaskCfg } from './CollectTaskCfg';
import { CollectTaskMgr } from './CollectTaskMgr';

const cfg = (): CollectTaskCfg => CollectTaskCfg.ins();
const mgr = (): CollectTaskMgr => CollectTaskMgr.ins();
const DONE = '0b9f00';
const OPEN = 'f30404';

/**
 * A negative progress is shown as 0 and a missing condition as 0, so -1 of 5 reads (0/5). The
 * colour follows whether the reward can be received, not the two numbers.
 */
function progress(id: number): string {
  const done = mgr().canRecvTaskReward(id);
  return fontTag(done ? DONE : OPEN, `(${Math.max(mgr().getTaskProgress(id), 0)}/${cfg().getTaskCond(id) ?? 0})`);
}
/** Ready ones first, taken ones last. */
export const collectTasks: GoalLine = {
  ids: () => cfg().getAllTaskIds(),
  state: (id) => goal(mgr().getTaskProgress(id), cfg().getTaskCond(id), mgr().isTaskRewardRecv(id)),
  reward: (id) => cfg().getTaskReward(id),
  text: (id) => cfg().getTaskDesc(id) + progress(id),
  claim: (id) => claimBy(NetMsg_COLLECTTASK_CollectTaskRwd, { taskId: id }),
  below(id) {
    const skipId = cfg().getTaskSkipId(id);
    // A task without a skip id leads nowhere.
    if (skipId) SysFuncSkipUtil.sysFuncSkipToUILayer(SysFuncSkipCfg.ins().getType(skipId));
  },
  weights: { ready: -1_000_000, taken: 1_000_000 },
};
