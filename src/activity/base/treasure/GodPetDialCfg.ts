import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const PRIZES = 'resident_godpet';
const PLANS = 'resident_godpetplan';

/** The refining dial of the god pets: each group of pets has its own prizes and price. */
export class GodPetDialCfg extends TableCfg {
  static ins = single(() => new GodPetDialCfg());

  /** The item that one draw takes. */
  getCostItemId = (group: number): number => this.col(PLANS, group, 'item_id', 0);
  getCostItemCount = (group: number): number => this.col(PLANS, group, 'item_count', 0);

  getIds = (group: number): number[] => this.ids(PRIZES).filter((id) => this.col(PRIZES, id, 'plan_id') === group);
  /** The row of a place, from 1 on; -1 for a place without one. */
  getId = (group: number, position: number): number => this.getIds(group).find((id) => this.positionOf(id) === position) ?? -1;
  getItemId = (id: number): number => this.col(PRIZES, id, 'item_id', 0);
  getItemCount = (id: number): number => this.col(PRIZES, id, 'item_count', 0);
  /** -1 for an item that the group does not have. */
  getPosition(itemId: number, group: number): number {
    const id = this.getIds(group).find((one) => this.getItemId(one) === itemId);
    return id === undefined ? -1 : this.positionOf(id);
  }
  private positionOf = (id: number): number => this.col(PRIZES, id, 'position', 0);
}
