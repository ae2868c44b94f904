import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

type Count = Messages['CommonKV1'];
type Info = Omit<Messages['LilianGuanzhiInfoNty'], 'activityData'> & { activityData: readonly Count[] };
const noOffice = (): Info => ({ level: 0, exp: 0, guanzhi: 0, activityData: [], findBackFlag: false, guanzhiRwdFlag: false });
const countIn = (list: readonly Count[], id: number): number => list.find(({ ck }) => ck === id)?.cv ?? 0;

/** The office that the role holds, and what it did for it today. */
export class LilianGuanzhiMgr {
  static ins = singleState(() => new LilianGuanzhiMgr());
  private info = noOffice();
  /** What can still be made up: how often each activity counted on that day. */
  private findBack: readonly Count[] = [];

  clear(): void {
    this.info = noOffice();
    this.findBack = [];
  }
  init(info: Info): void {
    this.info = { ...info };
  }
  getLevel(): number {
    return this.info.level;
  }
  /** Practice points. */
  getExp(): number {
    return this.info.exp;
  }
  getGuanzhi(): number {
    return this.info.guanzhi;
  }
  getActivityCnt(activityId: number): number {
    return countIn(this.info.activityData, activityId);
  }
  /** Practice points of the day before can be bought back; the list of them is asked for only where it is shown. */
  getFindBackFlag(): boolean {
    return this.info.findBackFlag;
  }
  setFindBackFlag(flag: boolean): void {
    this.info.findBackFlag = flag;
  }
  /** Today's pay can be drawn. */
  getGuanzhiRwdFlag(): boolean {
    return this.info.guanzhiRwdFlag;
  }
  setGuanzhiRwdFlag(flag: boolean): void {
    this.info.guanzhiRwdFlag = flag;
  }

  initFindBackData(list: readonly Count[]): void {
    this.findBack = list;
  }
  getFindBackActiveData(): { id: number; count: number; order: number }[] {
    return this.findBack.map(({ ck, cv }, i) => ({ id: ck, count: cv, order: i + 1 }));
  }
  getFindBackActiveIds(): number[] {
    return this.findBack.map(({ ck }) => ck);
  }
  getFindBackActiveCount(activityId: number): number {
    return countIn(this.findBack, activityId);
  }
}
