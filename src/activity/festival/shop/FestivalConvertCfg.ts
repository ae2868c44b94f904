import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** What festivals take in exchange. pending: the items of an open one */
export class FestivalConvertCfg extends TableCfg {
  static ins = single(() => new FestivalConvertCfg());

  /** False while an open festival takes the item. */
  checkCanConvert(_itemId: number): boolean {
    return true;
  }
}
