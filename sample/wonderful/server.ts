import * as Activity from '../../src/ids/activities';
import { markTaken, taken } from '../activity/server/claims';
import { companionsOf } from '../aux2/server';
import { minggePower } from '../mingge/server/mingge';
import { createDay } from '../gift/server';
import { AuxType_faxiang } from '../../src/ids/auxTypes';
import { gain } from '../common/server';
import { daysWith, rechargedByDay, rechargedToday, spentGold, totalRecharge } from '../../sandbox/ledger';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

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

const GIFT = 1;
const ACCUMULATED = 'wonderful_accumulaterecharge';
const REBATES = 'wonderful_festivalrebate';
const TARGETS = 'wonderful_freedom_recharge';
const kept = perRole(() => ({ rerolls: 0, bought: false, line: 0 }));

/** Tells the progress of all of them; `now` is a claim that is being answered. */
function tell(player: Player, now?: { activityId: number; cfgId: number }): void {
  const { rerolls, bought } = kept(player);
  const rmb = totalRecharge(player);
  const gifts = (...ids: number[]): number[] => [
    ...ids.flatMap((id) => taken(player, id)),
    ...(now && ids.includes(now.activityId) ? [now.cfgId] : []),
  ];
  player.push('WonderfulGrowthGiftNty', { giftArr: [{ id: GIFT, giftIds: gifts(GROW_UP, FESTIVAL_GROW_UP), isBought: bought }] });
  player.push('WonderfulXilianKuanghuanNty', { info: { times: rerolls, gifts: gifts(XILIAN, FESTIVAL_XILIAN) } });
  player.push('WonderfulLoginRewardNty', { days: createDay(player) });
  player.push('AccuRechargeNty', { rmb, gifts: gifts(CHARGE) });
  player.push('FestivalRebateNty', { gold: spentGold(player), gifts: gifts(REBATE) });
  player.push('WonderfulTotalRechargeNty', { info: { rmb, gifts: gifts(STONES) } });
  const day = daysWith(rechargedByDay(player));
  player.push('WonderfulContinuousRechargeNty', { info: { gifts: gifts(STREAK), rmb, maxDay: day, day } });
  player.push('MinggePowerNty', { receivedRewards: gifts(FATE), minggeFighting: minggePower(player) });
  const faxiang = companionsOf(player, AuxType_faxiang).map(({ skillUpStar = 1 }) => skillUpStar);
  player.push('WonderfulStrongestFaxiangNty', { gifts: gifts(FAXIANG), condition: Math.max(0, ...faxiang) });
  tellDaily(player, gifts(DAILY));
}
/** Today's recharges, for the kind of reward that the player has chosen. */
function tellDaily(player: Player, gifts: number[]): void {
  const { line } = kept(player);
  const rmb = rechargedToday(player);
  const canDraw = rowIds(TARGETS).filter((id) => number(TARGETS, id, 'reward_type') === line && number(TARGETS, id, 'money') <= rmb);
  player.push('WonderfulFreedomAccuRechargeNty', { confire: line > 0, rewardType: line, rmb, canDraw, gifts });
}

export const entered = (player: Player): void => tell(player);
export function paid(player: Player, rechargeId: number): void {
  if (rechargeId === number('wonderful_growth_gift', GIFT, 'recharge_id')) kept(player).bought = true;
  tell(player);
}
export const spent = entered;
/** The skills of a pet were rolled anew. */
export function rerolled(player: Player): void {
  kept(player).rerolls++;
  tell(player);
}

const prize =
  (activityId: number, table: string) =>
  (player: Player, cfgId: number): void => {
    tell(player, { activityId, cfgId });
    gain(player, column(table, cfgId, 'reward'));
  };
export const rewards = {
  [Activity.Activity_WonderfulLoginReward]: 'wonderful_login_reward',
  [Activity.Activity_WonderfulLimitTarget]: 'wonderful_limit_goal',
  [Activity.Activity_FestivalLimitTarget]: 'wonderful_limit_goal',
  [STONES]: prize(STONES, 'wonderful_total_recharge'),
  [STREAK]: prize(STREAK, 'wonderful_continuous_recharge'),
  [GROW_UP]: prize(GROW_UP, 'wonderful_growth_gift_reward'),
  [XILIAN]: prize(XILIAN, 'wonderful_xiliankuanghuan_reward'),
  [FESTIVAL_GROW_UP]: prize(FESTIVAL_GROW_UP, 'wonderful_growth_gift_reward'),
  [FESTIVAL_XILIAN]: prize(FESTIVAL_XILIAN, 'wonderful_xiliankuanghuan_reward'),
  [FATE]: prize(FATE, 'wonderful_mingge_power'),
  [FAXIANG]: prize(FAXIANG, 'new_wonderful_strongest_faxiang'),
};

/** Claims with a message of their own. */
const claim =
  (activityId: number, table: string, isReached: (player: Player, cfgId: number) => boolean) =>
  ({ cfgId }: { cfgId: number }, player: Player): void => {
    if (taken(player, activityId).includes(cfgId) || !isReached(player, cfgId)) refuse('unmet');
    markTaken(player, activityId, cfgId);
    prize(activityId, table)(player, cfgId);
  };
export const handlers: Handlers = {
  AccuRechargeRwdReq: claim(CHARGE, ACCUMULATED, (player, id) => number(ACCUMULATED, id, 'money') <= totalRecharge(player)),
  WonderfulFestivalRebateReq: claim(REBATE, REBATES, (player, id) => number(REBATES, id, 'gold') <= spentGold(player)),
  FreedomAccuRechargeReq: claim(DAILY, TARGETS, (player, id) => number(TARGETS, id, 'money') <= rechargedToday(player)),
  ConfireRewardTypeReq: ({ rewardType }, player) => {
    if (!rewardType) refuse('unmet');
    kept(player).line = rewardType;
    tell(player);
  },
};
