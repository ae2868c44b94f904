import { HOUR } from '../../src/common/timeUnits';
import { Activity_PlayActivity30004 } from '../../src/ids/activities';
import { isOn } from '../activity/server/calendar';
import { gain } from '../common/server';
import { ranksOf } from '../mapBoss/server/events';
import type { Handlers } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column } from '../../sandbox/server/tables';

type Pairs = readonly (readonly [itemId: number, count: number])[];
const ATTEND = 101;

/** The shop opens for an hour with the boss, whom `sample/mapBoss/server/events.ts` fights. */
export const entered = (player: Player): void => {
  if (isOn(player, Activity_PlayActivity30004)) player.push('GuildBossShopStartNty', { startTime: seconds() - 1, endTime: seconds() + HOUR });
};
export const isDaily = true;

/** The event is over for the player: the result waits until he is back from the boss's map. */
export function endGuildBoss(player: Player): void {
  const ranks = ranksOf(player);
  const [{ name, id, guildName }] = ranks as [(typeof ranks)[number]];
  const { rank } = ranks.find((one) => one.id === player.role.roleId)!;
  const won = column<Pairs>('guildboss_rankreward', rank, 'reward');
  gain(player, [...won, ...column<Pairs>('guildboss_award', ATTEND, 'reward')]);
  player.push('GuildBossEndNty', {
    top1Info: { name, id, career: player.role.career },
    top1GuildName: guildName,
    personalRewards: won.map(([ck, cv]) => ({ ck, cv })),
  });
}

export const handlers: Handlers = {
  ViewGuildBossPersonalRankReq: (_request, player) => ({ ranks: ranksOf(player) }),
  ViewGuildBossGuildRankReq: (_request, player) => ({ ranks: ranksOf(player) }),
};
