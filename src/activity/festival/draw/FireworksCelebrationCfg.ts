/*
 * Builds the prize board of the fireworks from two tables that both activities share. Ordinary
 * items and jackpot shares are turned into the same kind of prize and go through prizeBoard
 * together, so a page need not know which table a place came from.
 */
import { StrUtil } from '../../../boot/StrUtil';
import { Activity_FestivalFireworksCelebration, Activity_WonderfulFireworksCelebration } from '../../../ids/activities';
import { Item_Gold } from '../../../ids/moneyItems';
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
/**
 * Such a row names no item and no count; jackpotOf fills these in.
 */
interface JackpotRow extends Pick<PrizeRow, 'position' | 'reward_effect'> {
  /** The share of the jackpot, in per cent. */
  proportion: readonly [number];
}
const twins = [Activity_FestivalFireworksCelebration, Activity_WonderfulFireworksCelebration] as const;

/** Fireworks that may win a share of the jackpot. */
export class FireworksCelebrationCfg extends PlanTable<PrizeRow> {
  static ins = single(() => new FireworksCelebrationCfg());
  private readonly jackpots = new PlanTable<JackpotRow>('firewirks_celebration_special_reward', twins);

  constructor() {
    super('fireworks_celebration_general_reward', twins);
  }
  /** The prizes by their places, from 1. */
  getItemsByPlanId(plan: number, activityId: number): BoardPrize[] {
    // Ordinary prizes depend on the plan and the activity's current day, whereas the jackpots
    // added below depend on the plan alone.
    const prizes = this.getAllIds(plan, act(activityId).day()).map((id) => ({
      id: this.cell(id, 'item_id') ?? 0,
      cnt: this.cell(id, 'item_count') ?? 0,
      pos: this.cell(id, 'position') ?? 0,
      effect: this.cell(id, 'reward_effect') ?? 0,
    }));
    return prizeBoard([...prizes, ...this.jackpots.getAllIdsByPlan(plan).map((id) => this.jackpotOf(id))]);
  }
  private jackpotOf(id: number): BoardPrize {
    const percent = this.getPercent(id);
    const name = StrUtil.ins().getParamStr('fireworkscelebration_jackpot_percent', percent);
    // The count of 1 is not the amount won, which depends on the jackpot; the name tells the share
    // instead. A proportion of [5] puts 5 into both name and percent.
    return {
      id: Item_Gold,
      cnt: 1,
      pos: this.jackpots.cell(id, 'position') ?? 0,
      effect: this.jackpots.cell(id, 'reward_effect') ?? 0,
      name,
      percent,
    };
  }
  getPercent = (id: number): number => this.jackpots.cell(id, 'proportion')?.[0] ?? 0;
  getDrawWaysByPlanId = (plan: number): DrawWay[] => drawWays('fireworks_celebration_base', plan);
}
