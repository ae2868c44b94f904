import { TableCfg } from '../common/TableCfg';
import { single } from '../platform/single';

/** The role's levels. */
export class RoleLvCfg extends TableCfg {
  static ins = single(() => new RoleLvCfg());
  /** Experience that fills the level; 0 past the last one. */
  getExp = (lv: number): number => this.col('rolelevel', lv, 'exp', 0);
}
