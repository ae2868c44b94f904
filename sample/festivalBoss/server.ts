/*
 * Ties the festival bosses to the shared boss events: eventBosses keeps the fights, the challenges
 * used and the damage, and this code adds the table, the limit and the message. The same message
 * is pushed when a player enters and returned when the client asks for it.
 */
import { Activity_FestivalBoss, Activity_WonderfulFestivalBoss } from '../../src/ids/activities';
import { FightType_FestivalBoss } from '../../src/ids/fightTypes';
import type { Messages } from '../../src/ids/messages';
import { eventBosses } from '../activity/server/bosses';
import { shownToday } from '../activity/server/shownToday';
import type { Handlers } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { RankType_FestivalBoss } from '../../src/ids/rankTypes';
import { raceBy } from '../rank/server';
import type { Race } from '../../sandbox/server/handlers';
import { rowIds } from '../../sandbox/server/tables';

const CHALLENGES = 10;
/**
 * Sends what is left, not what is used: after 3 of 10 challenges it says 7. It reads bosses, which
 * is set up below, so it must not be called while the module is still loading.
 */
const infoOf = (player: Player): Messages['LiuyiInfoNty'] => ({ infos: bosses.of(player), challengeCount: CHALLENGES - bosses.used(player) });
export const entered = (player: Player): void => player.push('LiuyiInfoNty', infoOf(player));
/**
 * One set of bosses serves both activities, so they share the 10 challenges.
 */
const bosses = eventBosses([Activity_FestivalBoss, Activity_WonderfulFestivalBoss], 'festival_boss_guanqia', {
  most: CHALLENGES,
  tell: entered,
  killed: (player, bossId) => shownToday(player, Activity_FestivalBoss, 'festival_boss_guanqia', bossId, 'kill_reward'),
});

/** What the player has done to one boss. */
export const hurtOf = (player: Player, bossId: number): number => bosses.hurt(player, bossId);
export const runs = { festival: [Activity_FestivalBoss] };
/** Each boss has a ranking by the damage. */
export const races: Record<number, Race[]> = {
  [Activity_FestivalBoss]: rowIds('festival_boss_guanqia').map((bossId) => raceBy(RankType_FestivalBoss, 'festival_boss_rankreward', bossId)),
};
export const fights = { [FightType_FestivalBoss]: bosses.fight };
export const handlers: Handlers = { ViewLiuyiBossInfoReq: (_request, player) => infoOf(player) };
