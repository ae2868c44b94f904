/*
 * Plays the dice hunt, the lucky dice, the lucky cards, the recharge wheel and the bought boxes.
 * The first three keep their own state here and answer their own requests, while the wheel and the
 * boxes are given as rules and keep their counts through keepDraws. Turns of the hunt, the cards
 * and the wheel are not stored as a balance: they follow from the money spent or recharged, less
 * what was used. Requests check first and refuse, and then change the state, tell the client and
 * pay.
 */
import { spentIn } from '../../sandbox/ledger';
import * as Activity from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { perRun, planOf, runs as isRunning } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { reach } from '../activity/server/goals';
import { soldPacks } from '../activity/server/soldPacks';
import { gain, give } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type DrawRules, type Goals, type Handlers, type OwnClaims, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';
import { keepDraws, progressOf } from '../treasure/server';

const {
  Activity_WonderfulConsumeTreasure: HUNT,
  Activity_WonderfulLuckyDice: DICE,
  Activity_WonderfulLuckyCard: CARDS,
  Activity_WonderfulLuckyGift: BOXES,
} = Activity;
/**
 * The order matters: runs puts the first into the merged group and the second into the festival
 * one.
 */
const luxuryGifts = [Activity.Activity_WonderfulRechargeLuxuryGift, Activity.Activity_FestivalRechargeLuxuryGift];

export const runs = {
  opening: [HUNT, DICE, CARDS],
  merged: [BOXES, luxuryGifts[0]!, Activity.Activity_WonderfulUpCrit, Activity.Activity_WonderfulGodEquipDiscount],
  festival: [Activity.Activity_FestivalLuckyCard, Activity.Activity_FestivalUpCrit, Activity.Activity_FestivalGodEquipDiscount, luxuryGifts[1]!],
};
/**
 * Each item is equally likely. The list must not be empty, or the result is undefined despite its
 * type.
 */
const pick = <Item>(items: readonly Item[]): Item => items[Math.floor(Math.random() * items.length)]!;
const points = (): number => 1 + Math.floor(Math.random() * 6);

/** The dice hunt. */
const BOARD = 'wonderful_treasurehuntitem';
const HUNT_REWARDS = 'wonderful_treasurehuntreward';
/**
 * Holds the throws used, the rewards taken and the place on the board, which is a position in the
 * list of cells and not a row id.
 */
const hunt = perRun([HUNT], () => ({ times: 0, gifts: [] as number[], idx: 0 }));
function tellHunt(player: Player): void {
  const { idx, ...state } = hunt(player);
  player.push('CsmTreasureHuntNty', { ...state, gold: spentIn(player, HUNT) });
  player.push('CsmTreasureHuntIdxNty', { idx });
}
function rollHunt(player: Player, type: number): { steps: number[]; itemList: { itemId: number; count: number }[] } {
  const state = hunt(player);
  // Type 2 throws ten times at once, any other type once.
  const count = type === 2 ? 10 : 1;
  const cells = rowIds(BOARD);
  // If a throw cost 500, 2600 gold spent would give 5 throws; with 2 used, 3 are left, so ten at
  // once would be refused whole.
  if (Math.floor(spentIn(player, HUNT) / globals.xiaofeixunbao_gold_to_one_time!) - state.times < count) refuse('tries');
  state.times += count;
  const steps = Array.from({ length: count }, points);
  // Each step goes on from where the last one ended, so the throws must be handled in order. The
  // board is a ring: with 20 cells, a 5 thrown at position 18 leads to 3.
  const prizes = steps.map((step): [itemId: number, count: number] => {
    state.idx = (state.idx + step) % cells.length;
    const id = cells[state.idx]!;
    return [number(BOARD, id, 'itemId'), number(BOARD, id, 'num')];
  });
  give(player, prizes);
  tellHunt(player);
  return { steps, itemList: prizes.map(([itemId, won]) => ({ itemId, count: won })) };
}

/** Lucky dice: the more of them are equal, the better. */
const TYPES = 'wonderful_lucky_dice';
const BEST = 1;
/**
 * Kept per role and renewed at dawn, unlike the hunt and the cards, which belong to a run. A
 * diceType of 0 means that no throw lies on the table, whatever numList shows.
 */
const dice = perRole(() => ({ availableCnt: globals.lucky_dice_daily_count!, haveChangedCount: 0, numList: [1, 1, 1, 1, 1], diceType: 0 }));
const tellDice = (player: Player): void => player.push('LuckDiceNty', dice(player));
/**
 * Puts five numbers on the table and rates them by the largest group of equal ones. For 3, 3, 5,
 * 3, 6 that group is 3, which gives type 3; pairs and five different numbers both end as type 4.
 * Lower types are better, and 1 means five equal.
 */
function lie(player: Player, numList: number[]): void {
  const equal = Math.max(...numList.map((one) => numList.filter((other) => other === one).length));
  Object.assign(dice(player), { numList, diceType: { 5: 1, 4: 2, 3: 3 }[equal] ?? 4 });
  tellDice(player);
}
/**
 * The price of the next change, hence the 1 added to those already made. Both ends of a row's
 * range belong to it, and a count that no row covers is refused, so the table also limits the
 * number of changes.
 */
function changePrice(player: Player): number {
  const n = dice(player).haveChangedCount + 1;
  const id = rowIds('wonderful_lucky_dice_change').find((row) => {
    const [from = 0, to = 0] = column<number[]>('wonderful_lucky_dice_change', row, 'count');
    return from <= n && n <= to;
  });
  return id ? number('wonderful_lucky_dice_change', id, 'cost') : refuse('unmet');
}

/** Lucky cards. */
const PRIZES = 'wonderful_lucky_draw_reward';
const TIMES = 'wonderful_lucky_draw_times';
/**
 * Maps the position of a turned card to the row of its prize, so the size of the map is the number
 * of turns used.
 */
const cards = perRun([CARDS, Activity.Activity_FestivalLuckyCard], () => ({ reward: new Map<number, number>() }));
/**
 * Takes the larger of the two sums and does not add them, so gold that counts for both activities
 * is not counted twice.
 */
const spentOnCards = (player: Player): number => Math.max(...[CARDS, Activity.Activity_FestivalLuckyCard].map((id) => spentIn(player, id)));
function tellCards(player: Player): void {
  const { reward } = cards(player);
  const gold = spentOnCards(player);
  const totalTimes = Math.min(Math.floor(gold / number(TIMES, 1, 'gold')), number(TIMES, 1, 'max_times'));
  const info = {
    gold,
    totalTimes,
    alreadyTimes: reward.size,
    getReward: [...reward.values()],
    reward: [...reward].map(([ck, cv]) => ({ ck, cv })),
  };
  player.push('WonderfulLuckyDrawNty', { info });
}
function turnCard(player: Player, pos: number): void {
  const { reward } = cards(player);
  const gold = spentOnCards(player);
  if (reward.has(pos) || reward.size >= Math.floor(gold / number(TIMES, 1, 'gold'))) refuse('unmet');
  // Rows already won are left out, so no prize comes twice in a run.
  const id = pick(rowIds(PRIZES).filter((row) => ![...reward.values()].includes(row)));
  // Entered before telling, since tellCards reads the prizes and the used turns from this map.
  reward.set(pos, id);
  tellCards(player);
  const [[itemId = 0, count = 0] = []] = column<number[][]>(PRIZES, id, 'reward');
  gain(player, [[itemId, count]]);
}

const luckyGifts = soldPacks(BOXES, 'fandor_lucky_gift');

/**
 * A new day brings back the daily throws and clears a throw that still lies there.
 */
export const dawned = dice.renew;
export function entered(player: Player): void {
  luckyGifts.tell(player);
  tellHunt(player);
  tellDice(player);
  tellCards(player);
}
/**
 * The dice are left out because their throws come by the day and not from gold spent.
 */
export function spent(player: Player): void {
  tellHunt(player);
  tellCards(player);
}
export function paid(player: Player, rechargeId: number): void {
  luckyGifts.paid(player, rechargeId);
  const rmb = number('rechargedetail', rechargeId, 'price');
  // The wheel lives on the sum in extraParam, which grows just for those of the two activities
  // that are running at the time of payment.
  for (const id of luxuryGifts) if (isRunning(player, id)) keepDraws(player, id, { extraParam: progressOf(player, id).extraParam + rmb });
}

export const handlers: Handlers = {
  CsmTreasureHuntRollReq: ({ type }, player) => rollHunt(player, type),
  CsmTreasureHuntRwdReq: ({ cfgId }, player) => {
    const { times, gifts } = hunt(player);
    // The throws made are compared with the row and are not used up, so one count can open several
    // rewards.
    if (gifts.includes(cfgId) || number(HUNT_REWARDS, cfgId, 'times') > times) refuse('unmet');
    gifts.push(cfgId);
    tellHunt(player);
    gain(player, column(HUNT_REWARDS, cfgId, 'reward'));
  },
  LuckDiceThrowReq: (_request, player) => {
    const state = dice(player);
    // A lying throw has to be paid out before the next one, or its prize would be lost.
    if (state.availableCnt < 1 || state.diceType) refuse('tries');
    state.availableCnt--;
    lie(player, Array.from({ length: 5 }, points));
  },
  LuckDiceChangeReq: ({ index }, player) => {
    const state = dice(player);
    // The client counts the dice from 1. An index out of range finds undefined and is refused; a
    // real die shows 1 to 6 and so passes.
    if (!state.diceType || !state.numList[index - 1]) refuse('unmet');
    // The price must be taken before the counter rises, and a refusal by changePrice comes before
    // any gold is touched.
    changeAmount(player, AttrType_Gold, -changePrice(player));
    state.haveChangedCount++;
    lie(player, state.numList.with(index - 1, points()));
  },
  LuckDiceOncePerReq: (_request, player) => {
    const { diceType, numList } = dice(player);
    // With five equal dice already there, the player would pay for nothing.
    if (!diceType || diceType === BEST) refuse('unmet');
    changeAmount(player, AttrType_Gold, -number('wonderful_lucky_dice_perfect', planOf(player, DICE), 'cost'));
    // All five take the highest number and not the most frequent one: 3, 3, 5, 3, 6 becomes five
    // sixes, which lie then rates as type 1.
    lie(player, Array<number>(5).fill(Math.max(...numList)));
  },
  LuckDiceRewardReq: (_request, player) => {
    const state = dice(player);
    if (!state.diceType) refuse('unmet');
    // Read before the state is cleared, because the type selects the row.
    const prizes = column<number[][]>(TYPES, state.diceType, 'reward').map(([itemId = 0, count = 0]): [number, number] => [itemId, count]);
    // Frees the table for the next throw and starts the prices for changes from the beginning. The
    // numbers stay as they were.
    Object.assign(state, { diceType: 0, haveChangedCount: 0 });
    tellDice(player);
    give(player, prizes);
    return { itemList: prizes.map(([itemId, count]) => ({ itemId, count })) };
  },
  WonderfulLuckyDrawReq: ({ pos }, player) => turnCard(player, pos),
};

/** The wheel for those who recharge, and boxes that are bought. */
const SLOTS = 'new_wonderful_recharge_gift_lottery';
const STEPS = 'new_wonderful_recharge_gift_lottery_count';
/**
 * The steps give totals and are not added up. If 10, 50 and 100 rmb stood for 1, 3 and 6 draws, 60
 * rmb would give 3. Below the first step it is 0.
 */
const earned = (player: Player, id: number): number =>
  Math.max(
    0,
    ...rowIds(STEPS)
      .filter((step) => number(STEPS, step, 'rmb') <= progressOf(player, id).extraParam)
      .map((step) => number(STEPS, step, 'count')),
  );
const count =
  (id: number) =>
  (player: Player, drawn: number): void =>
    keepDraws(player, id, { count: progressOf(player, id).count + drawn });
const wheel = (id: number): DrawRules => ({
  table: SLOTS,
  // Checks without noting anything; the draws are added to the count by drawn.
  take: (player, draws) => {
    if (earned(player, id) - progressOf(player, id).count < draws) refuse('tries');
  },
  drawn: count(id),
});
type Prize = [itemId: number, count: number];
/**
 * Shared by all boxes. Together with the best prize of the chosen box there are six, each with a
 * chance of one in six.
 */
const inBoxes: readonly Prize[] = [
  [1001, 5],
  [3, 10000],
  [2, 30],
  [1004, 1],
  [3201, 3],
];
/** By box; the names of the boxes tell of them. */
const bestOf: Readonly<Record<number, Prize>> = { 1: [3106, 1], 2: [1005, 1], 3: [1003, 1] };
export const draws: Record<number, DrawRules> = {
  ...Object.fromEntries(luxuryGifts.map((id) => [id, wheel(id)])),
  [BOXES]: {
    table: SLOTS,
    gold: (times) => number('fandor_luck_shilianchou_cost', times, 'num'),
    // Each draw is made on its own, so prizes can repeat. A box that bestOf does not know is
    // refused.
    prizes: (_player, times, box) => Array.from({ length: times }, () => pick([...inBoxes, bestOf[box] ?? refuse('unmet')])),
    drawn: count(BOXES),
  },
};

const BIG = 'fandor_luck_shilianchou_leiji_big_reward';
/** The client reads what is taken beside the draws. */
const tellTaken = (activityId: number) => (player: Player) => keepDraws(player, activityId, { rewardIds: taken(player, activityId) });
/**
 * The wheel's rewards go by the money recharged, those of the boxes by the number of draws made.
 */
export const rewards: Record<number, Goals> = {
  ...Object.fromEntries(
    luxuryGifts.map((id) => [
      id,
      reach('new_wonderful_recharge_gift_reward', 'rmb', (player) => progressOf(player, id).extraParam, { tell: tellTaken(id) }),
    ]),
  ),
  [BOXES]: reach(BIG, 'times', (player) => progressOf(player, BOXES).count, { prizes: 'rewards', tell: tellTaken(BOXES) }),
};
/**
 * The hunt notes its taken rewards in its own state, so a claim has to go through its handler to
 * be checked and recorded there.
 */
export const ownClaims: OwnClaims = {
  [HUNT]: { table: HUNT_REWARDS, claim: (player, cfgId) => handlers.CsmTreasureHuntRwdReq!({ cfgId }, player) },
};
