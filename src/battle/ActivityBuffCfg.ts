import { TableCfg } from '../common/TableCfg';
import { single } from '../platform/single';

const TABLE = 'activity_buff';

/** The buffs that events give to players. */
export class ActivityBuffCfg extends TableCfg {
  static ins = single(() => new ActivityBuffCfg());

  /** A share in ten thousandths; NaN where the buff has none. */
  getPlayerHurtBuffVal = (id: number): number => this.whole(id, 'param2_formula');
  /** A flat amount; NaN where the buff has none. */
  getPlayerHurtBuffVal1 = (id: number): number => this.whole(id, 'param1_formula');
  /** The attribute that it raises, or another effect of an event. */
  getPlayerHurtBuffType = (id: number): number => this.col(TABLE, id, 'type', 0);
  getActivityBuffDesc = (id: number): string => this.col(TABLE, id, 'type_name', '');

  private whole(id: number, column: string): number {
    return Number.parseInt(this.col(TABLE, id, column, ''), 10);
  }
}
