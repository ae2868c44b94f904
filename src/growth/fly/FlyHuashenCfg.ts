import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** The huashen. pending: all but their list */
export class FlyHuashenCfg extends TableCfg {
  static ins = single(() => new FlyHuashenCfg());
  getHuashenIds(): number[] {
    return [];
  }
}
