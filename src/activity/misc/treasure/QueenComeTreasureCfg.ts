import { SN } from '../../../boot/SN';
import { getCnfIds } from '../../../common/cnfRows';
import type { RewardList } from '../../../common/item/records';
import { single } from '../../../platform/single';
import { wheelSlots } from '../../base/draw/wheelSlots';

/** The wheel of the queen, which shows the prizes of the treasure that never ends. */
export class QueenComeTreasureCfg {
  static ins = single(() => new QueenComeTreasureCfg());

  getAllReward(): RewardList {
    return wheelSlots('resident_treasure', getCnfIds(SN.CNF('resident_treasure'))).rewards;
  }
}
