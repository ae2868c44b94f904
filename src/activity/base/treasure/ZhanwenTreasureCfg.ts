import { GlobalUtil } from '../../../common/GlobalUtil';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'resident_wargroove';
const constant = (key: string) => (): number => GlobalUtil.ins().getValue(`wargroove_${key}`);

/** The draw for the runes of war. */
export class ZhanwenTreasureCfg extends TableCfg {
  static ins = single(() => new ZhanwenTreasureCfg());

  /** The prizes that players are shown. */
  getDisPlayItemIds(): number[] {
    const shown = this.ids(TABLE).filter((id) => this.col(TABLE, id, 'undisplay') !== 1);
    return shown.map((id) => this.col(TABLE, id, 'item_id', 0));
  }
  /** In gold. */
  getOneTimesCost = constant('one_times_cost_gold');
  getTenTimesCost = constant('ten_times_cost_gold');
  /** Coins that come with the prizes. */
  getOneTimesGain = constant('one_times_gain_coin');
  getTenTimesGain = constant('ten_times_gain_coin');
  /** The item that pays for one draw. */
  getTreasureVoucherId = constant('lottery_voucher');
}
