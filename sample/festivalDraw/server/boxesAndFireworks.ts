/*
 * Handles the gift boxes opened with keys, the fireworks earned by spending gold and the
 * celebration fireworks with a jackpot. Each has its own state and its own message; a handler
 * checks, charges, changes the state, tells the client and gives the prizes. The two firework gift
 * activities share one count and one set of gifts.
 */
import { spentIn } from '../../../sandbox/ledger';
import * as Activity from '../../../src/ids/activities';
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { perRun } from '../../activity/server/calendar';
import { taken } from '../../activity/server/claims';
import { forPayments, paymentInfos, reach } from '../../activity/server/goals';
import { countOf, gain, give, take } from '../../common/server';
import { race } from '../../festivalRank/server';
import { changeAmount } from '../../role/server/role';
import { type Goals, type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { column, number, rowIds } from '../../../sandbox/server/tables';

type Prizes = [itemId: number, count: number][];
/**
 * Every entry is equally likely. The list must not be empty, as that would yield undefined in
 * spite of the type.
 */
const any = <T>(list: readonly T[]): T => list[Math.floor(Math.random() * list.length)]!;

export const runs = {
  festival: [Activity.Activity_FestivalBoxGreatGift, Activity.Activity_FestivalFireworksCelebration, Activity.Activity_BgFireworksGift],
  opening: [Activity.Activity_KaifuFireworksGift],
};
const { Activity_FestivalBoxGreatGift: BOX_GIFT, Activity_BgFireworksGift: FIREWORKS, Activity_KaifuFireworksGift: KAIFU_FIREWORKS } = Activity;
const PAYMENTS = 'festival_box_gift_recharge';
const BOXES = 'festival_box_gift';
const CHANCES = 'festival_box_gift_random_reward';
const boxes = perRun([BOX_GIFT], () => ({ opened: new Map<number, number>() }));
function tellBoxes(player: Player): void {
  player.push('HolidayBoxGiftNty', {
    boxInfo: { openTimes: [...boxes(player).opened].map(([ck, cv]) => ({ ck, cv })) },
    rechargeInfos: paymentInfos(player, BOX_GIFT, PAYMENTS),
  });
}
function openBox(player: Player, id: number): ReturnType<typeof give> {
  const { opened } = boxes(player);
  // No item_cost at all means an unknown box and is refused, whereas an empty list makes the box
  // free. Only the first item of the cost is read.
  const [[key, cost] = [0, 0]] = column<Prizes | undefined>(BOXES, id, 'item_cost') ?? refuse('unmet');
  const times = opened.get(id) ?? 0;
  // A limit of 0 in the table becomes Infinity, that is, no limit. Both checks come before the key
  // is taken.
  if (times >= (number(BOXES, id, 'times') || Infinity) || countOf(player, key) < cost) refuse('items');
  take(player, key, cost);
  opened.set(id, times + 1);
  tellBoxes(player);
  // Only rows for this box may be picked. The prizes are the fixed reward of the box plus that of
  // the one row picked.
  const chance = any(rowIds(CHANCES).filter((row) => number(CHANCES, row, 'box_id') === id));
  return give(player, [...column<Prizes>(BOXES, id, 'reward'), ...column<Prizes>(CHANCES, chance, 'reward')]);
}

/** The fireworks that spending gold earns. */
const GIFT = 'kaifu_fireworks_gift_new';
/**
 * One counter for both activities, so a firework fired in one is also used up in the other.
 */
const fired = perRun([KAIFU_FIREWORKS, FIREWORKS], () => ({ fireTimes: 0 }));
/** What was spent while they can be fired: the server has one of the two, or both. */
const spentFor = (player: Player): number => Math.max(spentIn(player, KAIFU_FIREWORKS), spentIn(player, FIREWORKS));
/**
 * At 100 gold each and a limit of 20, 950 gold earns 9 fireworks, and 5,000 gold earns 20 rather
 * than 50.
 */
const earned = (player: Player): number => Math.min(Math.floor(spentFor(player) / number(GIFT, 1, 'gold')), number(GIFT, 1, 'count'));
/**
 * Gifts taken under either activity are listed together, so the client shows them as taken in
 * both.
 */
const tellFired = (player: Player): void => {
  const gifts = [KAIFU_FIREWORKS, FIREWORKS].flatMap((id) => taken(player, id));
  player.push('FireworksNty', { ...fired(player), gifts, gold: spentFor(player), canFireTimes: earned(player) });
};
/** Both share the fireworks and their gifts. */
const milestones = (other: number): Goals =>
  reach('kaifu_fireworks_times_reward', 'times', (player, id) => (taken(player, other).includes(id) ? 0 : fired(player).fireTimes), {
    prizes: 'display',
    tell: tellFired,
  });
/**
 * Each of the two gets the id of the other. A gift already taken there counts as 0 times fired
 * here, which keeps it from being claimed twice.
 */
export const rewards = {
  ...forPayments(BOX_GIFT, PAYMENTS, { prizes: 'reward', tell: tellBoxes }),
  [FIREWORKS]: milestones(KAIFU_FIREWORKS),
  [KAIFU_FIREWORKS]: milestones(FIREWORKS),
};
export const spent = tellFired;

/** The fireworks that may win a share of the jackpot. */
const PRICES = 'fireworks_celebration_base';
const COMMON = 'fireworks_celebration_general_reward';
const SPECIAL = 'firewirks_celebration_special_reward';
const CHANCE_OF_JACKPOT = 0.02;
/**
 * Columns of the price table, by the number of fireworks bought at once.
 */
const prices: Record<number, string> = { 1: 'one_draw_gold', 10: 'ten_draw_gold', 50: 'fifty_draw_gold' };
const celebration = perRole(() => ({
  jackpot: 88_600,
  logs: [{ special: true, item: 2, name: '苏沐雪', count: 880, addTime: seconds() - 600 }],
}));
const tellJackpot = (player: Player): void => player.push('CelebrationLotteryInfoNty', { jackpot: celebration(player).jackpot });
function fireForGold(player: Player, times: number): ReturnType<typeof give> {
  const own = celebration(player);
  const price = number(PRICES, 1, prices[times] ?? '') || refuse('unmet');
  changeAmount(player, AttrType_Gold, -price);
  // The payment joins the jackpot before any prize is drawn, so a win in this very round takes a
  // share of it too.
  own.jackpot += price;
  race(player, 'fireworks', price);
  // Prizes are drawn one after another, and each win lowers the jackpot for the next. There is a
  // 2% chance of a share each time, otherwise a common prize.
  const prizes = Array.from({ length: times }, (): Prizes[number] => {
    const row = any(rowIds(COMMON));
    return Math.random() < CHANCE_OF_JACKPOT ? winShare(player) : [number(COMMON, row, 'item_id'), number(COMMON, row, 'item_count')];
  });
  tellJackpot(player);
  return give(player, prizes);
}
function winShare(player: Player): Prizes[number] {
  const own = celebration(player);
  const item = any(rowIds(SPECIAL));
  // The proportion is in percent, rounded down: 5 of a jackpot of 90,000 pays 4,500 and leaves
  // 85,500, of which the next 5 would pay 4,275.
  const count = Math.floor((own.jackpot * column<[number]>(SPECIAL, item, 'proportion')[0]) / 100);
  own.jackpot -= count;
  own.logs.push({ special: true, item, name: player.role.roleName, count, addTime: seconds() });
  return [1, count];
}

export const handlers: Handlers = {
  OpenHolidayBoxReq: ({ cfgId }, player) => ({ gainTips: openBox(player, cfgId) }),
  FireworksReq: (_request, player) => {
    // Fired ones are held against what the spending has earned so far, so more spending opens more
    // tries until the limit.
    if (fired(player).fireTimes >= earned(player)) refuse('tries');
    fired(player).fireTimes++;
    tellFired(player);
    gain(player, column('kaifu_fireworks_reward', any(rowIds('kaifu_fireworks_reward')), 'display'));
  },
  CelebrationLotteryReq: ({ times }, player) => ({ gainTips: fireForGold(player, times) }),
  ViewCelebrationLotteryLogReq: (_request, player) => ({ logs: celebration(player).logs }),
};
export function entered(player: Player): void {
  tellBoxes(player);
  tellFired(player);
  tellJackpot(player);
}
/**
 * A payment changes the recharge rows, which travel in the message of the boxes.
 */
export const paid = tellBoxes;
