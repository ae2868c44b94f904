/*
 * Sells two kinds of opening gifts and keeps what was bought. A payment comes in through paid,
 * which matches the recharge id against the running growth plan and against the stars. A growth
 * gift is only noted there and its rows are claimed day by day, while a star is handed out at
 * once. The rewards table decides which rows may be claimed, and tell sends both lists to the
 * client.
 */
import { Activity_KaifuGrowUpGift as GROW_UP, Activity_KaifuSevenStarGift as SEVEN_STARS } from '../../src/ids/activities';
import { planOf, serverDay } from '../activity/server/calendar';
import { markTaken, taken } from '../activity/server/claims';
import { gain } from '../common/server';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, number, rowIds } from '../../sandbox/server/tables';
import type { Goals } from '../../sandbox/server/handlers';

const DAYS = 'growth_gift_reward';
const STARS = 'qixing_gift';
const PAID_STARS = 7;

export const runs = { opening: [GROW_UP, SEVEN_STARS] };

/** Growth gifts by their plans: when they were bought, by the clock and by the server's days. */
const gifts = perRole(() => new Map<number, { time: number; day: number }>());

function tell(player: Player): void {
  const infos = [...gifts(player)].map(([id, { time }]) => ({
    id,
    isBought: true,
    buyTime: time,
    giftIds: taken(player, GROW_UP).filter((row) => number(DAYS, row, 'gift_id') === id),
  }));
  player.push('GrowthGiftNty', { infos });
  player.push('KaifuQixingGiftNty', { giftIds: taken(player, SEVEN_STARS) });
}
export const entered = tell;
export const switched = tell;

export function paid(player: Player, rechargeId: number): void {
  const plan = planOf(player, GROW_UP);
  if (plan && number('growth_gift', plan, 'recharge_id') === rechargeId) gifts(player).set(plan, { time: seconds(), day: serverDay(player) });
  const star = rowIds(STARS).find((id) => number(STARS, id, 'recharge_id') === rechargeId);
  // The look into taken keeps a star from being given twice.
  if (star && planOf(player, SEVEN_STARS) && !taken(player, SEVEN_STARS).includes(star)) {
    markTaken(player, SEVEN_STARS, star);
    gain(player, column(STARS, star, 'reward'));
  }
  tell(player);
}

export const rewards: Record<number, Goals> = {
  [GROW_UP]: {
    table: DAYS,
    earned(player, id) {
      const gift = gifts(player).get(number(DAYS, id, 'gift_id'));
      // The day of purchase counts as the first: for a gift bought on day 3, a row with a gain_day
      // of 3 opens on day 5, as 5 - 3 + 1 is 3.
      return !!gift && serverDay(player) - gift.day + 1 >= number(DAYS, id, 'gain_day');
    },
    lasts: true,
    tell,
  },
  /** The last star has no price; it comes with the others. */
  [SEVEN_STARS]: {
    table: STARS,
    // Rows with a recharge id cannot be claimed here, since paid hands them out; the free one
    // opens once seven stars are taken.
    earned: (player, id) => !number(STARS, id, 'recharge_id') && taken(player, SEVEN_STARS).length >= PAID_STARS,
    tell,
  },
};
