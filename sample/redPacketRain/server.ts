import { RedPacket_WeddingCandy } from '../../src/activity/misc/redPacket/RedPacketUtil';
import { AttrType_GoldBind } from '../../src/ids/attrTypes';
import { gain } from '../common/server';
import { changeAmount } from '../role/server/role';
import type { Handlers } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';

const BOUND_GOLD = 50;
/** Seconds that a packet stays. */
const STAYS = 60;
const last = perRole(() => ({ id: 0 }));

/** Whoever recharges gives a red packet to all. */
export function paid(player: Player): void {
  player.push('RechargeHongbaoNty', { id: ++last(player).id, name: player.role.roleName, endTime: seconds() + STAYS, type: 0 });
}
/** For each state of a wedding; what lies below are red packets. */
const CANDIES = 100_000;
export const scatterCandies = (player: Player, stage: number): void =>
  player.push('RechargeHongbaoNty', { id: CANDIES * stage, name: '', endTime: seconds() + STAYS, type: RedPacket_WeddingCandy });

export const handlers: Handlers = {
  RechargeHongbaoGetReq: ({ id }, player) => {
    if (id >= CANDIES) {
      gain(player, [[3, 1000]]);
      return { bind: 1 };
    }
    changeAmount(player, AttrType_GoldBind, BOUND_GOLD);
    return { bind: BOUND_GOLD };
  },
};
