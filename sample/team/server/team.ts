/*
 * Runs the team dungeons between servers and those of a guild, which share one set of fight hooks
 * and differ by table and prizes. Counts are kept per role and fight type: rewarded wins left
 * today, assists, and dungeons ever passed. prizes only reads them, while fought changes them,
 * pushes them to the client and then dissolves the team.
 */
import { FightType_GuildTeamFuben, FightType_KuafuTeamFuben } from '../../../src/ids/fightTypes';
import { HOUR } from '../../../src/common/timeUnits';
import { serverDay } from '../../activity/server/calendar';
import { gainLinePiece } from '../../aux1/server/lines';
import { perhaps, summed } from '../../common/server';
import { guildTask } from '../../guild/server/progress';
import type { FightHost } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { seconds, startOfToday } from '../../../sandbox/server/state';
import { column, globals, number } from '../../../sandbox/server/tables';
import { friends, partWays } from './teams';

type Pairs = readonly (readonly [itemId: number, count: number])[];
const REWARDED = 3;
/** The task of the guild's activity for which a win counts. */
const TASK = 7;
/**
 * Its keys are also the fight types that entered reports to the client.
 */
const tables: Readonly<Record<number, string>> = { [FightType_KuafuTeamFuben]: 'kuafu_teamfuben', [FightType_GuildTeamFuben]: 'guild_dungeon' };

/** Things that may come besides; between servers these are pieces of the growth lines. */
const RANDOM = 'display_rand_reward';
type Piece = [auxType: number, itemId: number, quality: number];
/** Dungeons between servers bring double on the server's first day, and at certain hours. */
function isDoubleTime(player: Player): boolean {
  // Hours since midnight with a fraction, so half past nine is 9.5.
  const hour = (seconds() - startOfToday()) / HOUR;
  const isWithin = (window: number): boolean => {
    const begin = globals[`kuafu_teamfuben_extra_award${window}_begin`]!;
    const end = globals[`kuafu_teamfuben_extra_award${window}_end`]!;
    // A window whose end is smaller than its beginning runs over midnight: from 22 to 2 it holds
    // 23 and 1, but not 12.
    return begin <= end ? begin <= hour && hour <= end : begin <= hour || hour <= end;
  };
  return serverDay(player) === 1 || isWithin(1) || isWithin(2);
}

/**
 * The function refers to fresh, which is assigned only below, so it must not be called while the
 * module loads.
 */
const counts = perRole(
  () => ({ [FightType_KuafuTeamFuben]: fresh(), [FightType_GuildTeamFuben]: fresh() }) as Record<number, ReturnType<typeof fresh>>,
);
/**
 * A function, so that the two fight types do not share one passFubenIds array.
 */
const fresh = () => ({ currentAvaiableCount: REWARDED, assistCnt: 0, passFubenIds: [] as number[] });
const tell = (player: Player, fightType: number): void => player.push('TeamfubenInfoNty', { fightType, ...counts(player)[fightType] });
export const dawned = (player: Player): void => {
  // passFubenIds is left out on purpose of the rule that a first pass counts once, not once a day.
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
      // With the rewarded wins used up, a win brings the assist reward until the daily limit is
      // reached, then nothing.
      if (currentAvaiableCount <= 0) return assistCnt < globals.guild_teamfuben_assist_cnt! ? column<Pairs>(table, id, 'assist_reward') : [];
      // The first pass of a dungeon has its own prize. Guild dungeons add the random things to it;
      // the others double it at double time.
      const prizes = column<Pairs>(table, id, passFubenIds.includes(id) ? 'display_pass_reward' : 'first_pass_reward');
      if (fightType === FightType_GuildTeamFuben) return summed([...prizes, ...perhaps(column<Pairs>(table, id, RANDOM))]);
      return isDoubleTime(player) ? summed([...prizes, ...prizes]) : prizes;
    },
    fought: (player, id, won) => {
      const mine = counts(player)[fightType]!;
      if (won) {
        if (fightType === FightType_GuildTeamFuben) guildTask(player, TASK);
        else if (mine.currentAvaiableCount > 0) for (const piece of perhaps(column<Piece[]>(table, id, RANDOM))) gainLinePiece(player, ...piece);
        // A win uses up either a rewarded try or an assist: three wins take the count from 3 to 0,
        // and the fourth raises assistCnt to 1. A lost fight changes neither.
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
