import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'happy_challengeactivity';

/** The happy challenge. pending: all but its height */
export class HappyChallengeCfg extends TableCfg {
  static ins = single(() => new HappyChallengeCfg());

  getMaxGuanqia(): number {
    return Math.max(0, ...this.ids(TABLE).map((id) => this.col(TABLE, id, 'layer_count', 0)));
  }
}
