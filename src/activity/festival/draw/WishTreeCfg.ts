/*
 * Reads the prizes and prices of the wish tree for a plan. Prizes are first narrowed to the
 * activity's current day, then laid out by place; prices come from a second table.
 */
import { Activity_FestivalWishTree, Activity_WonderfulWishTree } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { act } from '../../base/act';
import { PlanTable } from '../../base/PlanTable';
import { type BoardPrize, type DrawWay, drawWays, prizeBoard } from './drawBoard';

interface PrizeRow {
  item_id: number;
  item_count: number;
  position: number;
  reward_effect: number;
}

/** What hangs on the wish tree. */
export class WishTreeCfg extends PlanTable<PrizeRow> {
  static ins = single(() => new WishTreeCfg());

  constructor() {
    super('wish_tree_reward', [Activity_FestivalWishTree, Activity_WonderfulWishTree]);
  }
  getItemId = (id: number): number => this.cell(id, 'item_id') ?? 0;
  getItemCnt = (id: number): number => this.cell(id, 'item_count') ?? 0;
  /**
   * A missing place becomes 0, and `prizeBoard` leaves such prizes off the board.
   */
  getItemPos = (id: number): number => this.cell(id, 'position') ?? 0;
  getItemEffect = (id: number): number => this.cell(id, 'reward_effect') ?? 0;
  /** The prizes by their places, from 1. */
  getItemsByPlanId(plan: number, activityId: number): BoardPrize[] {
    const ids = this.getAllIds(plan, act(activityId).day());
    // The result can have gaps: index 0 stays empty, and with prizes at 1 and 3 index 2 is empty
    // too.
    return prizeBoard(
      ids.map((id) => ({ id: this.getItemId(id), cnt: this.getItemCnt(id), pos: this.getItemPos(id), effect: this.getItemEffect(id) })),
    );
  }
  getDrawWaysByPlanId = (plan: number): DrawWay[] => drawWays('wish_tree_base', plan);
}
