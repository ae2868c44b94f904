import { NetTimer } from '../../app/NetTimer';
import { requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { BagMgr } from '../../common/item/BagMgr';
import { show } from '../../common/item/cellParts';
import type { ItemCellLike, RewardList } from '../../common/item/records';
import { initRewardItem1 } from '../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../common/item/uiItemTip';
import { toDayTimeStr } from '../../common/timeTexts';
import { DAY } from '../../common/timeUnits';
import { NetMsg_TEACHER_TeacherRecruit } from '../../ids/netMessages';
import type { SceneNode } from '../../platform/SceneNode';
import { TeacherCfg } from './TeacherCfg';
import { TeacherMgr } from './TeacherMgr';

export class TeacherUtil {
  /** When a relation ends, from the midnight after its beginning: the first day counts. */
  static calcRemainderLeaveTeacherTime = (midnight: number): number => midnight + DAY * (TeacherMgr.ins().getTotalLeaveTeacherDay() - 1);
  /** Whether a relation that began in that server second still lasts. */
  static isRunning(began: number): boolean {
    const end = TeacherUtil.calcRemainderLeaveTeacherTime(NetTimer.ins().calcNextDateServerTime(began));
    return toDayTimeStr(end - NetTimer.ins().getServerTime()) !== '';
  }

  static canDrawTask = (taskId: number): boolean => TeacherUtil.isTaskDone(taskId) && !TeacherMgr.ins().isInTaskList(taskId);
  /** The player has done the task. */
  static isTaskDone = (taskId: number): boolean => TeacherMgr.ins().getTeacherTaskTimes(taskId) >= TeacherCfg.ins().getRewardTimes(taskId);

  /** Asks a role to become a student; the player is told what he lacks. */
  static recruit(roleId: number): void {
    const teacher = TeacherMgr.ins();
    if (BagMgr.ins().getItemCountByItemId(teacher.getTeacherCostItemId()) < 1) SN.AMTK('teacher_item_not_enough');
    else if (teacher.getStudentNum() >= TeacherMgr.MAX_STUDENTS) SN.AMTK('teacher_had_two_student');
    else requestOnce(NetMsg_TEACHER_TeacherRecruit, { roleId }, () => SN.AMTK('teacher_recruit_sent'));
  }

  /** Cells beyond the rewards stay as they are. */
  static initRewardComp(rewards: RewardList, cells: readonly ItemCellLike[]): void {
    rewards.slice(0, cells.length).forEach(([itemId, count], i) => {
      initRewardItem1(cells[i]!, itemId!, count!);
      show(true, cells[i]);
      show(false, cells[i]!.nameLabel);
    });
  }
  static onRewardCompTab(icon: SceneNode, rewards: RewardList, cells: readonly ItemCellLike[]): void {
    const reward = rewards[cells.findIndex(({ iconImg }) => iconImg === icon)];
    if (reward) loadCommonItemTip(reward[0]!);
  }
}
