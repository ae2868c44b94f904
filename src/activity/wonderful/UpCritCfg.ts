import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** Which growth line strikes more often on which day of a plan. */
export class UpCritCfg extends TableCfg {
  static ins = single(() => new UpCritCfg());
  /** The growth line of the day: an aux type. */
  getFirstType(plan: number, days: number): number | undefined {
    return this.at<{ src_type: number }>('wonderful_upgrade_crit', { plan, days })?.src_type;
  }
  /** The factor on the price of its items that day. */
  getDiscount(plan: number, days: number): number | undefined {
    return this.at<{ discount: number }>('wonderful_upgrade_crit', { plan, days })?.discount;
  }
}
