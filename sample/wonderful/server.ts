/*
 * Keeps the few counters of these activities that belong to a run, tells the client how far the
 * player has come and states what each reward demands. Money recharged or spent and login days are
 * read from the ledger, so just the day of purchase, the pet rerolls and the chosen reward line
 * are stored here. Events such as a payment change a counter first and then call tell, which
 * pushes all progress again. The requests pass an activity id to claim, and the entries of rewards
 * describe under the same ids what is earned.
 */
import * as Activity from '../../src/ids/activities';
import { perRun, serverDay } from '../activity/server/calendar';
import { claim, taken } from '../activity/server/claims';
import { forRecharges, forSpending, reach } from '../activity/server/goals';
import { lineStage } from '../aux1/server/lines';
import { companionsOf } from '../aux2/server';
import { minggePower } from '../mingge/server/mingge';
import { AuxType_faxiang, AuxType_xiantong } from '../../src/ids/auxTypes';
import { loginDaysIn, rechargedDaysIn, rechargedIn, rechargedToday, spentIn, streaks } from '../../sandbox/ledger';
import { type Goals, type Handlers, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { number, rowIds } from '../../sandbox/server/tables';

const {
  Activity_WonderfulAccumulateCharge: CHARGE,
  Activity_WonderfulFestivalRebate: REBATE,
  Activity_WonderfulTotalRecharge: STONES,
  Activity_WonderfulContinueRecharge: STREAK,
  Activity_WonderfulGrowUpGift: GROW_UP,
  Activity_WonderfulPetSkillXilian: XILIAN,
  Activity_WonderfulPowerOfFate: FATE,
  Activity_WonderfulStrongestFaXiang: FAXIANG,
  Activity_WonderfulDailyRechargeSelectReward: DAILY,
  Activity_FestivalGrowUpGift: FESTIVAL_GROW_UP,
  Activity_FestivalXilianCarnival: FESTIVAL_XILIAN,
} = Activity;

/**
 * The growth gift and the rerolls stand in both groups under different ids. That is why their
 * state and their lists of taken rewards are joined further down.
 */
export const runs = {
  opening: [
    Activity.Activity_WonderfulLoginReward,
    Activity.Activity_WonderfulLimitTarget,
    CHARGE,
    REBATE,
    STONES,
    STREAK,
    GROW_UP,
    XILIAN,
    FATE,
    FAXIANG,
    DAILY,
  ],
  festival: [Activity.Activity_FestivalLimitTarget, FESTIVAL_GROW_UP, FESTIVAL_XILIAN],
};

/**
 * One row number serves twice: it finds the recharge that buys the gift, and it names the gift to
 * the client.
 */
const GIFT = 1;
const ACCUMULATED = 'wonderful_accumulaterecharge';
const REBATES = 'wonderful_festivalrebate';
const TARGETS = 'wonderful_freedom_recharge';
/**
 * Both ids share one record. The server day of the purchase is kept, and 0 means not bought, so a
 * day numbered 0 could not be stored here.
 */
const growth = perRun([GROW_UP, FESTIVAL_GROW_UP], () => ({ boughtOn: 0 }));
const pets = perRun([XILIAN, FESTIVAL_XILIAN], () => ({ rerolls: 0 }));
const choice = perRun([DAILY], () => ({ line: 0 }));

/** A festival's run shares its list with that of the wonderful activities. */
const giftsOf = (player: Player, ...ids: number[]): number[] => ids.flatMap((id) => taken(player, id));
/**
 * Gives the current and the best streak of days with a recharge. The rewards count the best one,
 * so a day without a recharge takes nothing away that was reached before.
 */
const streakOf = (player: Player): ReturnType<typeof streaks> => streaks(player, rechargedDaysIn(player, STREAK));
/** The highest level of a faxiang. */
const faxiangLv = (player: Player): number => Math.max(0, ...companionsOf(player, AuxType_faxiang).map(({ skillUpStar = 1 }) => skillUpStar));
/** Tells the progress of all of them. */
function tell(player: Player): void {
  player.push('WonderfulGrowthGiftNty', {
    giftArr: [{ id: GIFT, giftIds: giftsOf(player, GROW_UP, FESTIVAL_GROW_UP), isBought: growth(player).boughtOn > 0 }],
  });
  player.push('WonderfulXilianKuanghuanNty', { info: { times: pets(player).rerolls, gifts: giftsOf(player, XILIAN, FESTIVAL_XILIAN) } });
  player.push('WonderfulLoginRewardNty', { days: loginDaysIn(player, Activity.Activity_WonderfulLoginReward) });
  player.push('AccuRechargeNty', { rmb: rechargedIn(player, CHARGE), gifts: giftsOf(player, CHARGE) });
  player.push('FestivalRebateNty', { gold: spentIn(player, REBATE), gifts: giftsOf(player, REBATE) });
  player.push('WonderfulTotalRechargeNty', { info: { rmb: rechargedIn(player, STONES), gifts: giftsOf(player, STONES) } });
  const { current: day, best: maxDay } = streakOf(player);
  player.push('WonderfulContinuousRechargeNty', { info: { gifts: giftsOf(player, STREAK), rmb: rechargedIn(player, STREAK), maxDay, day } });
  player.push('MinggePowerNty', { receivedRewards: giftsOf(player, FATE), minggeFighting: minggePower(player) });
  player.push('WonderfulStrongestFaxiangNty', { gifts: giftsOf(player, FAXIANG), condition: faxiangLv(player) });
  tellDaily(player, giftsOf(player, DAILY));
}
/** Today's recharges, for the kind of reward that the player has chosen. */
function tellDaily(player: Player, gifts: number[]): void {
  const { line } = choice(player);
  const rmb = rechargedToday(player);
  const canDraw = rowIds(TARGETS).filter((id) => number(TARGETS, id, 'reward_type') === line && number(TARGETS, id, 'money') <= rmb);
  player.push('WonderfulFreedomAccuRechargeNty', { confire: line > 0, rewardType: line, rmb, canDraw, gifts });
}

export const entered = (player: Player): void => tell(player);
export function paid(player: Player, rechargeId: number): void {
  // The first purchase day stays: a second payment for the same recharge must not move it, or the
  // days already counted would be lost. Other recharges leave it alone and just change the amounts
  // that tell reads.
  if (rechargeId === number('wonderful_growth_gift', GIFT, 'recharge_id')) growth(player).boughtOn ||= serverDay(player);
  tell(player);
}
/**
 * Nothing has to be stored when gold is spent, because tell reads the sum from the ledger.
 */
export const spent = entered;
/** The skills of a pet were rolled anew. */
export function rerolled(player: Player): void {
  // Counted before telling, so that the message already holds the new number.
  pets(player).rerolls++;
  tell(player);
}

const GIFTS = 'wonderful_growth_gift_reward';
/** One purchase pays day by day, and the rest when the activity ends. */
const growUp = (other: number): Goals => {
  // What was taken under the other id is gone here too, so one purchase does not pay the same row
  // once per activity.
  const left = (player: Player, id: number): boolean => growth(player).boughtOn > 0 && !taken(player, other).includes(id);
  // The day of purchase counts as day 1. Bought on day 5, the gift stands at 7 - 5 + 1 = 3 on day
  // 7, which earns the rows with a gain_day up to 3.
  const earned = (player: Player, id: number): boolean =>
    left(player, id) && serverDay(player) - growth(player).boughtOn + 1 >= number(GIFTS, id, 'gain_day');
  return { table: GIFTS, earned, atEnd: left, tell };
};
/**
 * For a row taken under the other id the progress reads 0, which puts it out of reach here however
 * many rerolls there were.
 */
const xilian = (other: number): Goals =>
  reach('wonderful_xiliankuanghuan_reward', 'times', (player, id) => (taken(player, other).includes(id) ? 0 : pets(player).rerolls), { tell });
const LIMITS = 'wonderful_limit_goal';
/**
 * The row names the line whose level counts. For AuxType_xiantong it is the highest lv among the
 * companions, where a missing lv counts as 1 and having no companion gives 0; other lines ask
 * lineStage.
 */
function levelOf(player: Player, id: number): number {
  const line = number(LIMITS, id, 'src_type');
  return line === AuxType_xiantong ? Math.max(0, ...companionsOf(player, line).map(({ lv = 1 }) => lv)) : lineStage(player, line);
}
/**
 * Paired activities are each given the id of the other, which lets them see what was taken there.
 * The two limit targets read the same table and the same levels.
 */
export const rewards: Record<number, Goals> = {
  [Activity.Activity_WonderfulLoginReward]: reach('wonderful_login_reward', 'days', (player) =>
    loginDaysIn(player, Activity.Activity_WonderfulLoginReward),
  ),
  [Activity.Activity_WonderfulLimitTarget]: reach(LIMITS, 'condition', levelOf),
  [Activity.Activity_FestivalLimitTarget]: reach(LIMITS, 'condition', levelOf),
  ...forRecharges(STONES, 'wonderful_total_recharge', { tell }),
  [STREAK]: reach('wonderful_continuous_recharge', 'day', (player) => streakOf(player).best, { tell }),
  [GROW_UP]: growUp(FESTIVAL_GROW_UP),
  [FESTIVAL_GROW_UP]: growUp(GROW_UP),
  [XILIAN]: xilian(FESTIVAL_XILIAN),
  [FESTIVAL_XILIAN]: xilian(XILIAN),
  [FATE]: reach('wonderful_mingge_power', 'improve_fight', (player) => minggePower(player), { tell }),
  [FAXIANG]: reach('new_wonderful_strongest_faxiang', 'condition', faxiangLv, { tell }),
  ...forRecharges(CHARGE, ACCUMULATED, { tell }),
  ...forSpending(REBATE, REBATES, { tell }),
  /** Of the line that the player has chosen. */
  [DAILY]: {
    table: TARGETS,
    // The line is compared at the moment of asking, so a new choice changes at once which rows are
    // earned. Money from earlier days does not count.
    earned: (player, id) => number(TARGETS, id, 'reward_type') === choice(player).line && number(TARGETS, id, 'money') <= rechargedToday(player),
    daily: true,
    tell,
  },
};

export const handlers: Handlers = {
  AccuRechargeRwdReq: ({ cfgId }, player) => void claim({ activityId: CHARGE, cfgId }, player),
  WonderfulFestivalRebateReq: ({ cfgId }, player) => void claim({ activityId: REBATE, cfgId }, player),
  FreedomAccuRechargeReq: ({ cfgId }, player) => void claim({ activityId: DAILY, cfgId }, player),
  ConfireRewardTypeReq: ({ rewardType }, player) => {
    // Also catches a missing type, so that a stored line above 0 keeps meaning that a choice was
    // made.
    if (!rewardType) refuse('unmet');
    choice(player).line = rewardType;
    tell(player);
  },
};
