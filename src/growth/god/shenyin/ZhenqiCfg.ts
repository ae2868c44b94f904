import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** pending: the tables */
export class ZhenqiCfg extends TableCfg {
  static ins = single(() => new ZhenqiCfg());
  /** From here on a break is due. */
  static readonly MAX_LV = 9;
  /** What the next level costs; nothing where there is none. */
  getUpItem(_shenyinId: number, _stage: number, _lv: number): readonly [itemId: number, count: number] | undefined {
    return undefined;
  }
}
