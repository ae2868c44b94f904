import { FightType_GuildTeamFuben, FightType_KuafuTeamFuben } from '../../../src/ids/fightTypes';
import { guildTask } from '../../guild/server/progress';
import type { FightHost } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, globals, number } from '../../../sandbox/server/tables';
import { friends, partWays } from './teams';

type Pairs = readonly (readonly [itemId: number, count: number])[];
const REWARDED = 3;
/** The task of the guild's activity for which a win counts. */
const TASK = 7;
const tables: Readonly<Record<number, string>> = { [FightType_KuafuTeamFuben]: 'kuafu_teamfuben', [FightType_GuildTeamFuben]: 'guild_dungeon' };

const counts = perRole(
  () => ({ [FightType_KuafuTeamFuben]: fresh(), [FightType_GuildTeamFuben]: fresh() }) as Record<number, ReturnType<typeof fresh>>,
);
const fresh = () => ({ currentAvaiableCount: REWARDED, assistCnt: 0, passFubenIds: [] as number[] });
const tell = (player: Player, fightType: number): void => player.push('TeamfubenInfoNty', { fightType, ...counts(player)[fightType] });
export const dawned = (player: Player): void => {
  for (const own of Object.values(counts(player))) Object.assign(own, { currentAvaiableCount: REWARDED, assistCnt: 0 });
};
export const entered = (player: Player): void => {
  for (const fightType of Object.keys(tables)) tell(player, Number(fightType));
};

/** Dungeons that a level unlocks; a few wins a day bring something. */
const dungeon = (fightType: number): FightHost => {
  const table = tables[fightType]!;
  return {
    foes: (_player, id) => [number(table, id, 'monster_id'), 101, 102],
    friends,
    prizes: (player, id) => {
      const { currentAvaiableCount, assistCnt, passFubenIds } = counts(player)[fightType]!;
      if (currentAvaiableCount <= 0) return assistCnt < globals.guild_teamfuben_assist_cnt! ? column<Pairs>(table, id, 'assist_reward') : [];
      return column<Pairs>(table, id, passFubenIds.includes(id) ? 'display_pass_reward' : 'first_pass_reward');
    },
    fought: (player, id, won) => {
      const mine = counts(player)[fightType]!;
      if (won) {
        if (fightType === FightType_GuildTeamFuben) guildTask(player, TASK);
        if (mine.currentAvaiableCount > 0) mine.currentAvaiableCount--;
        else mine.assistCnt = Math.min(mine.assistCnt + 1, globals.guild_teamfuben_assist_cnt!);
        if (!mine.passFubenIds.includes(id)) mine.passFubenIds.push(id);
      }
      tell(player, fightType);
      partWays(player, fightType, id);
    },
  };
};
export const fights = {
  [FightType_KuafuTeamFuben]: dungeon(FightType_KuafuTeamFuben),
  [FightType_GuildTeamFuben]: dungeon(FightType_GuildTeamFuben),
};
