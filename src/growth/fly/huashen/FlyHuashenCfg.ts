import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'fly_huashen';

/** The huashen. pending: all but their figures and activation items */
export class FlyHuashenCfg extends TableCfg {
  static ins = single(() => new FlyHuashenCfg());
  getHuashenIds(): number[] {
    return this.ids(TABLE);
  }
  getHuashenResKey(id: number): string {
    const resId = this.col<number>(TABLE, id, 'res_id', 0);
    return resId ? `huashen_${resId}` : '';
  }
  getHuashenActiveItemId(id: number): number {
    return this.col(TABLE, id, 'act_item_id', 0);
  }
  getHuashenAllActiveItemId(): number[] {
    return this.getHuashenIds().map((id) => this.getHuashenActiveItemId(id));
  }
  /** 0 for an item that activates none. */
  getHuashenIdByActiveItemId(itemId: number): number {
    return this.getHuashenIds().find((id) => this.getHuashenActiveItemId(id) === itemId) ?? 0;
  }
}
