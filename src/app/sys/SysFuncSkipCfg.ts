import { PlatformUtil } from '../../boot/PlatformUtil';
import { SN } from '../../boot/SN';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';
import { isWayHidden } from '../../shop/paid';

const TABLE = 'sysfunc_skip';

/** Where things come from, and the way there. */
export class SysFuncSkipCfg extends TableCfg {
  static ins = single(() => new SysFuncSkipCfg());

  getType = (sourceId: number): number => this.col(TABLE, sourceId, 'type', 0);
  /** The review build names no source and leads to none. */
  getSysDesc = (sourceId: number): string => (PlatformUtil.isShenhe() ? SN.GS('gm_activity') : this.col(TABLE, sourceId, 'name', ''));
  getIsSkip = (sourceId: number): number => (PlatformUtil.isShenhe() || this.isHidden(sourceId) ? 0 : this.col(TABLE, sourceId, 'isSkip', 0));
  /** It leads to payments, and the host hides those. */
  isHidden = (sourceId: number): boolean => isWayHidden(this.getType(sourceId));
  getIdByType = (type: number): number => this.ids(TABLE).find((id) => this.getType(id) === type) ?? 0;
}
