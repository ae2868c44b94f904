import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** pending: all but the descriptions on its map */
export class TTBZCfg extends TableCfg {
  static ins = single(() => new TTBZCfg());
  getTTBZDesc1 = (row: number): string => this.col('tianting_desc', row, 'desc1', '');
}
