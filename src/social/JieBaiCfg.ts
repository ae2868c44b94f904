import { TableCfg } from '../common/TableCfg';
import { single } from '../platform/single';

/** Sworn brothers. pending: all but the head of their title */
export class JieBaiCfg extends TableCfg {
  static ins = single(() => new JieBaiCfg());
  getTitleHeadById = (jiebaiId: number): string => this.col('jiebai_title_map', jiebaiId, 'title_head', '');
}
