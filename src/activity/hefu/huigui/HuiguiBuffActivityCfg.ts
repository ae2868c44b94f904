import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'huigui_buff_func';

/** Functions that bring more to players who have come back. */
export class HuiguiBuffActivityCfg extends TableCfg {
  static ins = single(() => new HuiguiBuffActivityCfg());
  getAllFuncIds = (): number[] => this.ids(TABLE).map((id) => this.col(TABLE, id, 'func_id', 0));
}
