import { GlobalUtil } from '../../../common/GlobalUtil';
import { single } from '../../../platform/single';

/** The draw for the runes of war. pending: all but the item that pays for it */
export class ZhanwenTreasureCfg {
  static ins = single(() => new ZhanwenTreasureCfg());

  getTreasureVoucherId = (): number => GlobalUtil.ins().getValue('wargroove_lottery_voucher');
}
