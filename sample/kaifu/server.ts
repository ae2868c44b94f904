import * as Activity from '../../src/ids/activities';
import { taken } from '../activity/server/claims';
import { gain } from '../common/server';
import { takenHappy } from '../happy/server/goals';
import { takenTargets } from '../kaifuTargets/server';
import { daysWith, rechargedByDay, rechargedToday, spentByDay, spentGold, spentToday, totalRecharge } from '../../sandbox/ledger';
import type { Handlers } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals } from '../../sandbox/server/tables';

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
/** Players of the server who have recharged today, beside this one. */
const OTHERS_WHO_RECHARGED = 29;

/** Tells what is taken of all activities of the server's opening, and how far the player has come in them. */
export function tellGifts(player: Player): void {
  const rmb = totalRecharge(player);
  const streak = daysWith(rechargedByDay(player));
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
  const streak = daysWith(spentByDay(player), globals.kaifu_continuous_consume_gold_cnt);
  const gift = taken(player, Activity.Activity_KaifuContinuousConsume);
  player.push('TotalConsumeNty', { gold: spentGold(player), gift: [...taken(player, Activity.Activity_KaifuTotalConsume), ...now] });
  player.push('KaifuContinConsumeNty', { gold: spentToday(player), gift, curContinuousDay: streak, topContinuousDay: streak });
}
export function entered(player: Player): void {
  tellGifts(player);
  tellConsumed(player);
}
export const paid = (player: Player): void => tellGifts(player);
export const spent = (player: Player): void => tellConsumed(player);

export const handlers: Handlers = {
  KaifuGroupRechargeReq: (_request, player) => ({ count: OTHERS_WHO_RECHARGED + Number(rechargedToday(player) > 0) }),
};
