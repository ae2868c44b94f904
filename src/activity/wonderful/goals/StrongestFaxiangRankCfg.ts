import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { RankBetterCfg } from '../../../common/rank/RankBetterCfg';
import { Activity_WonderfulStrongestFaxiangRank } from '../../../ids/activities';
import { RankType_Consume, RankType_Recharge } from '../../../ids/rankTypes';
import { single } from '../../../platform/single';
import { DayRankTable } from '../../hefu/HefuRankTable';

const TABLE = 'new_wonderful_strongest_faxiang_rank';
/** The keys of what is counted; strength has none. */
const units: Readonly<Record<number, string>> = { [RankType_Recharge]: 'yuan', [RankType_Consume]: 'ge' };
const kinds: Readonly<Record<number, string>> = {
  1: 'faxiang',
  2: 'feisheng',
  3: 'heti',
  4: 'juesing',
  5: 'magic',
  6: 'mojie',
  7: 'qishou',
  8: 'tianxian',
  9: 'shenqi',
};

/** What the places win in the race between servers that follows the goals of the strongest faxiang; its plan says what is compared. */
export class StrongestFaxiangRankCfg extends DayRankTable {
  static ins = single(() => new StrongestFaxiangRankCfg(TABLE, [Activity_WonderfulStrongestFaxiangRank]));

  /** A type of ranking. */
  getType = (id: number): number => this.col(TABLE, id, 'rank_type', 0);
  /** The type of today's race; 0 without one. */
  getTypeByPlan(plan: number): number {
    const [first] = this.getAllIds(plan);
    return first === undefined ? 0 : this.getType(first);
  }
  getTypeTip = (type: number): string => SN.GS(kinds[type] ?? 'consume_gold');
  /** What a vacant place asks for; empty for a place that wins nothing. */
  getNeedStr(place: number): string {
    const plan = this.getPlan();
    const better = RankBetterCfg.ins();
    const rankType = this.getTypeByPlan(plan);
    const need = this.getCondByPlanIdAndRank(plan, place);
    const unit = units[rankType];
    return need ? StrUtil.ins().getParamStr('rank_needfc_show', better.getTypeName(rankType), need, unit ? SN.GS(unit) : '') : '';
  }
}
