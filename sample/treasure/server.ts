/*
 * Gives the treasure draws their rules: table, ticket, prices and what follows a draw. `draws`
 * maps each activity to such rules, many of them spread from a shared base with a few fields
 * replaced. Luck, the first draw, pet prizes and the free-draw time are kept per role in
 * `treasures`, while `counted` holds progress for activities that report through `keepDraws`. Both
 * reach the client through `tell`.
 */
import * as Activity from '../../src/ids/activities';
import { AttrType_ShenyinDialPoints } from '../../src/ids/attrTypes';
import type { Messages } from '../../src/ids/messages';
import { planOf, runs as isRunning } from '../activity/server/calendar';
import { gain, take } from '../common/server';
import { countDial } from '../kaifuGodEquip/server';
import { changeAmount } from '../role/server/role';
import { type DrawRules, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { globals, number, rowIds } from '../../sandbox/server/tables';
import { beganOn } from '../activity/server/calendar';

/**
 * These five are in each of the three lists below; the merged and festival lists add one activity
 * apiece.
 */
const always = [
  Activity.Activity_Treasure2001,
  Activity.Activity_TreasureLuckyDial,
  Activity.Activity_TreasureGodPetDial,
  Activity.Activity_TreasureGodEquipDial,
  Activity.Activity_TreasureZhanwenTreasure,
];
export const runs = {
  opening: always,
  merged: [...always, Activity.Activity_WonderfulTreasure],
  festival: [...always, Activity.Activity_WonderfulLuckyDial],
};

const LUCK_PER_DRAW = 5;
/** Seconds from one free draw of the wonderful treasure to the next. */
const FREE_EVERY = 600;
const ZHANWEN_COIN = 20605;
const PET_GROUP = 1;
const treasures = perRole(() => ({ isFirst: true, lucky: 0, petRewardIds: [] as number[], nextTime: 0 }));

/** How far the draws of activities have come that count them. */
type Progress = Pick<Messages['TreasureProgress'], 'count' | 'extraParam' | 'rewardIds'>;
/**
 * `since` is the beginning of the run in which the progress was made. `progressOf` compares it
 * with the current run, so old counts lapse without being deleted.
 */
const counted = perRole(() => new Map<number, Progress & { since: number }>());
/** It begins anew with each run of the activity. */
export function progressOf(player: Player, activityId: number): Progress {
  const progress = counted(player).get(activityId);
  return progress?.since === beganOn(player, activityId) ? progress : { count: 0, extraParam: 0, rewardIds: [] };
}
export function keepDraws(player: Player, activityId: number, change: Partial<Progress>): void {
  // Reading through `progressOf` first drops the counts of an earlier run, so a partial change is
  // laid over zeros and not over stale numbers. `since` comes last and marks the entry as
  // belonging to the current run.
  counted(player).set(activityId, { ...progressOf(player, activityId), ...change, since: beganOn(player, activityId) });
  tell(player);
}

function tell(player: Player): void {
  const { isFirst, lucky, petRewardIds, nextTime } = treasures(player);
  const infos = [...counted(player).keys()].map((activityId) => ({ activityId, ...progressOf(player, activityId) }));
  player.push('TreasureNty', { isFirst, lucky, petGroupId: PET_GROUP, petRewardIds, infos });
  player.push('WonderfulTreasureNty', { nextTime });
}
export const entered = tell;

/** The first draw brings more, and luck wins a prize at each mark; at the last one it begins anew. */
function treasureDrawn(player: Player, count: number): void {
  const state = treasures(player);
  const before = state.lucky;
  state.lucky += count * LUCK_PER_DRAW;
  const marks = rowIds('resident_treasure_lucky').filter((id) => {
    const mark = number('resident_treasure_lucky', id, 'lucky');
    // The lower bound is exclusive and the upper inclusive, so a mark reached exactly is won once.
    // From 95 luck, 10 draws lead to 145: a mark at 100 is won, one at 95 was won before.
    return before < mark && mark <= state.lucky;
  });
  const prizes = marks.map((id) => number('resident_treasure_lucky', id, 'item_id'));
  if (state.isFirst) prizes.push(globals.treasure_first_itemId!);
  if (prizes.length)
    gain(
      player,
      prizes.map((itemId) => [itemId, 1]),
    );
  // The remainder is taken only after the marks are found, since they need the full sum. Luck
  // beyond the last mark is carried over: were the sum 500, 510 would leave 10.
  Object.assign(state, { isFirst: false, lucky: state.lucky % globals.treasure_sum_lucky! });
  tell(player);
}
function takeFree(player: Player): void {
  if (seconds() < treasures(player).nextTime) refuse('unmet');
  // Nothing is pushed here; the client learns the new time with the next `tell`, which
  // `treasureDrawn` ends with.
  treasures(player).nextTime = seconds() + FREE_EVERY;
}
/** The prizes of the god pet's dial that are left; each comes once. */
function petPrizes(player: Player): [number, number][] {
  const left = rowIds('resident_godpet').filter((id) => !treasures(player).petRewardIds.includes(id));
  // Needs at least one prize left, since an empty list gives no id; `takePetItems` refuses once
  // the whole table has been drawn. Each remaining prize is equally likely.
  const id = left[Math.floor(Math.random() * left.length)]!;
  treasures(player).petRewardIds.push(id);
  return [[number('resident_godpet', id, 'item_id'), number('resident_godpet', id, 'item_count')]];
}
function takePetItems(player: Player): void {
  if (treasures(player).petRewardIds.length >= rowIds('resident_godpet').length) refuse('unmet');
  take(player, number('resident_godpetplan', PET_GROUP, 'item_id'), number('resident_godpetplan', PET_GROUP, 'item_count'));
}

/**
 * Turns the size of a draw into the word used in the table keys: 10 draws read
 * `treasure_ten_times_cost`. A count other than these three has no word, and so no proper key.
 */
const sizes: Readonly<Record<number, string>> = { 1: 'one', 10: 'ten', 50: 'fifty' };
const price = (count: number): number | undefined => globals[`treasure_${sizes[count]}_times_cost`];
/** The price of draws on the dial; on some days it is cheaper. */
function dialPrice(count: number, player: Player): number | undefined {
  // The opening discount wins over the others. After it the wonderful plan is tried, then the
  // festival one, and without a plan the treasure price holds.
  if (isRunning(player, Activity.Activity_KaifuGodEquipDiscount_1111)) return globals[`god_equip_treasure_${sizes[count]}_times_cost_discount`];
  const plan = planOf(player, Activity.Activity_WonderfulGodEquipDiscount) || planOf(player, Activity.Activity_FestivalGodEquipDiscount);
  return plan ? number('wonderful_gold_equip_discount', plan, `${sizes[count]}_discount`) : price(count);
}
/** The queen's wheel is the treasure wheel at a discount, and its draws can't be told from others. */
const queenPrice = (count: number, player: Player): number | undefined =>
  isRunning(player, Activity.Activity_KaifuQueenCome) ? globals[`treasure_${sizes[count]}_times_cost_discount`] : price(count);
/**
 * Gold and bound gold cost the same here. Rules that spread this can still replace either one, as
 * the two treasure wheels and the dial show.
 */
const sold = { gold: price, goldBind: price };
const treasure: DrawRules = {
  table: 'resident_treasure',
  ticket: 'treasure_lottery_voucher',
  ticketDraws: 1,
  ...sold,
  free: takeFree,
  drawn: treasureDrawn,
};
const luckyDial: DrawRules = {
  table: 'resident_luckyplate',
  ticket: 'shenyin_lottery_voucher',
  ...sold,
  // Points grow with the number of draws, so 10 draws bring ten times the amount set for one.
  drawn: (player, count) => changeAmount(player, AttrType_ShenyinDialPoints, count * globals.lucky_dial_goldone_jifen_count!),
};
export const draws: Record<number, DrawRules> = {
  [Activity.Activity_Treasure2001]: { ...treasure, gold: queenPrice, goldBind: queenPrice },
  [Activity.Activity_WonderfulTreasure]: { ...treasure, table: 'wonderful_treasure' },
  [Activity.Activity_TreasureLuckyDial]: luckyDial,
  [Activity.Activity_WonderfulLuckyDial]: { ...luckyDial, table: 'wonderful_luckyplate' },
  [Activity.Activity_TreasureGodEquipDial]: {
    table: 'resident_godequipplate',
    ticket: 'godequip_lottery_voucher',
    gold: dialPrice,
    goldBind: price,
    drawn: countDial,
  },
  [Activity.Activity_TreasureGodPetDial]: { table: 'resident_godpet', take: takePetItems, prizes: petPrizes, drawn: tell },
  [Activity.Activity_TreasureZhanwenTreasure]: {
    table: 'resident_wargroove',
    ticket: 'wargroove_lottery_voucher',
    gold: (count) => globals[`wargroove_${sizes[count]}_times_cost_gold`],
    // The coin is set per size of draw and not multiplied by `count`, unlike the points of the
    // lucky dial.
    drawn: (player, count) => gain(player, [[ZHANWEN_COIN, globals[`wargroove_${sizes[count]}_times_gain_coin`]!]]),
  },
};
