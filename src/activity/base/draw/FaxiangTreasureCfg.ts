import { SN } from '../../../boot/SN';
import { getCnfIds } from '../../../common/cnfRows';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const PRIZES = 'faxiang_xunbao';
const COSTS = 'faxiang_xunbao_consume';

/** The draw for faxiang. */
export class FaxiangTreasureCfg extends TableCfg {
  static ins = single(() => new FaxiangTreasureCfg());

  getRewardPreview(): RewardList {
    const cell = (id: number, column: string): number => this.col(PRIZES, id, column, 0);
    const shown = getCnfIds(SN.CNF(PRIZES)).filter((id) => cell(id, 'undisplay') !== 1);
    return shown.map((id) => [cell(id, 'item_id'), cell(id, 'item_count')]);
  }
  /** The price of so many draws, in items and in gold; nothing for a number that is not sold. */
  getItemCost = (count: number): number | undefined => this.col(COSTS, count, 'item_cost');
  getGoldCost = (count: number): number | undefined => this.col(COSTS, count, 'cost');
  getScore = (count: number): number => this.col(COSTS, count, 'score', 1) || 1;
}
