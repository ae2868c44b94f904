import { single } from '../../../platform/single';
import { FilledLevelsCfg } from './FilledLevelsCfg';

const DIAGRAMS = 'bagua';

/** The eight diagrams, and the breaks that all of them make together. */
export class EightDiasCfg extends FilledLevelsCfg {
  static ins = single(() => new EightDiasCfg());
  protected readonly levels = 'bagua_upgrade';

  getAllDiaIds(): number[] {
    return this.ids(DIAGRAMS);
  }
  getDiaName(diaId: number): string {
    return this.col(DIAGRAMS, diaId, 'name', '');
  }
  getCostItemId(diaId: number): number {
    return this.col(DIAGRAMS, diaId, 'upgrade_item_id', 0);
  }
  getDiaExp(lv: number): number {
    return this.expOf(lv);
  }
  getBreakCostItemId(breakLv: number): number {
    return this.breakCost(breakLv)[0];
  }
  getBreakCostItemNum(breakLv: number): number {
    return this.breakCost(breakLv)[1];
  }
  /** The price of the break that reaches this level; past the last one, that of the last. */
  private breakCost(breakLv: number): readonly [itemId: number, count: number] {
    return this.col('bagua_break', Math.min(breakLv, this.getMaxLv()), 'item_cost', [0, 0] as const);
  }
}
