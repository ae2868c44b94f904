import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** The pet destinies. pending: all but their list */
export class PetDestinyCfg extends TableCfg {
  static ins = single(() => new PetDestinyCfg());
  getAuxIds(): number[] {
    return [];
  }
}
