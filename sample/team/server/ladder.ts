/*
 * Builds a ladder of team stages that are unlocked one after the other. Progress is kept per role:
 * guanqiaId marks how far it has come, and guanqiaIds what was won today. The fight hooks read
 * both to decide who may enter, what a win brings and what can be swept. Wins and sweeps go
 * through pass, and the progress is told afterwards.
 */
import { type FightHost, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, number, rowIds } from '../../../sandbox/server/tables';
import { friends, helps, partWays } from './teams';

type Pairs = readonly (readonly [itemId: number, count: number])[];

interface Progress {
  /** The first stage that was not won yet, 0 when all were. */
  guanqiaId: number;
  /** Won today. */
  guanqiaIds: number[];
  assistTimes: number;
}
export interface Ladder {
  progress(player: Player): Progress;
  /** A new day: what was won can be swept again. */
  dawned(player: Player): void;
  fights: FightHost;
}

/** Stages for teams, one after the other; `tell` pushes the progress. */
export function ladder(fightType: number, table: string, start: number, tell: (player: Player, progress: Progress) => void): Ladder {
  const progress = perRole((): Progress => ({ guanqiaId: start, guanqiaIds: [], assistTimes: 0 }));
  // With guanqiaId 5, stage 4 is won and 5 is not; with 0 every stage is.
  const isWon = (player: Player, stage: number): boolean => {
    const { guanqiaId } = progress(player);
    return !guanqiaId || stage < guanqiaId;
  };
  // Falls back to the displayed reward where the table has no pass_reward.
  const again = (stage: number): Pairs =>
    column<Pairs | undefined>(table, stage, 'pass_reward') ?? column<Pairs>(table, stage, 'display_pass_reward');
  const pass = (player: Player, stage: number): void => {
    const mine = progress(player);
    // Only a win at the frontier moves it. The search takes the first larger id, so rowIds has to
    // be ascending; after the last stage it yields 0.
    if (stage === mine.guanqiaId) mine.guanqiaId = rowIds(table).find((id) => id > stage) ?? 0;
    if (!mine.guanqiaIds.includes(stage)) mine.guanqiaIds.push(stage);
  };
  const sweepable = (player: Player, stage: number): number[] => {
    // Sweeping is for stages won on an earlier day and not yet today. Stage 0 asks for all of
    // them.
    const waiting = rowIds(table).filter((id) => isWon(player, id) && !progress(player).guanqiaIds.includes(id));
    return stage ? waiting.filter((id) => id === stage) : waiting;
  };
  return {
    progress,
    dawned: (player) => void Object.assign(progress(player), { guanqiaIds: [], assistTimes: 0 }),
    fights: {
      foes: (player, stage) => {
        // Besides the stages already won, only the next one may be entered.
        if (!isWon(player, stage) && stage !== progress(player).guanqiaId) refuse('unmet');
        return [number(table, stage, 'monster_id'), 101, 102];
      },
      friends,
      prizes: (player, stage) => {
        // Three cases: a first win brings reward, the first win of a later day the repeat prize,
        // and a further one the same day assist_reward.
        if (!isWon(player, stage)) return column<Pairs>(table, stage, 'reward');
        return progress(player).guanqiaIds.includes(stage) ? column<Pairs>(table, stage, 'assist_reward') : again(stage);
      },
      fought: (player, stage, won) => {
        // Has to run before pass, which would make a first win look like an old one and count it
        // as assistance.
        if (won && helps(player) && isWon(player, stage)) progress(player).assistTimes++;
        if (won) pass(player, stage);
        tell(player, progress(player));
        partWays(player, fightType, stage);
      },
      swept: (player, stage) => {
        const stages = sweepable(player, stage);
        // Refuses when nothing is left, so a second sweep on the same day brings nothing.
        if (!stages.length) refuse('tries');
        for (const id of stages) pass(player, id);
        tell(player, progress(player));
        return stages.flatMap(again);
      },
    },
  };
}
