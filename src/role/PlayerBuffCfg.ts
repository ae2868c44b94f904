import { TableCfg } from '../common/TableCfg';
import { single } from '../platform/single';

const BUFF = 'playerbuff';

/** Buffs that the HUD shows beside the role. */
export class PlayerBuffCfg extends TableCfg {
  static ins = single(() => new PlayerBuffCfg());
  getName = (buffId: number): string => this.col(BUFF, buffId, 'name', '');
  /** May hold line breaks as markup. */
  getDesc = (buffId: number): string => this.col(BUFF, buffId, 'desc', '');
  getItemId = (buffId: number): number => this.col(BUFF, buffId, 'item_id', 0);
  getIconUrl = (buffId: number): string => this.image('item', this.col(BUFF, buffId, 'icon_id'));
}
