import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** The magic power. pending: all but its lists */
export class MagicPowerCfg extends TableCfg {
  static ins = single(() => new MagicPowerCfg());
  getKageIds(): number[] {
    return [];
  }
  getPointIds(): number[] {
    return [];
  }
}
