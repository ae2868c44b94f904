import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** The awakening of the animals. pending: all but its items */
export class AnimalsAwakeCfg extends TableCfg {
  static ins = single(() => new AnimalsAwakeCfg());

  /** An item that the event uses up while it runs. */
  isLinshiActiveItem(itemId: number): boolean {
    return this.col<number[]>('animals_awake_linshi_itemids', 1, 'item_ids', []).includes(itemId);
  }
}
