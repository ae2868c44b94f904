/*
 * Keeps four separate pieces of state: progress by task, claimed tasks, claimed boxes and the
 * number of completed tasks. Each is filled by its own init method and none is worked out from
 * another, so the completed count stays as it was when task progress changes. Clearing resets all
 * four together.
 */
import { PbUtil } from '../../../boot/PbUtil';
import { TakenList } from '../../../common/claim/TakenList';
import { singleState } from '../../../platform/single';

/** The tasks of the first eight days, and the boxes for completing many of them. */
export class EightDayTargetMgr {
  static ins = singleState(() => new EightDayTargetMgr());
  private tasks = new Map<number, number>();
  private readonly targetGift = new TakenList();
  private readonly progressGift = new TakenList();
  private completeNum = 0;

  clear(): void {
    this.tasks.clear();
    this.targetGift.clear();
    this.progressGift.clear();
    this.completeNum = 0;
  }
  initTaskInfos(infos: readonly { ck: number; cv: number }[]): void {
    this.tasks = PbUtil.KvArray2Map(infos);
  }
  /**
   * A task without an entry counts as 0, so callers can compare the result with a condition
   * directly.
   */
  getTaskProgressNum = (taskId: number): number => this.tasks.get(taskId) ?? 0;
  initTargetGifts = (ids: readonly number[]): void => this.targetGift.init(ids);
  isInTargetGifts = (taskId: number): boolean => this.targetGift.has(taskId);
  /** Boxes by their numbers, from 1. */
  initProgressGifts = (boxes: readonly number[]): void => this.progressGift.init(boxes);
  isInProgressGifts = (box: number): boolean => this.progressGift.has(box);
  initCompleteNum(count: number): void {
    this.completeNum = count;
  }
  getCompleteNum = (): number => this.completeNum;
}
