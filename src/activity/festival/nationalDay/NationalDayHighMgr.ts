import { PbUtil } from '../../../boot/PbUtil';
import { Activity_FestivalNationalDayHigh } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { act } from '../../base/act';
import { PerActivity } from '../../base/PerActivity';
import { NetTimer } from '../../../app/NetTimer';
import { DAY } from '../../../common/timeUnits';
import { NationalDayHighCfg } from './NationalDayHighCfg';

type High = Omit<Messages['GuoqingHaidianNty'], 'actId'>;
/** The festival's run, and whichever other there is. */
const runOf = (activityId: number): number => (activityId === Activity_FestivalNationalDayHigh ? activityId : 0);
/** Task values have two digits for each day. */
const DIGITS = 100;
/** The panel counts days from here down. */
const DAYS = 4;

/** Points that the player collects for what is done during a festival. */
export class NationalDayHighMgr {
  static ins = singleState(() => new NationalDayHighMgr());
  private readonly records = new PerActivity((): High => ({ rmb: 0, receiveIds: [], task: [], count: 0 }));

  clear(): void {
    this.records.clear();
  }
  init({ actId, ...record }: Messages['GuoqingHaidianNty']): void {
    this.records.set(runOf(actId), record);
  }
  getRmb = (activityId: number): number => this.records.get(runOf(activityId)).rmb;
  getReceiveIds = (activityId: number): readonly number[] => this.records.get(runOf(activityId)).receiveIds;
  getHighPoint = (activityId: number): number => this.records.get(runOf(activityId)).count;
  isGot = (rewardId: number, activityId: number): boolean => this.getReceiveIds(activityId).includes(rewardId);
  /** How often a task was done today. The server sends two digits for each day, today's last. */
  getTaskVal(taskId: number, activityId: number): number {
    const values = PbUtil.KvArray2Map(this.records.get(runOf(activityId)).task);
    return Number(values.get(NationalDayHighCfg.ins().getTaskType(taskId)) ?? 0);
  }
  /** How often it was done on one day; today is `DAYS` less the whole days that are left. */
  getTaskProgressByDay(taskId: number, day: number, activityId: number): number {
    const back = Math.max(DAYS - day, 0) - this.getDaysLeft(activityId);
    return Math.floor(this.getTaskVal(taskId, activityId) / DIGITS ** back) % DIGITS;
  }
  getTaskProgress = (taskId: number, activityId: number): number =>
    this.getTaskProgressByDay(taskId, DAYS - this.getDaysLeft(activityId), activityId);
  private getDaysLeft(activityId: number): number {
    return Math.floor((Math.floor(act(activityId).endTime()) - Math.floor(NetTimer.ins().getServerTime())) / DAY);
  }
}
