/*
 * Serves the gifts earned by recharging or spending during an activity. The tell functions work
 * out a role's progress from the ledger and the claims and push it; entered runs them all, and so
 * do a switch of activities and a payment. The rewards table states when a row is earned, and the
 * handlers pass requests on to claim, which takes the activity and the row.
 */
import { rechargedDaysIn, rechargedIn, rechargedToday, spentDaysIn } from '../../../sandbox/ledger';
import * as Act from '../../../src/ids/activities';
import { Item_Gold } from '../../../src/ids/moneyItems';
import { beganOn, dayOf, serverDay } from '../../activity/server/calendar';
import { claim, taken } from '../../activity/server/claims';
import { forPayments, forRecharges, paymentInfos } from '../../activity/server/goals';
import type { Goals, Handlers } from '../../../sandbox/server/handlers';
import type { Player } from '../../../sandbox/server/Player';
import { number, rowIds } from '../../../sandbox/server/tables';

export const runs = {
  opening: [Act.Activity_KaifuSingleRecharge, Act.Activity_KaifuRedPhoenix],
  merged: [Act.Activity_KaifuRebateHongbao],
  festival: [Act.Activity_BgDimensityCome, Act.Activity_FestivalThanksGivingRecharge],
};

const PHOENIX = 'chihuangnvdi';
const SINGLE = 'single_recharge_reward';
const THANKS = 'ganen_everyday_recharge';
const REBATE = 'rebate_hongbao';
/** Amounts by the activity's day, which are kept by the server's. */
const byDay = (player: Player, days: ReadonlyMap<number, number>): { ck: number; cv: number }[] =>
  [...days].map(([day, cv]) => ({ ck: 1 + day - beganOn(player, Act.Activity_KaifuRebateHongbao), cv }));
/** Whether a day's gold and yuan reach a red packet. */
const isPacketDue = (player: Player, id: number, day: number): boolean =>
  (spentDaysIn(player, Act.Activity_KaifuRebateHongbao).get(day) ?? 0) >= number(REBATE, id, 'cost') &&
  (rechargedDaysIn(player, Act.Activity_KaifuRebateHongbao).get(day) ?? 0) >= number(REBATE, id, 'recharge');

const tellSingles = (player: Player): void =>
  player.push('SingleRechargeNty', { infos: paymentInfos(player, Act.Activity_KaifuSingleRecharge, SINGLE) });
const tellDimensity = (player: Player): void => {
  const activityId = Act.Activity_BgDimensityCome;
  player.push('MoShiBefallNty', { totalRmb: rechargedIn(player, activityId), rechargeAwards: taken(player, activityId) });
};
const tellThanks = (player: Player): void => {
  // Only the first claimed id is sent; with no claim it is undefined.
  const [rechargeAwardId] = taken(player, Act.Activity_FestivalThanksGivingRecharge);
  player.push('GanenEveryDayRechargeNty', { totalRechargeRmb: rechargedToday(player), rechargeAwardId });
};
function tellPhoenix(player: Player): void {
  const rmb = rechargedIn(player, Act.Activity_KaifuRedPhoenix);
  const gone = taken(player, Act.Activity_KaifuRedPhoenix);
  // Only gifts whose price is reached are listed, with cv 1 while they can be taken and 0
  // afterwards. With 100 recharged and prices of 50, 100 and 200, the first two appear.
  const reached = rowIds(PHOENIX).filter((id) => number(PHOENIX, id, 'rmb') <= rmb);
  player.push('ChihuannvdiGiftNty', { rmb, giftIds: reached.map((id) => ({ ck: id, cv: Number(!gone.includes(id)) })) });
}
const tellRebate = (player: Player): void => {
  const activityId = Act.Activity_KaifuRebateHongbao;
  const day = dayOf(player, activityId);
  // The ledger's days become days of the activity: where beganOn gives 5, an amount kept under day
  // 7 goes out with ck 1 + 7 - 5 = 3.
  const consume = byDay(player, spentDaysIn(player, activityId));
  const recharge = byDay(player, rechargedDaysIn(player, activityId));
  // Claims made today are for the packets of the day before, hence day - 1. Nothing is sent while
  // the day is not above 0.
  if (day > 0) player.push('RebateHongbaoNty', { day, consume, recharge, receive: [{ ck: day - 1, cv: taken(player, activityId) }] });
};
export function entered(player: Player): void {
  for (const tell of [tellSingles, tellDimensity, tellThanks, tellRebate, tellPhoenix]) tell(player);
}
export const switched = entered;

export const paid = entered;
/**
 * Spending alone affects just the red packets, so the other messages need not be sent again.
 */
export const spent = tellRebate;

export const rewards = {
  ...forRecharges(Act.Activity_KaifuRedPhoenix, PHOENIX, { tell: tellPhoenix }, 'rmb'),
  ...forPayments(Act.Activity_KaifuSingleRecharge, SINGLE, { tell: tellSingles }),
  ...forRecharges(Act.Activity_BgDimensityCome, 'moshi_befall_award', { tell: tellDimensity }),
  /** One for each day. */
  [Act.Activity_FestivalThanksGivingRecharge]: {
    table: THANKS,
    // The row must belong to the current day of the activity and today's recharge must reach its
    // amount, so a missed day cannot be earned later.
    earned: (player: Player, id: number): boolean =>
      number(THANKS, id, 'activity_day') === dayOf(player, Act.Activity_FestivalThanksGivingRecharge) &&
      rechargedToday(player) >= number(THANKS, id, 'money'),
    daily: true,
  } satisfies Goals,
  /** Each day pays on the next. */
  [Act.Activity_KaifuRebateHongbao]: {
    table: REBATE,
    // Both the gold spent and the money recharged on the previous server day must reach the row; a
    // day without an entry in the ledger counts as 0.
    earned: (player: Player, id: number): boolean => isPacketDue(player, id, serverDay(player) - 1),
    // This counts today as well as yesterday, giving 0, 1 or 2, because earned looks only at
    // yesterday and would leave out a packet reached today.
    atEnd: (player: Player, id: number): number => [0, 1].filter((ago) => isPacketDue(player, id, serverDay(player) - ago)).length,
    // The prize is computed from the rebate column and paid in gold.
    prizes: (_player: Player, id: number): [number, number][] => [[Item_Gold, number(REBATE, id, 'rebate')]],
    daily: true,
    tell: tellRebate,
  } satisfies Goals,
};

export const handlers: Handlers = {
  // The result of claim is discarded here, whereas the handler below returns the claimed id as its
  // answer.
  MoShiBefallReq: ({ cfgId }, player) => void claim({ activityId: Act.Activity_BgDimensityCome, cfgId }, player),
  GanenEveryDayRechargeReq: ({ rechargeAwardId }, player) => {
    claim({ activityId: Act.Activity_FestivalThanksGivingRecharge, cfgId: rechargeAwardId }, player);
    return { rechargeAwardId };
  },
  RebateHongbaoReq: ({ cfgId }, player) => void claim({ activityId: Act.Activity_KaifuRebateHongbao, cfgId }, player),
};
