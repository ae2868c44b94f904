/*
 * Hands out rewards for reaching recharge totals and tells the client which are taken. Entering
 * and paying both push the whole state; both requests go through `claim`, which differs only in
 * the table and in the list of taken ids.
 */
import { SERVER_ZONE } from '../src/app/values';
import { DAY } from '../src/common/timeUnits';
import { Status_Code9 } from '../src/ids/statuses';
import { gain } from './common';
import { totalRecharge } from './recharge';
import { type Handlers, refuse } from './server/handlers';
import { perRole, type Player } from './server/Player';
import { seconds } from './server/state';
import { column, number } from './server/tables';

const PLAN = 1;
const kept = perRole(() => ({ tiers: [] as number[], feedback: [] as number[], days: [] as number[], zeroTime: 0 }));

function tell(player: Player): void {
  const { tiers, feedback, days, zeroTime } = kept(player);
  player.push('KaifuFirstRechargeNty', { gifts: tiers.map((ck) => ({ ck, cv: 1 })) });
  player.push('RechargeFeedbackNty', { ids: feedback, rmb: totalRecharge(player) });
  player.push('FirstRechargeGiftNty', { open: true, plan: PLAN, zeroTime, gifts: days });
}
export const entered = tell;
export function paid(player: Player): void {
  // Midnight, in the server's zone, of the day of the first payment; later payments leave it
  // alone. With a zone of 28800 and a day of 86400, second 100000 becomes 57600.
  kept(player).zeroTime ||= Math.floor((seconds() + SERVER_ZONE) / DAY) * DAY - SERVER_ZONE;
  tell(player);
}

/** The reward of a tier that the role's recharges reach, once. */
function claim(player: Player, taken: number[], table: string, id: number): void {
  const need = number(table, id, 'money');
  if (!need || need > totalRecharge(player) || taken.includes(id)) refuse(Status_Code9);
  // `taken` is the role's own kept list, so `tell` already sends the new id.
  taken.push(id);
  tell(player);
  gain(player, column(table, id, 'reward'));
}
export const handlers: Handlers = {
  KaifuFirstRechargeRwdReq: ({ id }, player) => claim(player, kept(player).tiers, 'kaifu_firstrecharge', id),
  RechargeFeedbackGetReq: ({ id }, player) => claim(player, kept(player).feedback, 'other_accurechargerebate', id),
};
