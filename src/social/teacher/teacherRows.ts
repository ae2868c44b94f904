/*
 * Fills the rows of the teacher tab: the player's own tasks, a student's tasks and the people to
 * learn from or to recruit. The two task rows share TaskRow, which writes name, progress and
 * reward, while each subclass decides whose count and which reward it hands over. Rows read their
 * state from TeacherMgr and TeacherCfg whenever their data changes. Taps only send requests or
 * open other places; they change no state themselves.
 */
import { PanelRow } from '../../app/PanelRow';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import { initRewardItem1 } from '../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../common/item/uiItemTip';
import { GREEN_COLOR1, RED_COLOR2 } from '../../common/uiColors';
import { AttrType_Exp } from '../../ids/attrTypes';
import { NetMsg_TEACHER_onTeacherAwardGet, NetMsg_TEACHER_TeacherAccRecruit } from '../../ids/netMessages';
import * as Skip from '../../ids/skips';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { TeacherCfg } from './TeacherCfg';
import { type TeacherInvite, TeacherMgr } from './TeacherMgr';
import { TeacherUtil } from './TeacherUtil';

/** Where a task is done; the first has no place of its own. */
const ways: Readonly<Record<number, number | undefined>> = {
  2: Skip.Skip_TeacherTask2,
  3: Skip.Skip_TeacherTask3,
  4: Skip.Skip_TeacherTask4,
  5: Skip.Skip_TeacherTask5,
  6: Skip.Skip_TeacherTask6,
  7: Skip.Skip_TeacherTask7,
  8: Skip.Skip_TeacherTask8,
  9: Skip.Skip_Yabiao,
};

/** A task with its progress and what it brings. */
abstract class TaskRow<T> extends PanelRow<T> {
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare rewardComp: ItemCell;
  /**
   * Set by showTask and read by the tap on the icon, so the listener added once opens the tip of
   * the task shown at that moment.
   */
  private itemId = 0;

  protected override onUIComplete(): void {
    this.rewardComp.iconImg.aett(() => loadCommonItemTip(this.itemId));
  }
  protected showTask(taskId: number, times: number, [attrType, amount]: readonly [number, number]): void {
    // A task without a row needs Infinity times, so its count stays red however high it gets.
    const need = TeacherCfg.ins().getRewardTimes(taskId);
    // Rewards are given by attribute type, but cell and tip want an item, so the type is turned
    // into its item first.
    this.itemId = BagCfg.ins().getItemIdByType(attrType);
    this.nameLabel.text = TeacherCfg.ins().getTaskName(taskId);
    this.cntLabel.text = `${times}/${need}`;
    this.cntLabel.textColor = times >= need ? GREEN_COLOR1 : RED_COLOR2;
    initRewardItem1(this.rewardComp, this.itemId, amount);
    this.rewardComp.nameLabel.visible = false;
  }
}

/** A task of the player's, who is a student. */
export class TeacherTaskItem_IR extends TaskRow<{ id: number }> {
  declare goBtn: Button;
  declare drawBtn: Button;
  declare hasDrawImg: Image;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // The id is read on the tap, not when binding, so the handler stays right after the row has
    // been given another task.
    this.bindTap(this.drawBtn, () => this.requestOnce(NetMsg_TEACHER_onTeacherAwardGet, { taskId: this.data.id }));
    // The button is shown only for tasks found in ways, which is what makes the non-null mark
    // hold.
    this.bindTap(this.goBtn, () => SysFuncSkipUtil.sysFuncSkipToUILayer(ways[this.data.id]!));
  }
  override dataChanged(): void {
    const { id } = this.data;
    const isDone = TeacherUtil.isTaskDone(id);
    const canDraw = TeacherUtil.canDrawTask(id);
    // The experience depends on the player's present level, so the same task can show a larger or
    // smaller amount when the row is filled again.
    this.showTask(id, TeacherMgr.ins().getTeacherTaskTimes(id), [AttrType_Exp, TeacherCfg.ins().getStudentReward(RoleMgr.ins().getLv())]);
    // At most one of the three shows: the way to the task while it is open, the draw button with
    // its dot once it is done, the mark after drawing. An open task 1 shows none, as it has no
    // way.
    this.goBtn.visible = !isDone && !!ways[id];
    this.drawBtn.visible = this.dotImg.visible = canDraw;
    this.hasDrawImg.visible = isDone && !canDraw;
  }
}

/** A student's task, as his teacher sees it: with what it brings the teacher. */
export class StudentTaskItem_IR extends TaskRow<{ id: number; index: number; i: number }> {
  declare baseImg: Image;

  override dataChanged(): void {
    // index is the student's number, counted from 1 as TeacherMgr expects; i is the place of the
    // row and only picks the background.
    const { id, index, i } = this.data;
    this.baseImg.visible = i % 2 === 1;
    this.showTask(id, TeacherMgr.ins().getStudentTaskTimes(index, id), TeacherCfg.ins().getTeacherReward(id) ?? [0, 0]);
  }
}

/** Somebody who offers to teach the player, or who may become his student. */
export class TeacherInviteItem_IR extends PanelRow<{ info: TeacherInvite; i: number }> {
  declare baseImg: Image;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare agreeBtn: Button;
  declare refuseBtn: Button;
  declare recruitBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.agreeBtn, () => this.answer(true));
    this.bindTap(this.refuseBtn, () => this.answer(false));
    // Goes through TeacherUtil, which checks the item and the free places before it sends
    // anything.
    this.bindTap(this.recruitBtn, () => TeacherUtil.recruit(this.data.info.roleId));
  }
  /**
   * isInvite splits the row: an offer to teach gets agree and refuse, anybody else his level and
   * the recruit button.
   */
  override dataChanged(): void {
    const { info, i } = this.data;
    this.baseImg.visible = i % 2 === 0;
    this.nameLabel.text = info.name;
    this.descLabel.text = info.isInvite ? SN.GS('teacher_want_to_teach_you') : info.lv + SN.GS('ji');
    this.agreeBtn.visible = this.refuseBtn.visible = info.isInvite;
    this.recruitBtn.visible = !info.isInvite;
  }
  private answer(isAcc: boolean): void {
    // The reply stores nothing, so the invitations change only when a new list reaches TeacherMgr.
    this.requestOnce(NetMsg_TEACHER_TeacherAccRecruit, { roleId: this.data.info.roleId, isAcc });
  }
}
