/*
 * Describes three kinds of growth in one shape: the current level, the highest level, and a price
 * as pairs of item id and count. Managers supply levels and tables supply limits and costs, asked
 * anew on each call.
 */
import type { Line } from '../../common/growth/Line';
import { ConnectCfg } from './ConnectCfg';
import { ConnectMgr } from './ConnectMgr';
import { PetDestinyCfg } from './PetDestinyCfg';
import { PetDestinyMgr } from './PetDestinyMgr';
import { SoulFireCfg } from './SoulFireCfg';
import { SoulFireMgr } from './SoulFireMgr';

/** The level of an active destiny. */
export const destinyLine: Line = {
  lv: (id) => PetDestinyMgr.ins().getDestinyLv(id),
  top: () => PetDestinyCfg.ins().getDestinyMaxLv(),
  // The cost is asked for the present level: at level 3 it is looked up with 3, not 4.
  price: (id) => [[PetDestinyCfg.ins().getUpItemId(), PetDestinyCfg.ins().getDestinyUpItemCost(PetDestinyMgr.ins().getDestinyLv(id))]],
};
export const connectLine: Line = {
  lv: (id) => ConnectMgr.ins().getConnectLv(id),
  // An id of 0 gives a top of 0 without asking the table.
  top: (id) => (id ? ConnectCfg.ins().getConnectMaxLv() : 0),
  price: (id) => [[ConnectCfg.ins().getUpgradeItemId(), ConnectCfg.ins().getUpgradeItemCost(ConnectMgr.ins().getConnectLv(id))]],
};
export const soulFireLine: Line = {
  lv: (id) => SoulFireMgr.ins().getSoulFireLv(id),
  top: (id) => SoulFireCfg.ins().getMaxLv(id),
  price: (id) => [[SoulFireCfg.ins().getUpgradeItemId(), SoulFireCfg.ins().getUpCostItemCount(id, SoulFireMgr.ins().getSoulFireLv(id))]],
};
