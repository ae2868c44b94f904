/*
 * Runs the daily side of guild life: activity progress, incense, donations, exchange goods and the
 * daily benefit. Two kinds of state meet here: today holds what one role has done since its last
 * renewal, while the guild object holds the sums its members build up together. Handlers check
 * limits against one or both, record the claim and then hand out the goods. guildTask is the entry
 * for deeds that count toward activity, and dawned starts a role's day anew without touching the
 * guild's totals.
 */
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import type { Messages } from '../../../src/ids/messages';
import { countOf, gain, take } from '../../common/server';
import { practise } from '../../lilian/server';
import { amountOf, changeAmount } from '../../role/server/role';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { column, number, rowIds } from '../../../sandbox/server/tables';
import { type Guild, guildOf, log, memberIn, tellAll } from './guilds';

type Pairs = readonly (readonly [itemId: number, count: number])[];
/**
 * The item id under which contribution is paid out to the player, beside the figure kept in the
 * member record.
 */
const CONTRIBUTION = 5;
const Task_Incense = 6;
const Log_Incense = 8;
const Log_Benefit = 9;
/** Goods on offer, seconds until others come, and the gold for having them at once. */
const GOODS = 4;
const GOODS_LAST = 4 * 3600;
const REFRESH = { cost: 20, count: 3 };

/**
 * round counts the changes of goods since the renewal, and until is the time in seconds at which
 * the current goods expire. awards and boxes hold the ids already claimed.
 */
const today = perRole(() => ({
  dailyExp: 0,
  times: new Map<number, number>(),
  awards: [] as number[],
  boxes: [] as number[],
  benefit: false,
  goods: pickGoods(0),
  round: 0,
  until: seconds() + GOODS_LAST,
}));
function pickGoods(round: number): { id: number; index: number; isBuy: boolean }[] {
  const ids = rowIds('guild_convert');
  // Each round moves on by four rows and wraps around at the end of the table. With ten rows,
  // round 0 offers indexes 0 to 3 and round 2 offers 8, 9, 0 and 1. The table must have rows, as a
  // remainder by zero picks no id.
  return Array.from({ length: GOODS }, (_, index) => ({ id: ids[(index + round * GOODS) % ids.length]!, index, isBuy: false }));
}
const own = (player: Player): Guild => guildOf(player) ?? refuse('unmet');

export function tellProgress(player: Player): void {
  const guild = guildOf(player);
  // Callers need not check for a guild: without one nothing is sent.
  if (!guild) return;
  const { dailyExp, times, awards } = today(player);
  const taskTimes = [...times].map(([ck, cv]) => ({ ck, cv }));
  player.push('GuildActiveNty', { lv: guild.activeLv, exp: guild.activeExp, dailyExp, taskTimes, awardIds: awards });
}
/** The player did something that counts for the guild. */
export function guildTask(player: Player, taskId: number): void {
  const guild = guildOf(player);
  const { times } = today(player);
  const done = times.get(taskId) ?? 0;
  // A task stops counting at the table's limit: with times at 3, a done of 2 still earns, while a
  // done of 3 returns without a message.
  if (!guild || done >= number('guild_active_task', taskId, 'times')) return;
  const exp = number('guild_active_task', taskId, 'exp');
  times.set(taskId, done + 1);
  // The same exp is booked twice: dailyExp is the role's own and unlocks its daily awards, while
  // activeExp belongs to the guild and is spent on its activity level.
  today(player).dailyExp += exp;
  guild.activeExp += exp;
  tellProgress(player);
}

export const dawned = (player: Player): void => {
  // Renewed before the push, so the client receives the emptied day.
  today.renew(player);
  tellProgress(player);
};

/**
 * Keeps the member's record in the guild and the player's own holding in step by adding the same
 * count to both.
 */
function contribute(player: Player, count: number): void {
  memberIn(own(player).members, player.role.roleId)!.contribute += count;
  gain(player, [[CONTRIBUTION, count]]);
}
const convertState = (player: Player): Fields<Messages['GuildConvertListRes']> => {
  const { goods, round, until } = today(player);
  // round also rises when goods expire for free, so it can pass the limit: at round 4 the
  // difference is -1, and the client is shown 0.
  return { goods, refreshCost: REFRESH.cost, refreshLeft: Math.max(REFRESH.count - round, 0), endTime: until };
};
const incenseState = (player: Player): Fields<Messages['GuildIncenseInfoRes']> => {
  // The sum and the log belong to the guild, whereas awardIds lists the boxes this player has
  // opened.
  const guild = own(player);
  return { sum: guild.incense, awardIds: today(player).boxes, logTraces: guild.logs.filter(({ logType }) => logType === Log_Incense) };
};
const benefitState = (player: Player) => ({
  logTraces: own(player).logs.filter(({ logType }) => logType === Log_Benefit),
  dailyAward: today(player).benefit,
});

export const handlers: Handlers = {
  GuildIncenseInfoReq: (_request, player) => incenseState(player),
  GuildIncenseReq: ({ type }, player) => {
    const guild = own(player);
    // The cost is a single pair of attribute and amount, and a type without one is refused before
    // anything is charged.
    const [attrType, amount] = column<readonly [number, number]>('guild_incense', type, 'cost') ?? refuse('unmet');
    changeAmount(player, attrType, -amount);
    const incense = number('guild_incense', type, 'incense');
    guild.incense += incense;
    log(guild, Log_Incense, player.role.roleName, column('guild_incense', type, 'name'), String(incense));
    // Only the count of the first reward pair is used; it becomes the contribution.
    contribute(player, column<Pairs>('guild_incense', type, 'reward')[0]![1]);
    guildTask(player, Task_Incense);
    return incenseState(player);
  },
  CommonRewardGetReq: ({ awardId }, player) => {
    const { boxes } = today(player);
    // The guild's common incense opens a box, but each player claims it separately and once per
    // renewal of today.
    if (boxes.includes(awardId) || own(player).incense < number('guild_incense_box', awardId, 'incense')) refuse('unmet');
    boxes.push(awardId);
    gain(player, column<Pairs>('guild_incense_box', awardId, 'reward'));
  },
  GuildActiveUpgradeReq: (_request, player) => {
    const guild = own(player);
    const exp = number('guild_active_lv', guild.activeLv, 'exp');
    if (!exp || guild.activeExp < exp) refuse('unmet');
    // Exp beyond the price carries over: 130 against a price of 100 leaves 30.
    guild.activeExp -= exp;
    guild.activeLv++;
    // Read after the level has risen, so the reward is that of the level just reached. A level
    // without one gives nothing.
    gain(player, column<Pairs>('guild_active_lv', guild.activeLv, 'display_reward') ?? []);
    tellProgress(player);
  },
  GuildActiveAwardReq: ({ awardId }, player) => {
    const { awards, dailyExp } = today(player);
    // Measured by the player's own exp of the day, not by the guild's.
    if (awards.includes(awardId) || dailyExp < number('guild_active_award', awardId, 'activity')) refuse('unmet');
    awards.push(awardId);
    gain(player, column<Pairs>('guild_active_award', awardId, 'display_reward'));
  },
  GuildDonateReq: ({ id, isAll }, player) => {
    const guild = own(player);
    // With isAll, every item in the table is listed with the number held, which may be 0;
    // otherwise one piece of the named item is given.
    const given = isAll ? rowIds('guild_donate').map((itemId) => [itemId, countOf(player, itemId)] as const) : [[id, 1] as const];
    // Three pieces worth 10 and none of a kind worth 50 make 30. A total of 0 is refused, so an
    // empty donation neither takes items nor counts as practice.
    const fund = given.reduce((sum, [itemId, count]) => sum + count * number('guild_donate', itemId, 'money'), 0);
    if (!fund) refuse('unmet');
    for (const [itemId, count] of given) if (count) take(player, itemId, count);
    guild.fund += fund;
    contribute(player, fund);
    practise(player, 'donate');
    tellAll(player, guild);
    return { fund };
  },
  GuildConvertListReq: ({ isCost }, player) => {
    const mine = today(player);
    if (isCost) {
      if (mine.round >= REFRESH.count) refuse('unmet');
      changeAmount(player, AttrType_Gold, -REFRESH.cost);
    }
    // The round rises before the pick, so the new goods differ in their starting row. This test
    // has to read until before the next line moves it.
    if (isCost || seconds() >= mine.until) mine.goods = pickGoods(++mine.round);
    // Only expiry restarts the clock; goods bought early keep the old end time.
    if (seconds() >= mine.until) mine.until = seconds() + GOODS_LAST;
    return convertState(player);
  },
  GuildConvertReq: ({ index }, player) => {
    const goods = today(player).goods[index];
    if (!goods || goods.isBuy) refuse('unmet');
    const cost = column<Pairs>('guild_convert', goods.id, 'cost');
    // All parts of the price are checked before the first is charged, so a shortage in one can't
    // leave the others paid.
    if (cost.some(([attrType, amount]) => amountOf(player, attrType) < amount)) refuse('unmet');
    for (const [attrType, amount] of cost) changeAmount(player, attrType, -amount);
    goods.isBuy = true;
    gain(player, [[number('guild_convert', goods.id, 'item_id'), 1]]);
    return convertState(player);
  },
  GuildDailyAwardInfoReq: (_request, player) => benefitState(player),
  GuildDailyAwardGetReq: (_request, player) => {
    const guild = own(player);
    const mine = today(player);
    if (mine.benefit) refuse('unmet');
    mine.benefit = true;
    // The factor runs from 1 to 3 and follows the length of the log: seven entries give 1 + 1 = 2.
    // It is taken before this claim is logged, so the new entry can't alter it.
    const crit = 1 + (guild.logs.length % 3);
    const reward = column<Pairs>('guild_daily_reward', guild.lv, 'reward') ?? [];
    gain(
      player,
      reward.map(([itemId, count]) => [itemId, count * crit] as const),
    );
    log(guild, Log_Benefit, player.role.roleName, String(crit));
    return { ...benefitState(player), crit };
  },
};
