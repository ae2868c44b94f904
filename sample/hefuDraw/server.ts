/*
 * Sets the rules for two kinds of draws: those earned by spending gold, and those from a pot, paid
 * for in tickets or money. Each kind is one rules object that several activities share, with its
 * counters held in a record from perRun. A pot draw is charged in take, its prizes go into the
 * pot's own bag in keep, and drawnFromPot moves the counters and tells the client. The bag reaches
 * the role only through a claim, and the goals are claimed once each through takeOnce.
 */
import { spentIn } from '../../sandbox/ledger';
import * as Activity from '../../src/ids/activities';
import { perRun } from '../activity/server/calendar';
import { countOf, gain, take } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type DrawRules, type Handlers, type OwnClaims, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

type Prizes = [itemId: number, count: number][];

/** Draws for gold that the role has spent. */
const DRAWS = 'hefu_consume_treasure_count';
const CONSUME = [Activity.Activity_HefuConsumeTreasure, Activity.Activity_WonderfulHefuConsumeTreasure];
const drawn = perRun(CONSUME, () => ({ count: 0 }));
/**
 * The draws still left: the gold spent over the gold for one draw, rounded down, capped at
 * max_count, less the draws already made. At 500 gold a draw and a cap of 10, 6200 gold spent
 * gives 12, capped to 10, and 4 made leave 6.
 */
const earned = (player: Player): number =>
  Math.min(Math.floor(spentIn(player, ...CONSUME) / number(DRAWS, 1, 'gold')), number(DRAWS, 1, 'max_count')) - drawn(player).count;
const tellEarned = (player: Player): void => player.push('HefuConsumeTreasumeNty', { count: earned(player), gold: spentIn(player, ...CONSUME) });
const consume: DrawRules = {
  table: 'hefu_consume_treasure',
  take: (player, count) => {
    // The lines after a refusal count on refuse not returning; here it keeps the count from
    // passing what was earned.
    if (earned(player) < count) refuse('tries');
    drawn(player).count += count;
  },
  drawn: tellEarned,
};

const SHOWN = 'hefu_lianyao_display';
const SUPREME = 1;
const TICKET = number('hefu_lianyao', 1, 'item_id');
/** The refining value that a draw brings. */
const VALUE = 2;
const POTS = [Activity.Activity_HefuLianyao, Activity.Activity_WonderfulHefuLianyao, Activity.Activity_FestivalHefuLianyao];
/**
 * The function builds new arrays and a new Map on each call, so two records never share them.
 */
const pot = perRun(POTS, () => ({
  count: 0,
  schedule: 0,
  resetCnt: 2,
  goalReward: [] as number[],
  bigReward: [] as number[],
  bag: new Map<number, number>(),
  /** The luck that all players have filled together. */
  lucky: 460,
  winner: { roleId: 0, name: '' },
}));
/** Draws of a role from the pot. */
export const potDraws = (player: Player): number => pot(player).count;
function tellPot(player: Player): void {
  // The luck and the winner go into the second message, and the bag is turned from a Map into
  // pairs. Whatever else the record holds goes into the first message as it stands, so a field
  // added to the record is sent to the client too.
  const { bag, lucky, winner, ...own } = pot(player);
  player.push('LianYaoHuPersonalNty', { ...own, bag: [...bag].map(([ck, cv]) => ({ ck, cv })) });
  player.push('LianYaoHuLotteryNty', { count: lucky, ...winner });
}
function keep(player: Player, prizes: Prizes): void {
  const { bag } = pot(player);
  // Counts of the same item add up: 3 in the bag and 2 drawn make 5.
  for (const [itemId, count] of prizes) bag.set(itemId, (bag.get(itemId) ?? 0) + count);
}
/** Adds to the luck of all. Whoever fills it wins a supreme prize, and it starts anew. */
function drawnFromPot(player: Player, draws: number): void {
  const own = pot(player);
  own.count += draws;
  own.schedule += draws * VALUE;
  own.lucky += draws;
  const full = number('hefu_lianyao', 1, 'max_lucky');
  if (own.lucky >= full) {
    // The surplus carries over: with a limit of 500, 495 and 10 draws make 505 and leave 5. The
    // limit is taken off once in a call, so one call brings one supreme prize at most.
    own.lucky -= full;
    own.winner = { roleId: player.role.roleId, name: player.role.roleName };
    const supreme = rowIds(SHOWN).filter((row) => number(SHOWN, row, 'type') === SUPREME);
    // Math.random stays below 1, so the index stays inside the list. The table must have at least
    // one supreme row, or won is undefined.
    const won = supreme[Math.floor(Math.random() * supreme.length)]!;
    keep(player, [[number(SHOWN, won, 'item_id'), number(SHOWN, won, 'item_count')]]);
  }
  // Told last, so that the message already holds a supreme prize put into the bag above.
  tellPot(player);
}
const lianyao: DrawRules = {
  table: 'hefu_lianyao_prize',
  take: (player, count) => {
    // The cost rows are keyed by the number of draws, so a number without a cost is refused before
    // anything is paid.
    const [money, price] = column<[number, number] | undefined>('hefu_lianyao_cost', count, 'cost') ?? refuse('unmet');
    // Tickets pay only if they cover all the draws; the two ways are never mixed. With 4 tickets,
    // 10 draws are paid wholly in money.
    if (countOf(player, TICKET) >= count) take(player, TICKET, count);
    else changeAmount(player, money, -price);
    // The row's coin is given whichever way the draws were paid for.
    gain(player, [[3, number('hefu_lianyao_cost', count, 'coin')]]);
  },
  keep,
  drawn: drawnFromPot,
};

export const runs = { festival: [Activity.Activity_FestivalHefuLianyao] };
export const draws: Record<number, DrawRules> = {
  [Activity.Activity_HefuTreasure]: {
    table: 'hefu_xunbao',
    // A count of 1 picks the first price, and every other count picks the second.
    gold: (count) => globals[count === 1 ? 'hefu_xunbao_one_gold_cost' : 'hefu_xunbao_ten_gold_cost'],
  },
  [Activity.Activity_HefuConsumeTreasure]: consume,
  [Activity.Activity_WonderfulHefuConsumeTreasure]: consume,
  [Activity.Activity_HefuLianyao]: lianyao,
  [Activity.Activity_WonderfulHefuLianyao]: lianyao,
  [Activity.Activity_FestivalHefuLianyao]: lianyao,
};

/** The kinds of rewards of the pot: for its value, for what lies in the bag, and for the number of draws. */
const GOAL = 1;
const BAG = 2;
const FINAL = 3;
/**
 * Fixes the type and leaves the row open, so that a claim from a list runs through the same
 * handler as the client's request. The handlers are declared further down, which works because
 * they are looked up only when a claim is made.
 */
const claimKind =
  (type: number): ((player: Player, cfgId: number) => void) =>
  (player, cfgId) =>
    void handlers.LianYaoHuLotteryGetReq!({ type, cfgId }, player);
const rest: OwnClaims[number] = [
  { table: 'hefu_lianyao_target', claim: claimKind(GOAL) },
  { table: 'hefu_lianyao_final', claim: claimKind(FINAL) },
  { table: 'hefu_lianyao', claim: claimKind(BAG) },
];
export const ownClaims: OwnClaims = Object.fromEntries(POTS.map((activityId) => [activityId, rest]));
function takeOnce(player: Player, taken: number[], table: string, id: number, have: number): void {
  // Written as a negated comparison so that an undefined need is refused as well: comparing with
  // undefined gives false.
  if (taken.includes(id) || !(have >= column<number>(table, id, 'need'))) refuse('unmet');
  // The array belongs to the pot's record, so this push is what makes a second claim of the same
  // id fail.
  taken.push(id);
  gain(player, column<Prizes>(table, id, 'reward'));
}
export const handlers: Handlers = {
  LianYaoHuLotteryResetReq: (_request, player) => {
    const own = pot(player);
    if (own.resetCnt <= 0 || own.schedule <= 0) refuse('tries');
    // Only the value starts again, and its goals with it, so they can be claimed once more. The
    // number of draws, the final rewards, the bag and the luck stay as they are.
    Object.assign(own, { resetCnt: own.resetCnt - 1, schedule: 0, goalReward: [] });
    tellPot(player);
  },
  LianYaoHuLotteryGetReq: ({ type, cfgId }, player) => {
    const own = pot(player);
    // The value's goals are measured by the schedule, which a reset clears, and the final ones by
    // the count of draws, which a reset leaves alone.
    if (type === GOAL) takeOnce(player, own.goalReward, 'hefu_lianyao_target', cfgId, own.schedule);
    if (type === FINAL) takeOnce(player, own.bigReward, 'hefu_lianyao_final', cfgId, own.count);
    if (type === BAG) {
      // The entries are copied into an array of item and count before the bag is cleared.
      gain(player, [...own.bag]);
      own.bag.clear();
    }
    tellPot(player);
  },
};
export const spent = tellEarned;
export const entered = (player: Player): void => {
  tellEarned(player);
  tellPot(player);
};
