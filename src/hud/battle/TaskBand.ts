import { BaseCnst } from '../../boot/BaseCnst';
import { requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { PhpStatisticsUtil } from '../../boot/stat/PhpStatisticsUtil';
import { GlobalUtil } from '../../common/GlobalUtil';
import { BagCfg } from '../../common/item/BagCfg';
import * as UIUtil from '../../common/UIUtil';
import { LocalMsg_CloseScreenUI, LocalMsg_MainUI_RefreshTaskGrpSpGuide } from '../../ids/localMessages';
import { NetMsg_TASK_GetTaskReward, NetMsg_TASK_onTaskInfoNty } from '../../ids/netMessages';
import { Scene_Main } from '../../ids/scenes';
import { Sound_TaskGo } from '../../ids/sounds';
import { GuideMgr } from '../../task/guide/GuideMgr';
import { Cond_TaskDone, Cond_TaskRuns } from '../../task/guide/values';
import { TaskCfg } from '../../task/main/TaskCfg';
import { TaskMgr } from '../../task/main/TaskMgr';
import { TaskUtil } from '../../task/main/TaskUtil';
import { HudSection } from './HudSection';

/** Around a finished task. */
const DONE = 'UI_118';
const FINGER = BaseCnst.FINGER_CLICK_RESKEY;
/** Global constants that name the tasks at whose reward the finger points. */
const POINTED_AT = ['task_id_daily_boss', 'task_id_longwangbaozang'];

/** The task of the main line; a tap takes its reward or leads to where it is done. */
export class TaskBand extends HudSection {
  initTaskGrp(): void {
    this.hud.bindTap(this.hud.taskGrp, () => this.doTask(), false);
  }

  hasTask(): boolean {
    return TaskMgr.ins().getCurTaskId() >= 0 || TaskMgr.ins().get1stUnawardTask() > 0;
  }
  refreshTaskGrp(): void {
    const task = TaskMgr.ins();
    if (this.hud.scene_type !== Scene_Main || !task.isTaskInfoValid()) return;
    const current = task.getCurTaskId();
    const done = task.get1stUnawardTask();
    if (done > 0) this.show(done, SN.GS('task_complete'), TaskUtil.TASK_COMPLETE_COL);
    else if (current >= 0) this.show(current, `${task.getCurTaskParam()}/${TaskCfg.ins().getTaskCntCond(current)}`, TaskUtil.TASK_INCOMPLETE_COL);
    else return;
    this.set_UI_118_Particle_visible(done > 0 && current >= GlobalUtil.ins().getValue('task_id_auto_battle'));
    this.refreshTaskGrpSpGuide();
  }
  private show(taskId: number, state: string, color: number): void {
    const { taskTitleLabel, taskStateLabel, taskRewardLabel } = this.hud;
    taskTitleLabel.text = TaskUtil.fmtTitleStrById(taskId);
    taskStateLabel.text = `(${state})`;
    taskTitleLabel.textColor = taskStateLabel.textColor = color;
    UIUtil.followLabel(taskTitleLabel, taskStateLabel);
    const [reward] = TaskCfg.ins().getTaskAwardItems(taskId);
    taskRewardLabel.text = reward ? `${BagCfg.ins().getItemName(reward[0])}X${reward[1]}` : '';
  }
  private set_UI_118_Particle_visible(visible: boolean): void {
    const { taskGrp } = this.hud;
    if (!visible) UIUtil.removeParticleFromGrp(taskGrp, DONE);
    else if (!UIUtil.hasParticleInGrp(taskGrp, DONE)) UIUtil.addParticleToGrp(taskGrp, DONE, 0, 0, DONE);
  }

  refreshTaskGrpSpGuide(): void {
    if (!TaskMgr.ins().isTaskInfoValid()) return;
    const done = TaskMgr.ins().get1stUnawardTask();
    if (POINTED_AT.some((key) => GlobalUtil.ins().getValue(key) === done)) UIUtil.addMcToGrp(this.hud.taskGrp, FINGER, 0, 0, FINGER);
    else UIUtil.removeMcFromGrp(this.hud.taskGrp, FINGER);
  }

  checkTaskGuide(): void {
    const task = TaskMgr.ins();
    const guide = GuideMgr.ins();
    if (this.hud.scene_type !== Scene_Main) return;
    if (task.hasTaskUnaward()) guide.checkTaskGuide(Cond_TaskDone, task.get1stUnawardTask());
    else guide.checkTaskGuide(Cond_TaskRuns, task.getCurTaskId());
  }

  doTask(): void {
    const task = TaskMgr.ins();
    if (!task.isTaskInfoValid()) return;
    const current = task.getCurTaskId();
    const done = task.get1stUnawardTask();
    if (done > 0) {
      SN.playEffect(Sound_TaskGo);
      requestOnce(NetMsg_TASK_GetTaskReward, { taskId: done });
      if (done === 1) PhpStatisticsUtil.post_Finish1stTast();
      if (done === 2) PhpStatisticsUtil.post_Finish2ndTast();
    } else if (current >= 0) {
      TaskUtil.doItById(current);
      if (current === 1) PhpStatisticsUtil.post_Exec1stTast();
      if (current === 2) PhpStatisticsUtil.post_Exec2ndTast();
    }
  }

  override listen(): void {
    this.hud.addNetMsgHdlr(NetMsg_TASK_onTaskInfoNty, () => {
      this.refreshTaskGrp();
      this.hud.refreshGrpVisible();
      this.checkTaskGuide();
    });
    // whoever has been led into a panel and has not done the task there is led once more
    this.hud.addLocalMsgListener(LocalMsg_CloseScreenUI, () => this.checkTaskGuide());
    this.hud.addLocalMsgListener(LocalMsg_MainUI_RefreshTaskGrpSpGuide, () => this.refreshTaskGrpSpGuide());
  }
}
