import { SN } from '../../../boot/SN';
import { getOpenDay } from '../../../common/dateTexts';
import type { RewardList } from '../../../common/item/records';
import { getCnfIdByPlan, getCnfIdsByPlan, getCnfIdsByPlanAndServerDay } from '../../../common/planRows';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_BgBreakGoldEgg } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { ActivityMgr } from '../../base/ActivityMgr';

const SHOWN = 'kaifu_gold_egg_displayreward';
const TIMES = 'kaifu_gold_egg_times_new';
const DESCS = 'kaifu_gold_general_egg_reward';
const ofToday = (table: string, plan: number): number[] => getCnfIdsByPlanAndServerDay(SN.CNF(table), plan, getOpenDay(Activity_BgBreakGoldEgg));

/** The gold eggs: what may be in them, and how many one may break. */
export class BreakGoldEggCfg extends TableCfg {
  static ins = single(() => new BreakGoldEggCfg());

  /** The rewards of a plan. They change by the day only in the activity that the server schedules. */
  getAllRewards(plan: number): RewardList {
    const byDay = ActivityMgr.ins().isActivityOpen(Activity_BgBreakGoldEgg);
    const ids = byDay ? ofToday(SHOWN, plan) : getCnfIdsByPlan(SN.CNF(SHOWN), plan);
    return ids.map((id) => [this.col(SHOWN, id, 'itemId', 0), 1]);
  }
  getMaxCount(plan: number): number {
    return this.col(TIMES, getCnfIdByPlan(SN.CNF(TIMES), plan) ?? 0, 'count', 0);
  }
  /** Empty for a day without a description. */
  getDescKey(plan: number): string {
    const keys = ofToday(DESCS, plan).map((id) => this.col(DESCS, id, 'desckey', ''));
    return keys.find(Boolean) ?? '';
  }
}
