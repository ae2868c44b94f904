/*
 * Connects the messages of the picture and its tasks to their manager. Claims are only sent from
 * here; what they change arrives with the next full push, which replaces the state and then
 * concerns the badge.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { DotEvent_CollectTask } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { CollectTaskMgr } from './CollectTaskMgr';

export class CollectTaskMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_COLLECTTASK_CollectTaskFinalRwd]: request('CollectTaskFinalRwdReq'),
    [Net.NetMsg_COLLECTTASK_CollectTaskRwd]: request('CollectTaskRwdReq', ({ taskId }: { taskId: number }) => ({ taskId })),
  };
  /**
   * The push for a single piece shows a tip and leaves the manager as it was, so the piece counts
   * as lit only after a full push.
   */
  static override pushes = {
    [Net.NetMsg_COLLECT_TASK_onCollectTaskNty]: push('CollectTaskNty', (data) => CollectTaskMgr.ins().init(data), [[DotEvent_CollectTask]]),
    [Net.NetMsg_COLLECT_TASK_onCollectTaskPosNty]: push('CollectTaskPosNty', ({ position }) =>
      SN.AMT(SN.GS('collect_task_pos_tip').replace('POS', String(position))),
    ),
  };
}
