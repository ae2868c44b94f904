import {
  Activity_KaifuContinuousConsume,
  Activity_KaifuContinuousRecharge,
  Activity_KaifuDailyRecharge,
  Activity_KaifuDirectUpgrade,
  Activity_KaifuFlyTarget,
  Activity_KaifuGrowthFund,
  Activity_KaifuInvestmentPlan,
  Activity_KaifuShenqiRecharge,
  Activity_KaifuShenqiUp,
} from '../src/ids/activities';
import { serverDay } from './activity/calendar';
import { taken } from './activity/claims';
import { perRole, type Player } from './server/Player';
import { number } from './server/tables';

export const runs = { opening: [Activity_KaifuContinuousRecharge, Activity_KaifuContinuousConsume] };
export const rewards = { [Activity_KaifuContinuousRecharge]: 'kaifu_continuous_recharge' };

/** The two offers that gold buys; whoever sells them changes them here and calls `tellGifts`. */
export const offers = perRole(() => ({ invested: false, investplan: false, investplanTime: 0 }));
/** Days before this one on which a new role has recharged already. */
const EARLIER_DAYS = 2;
const recharged = perRole(() => ({ rmb: 0, days: new Set<number>() }));

/** What is taken of all activities of the server's opening, and how far the player has come in them. */
export function tellGifts(player: Player): void {
  const { rmb, days } = recharged(player);
  const streak = EARLIER_DAYS + days.size;
  player.push('KaifuActivityGiftNty', {
    ...offers(player),
    everydayCharge: taken(player, Activity_KaifuDailyRecharge),
    directUpgrade: taken(player, Activity_KaifuDirectUpgrade),
    growthFund: taken(player, Activity_KaifuGrowthFund),
    investmentplan: taken(player, Activity_KaifuInvestmentPlan),
    flyMubiao: taken(player, Activity_KaifuFlyTarget),
    shenqiGift: taken(player, Activity_KaifuShenqiUp),
    shenqiRecharge: taken(player, Activity_KaifuShenqiRecharge),
    continuousGift: taken(player, Activity_KaifuContinuousRecharge),
    curContinuousDay: streak,
    topContinuousDay: streak,
    rmbNotGift: rmb,
  });
}
export const entered = tellGifts;
export function paid(player: Player, rechargeId: number): void {
  const kept = recharged(player);
  kept.rmb += number('rechargedetail', rechargeId, 'price');
  kept.days.add(serverDay(player));
  tellGifts(player);
}
