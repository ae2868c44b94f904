/*
 * Holds what the server last told about recharge draws: the progress of each activity and one list
 * of draw records. Messages replace these values whole, and the panel reads them back by activity
 * id.
 */
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

export type PrizeRecord = Messages['ZCJBPrizeDrawRecordsRes']['records'][number];
interface Progress {
  /** Steps that are reached and not yet drawn for. */
  ids: readonly number[];
  /** Recharged, in yuan. */
  rmb: number;
}

/** Draws of gold that recharging has earned, by activity. */
export class ZcjbActivityMgr {
  static ins = singleState(() => new ZcjbActivityMgr());
  private readonly zcjbInfo = new Map<number, Progress>();
  /**
   * One list serves all activities, so it holds the records that were set last.
   */
  private _records: readonly PrizeRecord[] = [];

  clear(): void {
    this.zcjbInfo.clear();
    this._records = [];
  }
  initZcjbInfo(ids: readonly number[], rmb: number, activityId: number): void {
    this.zcjbInfo.set(activityId, { ids, rmb });
  }
  setZcjbInfos(infos: Messages['CommonZhaochaijinbaoNty']['infos']): void {
    // Activities that the message leaves out keep their earlier progress.
    for (const { activityId, ids, rmb } of infos) this.initZcjbInfo(ids, rmb, activityId);
  }
  /**
   * An activity without progress yet gives an empty list here and 0 in getCurrRecharge, so callers
   * need no check of their own.
   */
  getIds = (activityId: number): readonly number[] => this.zcjbInfo.get(activityId)?.ids ?? [];
  getCurrRecharge = (activityId: number): number => this.zcjbInfo.get(activityId)?.rmb ?? 0;
  initPrizeDrawRecords(records: readonly PrizeRecord[]): void {
    this._records = records;
  }
  getAllPrizeDrawRecords = (): readonly PrizeRecord[] => this._records;
}
