import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { GuajiTrigger } from '../../battle/GuajiTrigger';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { LocalMsg_Guide_GotoSpType } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import { NetMsg_TASK_ClientAction, NetMsg_TASK_GetTaskReward, NetMsg_TASK_onTaskInfoNty } from '../../ids/netMessages';
import { Clock } from '../../platform/Clock';
import { forThisLogin } from '../../platform/single';
import { GuideMgr } from '../guide/GuideMgr';
import { Goto_TaskDone } from '../guide/values';
import { TaskMgr } from './TaskMgr';

/** Milliseconds from the end of the automatic-fight task to the end of its guide. */
const STOP_GUIDE_DELAY = 300;

export class TaskMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_TASK_GetTaskReward]: request('GetTaskRewardReq', (p: { taskId: number }) => p),
    [NetMsg_TASK_ClientAction]: request('ClientActionReq', (p: { taskId: number; param: number }) => p),
  };
  static override pushes = { [NetMsg_TASK_onTaskInfoNty]: push('TaskInfoNty', onTaskInfoNty) };
}

/** Stores the task. One task asks the role to fight by itself: only the client knows when it does, so it tells the server. */
function onTaskInfoNty({ taskInfo }: Messages['TaskInfoNty']): void {
  const mgr = TaskMgr.ins();
  const finished = taskInfo?.unawardTaskId.some((taskId) => !mgr.isTaskUnaward(taskId));
  mgr.initTaskInfo(taskInfo);
  if (finished) SN.DLM(LocalMsg_Guide_GotoSpType, { sp_type: Goto_TaskDone });
  const autoBattle = GlobalUtil.ins().getValue('task_id_auto_battle');
  if (mgr.getCurTaskId() === autoBattle && !mgr.isTaskUnaward(autoBattle) && GuajiTrigger.ins().getAutoFight()) mgr.notifyTaskClientAct(0);
  if (mgr.get1stUnawardTask() === autoBattle)
    Clock.ins().after(
      STOP_GUIDE_DELAY,
      forThisLogin(() => GuideMgr.ins().stopGuide()),
    );
}
