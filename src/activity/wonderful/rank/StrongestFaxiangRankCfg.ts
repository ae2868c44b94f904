import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { RankBetterCfg } from '../../../common/rank/RankBetterCfg';
import { Activity_WonderfulStrongestFaxiangRank } from '../../../ids/activities';
import { RankType_Consume, RankType_Recharge } from '../../../ids/rankTypes';
import { single } from '../../../platform/single';
import { DayRankTable } from '../../hefu/HefuRankTable';

/** The keys of what is counted; strength has none. */
const units: Readonly<Record<number, string>> = { [RankType_Recharge]: 'yuan', [RankType_Consume]: 'ge' };

/** What the places of a race between servers win; its plan says for what. pending: the words for each theme */
export class StrongestFaxiangRankCfg extends DayRankTable {
  static ins = single(() => new StrongestFaxiangRankCfg('new_wonderful_strongest_faxiang_rank', [Activity_WonderfulStrongestFaxiangRank]));

  /** A type of ranking. */
  getType = (id: number): number => this.col('new_wonderful_strongest_faxiang_rank', id, 'rank_type', 0);
  /** 0 without a race today. */
  getTypeByPlan(plan: number): number {
    const [first] = this.getAllIds(plan);
    return first === undefined ? 0 : this.getType(first);
  }
  /** What a vacant place asks for; empty for a place that wins nothing. */
  getNeedStr(place: number): string {
    const [plan, better] = [this.getPlan(), RankBetterCfg.ins()];
    const [rankType, need] = [this.getTypeByPlan(plan), this.getCondByPlanIdAndRank(plan, place)];
    const unit = units[rankType];
    return need ? StrUtil.ins().getParamStr('rank_needfc_show', better.getTypeName(rankType), need, unit ? SN.GS(unit) : '') : '';
  }
}
