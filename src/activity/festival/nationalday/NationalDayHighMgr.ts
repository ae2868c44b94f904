import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { PerActivity } from '../../base/PerActivity';

type High = Omit<Messages['GuoqingHaidianNty'], 'actId'>;

/** Points that the player collects for what is done during a festival. pending: what each task brings */
export class NationalDayHighMgr {
  static ins = singleState(() => new NationalDayHighMgr());
  private readonly records = new PerActivity((): High => ({ rmb: 0, receiveIds: [], task: [], count: 0 }));

  clear(): void {
    this.records.clear();
  }
  init({ actId, ...record }: Messages['GuoqingHaidianNty']): void {
    this.records.set(actId, record);
  }
  getRmb = (activityId: number): number => this.records.get(activityId).rmb;
  getReceiveIds = (activityId: number): readonly number[] => this.records.get(activityId).receiveIds;
}
