import { singleState } from '../../platform/single';

/** Teachers and apprentices. pending: all */
export class TeacherMgr {
  static ins = singleState(() => new TeacherMgr());
  /** What taking an apprentice costs. */
  getTeacherCostItemId(): number {
    return 0;
  }
  getStudentNum(): number {
    return 0;
  }
  clear(): void {}
}
