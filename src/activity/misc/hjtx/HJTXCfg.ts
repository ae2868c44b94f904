import { SN } from '../../../boot/SN';
import { sortCnfsById } from '../../../common/cnfRows';
import { GlobalUtil } from '../../../common/GlobalUtil';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const CELLS = 'hjtx_reward';
const COSTS = 'hjtx_dice_cost';
const LAYERS = 'hjtx_pass_reward';

export interface LayerRow {
  id: number;
  /** How many layers have to be passed. */
  layer_cnt: number;
  reward: RewardList;
}

/** What lies on the cells of the illusion, what its throws cost, and the rewards for its layers. */
export class HJTXCfg extends TableCfg {
  static ins = single(() => new HJTXCfg());

  getItemCfg(id: number): { item_id: number; item_count: number } | undefined {
    return this.row(CELLS, id);
  }
  /** The price of the throws up to number `id`. */
  getThrowCostCfgs(): { id: number; gold_cost: number }[] {
    return sortCnfsById(SN.CNF(COSTS));
  }
  getLayerCfgs(): LayerRow[] {
    return sortCnfsById(SN.CNF(LAYERS));
  }
  getLayerCfg(id: number): LayerRow | undefined {
    return this.row(LAYERS, id);
  }
  /** Milliseconds. */
  getAutoThrowInterval(): number {
    return GlobalUtil.ins().getValue('hjtx_auto_throw_interval');
  }
}
