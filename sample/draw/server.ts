/*
 * Supplies the rules for drawing prizes in several activities: which table the prizes come from,
 * how a draw is paid for and what happens afterwards. Luck and used turns are kept by perRun for
 * the activities listed there. Luck grows with each draw, while turns are earned by recharging and
 * used up one by one. Both are told to the player on entering, and the turns again after a
 * payment.
 */
import { rechargedIn } from '../../sandbox/ledger';
import * as Activity from '../../src/ids/activities';
import { perRun } from '../activity/server/calendar';
import { race } from '../festivalRank/server';
import { type DrawRules, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { globals, number, rowIds } from '../../sandbox/server/tables';

export const runs = {
  opening: [Activity.Activity_KaifuXiyouTreasure, Activity.Activity_KaifuTurnTreasure],
  merged: [Activity.Activity_TreasureQiShouTreasure, Activity.Activity_KaifuHeTiTreasure],
  festival: [Activity.Activity_BgXiyouTreasure, Activity.Activity_FestivalXiyouTreasure],
};

const LUCK_PER_DRAW = 2;
const luck = perRun([Activity.Activity_KaifuXiyouTreasure, Activity.Activity_BgXiyouTreasure, Activity.Activity_FestivalXiyouTreasure], () => ({
  lucky: 0,
}));
const dial = perRun([Activity.Activity_KaifuTurnTreasure], () => ({ turns: 0 }));
const recharged = (player: Player): number => rechargedIn(player, Activity.Activity_KaifuTurnTreasure);

/**
 * Without draws it only reports the value; ten draws add 20 first.
 */
function tellLuck(player: Player, draws = 0): void {
  luck(player).lucky += draws * LUCK_PER_DRAW;
  player.push('XiyouTreasureInfoNty', { lucky: luck(player).lucky });
}
function tellTurns(player: Player): void {
  player.push('ZhuanyizhuanNty', { count: dial(player).turns, rmb: recharged(player) });
}
/** One for each tier of the recharge that is reached. */
function earnedTurns(player: Player): number {
  // All tiers reached add up, not just the highest: with tiers at 10 and 50 that give 1 and 2
  // turns, a recharge of 60 earns 3.
  const tiers = rowIds('zhuanyizhuan_recharge').filter((tier) => number('zhuanyizhuan_recharge', tier, 'rmb') <= recharged(player));
  return tiers.reduce((sum, tier) => sum + number('zhuanyizhuan_recharge', tier, 'count'), 0);
}

const sizes: Readonly<Record<number, string>> = { 1: 'one', 10: 'ten', 50: 'fifty' };
/**
 * Builds the name of a global from the count: 10 between qishou_treasure and gold_cost reads
 * qishou_treasure_ten_gold_cost. Only 1, 10 and 50 have a word.
 */
const constant = (start: string, end: string) => (count: number) => globals[`${start}_${sizes[count]}_${end}`];
const xiyou: DrawRules = {
  table: 'kaifu_xiyou_treasure',
  ticket: 'xiyou_lottery_voucher',
  gold: (count) => number('kaifu_xiyou_treasure_cost', count, 'gold'),
  drawn(player, count) {
    // Luck is raised and told before the draws are added to the race.
    tellLuck(player, count);
    race(player, 'draws', count);
  },
};
const beasts = { gold: constant('qishou_treasure', 'gold_cost'), goldBind: constant('qishou_treasure', 'goldbind_cost') };
export const draws: Record<number, DrawRules> = {
  [Activity.Activity_KaifuXiyouTreasure]: xiyou,
  [Activity.Activity_BgXiyouTreasure]: xiyou,
  [Activity.Activity_FestivalXiyouTreasure]: xiyou,
  [Activity.Activity_TreasureQiShouTreasure]: { table: 'resident_qishou_plate', ...beasts },
  [Activity.Activity_KaifuHeTiTreasure]: { table: 'heti_xunbao', ...beasts },
  [Activity.Activity_WonderfulHeTiTreasure]: { table: 'heti_xunbao', ...beasts },
  [Activity.Activity_KaifuTurnTreasure]: {
    table: 'zhuanyizhuan',
    take: (player) => {
      // Earned turns are a running total, so they are compared with all turns used so far, and a
      // turn is counted only after this check.
      if (dial(player).turns >= earnedTurns(player)) refuse('tries');
      dial(player).turns++;
    },
    drawn: tellTurns,
  },
};

export function entered(player: Player): void {
  tellLuck(player);
  tellTurns(player);
}
/**
 * A payment can reach a new tier, so the recharged sum is told again.
 */
export const paid = tellTurns;
