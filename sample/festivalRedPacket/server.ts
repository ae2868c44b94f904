/*
 * Shares out red packets, each with a total sum and a limit of takers. For each player, packets
 * maps a packet id to the shares taken so far, which begin with those of strangers. Whether a
 * packet is open, taken or used up is not stored but worked out from these shares. A grab adds a
 * share, pays it and pushes the new state, while a payment only announces the packets still open
 * to the player.
 */
import { Activity_FestivalRedPacket } from '../../src/ids/activities';
import { AttrType_Coin, AttrType_Gold, AttrType_GoldBind } from '../../src/ids/attrTypes';
import { planOf } from '../activity/server/calendar';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { number, rowIds } from '../../sandbox/server/tables';
import { strangers } from '../world/server';

const TABLE = 'ganen_red_packet_party';
/**
 * Indexed by the type column: 1 gives AttrType_Gold and 3 AttrType_Coin, while the 0 only fills
 * the first place.
 */
const moneys = [0, AttrType_Gold, AttrType_GoldBind, AttrType_Coin];
const moneyOf = (id: number): number => moneys[number(TABLE, id, 'type')]!;
interface Share {
  roleName: string;
  receivedMoney: number;
  roleCareer: number;
  type: number;
}
/** Strangers were there first; of the first packet they left nothing. */
const packets = perRole(() => new Map(rowIds(TABLE).map((id): [number, Share[]] => [id, sharesOfStrangers(id)])));
/**
 * Amounts swing around the even share: 1000 for 5 takers gives 210, 180, 230 and so on. Packet 1
 * is filled to its limit if there are strangers enough, and the others get two shares at most.
 */
function sharesOfStrangers(id: number): Share[] {
  const all = number(TABLE, id, 'total_money');
  const limit = number(TABLE, id, 'up_limit');
  const even = Math.floor(all / limit);
  return strangers
    .slice(0, id === 1 ? limit : 2)
    .map(({ name, career }, i) => ({ roleName: name, roleCareer: career, type: moneyOf(id), receivedMoney: even + (i % 2 ? -10 : 10) * (i + 1) }));
}
/**
 * A share holds no role id, so the role name tells whose it is.
 */
const took = (player: Player, shares: Share[]): boolean => shares.some(({ roleName }) => roleName === player.role.roleName);

function tell(player: Player): void {
  const all = [...packets(player)];
  player.push('Festivalredpacket30595Nty', {
    redPacketIdList: all.map(([id]) => id),
    receivedCnt: all.map(([ck, shares]) => ({ ck, cv: shares.length })),
    receivedList: all.filter(([, shares]) => took(player, shares)).map(([id]) => id),
  });
}
export const dawned = packets.renew;
export const entered = tell;
/** Lets packets fly out of turn when somebody pays, for players who do not want to wait for their time. */
export function paid(player: Player): void {
  if (!planOf(player, Activity_FestivalRedPacket)) return;
  const open = [...packets(player)].filter(([id, shares]) => !took(player, shares) && shares.length < number(TABLE, id, 'up_limit'));
  player.push('FestivalRedPacketDispatchNty', { redPacketTypeList: open.map(([id]) => id) });
}
export const runs = { festival: [Activity_FestivalRedPacket] };
export const handlers: Handlers = {
  FestivalredpacketRobReq: ({ id }, player) => {
    const shares = packets(player).get(id) ?? refuse('unmet');
    const limit = number(TABLE, id, 'up_limit');
    if (took(player, shares) || shares.length >= limit) refuse('tries');
    // The player gets the even share, rounded down: 1000 among 3 gives 333.
    const receivedMoney = Math.floor(number(TABLE, id, 'total_money') / limit);
    shares.push({ roleName: player.role.roleName, roleCareer: player.role.career, receivedMoney, type: moneyOf(id) });
    changeAmount(player, moneyOf(id), receivedMoney);
    tell(player);
    return { redPacketId: id, redPacketMoney: receivedMoney };
  },
  // An unknown id gives an empty list here, where a grab is refused.
  FestivalredpacketLookReq: ({ id }, player) => ({
    redPacketId: id,
    roleInfos: packets(player).get(id) ?? [],
    activityId: Activity_FestivalRedPacket,
  }),
};
