/*
 * Plays the server's part for the first-recharge gifts, the recharge rebate and the two opening
 * offers, the growth fund and the investment plan. A payment reaches paid, which hands out or
 * opens the login gift, notes the day and tells the client. Tier claims go through claimTier and
 * offers through buy; each changes the player's state and then sends it again. The day-based and
 * level-based rewards read that same state through the goals in rewards.
 */
import * as Activity from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { countOf, gain, take } from '../common/server';
import { offers, tellGifts } from '../kaifu/server';
import { rechargedIn, totalRecharge } from '../../sandbox/ledger';
import { changeAmount } from '../role/server/role';
import { type Goals, type Handlers, type OwnClaims, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds, startOfToday } from '../../sandbox/server/state';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';
import { DAY } from '../../src/common/timeUnits';
import { perRun } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { reach } from '../activity/server/goals';

export const runs = {
  opening: [
    Activity.Activity_KaifuGrowthFund,
    Activity.Activity_KaifuInvestmentPlan,
    Activity.Activity_KaifuFirstRechargeGift,
    Activity.Activity_KaifuRechargeFeedback,
  ],
};
const PLAN = 1;
const {
  Activity_KaifuGrowthFund: FUND,
  Activity_KaifuInvestmentPlan: INVESTMENT,
  Activity_KaifuFirstRechargeGift: GIFT,
  Activity_KaifuRechargeFeedback: FEEDBACK,
} = Activity;
/**
 * tiers holds the ids already claimed. zeroTime is the midnight of the day of the first payment,
 * and 0 until then, which daysSince turns into day 0.
 */
const kept = perRole(() => ({ tiers: [] as number[], zeroTime: 0 }));
const feedback = perRun([FEEDBACK], () => ({ ids: [] as number[] }));
/** Days since a moment; 1 on its own. */
const daysSince = (second: number): number => (second ? Math.ceil((startOfToday() - second) / DAY) + 1 : 0);
/** What these pay goes on after their time. */
export const rewards: Record<number, Goals> = {
  [FUND]: reach('kaifu_growthfund', 'level', (player) => (offers(player).invested ? player.role.lv : 0), { lasts: true }),
  [INVESTMENT]: reach('kaifu_investmentplan', 'days', (player) => (offers(player).investplan ? daysSince(offers(player).investplanTime) : 0), {
    lasts: true,
  }),
  [GIFT]: reach('first_recharge_gift_reward', 'day', (player) => daysSince(kept(player).zeroTime), { lasts: true, tell }),
};

function tell(player: Player): void {
  const { tiers, zeroTime } = kept(player);
  // The claimed ids become key and value pairs: tiers [1, 3] are sent as ck 1 and ck 3, each with
  // cv 1.
  player.push('KaifuFirstRechargeNty', { gifts: tiers.map((ck) => ({ ck, cv: 1 })) });
  player.push('RechargeFeedbackNty', { ids: feedback(player).ids, rmb: rechargedIn(player, FEEDBACK) });
  player.push('FirstRechargeGiftNty', { open: true, plan: PLAN, zeroTime, gifts: taken(player, GIFT) });
}
export const entered = tell;
const LOGIN_GIFT = 14702;
/**
 * The order matters. The gift item is given while zeroTime is still 0, so just on the first
 * payment, and before openLoginGift looks for it in the bag. zeroTime is set after that test, and
 * ||= keeps the first day on later payments. tell comes last so that the client receives the new
 * day.
 */
export function paid(player: Player, rechargeId: number): void {
  if (!kept(player).zeroTime) gain(player, [[LOGIN_GIFT, 1]]);
  const gift = rowIds(LOGIN_GIFTS).find((id) => number(LOGIN_GIFTS, id, 'recharge_id') === rechargeId);
  if (gift) openLoginGift(player, gift, 'reward');
  kept(player).zeroTime ||= startOfToday();
  tell(player);
}

const LOGIN_GIFTS = 'first_recharge_gift';
/**
 * The row id of the gift table is also the item id. Without the item in the bag nothing happens,
 * so one item pays once; the caller picks which of the two reward columns it pays.
 */
export function openLoginGift(player: Player, itemId: number, reward: 'reward' | 'expire_reward'): void {
  if (!countOf(player, itemId)) return;
  take(player, itemId, 1);
  gain(player, column(LOGIN_GIFTS, itemId, reward));
}

/** The reward of a tier that so many yuan reach, once. */
function claimTier(player: Player, had: number[], table: string, id: number, yuan: number): void {
  // A row without a price is refused like one not yet reached. A need of 98 is met by exactly 98
  // yuan.
  const need = number(table, id, 'money');
  if (!need || need > yuan || had.includes(id)) refuse('unmet');
  // had is the very array kept in the player's state, so this push is the record that bars a
  // second claim, and tell already sends it.
  had.push(id);
  tell(player);
  gain(player, column(table, id, 'reward'));
}
/** The two offers of the server's opening. */
function buy(player: Player, priceKey: string, bought: Partial<ReturnType<typeof offers>>): void {
  // A price missing from globals refuses the purchase. Payment stands before the flags, so an
  // error thrown here leaves the offer unbought.
  changeAmount(player, AttrType_Gold, -(globals[priceKey] ?? refuse('unmet')));
  Object.assign(offers(player), bought);
  tellGifts(player);
}
const FEEDBACK_TIERS = 'other_accurechargerebate';
/**
 * Claims made from outside take the same road as the client's request, so the tests in claimTier
 * hold for both. handlers is declared further down, which works because it is read when a claim is
 * made.
 */
export const ownClaims: OwnClaims = {
  [FEEDBACK]: { table: FEEDBACK_TIERS, claim: (player, id) => handlers.RechargeFeedbackGetReq!({ id }, player) },
};
export const handlers: Handlers = {
  KaifuactivityGrowthFundReq: (_message, player) => buy(player, 'growth_fund_investment_gold', { invested: true }),
  // The exact second is kept, not midnight. Bought at noon, daysSince gives ceil(-0.5) + 1 = 1 on
  // that day and ceil(0.5) + 1 = 2 on the next.
  KaifuactivityInvestmentPlanReq: (_message, player) => buy(player, 'investment_plan_cost_gold', { investplan: true, investplanTime: seconds() }),
  // These tiers count totalRecharge, while the rebate below counts what was recharged in its own
  // activity.
  KaifuFirstRechargeRwdReq: ({ id }, player) => claimTier(player, kept(player).tiers, 'kaifu_firstrecharge', id, totalRecharge(player)),
  RechargeFeedbackGetReq: ({ id }, player) => claimTier(player, feedback(player).ids, FEEDBACK_TIERS, id, rechargedIn(player, FEEDBACK)),
};
