/*
 * Lists the collecting tasks as claim rows under the activity's tab. The base tab fills the list
 * from the collectTasks line and redraws it on each state push, and the row class adjusts only
 * which button shows.
 */
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { show } from '../../../common/item/cellParts';
import { Activity_KaifuCollectTask } from '../../../ids/activities';
import { NetMsg_COLLECT_TASK_onCollectTaskNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { ClaimTab } from '../../base/ClaimTab';
import { CollectTaskCfg } from './CollectTaskCfg';
import { collectTasks } from './collectTasks';

export class CollectTaskItem_IR extends ClaimRow_IR {
  protected override readonly strip = { irsn: 'reward_item04', gap: 8 };

  /** Shows the button that leads to the task; where nothing does, the draw button waits. */
  protected override refresh(): void {
    // Has to run first, since the check below reads the visibility that it sets.
    super.refresh();
    // Leaves the row alone if the go button is absent or hidden, or if the task has a place to
    // lead to. A skip id of 0 counts as none.
    if (!this.goBtn?.visible || CollectTaskCfg.ins().getTaskSkipId(this.data.id)) return;
    show(false, this.goBtn);
    show(true, this.drawBtn);
    // The button takes the empty place of the go button but must not react, as the task is not
    // done yet.
    this.drawBtn.touchEnabled = false;
  }
}

/** The tasks, and how long they can be done. */
export class SubCollectTaskUI extends ClaimTab<void> {
  declare descLabel: Label;
  protected readonly activityId = Activity_KaifuCollectTask;
  protected readonly line = collectTasks;
  protected override readonly redrawsOn = [NetMsg_COLLECT_TASK_onCollectTaskNty];

  protected override getSkinName(): string {
    return 'subCollectTaskUISkin';
  }
  protected override getItemIR(): new () => CollectTaskItem_IR {
    return CollectTaskItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'collecttask_item01';
  }
  protected override initCommon(): void {
    super.initCommon();
    this.descLabel.htmlText = SN.GS('collect_task_desc');
  }
}
