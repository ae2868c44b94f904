/*
 * Holds the state of four cards for each role and answers the claims for their daily gold and
 * activation gifts. A payment arrives through paid, which lengthens the card and adds a gift; draw
 * and MOLCardRewardReq then hand out what is due. Changes to one card go through change, which
 * merges them and sends that card's own notice, so the client hears of each step. The daily mark
 * is cleared by dawned.
 */
import { DAY } from '../../src/common/timeUnits';
import { Activity_FuliMillionGold } from '../../src/ids/activities';
import { runs as isRunning } from '../activity/server/calendar';
import { reach } from '../activity/server/goals';
import { loginDays } from '../../sandbox/ledger';
import { taken } from '../activity/server/claims';
import { gain } from '../common/server';
import { NOT_NOW } from '../fuli/server';
import { stonePlan } from '../recharge/server';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, number } from '../../sandbox/server/tables';

const MONTH_CARD = 1002;
const WEEK_CARD = 1003;
const LIFE_LONG_CARD = 1004;
const CLIENT_CARD = 1125;
/** Days that a purchase adds. */
const lasts: Record<number, number> = { [MONTH_CARD]: 30, [WEEK_CARD]: 7, [CLIENT_CARD]: 7 };
/** The gold of each day, for the cards that no table tells. */
const WEEK_GOLD = 60;
/** The activation gifts. While stones come with each recharge, all cards bring those of the last row. */
const GIFTS = 'welfare_card_active_gift';
type Prizes = [itemId: number, count: number][];
/**
 * Rows of the gift table: the first gift of a card, those of later purchases, and that of the
 * life-long card.
 */
const FIRST_GIFT = 1;
const NEXT_GIFT = 2;
const LIFE_LONG_GIFT = 3;

interface Card {
  expirationTime: number;
  isCurDayGoldRcd: boolean;
  buyCount: number;
  /** Activation gifts that can be taken. */
  gifts: number;
}
const cards = perRole(() => new Map<number, Card>());
/**
 * Creates and stores an empty card when there is none, so callers can change what they get and the
 * change lasts.
 */
function cardOf(player: Player, id: number): Card {
  const card = cards(player).get(id) ?? { expirationTime: 0, isCurDayGoldRcd: false, buyCount: 0, gifts: 0 };
  cards(player).set(id, card);
  return card;
}

/**
 * One notice for each kind of card, since the messages differ in their fields. A card must have an
 * entry here for paid to accept it.
 */
const tell: Record<number, (player: Player, card: Card) => void> = {
  [MONTH_CARD]: (player, { gifts, ...card }) => player.push('WelfareMonthCardNty', { ...card, leavActiReward: gifts }),
  [WEEK_CARD]: (player, { expirationTime, isCurDayGoldRcd }) => player.push('WelfareWeekCardNty', { expirationTime, isCurDayGoldRcd }),
  [CLIENT_CARD]: (player, { expirationTime, isCurDayGoldRcd }) => player.push('WelfareWeiduanWeekCardNty', { expirationTime, isCurDayGoldRcd }),
  // ActiveGift turns true when the card has been bought and no gift is left to take.
  [LIFE_LONG_CARD]: (player, { buyCount, gifts, isCurDayGoldRcd }) =>
    player.push('WelfareLifeLongCardNty', { bought: buyCount > 0, received: isCurDayGoldRcd, ActiveGift: buyCount > 0 && !gifts }),
};
/**
 * Integer keys come out in ascending order, so the cards are told from 1002 up to 1125.
 */
const ids = Object.keys(tell).map(Number);
/**
 * Passing an empty object changes nothing and just sends the card's present state, which is how
 * entered uses it.
 */
const change = (player: Player, id: number, by: Partial<Card>): void => tell[id]!(player, Object.assign(cardOf(player, id), by));

/** The player has a month card; while it lasts, absences earn for some hours more. */
export const hasMoonCard = (player: Player): boolean => cardOf(player, MONTH_CARD).expirationTime > seconds();

export const hasClientCard = (player: Player): boolean => cardOf(player, CLIENT_CARD).expirationTime > seconds();

/** The gold of the cards that the role holds. */
export const dailyClaims = (player: Player): (() => void)[] =>
  (
    [
      handlers.WelfareMonthCardRcvGoldReq,
      handlers.WelfareLifeLongCardGoldReq,
      handlers.WelfareWeekCardRcvGoldReq,
      handlers.WelfareWeiDuanWeekCardRcvGoldReq,
    ] as const
  ).map((claim) => () => void claim!({}, player));
/**
 * Clears the marks without sending a notice.
 */
export const dawned = (player: Player): void => {
  for (const card of cards(player).values()) card.isCurDayGoldRcd = false;
};
export const entered = (player: Player): void => {
  // Has to come before the loop: change reaches cardOf, which stores a card for each id and so
  // fills the map.
  if (!cards(player).size) player.push('FirstLoginNty');
  for (const id of ids) change(player, id, {});
  if (isRunning(player, Activity_FuliMillionGold)) tellMillionGold(player);
};
function tellMillionGold(player: Player): void {
  player.push('BaiwanyuanbaoNty', { loginDay: loginDays(player), gifts: taken(player, Activity_FuliMillionGold) });
}
export function paid(player: Player, id: number): void {
  // Payments for products other than these cards end here.
  if (!ids.includes(id)) return;
  const { expirationTime, buyCount, gifts } = cardOf(player, id);
  // A renewal counts from the later of now and the old end: a month card with 5 days left then has
  // 35, and one that ran out has 30. The life-long card adds no days, which is why draw looks at
  // its buyCount instead.
  change(player, id, {
    expirationTime: Math.max(expirationTime, seconds()) + (lasts[id] ?? 0) * DAY,
    buyCount: buyCount + 1,
    gifts: gifts + 1,
  });
}

/** Draws the gold of a day, once. */
const draw =
  (id: number, gold: number) =>
  (_request: object, player: Player): void => {
    const { isCurDayGoldRcd, expirationTime, buyCount } = cardOf(player, id);
    // Cards with a length are held until they expire, the life-long one from its first purchase
    // on.
    const held = lasts[id] ? expirationTime > seconds() : buyCount > 0;
    if (!held || isCurDayGoldRcd) refuse(NOT_NOW);
    // The gold is given before the day is marked, so if gain throws, the claim stays open.
    gain(player, [[1, gold]]);
    change(player, id, { isCurDayGoldRcd: true });
  };

export const runs = { opening: [Activity_FuliMillionGold] };
export const rewards = {
  [Activity_FuliMillionGold]: reach('kaifu_baiwanyuanbao', 'days', (player) => loginDays(player), { lasts: true, tell: tellMillionGold }),
};
export const handlers: Handlers = {
  WelfareMonthCardRcvGoldReq: draw(MONTH_CARD, number('welfare_month_card', 1, 'goldEveryday')),
  WelfareLifeLongCardGoldReq: draw(LIFE_LONG_CARD, number('welfare_life_long_card', 1, 'goldEveryday')),
  WelfareWeekCardRcvGoldReq: draw(WEEK_CARD, WEEK_GOLD),
  WelfareWeiDuanWeekCardRcvGoldReq: draw(CLIENT_CARD, WEEK_GOLD),
  MOLCardRewardReq: ({ rechargeId }, player) => {
    const { gifts, buyCount } = cardOf(player, rechargeId);
    if (!gifts) refuse(NOT_NOW);
    // Equal counts mean that no gift has been taken yet. After two purchases, buyCount and gifts
    // are both 2 and the first gift is due; taking it leaves 1 against 2, so the following claim
    // brings the next gift.
    const gift = rechargeId === LIFE_LONG_CARD ? LIFE_LONG_GIFT : buyCount === gifts ? FIRST_GIFT : NEXT_GIFT;
    // A stone plan overrides the choice above: row 3 then serves for every card, from another
    // column.
    const prizes = stonePlan(player) ? column<Prizes>(GIFTS, LIFE_LONG_GIFT, 'mostone_reward') : column<Prizes>(GIFTS, gift, 'reward');
    gain(player, prizes);
    // The local gifts still holds the count from before the claim, so the notice and the answer
    // both subtract one.
    change(player, rechargeId, { gifts: gifts - 1 });
    return { rechargeId, leavCnt: gifts - 1 };
  },
};
