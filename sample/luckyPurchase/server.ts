/*
 * Sells purchases in batches during an activity, and rewards their number and the day's recharges.
 * A purchase takes gold, raises the counts and draws random prizes; both kinds of reward go
 * through claim, which compares an amount with the table and notes the id. The state belongs to
 * the activity's run, but dawned empties the list of recharge rewards within it. tell reports the
 * state at entry, after a payment, a purchase or a claim.
 */
import { Activity_KaifuLuckyPurchaseNew } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { gain, give } from '../common/server';
import { rechargedToday } from '../../sandbox/ledger';
import { changeAmount } from '../role/server/role';
import { type Handlers, type OwnClaims, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';
import { strangers } from '../world/server';
import { perRun } from '../activity/server/calendar';

/**
 * The names must stand in the order of the parts: BUYS, the third, becomes
 * lucky_purchase_new_feedback.
 */
const [BATCHES, PRIZES, BUYS, RECHARGES] = ['buy', 'prize', 'feedback', 'privilege'].map((part) => `lucky_purchase_new_${part}`) as [
  string,
  string,
  string,
  string,
];
export const runs = { opening: [Activity_KaifuLuckyPurchaseNew] };

const kept = perRun([Activity_KaifuLuckyPurchaseNew], () => ({ score: 0, buyTimes: 0, forBuying: [] as number[], forRecharging: [] as number[] }));
function tell(player: Player): void {
  const { score, buyTimes, forBuying, forRecharging } = kept(player);
  player.push('WonderfulLuckyBuyNty', { score, buyTimes });
  player.push('WonderfulLuckyFeedbackNty', { buyTimes, ids: forBuying });
  player.push('WonderfulLuckyPrivilegeNty', { rmb: rechargedToday(player), ids: forRecharging });
}
/** Rewards for today's recharges come again. */
export const dawned = (player: Player): void => void Object.assign(kept(player), { forRecharging: [] });
/**
 * The handler is looked up when a claim is run, since handlers is defined further down. A claim
 * made this way meets the same refusals as a request.
 */
export const dailyClaims = (player: Player): (() => void)[] =>
  rowIds(RECHARGES).map((id) => () => handlers.WonderfulLuckyBuyPrivilegeReq!({ id }, player));
export const ownClaims: OwnClaims = {
  [Activity_KaifuLuckyPurchaseNew]: { table: BUYS, claim: (player, id) => handlers.WonderfulLuckyBuyFeedbackReq!({ id }, player) },
};
export const entered = tell;
export const paid = tell;

/**
 * The list in taken is the player's own and is changed in place. The id goes in before tell, so
 * that the message already shows the reward as taken.
 */
function claim(player: Player, table: string, id: number, have: number, taken: number[]): void {
  // Having exactly the count is enough.
  if (taken.includes(id) || have < number(table, id, 'count')) refuse('unmet');
  taken.push(id);
  tell(player);
  gain(player, column(table, id, 'reward'));
}
export const handlers: Handlers = {
  WonderfulLuckyBuyReq: ({ buyId }, player) => {
    const own = kept(player);
    const price = number(BATCHES, buyId, 'gold');
    if (!price) refuse('unmet');
    changeAmount(player, AttrType_Gold, -price);
    // The row id of a batch is also its size: a buyId of 10 adds 10 purchases and draws 10 prizes.
    own.buyTimes += buyId;
    own.score += number(BATCHES, buyId, 'score');
    // Big prizes are left out of the draw. The other rows have equal chances, and one row can come
    // up several times in a batch.
    const rows = rowIds(PRIZES).filter((row) => !number(PRIZES, row, 'is_big'));
    const prizes = Array.from({ length: buyId }, (): [number, number] => {
      const row = rows[Math.floor(Math.random() * rows.length)]!;
      return [number(PRIZES, row, 'item_id'), number(PRIZES, row, 'item_count')];
    });
    give(player, prizes);
    tell(player);
    return { itemList: prizes.map(([itemId, count]) => ({ itemId, count, quality: number('item', itemId, 'quality') })) };
  },
  WonderfulLuckyBuyLinkReq: (_request, player) => {
    const others = strangers
      .slice(0, 3)
      .map(({ name }, i) => ({ roleName: name, personalTotalBuyCount: 60 - 10 * i, personTotalIntergral: 70 - 10 * i }));
    const { buyTimes, score } = kept(player);
    // The player's line is missing until the first purchase.
    const own = buyTimes ? [{ roleName: player.role.roleName, personalTotalBuyCount: buyTimes, personTotalIntergral: score }] : [];
    return { logs: [...others, ...own], LuckBuyBigAwardLog: { name: strangers[0]!.name, itemDict: { ck: number(PRIZES, 1, 'item_id'), cv: 1 } } };
  },
  WonderfulLuckyBuyFeedbackReq: ({ id }, player) => claim(player, BUYS, id, kept(player).buyTimes, kept(player).forBuying),
  WonderfulLuckyBuyPrivilegeReq: ({ id }, player) => claim(player, RECHARGES, id, rechargedToday(player), kept(player).forRecharging),
};
