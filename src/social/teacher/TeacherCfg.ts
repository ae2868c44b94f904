import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TASK = 'teacher_task';
const OUT = 'teacher_out';

/** Tasks of students, what teaching brings by level, and the ways to graduate. */
export class TeacherCfg extends TableCfg {
  static ins = single(() => new TeacherCfg());

  getTaskIds = (): number[] => this.ids(TASK);
  getTaskName = (taskId: number): string => this.col(TASK, taskId, 'name', '');
  /** A task without a row is never done. */
  getRewardTimes = (taskId: number): number => this.col(TASK, taskId, 'rewardTimes', Infinity);
  /** What the teacher gets for a task of his student. */
  getTeacherReward = (taskId: number): readonly [attrType: number, amount: number] | undefined => this.col(TASK, taskId, 'teacher_poins');
  getInvisible = (taskId: number): number => this.col(TASK, taskId, 'invisible', 0);
  /** The student's experience for one task, by level. */
  getStudentReward = (lv: number): number => this.col('teacher_task_exp', lv, 'exp', 0);
  /** What a transmission brings the teacher, by the teacher's level; the next value is for the student, by the student's. */
  getTeacherExp = (lv: number): number => this.col('teacher_exp', lv, 'teacher_exp', 0);
  getStudentExp = (lv: number): number => this.col('teacher_exp', lv, 'student_exp', 0);

  getTeacherOutName = (kind: number): string => this.col(OUT, kind, 'name', '');
  getTeacherOutCost = (kind: number): number | undefined => this.col(OUT, kind, 'gold_cost');
  getTeacherOutTReward = (kind: number): RewardList => this.col(OUT, kind, 'teacher_reward', []);
  getTeacherOutSReward = (kind: number): RewardList => this.col(OUT, kind, 'student_reward', []);
}
