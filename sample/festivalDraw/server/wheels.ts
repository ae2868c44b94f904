/*
 * Gives the rules for four kinds of festival draws: a daily wheel, a wheel for recharging,
 * treasures with prizes of the player's choice, and a wishing tree. The rules are listed by
 * activity in draws, where take charges, gold names a price, prizes picks and drawn follows up.
 * Festival activities and their Wonderful counterparts mostly share rules, yet the optional
 * treasures keep a separate state for each activity.
 */
import * as Activity from '../../../src/ids/activities';
import { perRun, planOf } from '../../activity/server/calendar';
import { gain } from '../../common/server';
import { race } from '../../festivalRank/server';
import { rechargedIn } from '../../../sandbox/ledger';
import { type DrawRules, type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../../sandbox/server/tables';

/**
 * Runs with the festival, and also serves when planOf gives none.
 */
const PLAN_ACTIVE = 7;
export const runs = {
  festival: [
    [Activity.Activity_FestivalNationalActiveTreasure, PLAN_ACTIVE] as [number, number],
    Activity.Activity_FestivalOptionalTreasure_5017,
    Activity.Activity_FestivalOptionalTreasure_5043,
    Activity.Activity_FestivalTotalRechargeTreasure,
    Activity.Activity_FestivalWishTree,
  ],
};
type Prizes = [itemId: number, count: number][];
const any = <T>(list: readonly T[]): T => list[Math.floor(Math.random() * list.length)]!;
const prizeOf = (table: string, row: number): Prizes[number] => [number(table, row, 'item_id'), number(table, row, 'item_count')];
/** Treasure coins, which come with each wish. */
const COIN_ITEM = 30;
/**
 * Coins grow with the draws: 10 wishes bring 10 times the amount for one.
 */
const giveCoins = (player: Player, draws: number): void => gain(player, [[COIN_ITEM, draws * globals.xunbao_coin_gold!]]);

// for who plays every day
const ACTIVE = 'kaixue_active_xunbao';
const active = perRole(() => ({ count: 0, remainFree: 1, gotCfgId: [] as number[] }));
/**
 * Two sets of prizes take turns: 6 days give day 1, and 7 give day 2.
 */
const dayOf = ({ state }: Player): number => 1 + (state.days % 2);
const tellActive = (player: Player, actId: number): void => player.push('KaixueActiveLottryNty', { actId, day: dayOf(player), ...active(player) });
const activeRules = (actId: number): DrawRules => ({
  table: ACTIVE,
  take(player) {
    active(player).count++; // the client knows how long the player was online
  },
  prizes(player) {
    const { gotCfgId } = active(player);
    const plan = planOf(player, actId) || PLAN_ACTIVE;
    const rows = rowIds(ACTIVE).filter((row) => number(ACTIVE, row, 'plan') === plan && number(ACTIVE, row, 'open_days') === dayOf(player));
    // A row is not drawn again until all those of the present plan and day are used up. Then the
    // list is emptied in place, because it is the very array held in the role's state, and the
    // round starts over.
    if (rows.every((row) => gotCfgId.includes(row))) gotCfgId.length = 0;
    const row = any(rows.filter((one) => !gotCfgId.includes(one)));
    gotCfgId.push(row);
    return [prizeOf(ACTIVE, row)];
  },
  drawn: (player) => tellActive(player, actId),
});

// for who recharges
const STEPS = 'guoqing_leichong_zhuanpan_count';
const WHEELS = [Activity.Activity_FestivalTotalRechargeTreasure, Activity.Activity_WonderfulTotalRechargeTreasure];
/**
 * One count for both wheels, just as the recharges of both are added up.
 */
const recharge = perRun(WHEELS, () => ({ count: 0 }));
const tellRecharge = (player: Player): void =>
  player.push('GuoqingLeichongZhuanbanNty', { rmb: rechargedIn(player, ...WHEELS), ...recharge(player) });
const rechargeRules: DrawRules = {
  table: 'guoqing_leichong_zhuanpan',
  take(player) {
    // Each step reached adds its own draws. With 1 draw at 10 and 2 more at 50, a recharge of 60
    // allows 3 in all, and the fourth is refused.
    const reached = rowIds(STEPS).filter((step) => number(STEPS, step, 'rmb') <= rechargedIn(player, ...WHEELS));
    if (recharge(player).count >= reached.reduce((sum, step) => sum + number(STEPS, step, 'count1'), 0)) refuse('tries');
    recharge(player).count++;
  },
  drawn: tellRecharge,
};

// for prizes that the player chooses
const TYPES = 'zixuan_xunbao_type';
const OPTIONAL = [
  Activity.Activity_FestivalOptionalTreasure_5017,
  Activity.Activity_FestivalOptionalTreasure_5043,
  Activity.Activity_WonderfulOptionalTreasure,
];
/**
 * A store for each activity, so the types chosen in one leave the others alone.
 */
const choices = new Map(OPTIONAL.map((actId) => [actId, perRun([actId], () => ({ lottryTypes: [] as number[], haveFirstTen: false }))]));
/**
 * An activity that is not in OPTIONAL has no store and is refused.
 */
const choiceOf = (player: Player, actId: number) => (choices.get(actId) ?? refuse('unmet'))(player);
function choose(player: Player, actId: number, change: Partial<ReturnType<typeof choiceOf>>): void {
  // Merges the change into the stored choice and sends the result. An empty change therefore only
  // tells the present state.
  player.push('KaixueZixuanLottryNty', { actId, ...Object.assign(choiceOf(player, actId), change) });
}
const TEN = 10;
const optionalRules = (actId: number, prices: string, pool: number, ticket?: string): DrawRules => ({
  table: TYPES,
  ...(ticket && { ticket }),
  // A single draw reads the price for one, any other count the price for ten.
  gold: (count) => globals[`${prices}_xunbao_${count === 1 ? 'one' : 'ten'}_gold_cost`],
  prizes(player, count) {
    // The rewards of all chosen types go into one pool, so a type with more entries comes up more
    // often. With nothing chosen, the draw is refused.
    const rewards = choiceOf(player, actId).lottryTypes.flatMap((type) => column<Prizes>(TYPES, type, 'reward'));
    if (!rewards.length) refuse('unmet');
    // Draws are independent and may repeat. Only the item id and the count are kept of an entry,
    // whatever follows them.
    return Array.from({ length: count }, () => any(rewards).slice(0, 2) as Prizes[number]);
  },
  drawn(player, count) {
    // The first draw of ten or more brings one extra item. The flag is then stored through choose,
    // which also tells the client, so it comes once per stored choice.
    if (count < TEN || choiceOf(player, actId).haveFirstTen) return;
    gain(player, [[number('zixuan_xunbao', pool, 'first_item'), 1]]);
    choose(player, actId, { haveFirstTen: true });
  },
});

/**
 * STRIP and TREE are rows of zixuan_xunbao, read for that extra item.
 */
const STRIP = 1;
const TREE = 2;
const ticket = 'zixuan_lottery_voucher';
const wishes = { 1: 'one_draw_gold', 10: 'ten_draw_gold', 50: 'fifty_draw_gold' } as Record<number, string>;
const wishRules: DrawRules = {
  table: 'wish_tree_reward',
  gold: (count) => number('wish_tree_base', 1, wishes[count]!),
  // Every wish adds coins and counts towards the race: 50 wishes at once add 50.
  drawn(player, count) {
    giveCoins(player, count);
    race(player, 'wishes', count);
  },
};
export const draws: Record<number, DrawRules> = {
  [Activity.Activity_FestivalNationalActiveTreasure]: activeRules(Activity.Activity_FestivalNationalActiveTreasure),
  [Activity.Activity_WonderfulActiveTreasure]: activeRules(Activity.Activity_WonderfulActiveTreasure),
  [Activity.Activity_FestivalTotalRechargeTreasure]: rechargeRules,
  [Activity.Activity_WonderfulTotalRechargeTreasure]: rechargeRules,
  [Activity.Activity_FestivalOptionalTreasure_5017]: optionalRules(Activity.Activity_FestivalOptionalTreasure_5017, 'zixuan', STRIP, ticket),
  [Activity.Activity_WonderfulOptionalTreasure]: optionalRules(Activity.Activity_WonderfulOptionalTreasure, 'zixuan', STRIP, ticket),
  [Activity.Activity_FestivalOptionalTreasure_5043]: optionalRules(Activity.Activity_FestivalOptionalTreasure_5043, 'wishtree', TREE),
  [Activity.Activity_FestivalWishTree]: wishRules,
  [Activity.Activity_WonderfulWishTree]: wishRules,
};
export const handlers: Handlers = {
  // Replaces the chosen types but leaves haveFirstTen as it was, so a new choice does not bring
  // the extra item again.
  KaixueZixuanLottryTypeReq: ({ lottryTypes, actId }, player) => choose(player, actId, { lottryTypes }),
};
/**
 * gotCfgId is kept on purpose of the merge: only the two counters start afresh, and prizes already
 * drawn stay excluded until their round is over.
 */
export const dawned = (player: Player): void => void Object.assign(active(player), { count: 0, remainFree: 1 });
export const entered = (player: Player): void => {
  tellActive(player, Activity.Activity_FestivalNationalActiveTreasure);
  tellActive(player, Activity.Activity_WonderfulActiveTreasure);
  tellRecharge(player);
  for (const actId of OPTIONAL) choose(player, actId, {});
};
export const paid = tellRecharge;
export const switched = (player: Player): void => tellActive(player, Activity.Activity_FestivalNationalActiveTreasure);
