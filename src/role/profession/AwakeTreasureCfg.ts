import { SN } from '../../boot/SN';
import { sortCnfsById } from '../../common/cnfRows';
import type { RewardList } from '../../common/item/records';
import { single } from '../../platform/single';

interface PrizeRow {
  item_id: number;
  item_count: number;
  /** The place on the wheel, 1 to 12; 0 for prizes that it does not show. */
  position: number;
}

/** The prizes of the draw for awakened equipment. */
export class AwakeTreasureCfg {
  static ins = single(() => new AwakeTreasureCfg());

  /** The prizes in the order of their places. */
  getAllReward(): RewardList {
    const shown = sortCnfsById<PrizeRow>(SN.CNF('awake_xunbao')).filter(({ position }) => position > 0);
    return shown.toSorted((a, b) => a.position - b.position).map(({ item_id, item_count }) => [item_id, item_count]);
  }
}
