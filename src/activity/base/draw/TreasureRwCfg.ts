import { SN } from '../../../boot/SN';
import { getCnfIds, rowVal } from '../../../common/cnfRows';
import type { RewardList } from '../../../common/item/records';
import { getCnfIdsByPlan, getCnfIdsByPlanAndServerDay } from '../../../common/planRows';
import { Activity_KaifuTurnTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { act } from '../act';
import { SLOTS, wheelSlots } from './wheelSlots';

const TURN = 'zhuanyizhuan';
const anyPlace = { last: Infinity };

/** Prizes of wheels, from draw tables that several activities share. */
export class TreasureRwCfg {
  static ins = single(() => new TreasureRwCfg());

  /** All prizes of a table whose rows name no places. */
  getAllReward(table: string): RewardList {
    const cell = (id: number, column: string): number => rowVal(SN.CNF(table), id, column);
    const ids = getCnfIds(SN.CNF(table)).slice(0, SLOTS);
    return ids.map((id) => [cell(id, 'item_id'), cell(id, 'item_count')]);
  }
  getAllRewardByDate(table: string, plan: number, day: number): RewardList {
    return wheelSlots(table, getCnfIdsByPlanAndServerDay(SN.CNF(table), plan, day), anyPlace).rewards;
  }

  /** The rows of the turn treasure. */
  getAllIdsByPlan(): number[] {
    return getCnfIdsByPlan(SN.CNF(TURN), act(Activity_KaifuTurnTreasure).plan());
  }
  getAllPosByPlan(): number[] {
    return this.getAllIdsByPlan().flatMap((id) => rowVal(SN.CNF(TURN), id, 'position') || []);
  }
  /** The prizes of the places that the turn treasure has. */
  getAllRewardByPosition(table: string): RewardList {
    const places = this.getAllPosByPlan();
    const ids = getCnfIdsByPlan(SN.CNF(table), act(Activity_KaifuTurnTreasure).plan());
    return wheelSlots(
      table,
      ids.filter((id) => places.includes(rowVal(SN.CNF(table), id, 'position'))),
      anyPlace,
    ).rewards;
  }
}
