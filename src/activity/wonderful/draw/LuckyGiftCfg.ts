/*
 * Reads the packs of an activity from the table that `tables` names for it. `getAllIds` picks the
 * rows by plan and day; the other getters then take the activity and a row id and read one column.
 */
import { SN } from '../../../boot/SN';
import type { RewardList } from '../../../common/item/records';
import { getCnfIdsByPlanAndServerDay } from '../../../common/planRows';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_WonderfulLuckyGift } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { dayOf } from '../../base/ActivityTimes';

/**
 * The keys are activity ids. An activity without an entry here has no packs.
 */
const tables: Readonly<Record<number, string>> = { [Activity_WonderfulLuckyGift]: 'fandor_lucky_gift' };

/** Packs that are sold for money, by activity. */
export class LuckyGiftCfg extends TableCfg {
  static ins = single(() => new LuckyGiftCfg());

  /**
   * Undefined for an activity that `tables` does not know, which `getAllIds` turns into an empty
   * list.
   */
  getCnfNameByActivityId = (activityId: number): string | undefined => tables[activityId];
  /**
   * `none` is handed on as the fallback and also fixes the type of the result. `getPrice` passes
   * undefined, so a missing price can be told from a price of 0.
   */
  private cell<T>(activityId: number, id: number, column: string, none: T): T {
    return this.col(this.getCnfNameByActivityId(activityId) ?? '', id, column, none);
  }
  /**
   * Rows are narrowed by the day of the activity too, so the list can differ from one day to the
   * next.
   */
  getAllIds(activityId: number, plan: number): number[] {
    const table = this.getCnfNameByActivityId(activityId);
    return table ? getCnfIdsByPlanAndServerDay(SN.CNF(table), plan, dayOf(activityId)) : [];
  }
  /** A lettering that says what the pack is worth. */
  getGiftWorthUrl = (activityId: number, id: number): string => this.lettering(this.getCnfNameByActivityId(activityId) ?? '', id, 'biaoyu_image');
  getReward = (activityId: number, id: number): RewardList => this.cell(activityId, id, 'reward', []);
  /** In yuan. */
  getPrice = (activityId: number, id: number): number | undefined => this.cell(activityId, id, 'price', undefined);
  /** The product of the platform that brings the gift. */
  getRechargeId = (activityId: number, id: number): number => this.cell(activityId, id, 'recharge_id', 0);
  getModel = (activityId: number, id: number): string => this.cell(activityId, id, 'model', '');
  getYOffset = (activityId: number, id: number): number => this.cell(activityId, id, 'y_offset', 0);
  getShowImageUrl = (activityId: number, id: number): string => this.cell(activityId, id, 'show_image', '');
}
