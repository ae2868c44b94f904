import { GlobalUtil } from '../../common/GlobalUtil';
import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { RoleMgr } from '../../role/RoleMgr';

export type Bond = Messages['TeacherBond'];
export type TeacherInvite = Messages['TeacherInvite'];
type Counts = readonly Messages['CommonKV1'][];

const alone = () => ({
  master: null as Bond | null,
  /** Two at most, numbered from 1. */
  students: [] as readonly Bond[],
  /** Tasks whose reward the player has drawn. */
  drawn: [] as readonly number[],
  invites: [] as readonly TeacherInvite[],
  recruits: [] as readonly number[],
});
const timesOf = (tasks: Counts = [], taskId: number): number => tasks.find(({ ck }) => ck === taskId)?.cv ?? 0;

/** The player's teacher, students and tasks. */
export class TeacherMgr {
  static ins = singleState(() => new TeacherMgr());
  static readonly MAX_STUDENTS = 2;
  private fromServer = alone();

  clear(): void {
    this.fromServer = alone();
  }
  initTeacherInfo(master: Bond | null): void {
    this.fromServer.master = master;
  }
  initTaskList(drawn: readonly number[]): void {
    this.fromServer.drawn = drawn;
  }
  initStudentInfos(students: readonly Bond[]): void {
    this.fromServer.students = students;
  }
  /** Stores how far a task of a bond is; the player may be either side of it. */
  setTaskInfos(roleId: number, task: Messages['CommonKV1']): void {
    const bond = sameId(roleId, RoleMgr.ins().getRoleId())
      ? this.fromServer.master
      : this.fromServer.students.find((one) => sameId(one.roleId, roleId));
    if (bond) bond.tasks = [...bond.tasks.filter(({ ck }) => ck !== task.ck), task];
  }
  /** Stores who offers to teach, and who may become a student; the latest list holds. */
  initInviteInfos(invites: readonly TeacherInvite[]): void {
    this.fromServer.invites = invites;
  }
  initTeacherInviteInfos(invites: readonly TeacherInvite[]): void {
    this.initInviteInfos(invites);
  }
  getInviteInfos = (): readonly TeacherInvite[] => this.fromServer.invites;
  initRecruitList(recruits: readonly number[]): void {
    this.fromServer.recruits = recruits;
  }
  getRecruitList = (): readonly number[] => this.fromServer.recruits;

  getTeacher = (): Bond | null => this.fromServer.master;
  hasTeacher = (): boolean => !!this.fromServer.master;
  getTeacherCareer = (): number => this.fromServer.master?.career ?? 0;
  getTeacherName = (): string => this.fromServer.master?.name ?? '';
  getTeacherLv = (): number => this.fromServer.master?.lv ?? 0;
  getTeacherOnline = (): boolean => this.fromServer.master?.online ?? false;
  /** Server second in which the relation began. */
  getTeacherTime = (): number => this.fromServer.master?.time ?? 0;
  /** The teacher has passed on experience, and the player has taken it. */
  isTeacherTransmit = (): boolean => this.fromServer.master?.isTransmit ?? false;
  isReceiveTransmit = (): boolean => this.fromServer.master?.isReceive ?? false;
  getTeacherTaskTimes = (taskId: number): number => timesOf(this.fromServer.master?.tasks, taskId);
  isInTaskList = (taskId: number): boolean => this.fromServer.drawn.includes(taskId);

  getStudent = (n: number): Bond | undefined => this.fromServer.students[n - 1];
  getStudentNum = (): number => this.fromServer.students.length;
  getStudentCareer = (n: number): number => this.getStudent(n)?.career ?? 0;
  getStudentName = (n: number): string => this.getStudent(n)?.name ?? '';
  getStudentLv = (n: number): number => this.getStudent(n)?.lv ?? 0;
  getStudentOnline = (n: number): boolean => this.getStudent(n)?.online ?? false;
  getStudentTime = (n: number): number => this.getStudent(n)?.time ?? 0;
  isStudentTransmit = (n: number): boolean => this.getStudent(n)?.isTransmit ?? false;
  isStudentReceiveTransmit = (n: number): boolean => this.getStudent(n)?.isReceive ?? false;
  getStudentTaskTimes = (n: number, taskId: number): number => timesOf(this.getStudent(n)?.tasks, taskId);

  /** The item that a role must have to take a student. */
  getTeacherCostItemId = (): number => GlobalUtil.ins().getValue('teacher_cost_item_id');
  getTotalLeaveTeacherDay = (): number => GlobalUtil.ins().getValue('teacher_total_day');
}
