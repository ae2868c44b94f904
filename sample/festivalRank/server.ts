import { sameId } from '../../src/engine/ids';
import * as Activity from '../../src/ids/activities';
import type { Messages } from '../../src/ids/messages';
import { personOf, strangers } from '../../sandbox/people';
import type { Handlers } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';

export const runs = {
  opening: [Activity.Activity_WonderfulStrongestFaxiangRank],
  festival: [
    Activity.Activity_FestivalCelebrationRank,
    Activity.Activity_FestivalWishRank,
    Activity.Activity_FestivalTreasureRank,
    Activity.Activity_FestivalRechargeRank,
  ],
};

const kept = perRole(() => ({ fireworks: 0, wishes: 0, draws: 0 }));
type Race = keyof ReturnType<typeof kept>;
/** The best of the others. */
const best: Record<Race, number> = { fireworks: 8000, wishes: 240, draws: 260 };
/** Notes what a player has done for a race, for the features that sell fireworks, wishes or draws: the gold for the first, else how often. */
export function race(player: Player, what: Race, done: number): void {
  kept(player)[what] += done;
}

export const drawsRaced = (player: Player): number => kept(player).draws;

type Ranking = Fields<Messages['ViewCelebrationRankRes']>;
function ranking(player: Player, what: Race): Ranking {
  const { roleId, roleName: name } = player.role;
  const myScore = kept(player)[what];
  const own = personOf(player, roleId)!;
  const others = strangers(player).map((who, i) => ({ who, name: who.name, score: Math.round(best[what] / (i + 1)) }));
  const rows = [...others, ...(myScore ? [{ who: { ...own, id: roleId }, name, score: myScore }] : [])].toSorted((a, b) => b.score - a.score);
  return {
    ranks: rows.map((row, i) => ({ rank: i + 1, name: row.name, serverId: player.server.id, fc: row.who.fighting, score: row.score })),
    myRank: rows.findIndex(({ who }) => sameId(who.id, roleId)) + 1,
    myScore,
    userInfo1st: rows[0]!.who,
  };
}
export const handlers: Handlers = {
  ViewCelebrationRankReq: (_request, player) => ranking(player, 'fireworks'),
  ViewWishTreeRankReq: (_request, player) => ranking(player, 'wishes'),
  WonderfulViewTreasureRankReq: (_request, player) => ranking(player, 'draws'),
};
