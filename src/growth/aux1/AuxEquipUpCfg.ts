import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const LEVELS = 'aux_equipment_upgrade';
const FAILURES = 'aux_equipment_defeat';

/** What the quality levels of aux equipment are worth. */
export class AuxEquipUpCfg extends TableCfg {
  static ins = single(() => new AuxEquipUpCfg());
  getDesc = (lv: number): string => this.col(LEVELS, lv, 'desc', '');
  /** Per cent on the piece's attribute. */
  getRate = (lv: number): number => (lv > 0 ? this.col(LEVELS, lv, 'ratio', 0) : 0);
  isColor = (lv: number): boolean => lv > 0 && !!this.col(LEVELS, lv, 'color');
  getMaxLv = (): number => this.ids(LEVELS).at(-1) ?? 0;
  /** Each failure so far makes the next try likelier. */
  getSuccessRate(lv: number, failures: number): number {
    const more = failures > 0 ? this.col(FAILURES, Math.min(failures, this.ids(FAILURES).at(-1) ?? 0), 'ex_rate', 0) : 0;
    return this.col(LEVELS, Math.max(1, lv), 'success_rate', 0) + more;
  }
}
