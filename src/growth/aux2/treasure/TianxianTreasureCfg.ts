import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const ORDINARY = 'tianxian_view_ordinary';
const ADVANCED = 'tianxian_view_advanced';

/** The prizes of the draw for tianxian, in groups. */
export class TianxianTreasureCfg extends TableCfg {
  static ins = single(() => new TianxianTreasureCfg());

  getOrdinaryTianxianTypes = (): number[] => this.types(ORDINARY);
  getAdvancedTianxianTypes = (): number[] => this.types(ADVANCED);
  /** A number counts when it is greater than those before it. */
  private types(table: string): number[] {
    const found: number[] = [];
    for (const id of this.ids(table)) {
      const type = this.col(table, id, 'type', 0);
      if (type > (found.at(-1) ?? 0)) found.push(type);
    }
    return found;
  }
  getOrdinaryIds = (type: number): number[] => this.rowsOf(ORDINARY, type);
  getAdvancedIds = (type: number): number[] => this.rowsOf(ADVANCED, type);
  private rowsOf(table: string, type: number): number[] {
    return this.ids(table).filter((id) => this.col(table, id, 'type', 0) === type);
  }

  getOrdinaryDesc = (id: number): string => this.col(ORDINARY, id, 'desc', '');
  getOrdinaryItemId = (id: number): number => this.col(ORDINARY, id, 'item_id', 0);
  getOrdinaryItemOrder = (id: number): number => this.col(ORDINARY, id, 'item_order', 0);
  getAdvancedDesc = (id: number): string => this.col(ADVANCED, id, 'desc', '');
  getAdvancedItemId = (id: number): number => this.col(ADVANCED, id, 'item_id', 0);
  getAdvancedOrder = (id: number): number => this.col(ADVANCED, id, 'order', 0);
}
