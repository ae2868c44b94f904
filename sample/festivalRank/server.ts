/*
 * Keeps a score for each of three races and works out a ranking from it on request. Other features
 * add to a score through race. No ranking is stored: it is built anew from the player's counter
 * and from scores made up for strangers. The view requests return it whole, while races takes only
 * place and value from it through standing, so both go by the same score.
 */
import { sameId } from '../../src/engine/ids';
import * as Activity from '../../src/ids/activities';
import type { Messages } from '../../src/ids/messages';
import { personOf, strangers } from '../../sandbox/people';
import type { Handlers } from '../../sandbox/server/handlers';
import type { Fields, Player } from '../../sandbox/server/Player';
import { perRun } from '../activity/server/calendar';
import type { Race } from '../../sandbox/server/handlers';

export const runs = {
  opening: [Activity.Activity_WonderfulStrongestFaxiangRank],
  festival: [
    Activity.Activity_FestivalCelebrationRank,
    Activity.Activity_FestivalWishRank,
    Activity.Activity_FestivalTreasureRank,
    Activity.Activity_FestivalRechargeRank,
  ],
};

const { Activity_FestivalCelebrationRank: FIREWORKS, Activity_FestivalWishRank: WISHES, Activity_FestivalTreasureRank: DRAWS } = Activity;
const kept = {
  fireworks: perRun([FIREWORKS], () => ({ done: 0 })),
  wishes: perRun([WISHES], () => ({ done: 0 })),
  draws: perRun([DRAWS], () => ({ done: 0 })),
};
type Contest = keyof typeof kept;
/** The best of the others. */
const best: Record<Contest, number> = { fireworks: 8000, wishes: 240, draws: 260 };
/** Notes what a player has done for a race, for the features that sell fireworks, wishes or draws: the gold for the first, else how often. */
export function race(player: Player, what: Contest, done: number): void {
  // Adds to the score, so callers pass what was done just now and not a total.
  kept[what](player).done += done;
}

export const drawsRaced = (player: Player): number => kept.draws(player).done;

type Ranking = Fields<Messages['ViewCelebrationRankRes']>;
/**
 * Strangers get the best score divided by their place: for fireworks 8000, 4000, 2667 and so on. A
 * player with 3000 thus comes third.
 */
function ranking(player: Player, what: Contest): Ranking {
  const { roleId, roleName: name } = player.role;
  const myScore = kept[what](player).done;
  const own = personOf(player, roleId)!;
  const others = strangers(player).map((who, i) => ({ who, name: who.name, score: Math.round(best[what] / (i + 1)) }));
  // A player without a score gets no row. On equal scores the stranger stays ahead, because the
  // sort is stable and strangers come first in the list.
  const rows = [...others, ...(myScore ? [{ who: { ...own, id: roleId }, name, score: myScore }] : [])].toSorted((a, b) => b.score - a.score);
  return {
    ranks: rows.map((row, i) => ({ rank: i + 1, name: row.name, serverId: player.server.id, fc: row.who.fighting, score: row.score })),
    myRank: rows.findIndex(({ who }) => sameId(who.id, roleId)) + 1,
    myScore,
    userInfo1st: rows[0]!.who,
  };
}
/**
 * Without a score the place is 0, since findIndex gives -1 and ranking adds 1.
 */
function standing(player: Player, what: Contest): [place: number, value: number] {
  const { myRank = 0, myScore = 0 } = ranking(player, what);
  return [myRank, myScore];
}
export const races: Record<number, Race> = {
  [FIREWORKS]: { table: 'fireworks_celebration_rank_reward', need: 'cond1', standing: (player) => standing(player, 'fireworks') },
  [WISHES]: { table: 'wish_tree_rank_reward', need: 'cond1', standing: (player) => standing(player, 'wishes') },
  [DRAWS]: { table: 'wonderful_treasure_rank_reward', need: 'cond', standing: (player) => standing(player, 'draws') },
};
export const handlers: Handlers = {
  ViewCelebrationRankReq: (_request, player) => ranking(player, 'fireworks'),
  ViewWishTreeRankReq: (_request, player) => ranking(player, 'wishes'),
  WonderfulViewTreasureRankReq: (_request, player) => ranking(player, 'draws'),
};
