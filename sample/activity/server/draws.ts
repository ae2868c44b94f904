/*
 * Answers draws: a request is paid for, its prizes are picked, given or kept, logged and sent
 * back. An activity's rules can replace the payment, the choice of prizes and the giving; where
 * they don't, tickets or gold pay and the rows of the rules' table are drawn from. The log is kept
 * for each role and activity, newest first, and the info request reads it.
 */
import { AttrType_Gold, AttrType_GoldBind } from '../../../src/ids/attrTypes';
import { DrawCost_Chance, DrawCost_GoldBind } from '../../../src/ids/drawCosts';
import type { Messages } from '../../../src/ids/messages';
import { countOf, give, take } from '../../common/server';
import { changeAmount } from '../../role/server/role';
import { type DrawRules, drawRulesOf, type Handlers, refuse } from '../../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../../sandbox/server/tables';
import { planOf } from './calendar';

const LOG_LENGTH = 20;
/** The log of precious prizes is asked for by the activity's number times this. The next value is the quality from which prizes count as precious. */
const RARE_LOG = 100;
const PRECIOUS = 4;
const logs = perRole(() => new Map<number, Fields<Messages['TreasureLogEntry']>[]>());

/**
 * Stops at the first way that applies: a free chance, the rules' own way, tickets, then gold.
 * Tickets and gold are not mixed within one payment.
 */
function pay(player: Player, rules: DrawRules, costType: number, count: number): void {
  if (rules.free && costType === DrawCost_Chance) return rules.free(player);
  if (rules.take) return rules.take(player, count);
  const bound = costType === DrawCost_GoldBind;
  const ticket = globals[(bound ? rules.boundTicket : rules.ticket) ?? ''];
  // Tickets must cover the whole count: with 9 of them, 10 draws cost gold. Without ticketDraws
  // there is no upper limit.
  if (ticket && count <= (rules.ticketDraws ?? Infinity) && countOf(player, ticket) >= count) return take(player, ticket, count);
  const price = (bound ? rules.goldBind : rules.gold)?.(count, player);
  // A missing price and a price of 0 are both refused, so nothing is drawn for free by this way.
  if (!price) refuse('unmet');
  changeAmount(player, bound ? AttrType_GoldBind : AttrType_Gold, -price);
}
/** The log of an activity's precious prizes. */
const rareOf = (player: Player, activityId: number): Fields<Messages['TreasureLogEntry']>[] =>
  (logs(player).get(activityId) ?? []).filter(({ itemId = 0 }) => number('item', itemId, 'quality') >= PRECIOUS);
/** The prizes of a draw, each as likely as the next. */
function prizesOf(player: Player, activityId: number, table: string, count: number): [itemId: number, count: number][] {
  const plan = planOf(player, activityId);
  // Rows with plan 0 are in every draw. Without a current plan, those of plan 1 are used.
  const rows = rowIds(table).filter((row) => [0, plan || 1].includes(number(table, row, 'plan') || number(table, row, 'plan_id')));
  return Array.from({ length: count }, () => {
    // Chances are equal by row, so a prize that stands in two rows comes twice as often.
    const row = rows[Math.floor(Math.random() * rows.length)]!;
    return [number(table, row, 'item_id'), number(table, row, 'item_count')];
  });
}

export const handlers: Handlers = {
  TreasureAwardReq: ({ activityId, param1, param2 }, player) => {
    const rules = drawRulesOf(activityId) ?? refuse('unmet');
    // Comes first, because a refusal must end the request before prizes are picked or logged. Here
    // param1 is the cost type and param2 the number of draws.
    pay(player, rules, param1, param2);
    // The rules take the count before the cost type, the other way round than pay.
    const prizes = rules.prizes?.(player, param2, param1) ?? prizesOf(player, activityId, rules.table, param2);
    if (rules.keep) rules.keep(player, prizes);
    else give(player, prizes); // the panel lists them when its wheel stands
    const log = prizes.map(([itemId, won]) => ({ name: player.role.roleName, itemId, itemName: column<string>('item', itemId, 'name'), count: won }));
    // A draw of 10 on a log of 15 makes 25 entries, and the oldest 5 drop out.
    logs(player).set(activityId, [...log, ...(logs(player).get(activityId) ?? [])].slice(0, LOG_LENGTH));
    rules.drawn?.(player, param2);
    return {
      activityId,
      param1,
      param2,
      itemList: prizes.map(([itemId, won]) => ({ itemId, count: won, quality: number('item', itemId, 'quality') })),
    };
  },
  // An id without a log of its own is divided by 100: 200100 asks for the precious entries of
  // 2001.
  ActivityTreasureInfoReq: ({ activityId }, player) => ({ record: logs(player).get(activityId) ?? rareOf(player, activityId / RARE_LOG) }),
};
