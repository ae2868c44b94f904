/*
 * Shows the daily tasks after a merge of servers as a page with a list of claim rows. The page
 * only supplies its skin, goal line, rules text and messages to HefuScorePage, which does the
 * rest.
 */
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { Activity_HefuActiveTask_7003 } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_HEFUACTIVITY_onHefuActivityTaskNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { HefuScorePage } from '../HefuGoalPage';
import { HefuActiveTaskCfg } from './HefuActiveTaskCfg';
import { hefuActiveTask } from './hefuLines';

/** A claimed task keeps its button, greyed. */
export class HefuActiveTaskItem_IR extends ClaimRow_IR {
  declare nameLabel: Label;
  /**
   * Tells the compiler that this row has no such part; `declare` creates no field at run time.
   */
  declare hasDrawImg?: undefined;

  protected override refresh(): void {
    // The base fills the shared parts of the row; the name is this row's own addition.
    super.refresh();
    this.nameLabel.text = HefuActiveTaskCfg.ins().getName(this.data.id);
  }
}

/** Tasks of the day, and the ways to them. */
export class SubHefuActiveTaskUI extends HefuScorePage {
  protected readonly look = { skin: 'subHefuActiveTaskUISkin', row: HefuActiveTaskItem_IR, rowSkin: 'hefu_activetask_item01' };
  protected readonly activityId = Activity_HefuActiveTask_7003;
  protected readonly line = hefuActiveTask;
  protected readonly rulesKey = 'hefu_active_task_desc';
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_HEFUACTIVITY_onHefuActivityTaskNty];
}
