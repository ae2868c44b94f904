import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { RankBetterCfg } from '../../../common/rank/RankBetterCfg';
import * as Activity from '../../../ids/activities';
import { single } from '../../../platform/single';
import { dayOf, planOf } from '../../base/ActivityTimes';
import { FIRST_ROW, type PlaceRow, RaceTable, ToldRaceTable } from './RaceTable';
import { TreasureRankMgr } from './TreasureRankMgr';

interface CelebrateRow extends PlaceRow {
  desc1: string;
  desc2: string;
  /** The value that the place needs besides the rank. */
  cond1: number;
  cond2: number;
}

/** What the places of the fireworks' race win. They ask for more from some day on. */
export class CelebrateRankCfg extends ToldRaceTable<CelebrateRow> {
  static ins = single(() => new CelebrateRankCfg('fireworks_celebration_rank_reward', Activity.Activity_FestivalCelebrationRank));

  getRankPlan = (activityId: number): 1 | 2 => (GlobalUtil.ins().getValue('nation_rank_cond_day') > dayOf(activityId) ? 1 : 2);
  getDesc = (id: number, activityId: number): string => this.rows.cell(id, `desc${this.getRankPlan(activityId)}`) ?? '';
  getNeedStr(place: number, activityId: number): string {
    const plan = this.getRankPlan(activityId);
    return StrUtil.ins().getParamStr(`celebrate_rank_need_cond${plan}`, this.rows.cell(this.getIdByRank(place, activityId), `cond${plan}`) ?? '');
  }
}

/** What the places of the wishing tree's race win. */
export class WishRankCfg extends ToldRaceTable<PlaceRow & { desc1: string; cond1: number }> {
  static ins = single(() => new WishRankCfg('wish_tree_rank_reward', Activity.Activity_FestivalWishRank));

  getDesc = (id: number, _activityId: number): string => this.rows.cell(id, 'desc1') ?? '';
  getNeedStr(place: number, activityId: number): string {
    const wishes = this.rows.cell(this.getIdByRank(place, activityId), 'cond1') ?? '';
    return StrUtil.ins().getParamStr(`wishtree_rank_need_cond${planOf(activityId)}`, wishes);
  }
  getGoUpStrByPlanId = (plan: number): string => SN.GS(`wishtree_go_up${plan}`);
}

/** What the places of the treasure hunters' race win. */
export class TreasureRankCfg extends RaceTable<PlaceRow & { cond: number }> {
  static ins = single(() => new TreasureRankCfg('wonderful_treasure_rank_reward', Activity.Activity_WonderfulTreasureRank));

  override getAllIds(activityId = TreasureRankMgr.ins().getActivityId()): number[] {
    return super.getAllIds(activityId);
  }
  getFirstId(): number {
    const isFirst = (id: number): boolean => this.getRanking(id).every((place) => place === 1);
    return this.today(TreasureRankMgr.ins().getActivityId()).find(isFirst) ?? FIRST_ROW;
  }
  /** The draws that a place needs; 0 where no row has it. */
  getRankFc(place: number): number {
    const id = this.rowOf(place, TreasureRankMgr.ins().getActivityId());
    return id === undefined ? 0 : Number(this.rows.cell(id, 'cond') ?? 0);
  }
  /** "需寻宝次数达到50次"; empty for a place that needs nothing. */
  getFc(rankType: number, place: number): string {
    const draws = this.getRankFc(place);
    const better = RankBetterCfg.ins();
    return draws > 0 ? StrUtil.ins().getParamStr('rank_needfc_show', better.getTypeName(rankType), draws, better.getUnit(rankType)) : '';
  }
}
