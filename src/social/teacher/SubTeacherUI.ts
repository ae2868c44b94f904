import { NetTimer } from '../../app/NetTimer';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import { loadCommonItemTip } from '../../common/item/uiItemTip';
import { sortBy } from '../../common/lists/sortBy';
import { openPanel } from '../../common/openPanel';
import { toTimeHMS } from '../../common/timeTexts';
import { AttrType_Exp } from '../../ids/attrTypes';
import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import { Panel_TeacherTransmitingUI } from '../../ids/panels';
import { Skip_TeacherShop } from '../../ids/skips';
import { Sound_BtnTap } from '../../ids/sounds';
import { ArrayCollection, type Button, type Group, type Label, type Parts, type Scroller } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { type Sale, sellWhile } from '../../shop/pay';
import type { BondCell } from './BondCell';
import { TeacherCfg } from './TeacherCfg';
import { type TeacherInvite, TeacherMgr } from './TeacherMgr';
import { StudentTaskItem_IR, TeacherInviteItem_IR, TeacherTaskItem_IR } from './teacherRows';
import { Transmit_Receive, Transmit_Teach } from './TeacherTransmitingUI';
import { TeacherUtil } from './TeacherUtil';

const Tab_MyTeacher = 333;
const Tab_MyStudent = 334;
const Tab_Invite = 335;
/** The students, by the number of their tab. */
const Tab_Student1 = 336;
const Tab_Student2 = 337;
const Out_Ordinary = 1;
const Out_Perfect = 2;
/** Sort weights of the tasks: those to draw come first, drawn ones last. */
const OPEN = 1000;
const DRAWN = 11_000;
const DOTS = {
  receive: Badge.TeacherReceive,
  perfectOut: Badge.TeacherPerfectOut,
  draw: Badge.TeacherDraw,
  transmit: [Badge.StudentTransmit1, Badge.StudentTransmit2],
};

/** Teacher, students, and who offers to become one of them. */
export class SubTeacherUI extends PanelUILayer {
  readonly pskinName = 'subTeacherUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_TEACHER_onTeacherTaskUpNty];
  declare descBtn: Button;
  declare shopBtn: Button;
  declare myTeacherBtn: Button;
  declare myStudentBtn: Button;
  declare inviteBtn: Button;

  declare myTeacherGrp: Group;
  declare noTeacherLabel: Label;
  declare teacherComp: BondCell;
  declare taskGrp: Group;
  declare taskScroller: Scroller;
  declare outGrp: Group;
  declare outCompList: Parts<ItemCell, 8>;
  declare perfectOutBtn: Button;
  declare ordinaryOutBtn: Button;

  declare myStudentGrp: Group;
  declare studentCompList: Parts<BondCell, 2>;
  declare noStudentLabelList: Parts<Label, 2>;
  /** Links under an empty place, to those who may fill it. */
  declare findLabelList: Parts<Label, 2>;
  declare studentBtn1: Button;
  declare studentBtn2: Button;
  declare studentTaskScroller: Scroller;
  declare noTaskLabel: Label;

  declare inviteGrp: Group;
  declare inviteScroller: Scroller;
  declare noticeBtn: Button;

  protected override readonly descKey = 'teacher_desc';
  protected override readonly descSound = Sound_BtnTap;
  private readonly tasks = new ArrayCollection<{ id: number }>();
  private readonly studentTasks = new ArrayCollection<{ id: number; index: number; i: number }>();
  private readonly invites = new ArrayCollection<{ info: TeacherInvite; i: number }>();
  private tab = Tab_MyTeacher;
  private studentTab = Tab_Student1;

  protected override initCommon(): void {
    this.bindTap(this.shopBtn, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_TeacherShop));
    this.bindTap(this.noticeBtn, () => this.requestMsg(Net.NetMsg_TEACHER_onTeacherNotice, undefined));
    for (const [tab, button] of this.tabBtnList) this.bindTap(button, () => this.selTab(tab));
    for (const [tab, button] of this.studentBtns) this.bindTap(button, () => this.selStudent(tab));
    this.initBonds();
    this.initGraduation();
    this.bindList(this.taskScroller, { dp: this.tasks, ir: TeacherTaskItem_IR, irsn: 'teacher_taskitem01' });
    this.bindList(this.studentTaskScroller, { dp: this.studentTasks, ir: StudentTaskItem_IR, irsn: 'student_taskitem01' });
    this.bindList(this.inviteScroller, { dp: this.invites, ir: TeacherInviteItem_IR, irsn: 'teacher_inviteitem01' });
    this.requestMsg(Net.NetMsg_TEACHER_TeacherList, undefined, () => this.refreshInvites());
  }
  private get tabBtnList(): [tab: number, Button][] {
    return [
      [Tab_MyTeacher, this.myTeacherBtn],
      [Tab_MyStudent, this.myStudentBtn],
      [Tab_Invite, this.inviteBtn],
    ];
  }
  private get studentBtns(): [tab: number, Button][] {
    return [
      [Tab_Student1, this.studentBtn1],
      [Tab_Student2, this.studentBtn2],
    ];
  }
  private initBonds(): void {
    const teacher = TeacherMgr.ins();
    const students = this.studentCompList;
    this.bindTap(this.teacherComp.actBtn, () => transmit(teacher.getTeacher()?.roleId, Transmit_Receive));
    students.forEach(({ actBtn }, i) => this.bindTap(actBtn, () => transmit(teacher.getStudent(i + 1)?.roleId, Transmit_Teach)));
    for (const { expImg, timeLabel } of [this.teacherComp, ...students]) {
      this.bindTap(expImg, () => loadCommonItemTip(BagCfg.ins().getItemIdByType(AttrType_Exp)));
      this.countdown(timeLabel, () => NetTimer.ins().getNextDateServerTime(), toTimeHMS);
    }
    for (const label of this.findLabelList) {
      label.underline = true;
      this.bindTap(label, () => this.selTab(Tab_Invite), false);
    }
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_TEACHER_onTeacherAwardGet, () => this.refreshTeacher());
    this.addNetMsgHdlr(Net.NetMsg_TEACHER_TeacherMasterInfoNty, () => this.refreshTeacher());
    this.addNetMsgHdlr(Net.NetMsg_TEACHER_TeacherDisciplesInfoNty, () => this.refreshStudents());
    this.addNetMsgHdlr(Net.NetMsg_TEACHER_TeacherInviteInfoNty, () => this.refreshInvites());
    this.addNetMsgHdlr(Net.NetMsg_TEACHER_onTeacherNotice, () => SN.AMTK('teacher_notice_success'));
  }
  protected override regDots(): void {
    this.regDot(DOTS.receive, this.teacherComp.actBtn);
    this.regDot(DOTS.perfectOut, this.perfectOutBtn);
    for (const dotType of [DOTS.receive, DOTS.perfectOut, DOTS.draw]) this.regDot(dotType, this.myTeacherBtn);
    this.studentCompList.forEach(({ actBtn }, i) => this.regDot(DOTS.transmit[i]!, actBtn));
    for (const dotType of DOTS.transmit) this.regDot(dotType, this.myStudentBtn);
  }

  private selTab(tab: number): void {
    this.tab = tab;
    this.refreshTabs();
  }
  private selStudent(tab: number): void {
    this.studentTab = tab;
    this.refreshStudentTasks();
  }
  protected override refresh(): void {
    this.refreshTabs();
    this.refreshTeacher();
    this.refreshStudents();
    this.refreshInvites();
  }
  private refreshTabs(): void {
    for (const [tab, button] of this.tabBtnList) button.enabled = tab !== this.tab;
    this.myTeacherGrp.visible = this.tab === Tab_MyTeacher;
    this.myStudentGrp.visible = this.tab === Tab_MyStudent;
    this.inviteGrp.visible = this.tab === Tab_Invite;
  }

  private refreshTeacher(): void {
    const teacher = TeacherMgr.ins().getTeacher();
    const isRunning = !!teacher && TeacherUtil.isRunning(teacher.time);
    this.noTeacherLabel.visible = !teacher;
    this.teacherComp.visible = !!teacher;
    this.taskGrp.visible = isRunning;
    this.outGrp.visible = !!teacher && !isRunning;
    if (teacher) this.teacherComp.show(teacher, true, TeacherCfg.ins().getStudentExp(RoleMgr.ins().getLv()));
    this.tasks.source = sortBy(
      TeacherCfg.ins().getTaskIds(),
      (id) => id + (TeacherUtil.isTaskDone(id) ? (TeacherUtil.canDrawTask(id) ? 0 : DRAWN) : OPEN),
    ).map((id) => ({ id }));
  }

  private refreshStudents(): void {
    const exp = TeacherCfg.ins().getTeacherExp(RoleMgr.ins().getLv());
    const empty = this.noStudentLabelList;
    const links = this.findLabelList;
    this.studentCompList.forEach((cell, i) => {
      const student = TeacherMgr.ins().getStudent(i + 1);
      cell.visible = !!student;
      empty[i]!.visible = links[i]!.visible = !student;
      if (student) cell.show(student, false, exp);
    });
    this.refreshStudentTasks();
  }
  private refreshStudentTasks(): void {
    for (const [tab, button] of this.studentBtns) button.enabled = tab !== this.studentTab;
    const index = this.studentTab - Tab_Student1 + 1;
    const hasStudent = !!TeacherMgr.ins().getStudent(index);
    const isDone = (id: number): boolean => TeacherMgr.ins().getStudentTaskTimes(index, id) >= TeacherCfg.ins().getRewardTimes(id);
    const ids = sortBy(TeacherCfg.ins().getTaskIds(), (id) => id + (isDone(id) ? OPEN : 0));
    this.noTaskLabel.visible = !hasStudent;
    this.studentTasks.source = hasStudent ? ids.map((id, i) => ({ id, index, i: i + 1 })) : [];
  }
  private refreshInvites(): void {
    this.invites.source = TeacherMgr.ins()
      .getInviteInfos()
      .map((info, i) => ({ info, i: i + 1 }));
  }

  /** Shows what both get for either way to graduate; the table doesn't change. */
  private initGraduation(): void {
    const cells = this.outCompList;
    const cfg = TeacherCfg.ins();
    const rewards = [Out_Perfect, Out_Ordinary].flatMap((kind) => [cfg.getTeacherOutTReward(kind), cfg.getTeacherOutSReward(kind)]);
    for (const cell of cells) cell.visible = false;
    rewards.forEach((list, i) => {
      const pair = cells.slice(2 * i, 2 * i + 2);
      TeacherUtil.initRewardComp(list, pair);
      for (const { iconImg } of pair) iconImg.aett(() => TeacherUtil.onRewardCompTab(iconImg, list, pair));
    });
    this.bindTap(this.perfectOutBtn, () => sellWhile(this, () => this.graduation(Out_Perfect)));
    this.bindTap(this.ordinaryOutBtn, () => sellWhile(this, () => this.graduation(Out_Ordinary)));
  }
  private graduation(type: number): Sale {
    const price = TeacherCfg.ins().getTeacherOutCost(type);
    const text = SN.GS(price ? 'teacher_out_confirm' : 'teacher_out_confirm_free');
    const ask = text.replace('NAME', TeacherCfg.ins().getTeacherOutName(type)).replace('COST', String(price));
    return { ask, price, send: () => this.requestOnce(Net.NetMsg_TEACHER_TeacherGraduation, { type }, undefined, 'graduation') };
  }
}

function transmit(roleId: number | undefined, type: number): void {
  if (roleId) openPanel(Panel_TeacherTransmitingUI, { roleId, type });
}
