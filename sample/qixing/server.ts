/*
 * Runs the star draw for a player: draws are paid for until all seven stars are lit, boxes are
 * taken for the number lit, and a reset begins a new round. The handlers change the object that
 * game returns and then call tell, which pushes the state to the client. The total of draws
 * outlives rounds and days within that state, and through starsDrawn it feeds both the target
 * rewards and the ranking.
 */
import { Activity_KaifuQiXingLZ_1177, Activity_KaifuQiXingRank } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { runs as isRunning } from '../activity/server/calendar';
import { gain, take } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';
import { perRun } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { reach } from '../activity/server/goals';
import { RankType_QiXing } from '../../src/ids/rankTypes';
import { raceBy } from '../rank/server';

const BOXES = 'qixinglz_star_count_reward';
const LIBRARY = 'qixinglz_reward_lib';
const DRAWS = 'qixinglz_lottery_cost';
const RESETS = 'qixinglz_reset_cost';
const TARGETS = 'qixinglz_lottery_count_reward';
const RATES = 'qixinglz_star_rate';
const STARS = [1, 2, 3, 4, 5, 6, 7];
const Pay_Voucher = 1;

const GAME = Activity_KaifuQiXingLZ_1177;
export const runs = { opening: [Activity_KaifuQiXingLZ_1177, Activity_KaifuQiXingRank] };

/**
 * starList starts as the STARS array itself, so it must be replaced and not changed in place, or
 * the full set would shrink for everybody. boxes is pushed to, so it needs a new array here and at
 * a reset.
 */
const game = perRun([GAME], () => ({
  starList: STARS,
  todayExtractCount: 0,
  todayResetCount: 0,
  totalExtractCount: 0,
  getStarRate: 0,
  boxes: [] as number[],
}));
function tell(player: Player): void {
  const { boxes, ...own } = game(player);
  // A taken box 3 goes out as ck 3 with cv 1.
  player.push('QiXingLianZhuNty', { ...own, totalCntAward: taken(player, GAME), starCntAward: boxes.map((ck) => ({ ck, cv: 1 })) });
}
export const dawned = (player: Player): void => void Object.assign(game(player), { todayExtractCount: 0, todayResetCount: 0 });
export const entered = tell;
/**
 * This call runs while the module loads, and rank/server imports this module in turn. It works in
 * either load order because raceBy is a function declaration.
 */
export const races = { [Activity_KaifuQiXingRank]: raceBy(RankType_QiXing, 'qixinglz_rank_reward') };
/**
 * Repeated stars count too, and a reset leaves the total alone.
 */
export const starsDrawn = (player: Player): number => game(player).totalExtractCount;

/** The row for the ordinal of a draw or a reset. */
const tier = (table: string, name: string, ordinal: number): number | undefined =>
  rowIds(table).find((id) => {
    // Both ends belong to the range: [1, 3] serves the ordinals 1, 2 and 3.
    const [from, to] = column<[number, number]>(table, id, name);
    return from <= ordinal && ordinal <= to;
  });

export const handlers: Handlers = {
  KaifuactivityExtractStarReq: ({ isUse }, player) => {
    const own = game(player);
    // After four draws today this finds the price row of the fifth; without a row the draw is
    // refused.
    const row = tier(DRAWS, 'lottery_count', own.todayExtractCount + 1);
    if (!row || !own.starList.length || !isRunning(player, Activity_KaifuQiXingLZ_1177)) refuse('unmet');
    if (isUse === Pay_Voucher) take(player, globals.qixinglianzhu_voucher_item_id!, number(DRAWS, row, 'voucher_cost'));
    else changeAmount(player, AttrType_Gold, -number(DRAWS, row, 'cost'));
    const star = STARS[Math.floor(Math.random() * STARS.length)]!;
    // Looks up the star to be lit next: with four missing, 7 - 4 + 1 = 4.
    const next = rowIds(RATES).find((id) => number(RATES, id, 'star_count') === STARS.length - own.starList.length + 1);
    // This must come before the filter below, after which every star would look like a repeat. A
    // new star sets the rate back to 0.
    own.getStarRate = own.starList.includes(star) ? 0 : own.getStarRate + (next ? number(RATES, next, 'addition') : 0);
    own.starList = own.starList.filter((one) => one !== star);
    own.todayExtractCount++;
    own.totalExtractCount++;
    tell(player);
    return { starIdList: [star] };
  },
  QiXingStartGameReq: () => {},
  KaifuactivityResetReq: (_request, player) => {
    const own = game(player);
    const row = tier(RESETS, 'reset_count', own.todayResetCount + 1);
    if (row) changeAmount(player, AttrType_Gold, -number(RESETS, row, 'cost'));
    Object.assign(own, { starList: STARS, getStarRate: 0, boxes: [], todayResetCount: own.todayResetCount + 1 });
    tell(player);
  },
  KaifuactivityGetAwardReq: ({ starCnt }, player) => {
    const own = game(player);
    // With four stars missing, 7 - 4 = 3 are lit, so box 3 passes and box 4 is refused.
    if (own.boxes.includes(starCnt) || STARS.length - own.starList.length < starCnt) refuse('unmet');
    own.boxes.push(starCnt);
    tell(player);
    // The box row only names a row of the library, which holds the items.
    const box = rowIds(BOXES).find((id) => number(BOXES, id, 'star_count') === starCnt)!;
    gain(player, column(LIBRARY, number(BOXES, box, 'reward_lib'), 'reward'));
  },
};
export const rewards = { [GAME]: reach(TARGETS, 'cond', starsDrawn, { tell }) };
