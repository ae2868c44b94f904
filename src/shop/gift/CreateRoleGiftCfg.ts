import { GlobalUtil } from '../../common/GlobalUtil';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** The gift for a new role. */
export class CreateRoleGiftCfg extends TableCfg {
  static ins = single(() => new CreateRoleGiftCfg());

  /** The clip of the figure that brings the gift. */
  getResKey = (id: number): string => this.col('create_role_gift', id, 'res', '');
  getGoldbind = (): number => GlobalUtil.ins().getValue('create_role_gift_bind_gold');
}
