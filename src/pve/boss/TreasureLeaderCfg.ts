import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** pending: all but the price of opening at once */
export class TreasureLeaderCfg extends TableCfg {
  static ins = single(() => new TreasureLeaderCfg());
  getOpenCost(treasureId: number): number {
    return this.col('treasure_leader', treasureId, 'open_cost', 0);
  }
}
