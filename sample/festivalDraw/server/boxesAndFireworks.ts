import { spentGold } from '../../../sandbox/ledger';
import * as Activity from '../../../src/ids/activities';
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { countOf, gain, give, take } from '../../common/server';
import { race } from '../../festivalRank/server';
import { changeAmount } from '../../role/server/role';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { column, number, rowIds } from '../../../sandbox/server/tables';

type Prizes = [itemId: number, count: number][];
const any = <T>(list: readonly T[]): T => list[Math.floor(Math.random() * list.length)]!;

export const runs = {
  festival: [Activity.Activity_FestivalBoxGreatGift, Activity.Activity_FestivalFireworksCelebration, Activity.Activity_BgFireworksGift],
  opening: [Activity.Activity_KaifuFireworksGift],
};
export const repeats = [Activity.Activity_FestivalBoxGreatGift, Activity.Activity_WonderfulBoxGreatGift];
export const rewards = {
  [Activity.Activity_FestivalBoxGreatGift]: payKeys,
  [Activity.Activity_WonderfulBoxGreatGift]: payKeys,
  [Activity.Activity_BgFireworksGift]: giveMilestone,
  [Activity.Activity_KaifuFireworksGift]: giveMilestone,
};

const PAYMENTS = 'festival_box_gift_recharge';
const BOXES = 'festival_box_gift';
const CHANCES = 'festival_box_gift_random_reward';
const boxes = perRole(() => ({
  opened: new Map<number, number>(),
  /** How often each amount was paid, and rewarded; the first was paid before. */
  payments: new Map(rowIds(PAYMENTS).map((id) => [id, { id, rechargeTime: Number(id === 1), rewardTime: 0 }])),
}));
function tellBoxes(player: Player): void {
  const { opened, payments } = boxes(player);
  player.push('HolidayBoxGiftNty', {
    boxInfo: { openTimes: [...opened].map(([ck, cv]) => ({ ck, cv })) },
    rechargeInfos: [...payments.values()],
  });
}
function payKeys(player: Player, cfgId: number): void {
  const row = boxes(player).payments.get(cfgId);
  if (!row || row.rewardTime >= Math.min(row.rechargeTime, number(PAYMENTS, cfgId, 'times') || Infinity)) refuse('tries');
  row.rewardTime++;
  tellBoxes(player);
  gain(player, column(PAYMENTS, cfgId, 'reward'));
}
function openBox(player: Player, id: number): ReturnType<typeof give> {
  const { opened } = boxes(player);
  const [[key, cost] = [0, 0]] = column<Prizes | undefined>(BOXES, id, 'item_cost') ?? refuse('unmet');
  const times = opened.get(id) ?? 0;
  if (times >= (number(BOXES, id, 'times') || Infinity) || countOf(player, key) < cost) refuse('items');
  take(player, key, cost);
  opened.set(id, times + 1);
  tellBoxes(player);
  const chance = any(rowIds(CHANCES).filter((row) => number(CHANCES, row, 'box_id') === id));
  return give(player, [...column<Prizes>(BOXES, id, 'reward'), ...column<Prizes>(CHANCES, chance, 'reward')]);
}

/** The fireworks that spending gold earns. */
const GIFT = 'kaifu_fireworks_gift_new';
const fired = perRole(() => ({ fireTimes: 0, gifts: [] as number[] }));
const earned = (player: Player): number => Math.min(Math.floor(spentGold(player) / number(GIFT, 1, 'gold')), number(GIFT, 1, 'count'));
const tellFired = (player: Player): void => player.push('FireworksNty', { ...fired(player), gold: spentGold(player), canFireTimes: earned(player) });
function giveMilestone(player: Player, id: number): void {
  const own = fired(player);
  if (own.fireTimes < number('kaifu_fireworks_times_reward', id, 'times')) refuse('unmet');
  own.gifts.push(id);
  tellFired(player);
  gain(player, column('kaifu_fireworks_times_reward', id, 'display'));
}
export const spent = tellFired;

/** The fireworks that may win a share of the jackpot. */
const PRICES = 'fireworks_celebration_base';
const COMMON = 'fireworks_celebration_general_reward';
const SPECIAL = 'firewirks_celebration_special_reward';
const CHANCE_OF_JACKPOT = 0.02;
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
  own.jackpot += price;
  race(player, 'fireworks', price);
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
  const count = Math.floor((own.jackpot * column<[number]>(SPECIAL, item, 'proportion')[0]) / 100);
  own.jackpot -= count;
  own.logs.push({ special: true, item, name: player.role.roleName, count, addTime: seconds() });
  return [1, count];
}

export const handlers: Handlers = {
  OpenHolidayBoxReq: ({ cfgId }, player) => ({ gainTips: openBox(player, cfgId) }),
  FireworksReq: (_request, player) => {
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
export function paid(player: Player, rechargeId: number): void {
  const amount = number('rechargedetail', rechargeId, 'price');
  for (const row of boxes(player).payments.values()) if (number(PAYMENTS, row.id, 'rmb') === amount) row.rechargeTime++;
  tellBoxes(player);
}
