import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** pending: all but the candies' progress */
export class KuafuMarryCfg extends TableCfg {
  static ins = single(() => new KuafuMarryCfg());
  /** What fills a stage of the candies, from 1 to 3. */
  getSugerTotalProgress = (stage: number): number => this.col('kuafumarry_suger', stage, 'progress', 0);
}
