import { SN } from '../../../boot/SN';
import type { RewardList } from '../../../common/item/records';
import * as Activity from '../../../ids/activities';
import { single } from '../../../platform/single';
import { FamilyTable, LimitTable, PlaceTable, RechargeTable } from '../rank/FamilyTable';

/** Targets that the server alone judges. */
export class MinggeUpCfg extends FamilyTable {
  static ins = single(() => new MinggeUpCfg('kaifu_mingge_upgrade', [Activity.Activity_KaifuMinggeUp]));
  getMinggeUpIds = (): number[] => this.getAllIdsByPlan();
  getMinggeReward = (id: number): RewardList => this.getReward(id);
  getMinggeDescStr = (id: number): string => this.getDescStr(id);
}
export class MinggeRankCfg extends PlaceTable {
  static ins = single(() => new MinggeRankCfg('kaifu_mingge_rank', [Activity.Activity_KaifuMinggeRank]));
}
export class MinggeRechargeCfg extends RechargeTable {
  static ins = single(() => new MinggeRechargeCfg('kaifu_mingge_recharge', [Activity.Activity_KaifuMinggeRecharge]));
}

/** Kinds of tasks whose goal is the second parameter, since the first names what is counted. */
const COUNTED = [2, 4, 10];
/** Kinds of tasks that are done or not, without a number. */
const YES_NO = [8, 9];
const TABLE = 'kaifu_mingge_qixinglianzhu';

/** The tasks of the seven stars. */
export class MinggeSevenStarCfg extends LimitTable {
  static ins = single(() => new MinggeSevenStarCfg(TABLE, [Activity.Activity_KaifuMinggeSevenStar], { pairs: 'days' }));

  /** The number that the task has to reach. */
  override getParam(id: number): number | undefined {
    const kind = this.getTaskType(id);
    if (YES_NO.includes(kind)) return 1;
    return SN.CNFVAL(TABLE, id, COUNTED.includes(kind) ? 'param_2' : 'param_1') ?? undefined;
  }
  getNeedParam = (id: number): number => this.col(TABLE, id, 'param_1', 0);
  getParam2 = (id: number): number => this.col(TABLE, id, 'param_2', 0);
}
