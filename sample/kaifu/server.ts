import * as Activity from '../../src/ids/activities';
import { serverDay } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { gain } from '../common/server';
import { takenHappy } from '../happy/server/goals';
import { takenTargets } from '../kaifuTargets/server';
import { rechargedToday } from '../recharge/server';
import type { Handlers } from '../../sandbox/server/handlers';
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
export const rewards = {
  [Activity.Activity_KaifuTotalRecharge]: 'kaifu_totalrecharge',
  [Activity.Activity_KaifuContinuousRecharge]: 'kaifu_continuous_recharge',
  [Activity.Activity_KaifuContinuousConsume]: 'kaifu_continuous_consume',
  [Activity.Activity_KaifuGroupRecharge]: 'kaifu_grouprecharge',
  [Activity.Activity_KaifuTotalConsume]: (player: Player, cfgId: number): void => {
    tellConsumed(player, cfgId); // the client learns of these claims by the push alone
    gain(player, column('kaifu_total_consume', cfgId, 'reward'));
  },
};

/** The two offers that gold buys; whoever sells them changes them here and calls `tellGifts`. */
export const offers = perRole(() => ({ invested: false, investplan: false, investplanTime: 0 }));
/** Days before this one on which a new role has recharged, or spent gold, already. */
const EARLIER_DAYS = 2;
/** Players of the server who have recharged today, beside this one. */
const OTHERS_WHO_RECHARGED = 29;
const recharged = perRole(() => ({ rmb: 0, days: new Set<number>() }));
/** Gold, in all and by days. */
const spentGold = perRole(() => ({ total: 0, byDay: new Map<number, number>() }));

/** What is taken of all activities of the server's opening, and how far the player has come in them. */
export function tellGifts(player: Player): void {
  const { rmb, days } = recharged(player);
  const streak = EARLIER_DAYS + days.size;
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
    curContinuousDay: streak,
    topContinuousDay: streak,
    rmbNotGift: rmb,
  });
  player.push('TotalRechargeNty', { rmb, gift: taken(player, Activity.Activity_KaifuTotalRecharge) });
}
/** `now`: rows that are being taken just now. */
function tellConsumed(player: Player, ...now: number[]): void {
  const { total, byDay } = spentGold(player);
  const gold = byDay.get(serverDay(player)) ?? 0;
  const streak = EARLIER_DAYS + [...byDay.values()].filter((amount) => amount >= globals.kaifu_continuous_consume_gold_cnt!).length;
  const gift = taken(player, Activity.Activity_KaifuContinuousConsume);
  player.push('TotalConsumeNty', { gold: total, gift: [...taken(player, Activity.Activity_KaifuTotalConsume), ...now] });
  player.push('KaifuContinConsumeNty', { gold, gift, curContinuousDay: streak, topContinuousDay: streak });
}
export function entered(player: Player): void {
  tellGifts(player);
  tellConsumed(player);
}
export function paid(player: Player, rechargeId: number): void {
  const kept = recharged(player);
  kept.rmb += number('rechargedetail', rechargeId, 'price');
  kept.days.add(serverDay(player));
  tellGifts(player);
}
export function spent(player: Player, gold: number): void {
  const kept = spentGold(player);
  const today = serverDay(player);
  kept.total += gold;
  kept.byDay.set(today, (kept.byDay.get(today) ?? 0) + gold);
  tellConsumed(player);
}

export const handlers: Handlers = {
  KaifuGroupRechargeReq: (_request, player) => ({ count: OTHERS_WHO_RECHARGED + Number(rechargedToday(player) > 0) }),
};
