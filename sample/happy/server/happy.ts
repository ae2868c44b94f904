/*
 * Turns gold spent during the integral activity into points for its shop, and tells the client the
 * sum so far.
 */
import { spentIn } from '../../../sandbox/ledger';
import { Activity_HappyBargainShop, Activity_HappyDiscountShop, Activity_KaifuIntegralHappy } from '../../../src/ids/activities';
import { AttrType_HappyConsumePoints } from '../../../src/ids/attrTypes';
import { runs as isRunning } from '../../activity/server/calendar';
import { changeAmount } from '../../role/server/role';
import { type Player } from '../../../sandbox/server/Player';
import { number } from '../../../sandbox/server/tables';

export const runs = { opening: [Activity_HappyDiscountShop, Activity_HappyBargainShop, Activity_KaifuIntegralHappy] };

const BASE = 'happy_consume_base';
const spentNow = (player: Player): number => spentIn(player, Activity_KaifuIntegralHappy);
const tell = (player: Player): void => player.push('HappyConsumeNty', { gold: spentNow(player) });
export const entered = tell;
export function spent(player: Player, gold: number): void {
  if (!isRunning(player, Activity_KaifuIntegralHappy)) return;
  const step = number(BASE, 1, 'coin');
  // Counts the full steps crossed by this payment, which has to be in the ledger already. With a
  // step of 100 and 180 spent to reach 430, it is 4 - 2 = 2, so remainders carry over between
  // payments.
  const earned = Math.floor(spentNow(player) / step) - Math.floor((spentNow(player) - gold) / step);
  changeAmount(player, AttrType_HappyConsumePoints, earned * number(BASE, 1, 'score'));
  tell(player);
}
