/*
 * Counts the turns of the god equipment dial, turns them into draws of a lottery, and limits the
 * feedback draws by the total god equipment level. The turns and the rows already won share one
 * record for each run of the gift activity. countDial raises the turns; the rules in draws refuse
 * what is not earned, pick a prize and tell the client the new state.
 */
import {
  Activity_KaifuGodEquipDiscount_1111,
  Activity_KaifuGodEquipFeedBack,
  Activity_KaifuGodEquipLuxuryGift,
  Activity_KaifuGodEquipRank,
  Activity_KaifuGodEquipShop,
} from '../../src/ids/activities';
import { perRun } from '../activity/server/calendar';
import { godTotalLv } from '../godEquip/server';
import { type DrawRules, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { number, rowIds } from '../../sandbox/server/tables';
import { keepDraws, progressOf } from '../treasure/server';
import { RankType_GodEquip } from '../../src/ids/rankTypes';
import { raceBy } from '../rank/server';

export const runs = {
  opening: [
    Activity_KaifuGodEquipRank,
    Activity_KaifuGodEquipDiscount_1111,
    Activity_KaifuGodEquipLuxuryGift,
    Activity_KaifuGodEquipShop,
    Activity_KaifuGodEquipFeedBack,
  ],
};

export const races = { [Activity_KaifuGodEquipRank]: raceBy(RankType_GodEquip, 'shenzhuang_rank') };

const SLOTS = 'shenzhuang_lottery';
const STEPS = 'shenzhuang_lottery_times';
const lottery = perRun([Activity_KaifuGodEquipLuxuryGift], () => ({ turns: 0, won: [] as number[] }));
/**
 * Each step whose turn count is reached is worth one draw: with steps at 5, 10 and 20 turns, 12
 * turns earn 2.
 */
const earned = (player: Player): number => rowIds(STEPS).filter((step) => number(STEPS, step, 'count') <= lottery(player).turns).length;
function tell(player: Player): void {
  const { turns, won } = lottery(player);
  player.push('KaifuGodRankLotteryNty', { maxCnt: turns, laveCnt: earned(player) - won.length, getCfgId: won });
}
export const entered = tell;
/** The dial of the god equipment was turned. */
export function countDial(player: Player, count: number): void {
  lottery(player).turns += count;
  tell(player);
}

/** The prizes that are left, since each comes once, and what the step brings besides. */
function prizes(player: Player): [itemId: number, count: number][] {
  const { won } = lottery(player);
  const left = rowIds(SLOTS).filter((id) => !won.includes(id));
  // Every remaining row is equally likely: with 3 left, a random 0.5 gives index 1. At least one
  // row must be left, or there is no id to read.
  const id = left[Math.floor(Math.random() * left.length)]!;
  won.push(id);
  // Taken after the push, so the first win reads row 1. The extra reward thus follows the number
  // of wins, not the row drawn.
  const step = won.length;
  return [
    [number(SLOTS, id, 'item_id'), number(SLOTS, id, 'item_count')],
    [number(SLOTS, step, 'reward_base'), number(STEPS, step, 'god_fram')],
  ];
}
const FEEDBACK_STEPS = 'shenzhuang_feedback_times';
const usedFeedback = (player: Player): number => progressOf(player, Activity_KaifuGodEquipFeedBack).count;
function takeFeedback(player: Player, count: number): void {
  // The last row within reach applies, which is the highest as long as the rows rise by level.
  // Below the first level there is none, and the draw is refused.
  const step = rowIds(FEEDBACK_STEPS).findLast((id) => number(FEEDBACK_STEPS, id, 'lv') <= godTotalLv(player));
  // The whole request must fit: with 3 of 5 used, 2 more pass and 3 more are refused.
  if (!step || usedFeedback(player) + count > number(FEEDBACK_STEPS, step, 'times')) refuse('tries');
}
export const draws: Record<number, DrawRules> = {
  [Activity_KaifuGodEquipFeedBack]: {
    table: 'shenzhuang_feedback',
    take: takeFeedback,
    // Stores the new total, not the increase, so the old count has to be read in.
    drawn: (player, count) => keepDraws(player, Activity_KaifuGodEquipFeedBack, { count: usedFeedback(player) + count }),
  },
  [Activity_KaifuGodEquipLuxuryGift]: {
    table: SLOTS,
    take: (player) => {
      if (earned(player) <= lottery(player).won.length) refuse('tries');
    },
    prizes,
    drawn: tell,
  },
};
