import { GlobalUtil } from '../../../common/GlobalUtil';
import { single } from '../../../platform/single';

/** A draw whose prizes the player chooses. pending: all but the item that pays for it */
export class OptionalTreasureCfg {
  static ins = single(() => new OptionalTreasureCfg());

  getTreasureVoucherId = (): number => GlobalUtil.ins().getValue('zixuan_lottery_voucher');
}
