import { Activity_KaifuGrowUpGift as GROW_UP, Activity_KaifuSevenStarGift as SEVEN_STARS } from '../../src/ids/activities';
import { planOf, serverDay } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { gain } from '../common/server';
import { refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, number, rowIds } from '../../sandbox/server/tables';

const DAYS = 'growth_gift_reward';
const STARS = 'qixing_gift';
const PAID_STARS = 7;

export const runs = { opening: [GROW_UP, SEVEN_STARS] };

interface Bought {
  /** By the clock, and by the server's days. */
  time: number;
  day: number;
}
/** Growth gifts by their plans, and gifts of the seven stars. */
const kept = perRole(() => ({ gifts: new Map<number, Bought>(), stars: [] as number[] }));

/** `now`: the row that is being taken just now. */
function tell(player: Player, now = 0): void {
  const { gifts, stars } = kept(player);
  const giftIds = [...taken(player, GROW_UP), now];
  const infos = [...gifts].map(([id, { time }]) => ({
    id,
    isBought: true,
    buyTime: time,
    giftIds: giftIds.filter((row) => number(DAYS, row, 'gift_id') === id),
  }));
  player.push('GrowthGiftNty', { infos });
  player.push('KaifuQixingGiftNty', { giftIds: stars });
}
export const entered = (player: Player): void => tell(player);
export const switched = entered;

export function paid(player: Player, rechargeId: number): void {
  const { gifts, stars } = kept(player);
  const plan = planOf(player, GROW_UP);
  if (plan && number('growth_gift', plan, 'recharge_id') === rechargeId) gifts.set(plan, { time: seconds(), day: serverDay(player) });
  const star = rowIds(STARS).find((id) => number(STARS, id, 'recharge_id') === rechargeId);
  if (star && !stars.includes(star)) {
    stars.push(star);
    gain(player, column(STARS, star, 'reward'));
  }
  tell(player);
}

export const rewards = {
  [GROW_UP]: (player: Player, id: number): void => {
    const gift = kept(player).gifts.get(number(DAYS, id, 'gift_id'));
    if (!gift || serverDay(player) - gift.day + 1 < number(DAYS, id, 'gain_day')) refuse('unmet');
    tell(player, id);
    gain(player, column(DAYS, id, 'reward'));
  },
  [SEVEN_STARS]: (player: Player, id: number): void => {
    const { stars } = kept(player);
    if (stars.length !== PAID_STARS || stars.includes(id)) refuse('unmet');
    stars.push(id);
    tell(player);
    gain(player, column(STARS, id, 'reward'));
  },
};
