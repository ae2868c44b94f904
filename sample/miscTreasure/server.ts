/*
 * Plays the server for two kinds of draw: newcomer prizes that come in a fixed order, and a dial
 * that pays out at random. Two records per role hold the state; a request checks first, then
 * changes its record and pushes all of it to the client. Buying a gift adds to lotteryTimes, and
 * the take step of the dial spends them.
 */
import { Activity_BgChouJiangGift, Activity_KaifuChouJiangGift, Activity_KaifuQueenCome } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { runs as isRunning } from '../activity/server/calendar';
import { gain, give } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type DrawRules, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, number, rowIds } from '../../sandbox/server/tables';

const PRIZES = 'newcomer_lottry';
const GIFTS = 'lottery_gift';
const DIAL = 'lottery_gift_treasure';
/** Seconds online with which a role begins, so that it can draw at once. */
const HEAD_START = 1000;

export const runs = { opening: [Activity_KaifuChouJiangGift, Activity_KaifuQueenCome], festival: [Activity_BgChouJiangGift] };

const newcomer = perRole(() => ({ clientStarTime: seconds(), onlineTime: HEAD_START, totalCount: 0, gotIds: [] as number[] }));
/**
 * One draw is there from the start, before any gift is bought.
 */
const gifts = perRole(() => ({ gifts: [] as number[], lotteryTimes: 1 }));
const tellNewcomer = (player: Player): void => player.push('NewcomerLottryNty', newcomer(player));
const tellGifts = (player: Player): void => player.push('LotteryGiftNty', gifts(player));
export function entered(player: Player): void {
  tellNewcomer(player);
  tellGifts(player);
}

const dial: DrawRules = {
  table: DIAL,
  take: (player, count) => {
    // Checked before the subtraction, so lotteryTimes cannot fall below 0; this relies on refuse
    // not returning.
    if (gifts(player).lotteryTimes < count) refuse('tries');
    gifts(player).lotteryTimes -= count;
  },
  // Picks a row number from 1 to the number of rows, so the ids of this table must run from 1
  // without gaps: with 8 rows, 0.99 gives 7 + 1 = 8. Draws are independent and can repeat a prize.
  prizes: (_player, count) => Array.from({ length: count }, () => [number(DIAL, 1 + Math.floor(Math.random() * rowIds(DIAL).length), 'item_id'), 1]),
  drawn: tellGifts,
};
export const draws = { [Activity_KaifuChouJiangGift]: dial, [Activity_BgChouJiangGift]: dial };

export const handlers: Handlers = {
  NewcomerLottryReq: (_request, player) => {
    const own = newcomer(player);
    // The prize belongs to the draw about to be made: after 2 draws the row with must_count 3 is
    // sought. When no row fits, the request is refused before anything changes.
    const position = rowIds(PRIZES).find((id) => number(PRIZES, id, 'must_count') === own.totalCount + 1) ?? refuse('unmet');
    own.totalCount++;
    own.gotIds.push(position);
    tellNewcomer(player);
    give(player, [[number(PRIZES, position, 'item_id'), number(PRIZES, position, 'item_count')]]);
  },
  BuyLotteryGiftReq: ({ giftId }, player) => {
    const own = gifts(player);
    const isOpen = [Activity_KaifuChouJiangGift, Activity_BgChouJiangGift].some((id) => isRunning(player, id));
    // A gift is sold once per role, and a price of 0 counts as not for sale.
    if (!isOpen || own.gifts.includes(giftId) || !number(GIFTS, giftId, 'price')) refuse('unmet');
    // Charged before the gift is recorded, so if this call throws, no draws are added.
    changeAmount(player, AttrType_Gold, -number(GIFTS, giftId, 'price'));
    own.gifts.push(giftId);
    own.lotteryTimes += number(GIFTS, giftId, 'count');
    tellGifts(player);
    gain(player, column(GIFTS, giftId, 'reward'));
  },
};
