import * as Activity from '../../src/ids/activities';
import { serverDay } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { forRecharges, forSpending, reach } from '../activity/server/goals';
import { takenHappy } from '../happy/server/goals';
import { takenTargets } from '../kaifuTargets/server';
import { goldBoughtToday, rechargedDaysIn, rechargedIn, rechargedToday, spentDaysIn, spentIn, spentToday, streaks } from '../../sandbox/ledger';
import type { Goals, Handlers } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number } from '../../sandbox/server/tables';

/** Under later plans these have panels in town beside their tabs. */
export const runs = {
  opening: [
    Activity.Activity_KaifuTotalRecharge,
    Activity.Activity_KaifuTotalConsume,
    Activity.Activity_KaifuContinuousRecharge,
    Activity.Activity_KaifuContinuousConsume,
    Activity.Activity_KaifuGroupRecharge,
  ],
  merged: [
    [Activity.Activity_KaifuTotalRecharge, 9],
    [Activity.Activity_KaifuContinuousRecharge, 2],
    [Activity.Activity_KaifuContinuousConsume, 2],
  ],
} as const;
const streakOf = (player: Player): ReturnType<typeof streaks> => streaks(player, rechargedDaysIn(player, Activity.Activity_KaifuContinuousRecharge));
const spentStreakOf = (player: Player): ReturnType<typeof streaks> =>
  streaks(player, spentDaysIn(player, Activity.Activity_KaifuContinuousConsume), globals.kaifu_continuous_consume_gold_cnt);
const GROUP = 'kaifu_grouprecharge';
/** The role's own recharge that a row of the group asks for, if any. */
const ANYTHING = 1;
export const rewards: Record<number, Goals> = {
  ...forRecharges(Activity.Activity_KaifuTotalRecharge, 'kaifu_totalrecharge'),
  [Activity.Activity_KaifuContinuousRecharge]: reach('kaifu_continuous_recharge', 'days', (player) => streakOf(player).best),
  [Activity.Activity_KaifuContinuousConsume]: reach('kaifu_continuous_consume', 'days', (player) => spentStreakOf(player).best),
  /** Rewards for all, by the server's day, once enough players have recharged. */
  [Activity.Activity_KaifuGroupRecharge]: {
    table: GROUP,
    earned(player, id) {
      const money = number(GROUP, id, 'money');
      const own = money === ANYTHING ? rechargedToday(player) : goldBoughtToday(player);
      return number(GROUP, id, 'days') === serverDay(player) && number(GROUP, id, 'count') <= groupOf(player) && own >= money;
    },
    prizes: (_player, id) => column<[number, number][]>(GROUP, id, 'reward').slice(0, 1),
    daily: true,
  },
  /** The client learns of these claims by the push alone. */
  ...forSpending(Activity.Activity_KaifuTotalConsume, 'kaifu_total_consume', { tell: tellConsumed }),
};

/** The two offers that gold buys; whoever sells them changes them here and calls `tellGifts`. */
export const offers = perRole(() => ({ invested: false, investplan: false, investplanTime: 0 }));
/** Players of the server who have recharged today, beside this one. */
const OTHERS_WHO_RECHARGED = 29;
const groupOf = (player: Player): number => OTHERS_WHO_RECHARGED + Number(rechargedToday(player) > 0);

/** Tells what is taken of all activities of the server's opening, and how far the player has come in them. */
export function tellGifts(player: Player): void {
  const rmb = rechargedIn(player, Activity.Activity_KaifuTotalRecharge);
  const { current: curContinuousDay, best: topContinuousDay } = streakOf(player);
  player.push('KaifuActivityGiftNty', {
    ...offers(player),
    ...takenTargets(player),
    kuanhuan: takenHappy(player),
    totalGift: taken(player, Activity.Activity_KaifuTotalRecharge),
    groupGift: taken(player, Activity.Activity_KaifuGroupRecharge),
    everydayCharge: taken(player, Activity.Activity_KaifuDailyRecharge),
    directUpgrade: taken(player, Activity.Activity_KaifuDirectUpgrade),
    growthFund: taken(player, Activity.Activity_KaifuGrowthFund),
    investmentplan: taken(player, Activity.Activity_KaifuInvestmentPlan),
    flyMubiao: taken(player, Activity.Activity_KaifuFlyTarget),
    shenqiGift: taken(player, Activity.Activity_KaifuShenqiUp),
    shenqiRecharge: taken(player, Activity.Activity_KaifuShenqiRecharge),
    continuousGift: taken(player, Activity.Activity_KaifuContinuousRecharge),
    curContinuousDay,
    topContinuousDay,
    rmbNotGift: rmb,
  });
  player.push('TotalRechargeNty', { rmb, gift: taken(player, Activity.Activity_KaifuTotalRecharge) });
}
function tellConsumed(player: Player): void {
  const { current: curContinuousDay, best: topContinuousDay } = spentStreakOf(player);
  const gift = taken(player, Activity.Activity_KaifuContinuousConsume);
  const gold = spentIn(player, Activity.Activity_KaifuTotalConsume);
  player.push('TotalConsumeNty', { gold, gift: taken(player, Activity.Activity_KaifuTotalConsume) });
  player.push('KaifuContinConsumeNty', { gold: spentToday(player), gift, curContinuousDay, topContinuousDay });
}
export function entered(player: Player): void {
  tellGifts(player);
  tellConsumed(player);
}
export const paid = (player: Player): void => tellGifts(player);
export const spent = (player: Player): void => tellConsumed(player);

export const handlers: Handlers = {
  KaifuGroupRechargeReq: (_request, player) => ({ count: groupOf(player) }),
};
