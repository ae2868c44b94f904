/*
 * Runs a lottery that two activities offer, one at the opening and one as a festival. A draw uses
 * free turns or gold, picks prizes, feeds the pot and the log, pushes the new state and replies
 * with what was won. The number of draws made also unlocks gifts, which can be claimed by request
 * or through ownClaims; both ways end in the same handler.
 */
import { Activity_BgQuanminLuck, Activity_KaifuQuanminLuck } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import type { Messages } from '../../src/ids/messages';
import { perRun, runs as isRunning } from '../activity/server/calendar';
import { gain, give } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type Handlers, type OwnClaims, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

const SHOWN = 'quanmin_show_reward';
const COUNTS = 'quanmin_times_reward';
const PRICES = 'quanmin_reward';
const MANY = 10;
const LOG_LENGTH = 20;
/** Gold that each draw puts into the pot. */
const SHARE = 10;

export const runs = { opening: [Activity_KaifuQuanminLuck], festival: [Activity_BgQuanminLuck] };

const luck = perRun([Activity_KaifuQuanminLuck, Activity_BgQuanminLuck], () => ({
  info: { gifts: [] as number[], lotteryTimes: 0, freeTimes: 2 },
  jackpot: 68_000,
  logs: [
    { name: '苏沐雪', item: 3002, count: 1, special: false },
    { name: '林清河', item: 1, count: 13_600, special: true },
  ] as Messages['ViewQuanminLotteryLogRes']['logs'],
}));
export function entered(player: Player): void {
  const { info, jackpot } = luck(player);
  player.push('QuanminLotteryUserInfoNty', { info });
  player.push('QuanminLotteryInfoNty', { jackpot });
}

const giftsOf = (actId: number): OwnClaims[number] => ({
  table: COUNTS,
  // handlers is defined further down, so it may be read only when a claim is made and not while
  // this object is built. Going through the handler keeps its checks for these claims too.
  claim: (player, giftId) => handlers.RecQuanminLotteryFreeTimesReq!({ actId, giftId, isFreeGift: false }, player),
});
export const ownClaims: OwnClaims = Object.fromEntries([Activity_KaifuQuanminLuck, Activity_BgQuanminLuck].map((id) => [id, giftsOf(id)]));
export const handlers: Handlers = {
  QuanminLotteryReq: ({ actId, times }, player) => {
    if (!isRunning(player, actId)) refuse('closed');
    const own = luck(player);
    // Free turns pay for a whole request or not at all: with 2 left, a request for ten costs gold
    // and leaves both.
    if (own.info.freeTimes >= times) own.info.freeTimes -= times;
    else changeAmount(player, AttrType_Gold, -number(PRICES, 1, times === MANY ? 'ten_draw_gold' : 'one_draw_gold'));
    const rows = rowIds(SHOWN);
    // Each prize is picked on its own with equal chances for the rows, so the same one can come
    // twice.
    const prizes = Array.from({ length: times }, () => column<[number, number]>(SHOWN, rows[Math.floor(Math.random() * rows.length)]!, 'item'));
    own.info.lotteryTimes += times;
    // Free draws feed the pot as well; ten draws raise 68,000 to 68,100.
    own.jackpot += times * SHARE;
    // The newest entries stand first, and the oldest drop out beyond LOG_LENGTH.
    own.logs = [...prizes.map(([item, count]) => ({ name: player.role.roleName, item, count, special: false })), ...own.logs].slice(0, LOG_LENGTH);
    entered(player);
    return { gainTips: give(player, prizes) };
  },
  ViewQuanminLotteryLogReq: (_request, player) => ({ logs: luck(player).logs }),
  RecQuanminLotteryFreeTimesReq: ({ giftId }, player) => {
    const { info } = luck(player);
    // A gift without a number of draws in its row counts as Infinity and is refused, where 0 would
    // let everybody have it.
    if (info.gifts.includes(giftId) || info.lotteryTimes < (number(COUNTS, giftId, 'times') || Infinity)) refuse('unmet');
    info.gifts.push(giftId);
    entered(player);
    gain(player, column(COUNTS, giftId, 'reward'));
  },
};
