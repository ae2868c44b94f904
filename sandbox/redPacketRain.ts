/*
 * Announces a packet on the connection of the player who paid, and adds a fixed sum of bound gold
 * when one is claimed.
 */
import { AttrType_GoldBind } from '../src/ids/attrTypes';
import { changeAmount } from './role';
import type { Handlers } from './server/handlers';
import { perRole, type Player } from './server/Player';
import { seconds } from './server/state';

const BOUND_GOLD = 50;
/** Seconds that a packet stays. */
const STAYS = 60;
const last = perRole(() => ({ id: 0 }));

/** Whoever recharges gives a red packet to all. */
export function paid(player: Player): void {
  // The number goes up before it is read, so a role's first packet has id 1.
  player.push('RechargeHongbaoNty', { id: ++last(player).id, name: player.role.roleName, endTime: seconds() + STAYS, type: 0 });
}
export const handlers: Handlers = {
  RechargeHongbaoGetReq: (_, player) => {
    changeAmount(player, AttrType_GoldBind, BOUND_GOLD);
    return { bind: BOUND_GOLD };
  },
};
