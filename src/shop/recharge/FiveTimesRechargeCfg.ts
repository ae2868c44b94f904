import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TIPS = 'five_times_first_recharge_tips';

/** The offer of five times the first recharge. pending: all but when the HUD mentions it */
export class FiveTimesRechargeCfg extends TableCfg {
  static ins = single(() => new FiveTimesRechargeCfg());
  /** At this level. */
  isOpenTips(lv: number): boolean {
    return this.ids(TIPS).some((id) => this.col(TIPS, id, 'lv') === lv);
  }
}
