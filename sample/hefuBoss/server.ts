/*
 * Runs the boss event from one object made by eventBosses, which the fight, the info request and
 * the ranking all use. The ranking is not stored: it is worked out anew on each call from the
 * player's own hurt and from scores set for the strangers. The race for rewards takes its standing
 * from the same function, so it agrees with the list that the client sees.
 */
import { Activity_HefuBoss } from '../../src/ids/activities';
import { FightType_HefuBoss } from '../../src/ids/fightTypes';
import { eventBosses } from '../activity/server/bosses';
import { personOf, strangers } from '../../sandbox/people';
import type { Handlers, Race } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, globals, rowIds } from '../../sandbox/server/tables';

/**
 * The body may name bosses, declared below, because it is read only when the function is called.
 */
export const entered = (player: Player): void => player.push('HefuBossInfoNty', { challengeCount: bosses.used(player) });
const bosses = eventBosses([Activity_HefuBoss], 'hefu_boss_guanqia', {
  most: globals.hefu_boss_challenge_count ?? 0,
  tell: entered,
  killed: (_player, bossId) => column('hefu_boss_guanqia', bossId, 'kill_reward'),
});
export const fights = { [FightType_HefuBoss]: bosses.fight };

/** What the strangers have done to each boss, the first of them most. */
const HURT = 600_000;

function ranking(player: Player, bossId: number) {
  const me = { name: player.role.roleName, fc: personOf(player, player.role.roleId)?.fighting ?? 0, score: bosses.hurt(player, bossId) };
  // The strangers' scores fall by position: 600000, 300000, 200000, 150000 and so on.
  const others = strangers(player).map(({ name, fighting = 0 }, i) => ({ name, fc: fighting, score: Math.round(HURT / (i + 1)) }));
  // A player who has done no hurt is left out. The sort is stable and the strangers come first, so
  // the player ranks below a stranger with an equal score.
  const rankList = [...others, ...(me.score ? [me] : [])].toSorted((a, b) => b.score - a.score).map((row, i) => ({ ...row, rank: i + 1 }));
  // When the player is not in the list, findIndex gives -1 and myRank becomes 0.
  return { myRank: rankList.findIndex(({ name }) => name === me.name) + 1, myScore: me.score, rankList };
}
export const races: Record<number, Race[]> = {
  [Activity_HefuBoss]: rowIds('hefu_boss_guanqia').map((bossId) => ({
    table: 'hefu_boss_rank_reward',
    prizes: 'display_reward',
    standing: (player) => [ranking(player, bossId).myRank, ranking(player, bossId).myScore],
  })),
};
export const handlers: Handlers = {
  ViewHefuBossInfoReq: (_request, player) => ({ infos: bosses.of(player).map(({ state, ...boss }) => ({ ...boss, bossState: state })) }),
  ViewHefuBossRankReq: ({ bossId }, player) => ranking(player, bossId),
};
