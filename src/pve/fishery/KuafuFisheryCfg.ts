import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** pending: the rewards of the ranks */
export class KuafuFisheryCfg extends TableCfg {
  static ins = single(() => new KuafuFisheryCfg());
  getAllFishItemIds = (): number[] => this.ids('kuafufishery_score');
}
