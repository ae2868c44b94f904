import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'sysforenotice';

/** What is announced of a function before it opens, by function id. pending: all but what the HUD asks */
export class SysForenoticeCfg extends TableCfg {
  static ins = single(() => new SysForenoticeCfg());
  getName = (funcId: number): string => this.col(TABLE, funcId, 'name', '');
  /** It opens its own panel when it unlocks, not the small tip. */
  getIsPopup = (funcId: number): boolean => !!this.col(TABLE, funcId, 'is_popup');
  /** By the level at which they open. */
  getIdsSortedByLv(): readonly number[] {
    return this.ids(TABLE);
  }
}
