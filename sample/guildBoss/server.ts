/*
 * Opens the guild boss shop on entry while the activity is on, settles the fight when it ends, and
 * answers ranking requests. Hit points and ranks come from the map boss events, so this code holds
 * no state of its own.
 */
import { HOUR } from '../../src/common/timeUnits';
import { Activity_PlayActivity30004 } from '../../src/ids/activities';
import { isOn } from '../activity/server/calendar';
import { asPairs, gain, summed } from '../common/server';
import { FightType_GuildBoss } from '../../src/ids/fightTypes';
import { bossOf, ranksOf } from '../mapBoss/server/events';
import { sharedPrizes } from '../play/server';
import type { Handlers } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, placePrize } from '../../sandbox/server/tables';

type Pairs = readonly (readonly [itemId: number, count: number])[];
const LAST_HIT = 100;
const ATTEND = 101;

/** The shop opens for an hour with the boss, whom `sample/mapBoss/server/events.ts` fights. */
export const entered = (player: Player): void => {
  // The start lies one second in the past, so the shop already counts as open when the message
  // arrives.
  if (isOn(player, Activity_PlayActivity30004)) player.push('GuildBossShopStartNty', { startTime: seconds() - 1, endTime: seconds() + HOUR });
};
export const isDaily = true;

/** The boss has fallen by the player's hand, or his time is over: the result waits until he is back from the boss's map. */
export function endGuildBoss(player: Player): void {
  const ranks = ranksOf(player, FightType_GuildBoss);
  const [best] = ranks as [(typeof ranks)[number]];
  // The player must appear in the ranks, because the place decides the rank prize and there is no
  // fallback. The line above likewise needs a first entry.
  const { rank } = ranks.find((one) => one.id === player.role.roleId)!;
  const [hit, attended] = [LAST_HIT, ATTEND].map((row) => column<Pairs>('guildboss_award', row, 'reward'));
  const guild = column<Pairs>('guildboss_guildreward', 1, 'reward');
  // Prizes for rank, guild and sharing are added up in any case; the last-hit prize joins them
  // only if the boss has no hit points left, not when time ran out.
  const won = summed([
    ...placePrize('guildboss_rankreward', rank),
    ...(bossOf(player, FightType_GuildBoss).hp <= 0 ? hit! : []),
    ...guild,
    ...sharedPrizes(Activity_PlayActivity30004),
  ]);
  // The attendance reward is gained as well but kept out of won, so the result message doesn't
  // list it.
  gain(player, [...won, ...attended!]);
  player.push('GuildBossEndNty', { top1Info: best, top1GuildName: best.guildName, personalRewards: asPairs(won) });
}

export const handlers: Handlers = {
  ViewGuildBossPersonalRankReq: (_request, player) => ({ ranks: ranksOf(player, FightType_GuildBoss) }),
  // Both ranking requests are answered with the same list.
  ViewGuildBossGuildRankReq: (_request, player) => ({ ranks: ranksOf(player, FightType_GuildBoss) }),
};
