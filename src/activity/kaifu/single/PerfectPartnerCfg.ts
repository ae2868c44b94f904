import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'kaifu_perfectpartner';

/** What it takes to be a perfect couple: one row with two conditions. */
export class PerfectPartnerCfg extends TableCfg {
  static ins = single(() => new PerfectPartnerCfg());
  getAllConIds = (): number[] => [this.col(TABLE, 1, 'condition1', 0), this.col(TABLE, 1, 'condition2', 0)];
  getConDesc = (condition: number): string => this.col(TABLE, 1, `condition_desc_${condition}`, '');
}
