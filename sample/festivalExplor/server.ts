/*
 * Runs a chain of stages in which winning one lets the next be opened for gold. The record behind
 * adventure holds the won stages, the open ones and the count of assists, and the fight host, the
 * unlock request and the push all work on it. For a fight, foes turns away a stage not yet open,
 * prizes names the rewards, and fought writes the result down and pushes it. Both prizes and
 * fought ask isWon, so prizes has to be read before fought records a first win.
 */
import * as Activity from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_FestivalExplor } from '../../src/ids/fightTypes';
import { dayOf, perRun } from '../activity/server/calendar';
import { shownToday } from '../activity/server/shownToday';
import { perhaps, summed } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';
import { friends, helps, partWays } from '../team/server/teams';

type Pairs = readonly (readonly [itemId: number, count: number])[];
const STAGES = 'festival_adventure_guanqia';
const GREAT = 'festival_adventure_super_reward';

/** The first stage is won, and the second is open. */
const adventure = perRun([Activity.Activity_FestivalExplor], () => ({ passGuanqia: [1], unlockGuanqia: [1, 2], assistTime: 0 }));
const tell = (player: Player): void => player.push('HolidayAdventureNty', { info: adventure(player) });
const isWon = (player: Player, stage: number): boolean => adventure(player).passGuanqia.includes(stage);

/** One stage a day may bring the great prize besides. */
function greatPrize(player: Player, stage: number): Pairs {
  const day = dayOf(player, Activity.Activity_FestivalExplor);
  const days = 'open_day';
  // Both ends of the range count: [3, 5] holds days 3, 4 and 5.
  const row = rowIds(GREAT).find((id) => column<[number, number]>(GREAT, id, days)[0] <= day && day <= column<[number, number]>(GREAT, id, days)[1]);
  // The id of the row doubles as the stage number. When no range holds the day, row is undefined
  // and matches no stage.
  return row === stage ? column<Pairs>(GREAT, row, 'reward') : [];
}
const stages: FightHost = {
  foes: (player, stage) => {
    if (!adventure(player).unlockGuanqia.includes(stage)) refuse('unmet');
    return [number(STAGES, stage, 'monster_id')];
  },
  friends,
  prizes: (player, stage) => {
    const today = (name: string): Pairs => shownToday(player, Activity.Activity_FestivalExplor, STAGES, stage, name);
    if (!isWon(player, stage)) return today('reward');
    return summed([
      ...today('assist_reward_display'),
      ...perhaps([...column<Pairs>(STAGES, stage, 'display_rand_reward'), ...greatPrize(player, stage)]),
    ]);
  },
  fought: (player, stage, won) => {
    const own = adventure(player);
    // Comes before the push below, so that a first win is not counted as an assist too.
    if (won && helps(player) && isWon(player, stage)) own.assistTime++;
    if (won && !isWon(player, stage)) own.passGuanqia.push(stage);
    tell(player);
    partWays(player, FightType_FestivalExplor, stage);
  },
};

export const runs = {
  festival: [Activity.Activity_FestivalExplor, Activity.Activity_FestivalAdventureDouble, Activity.Activity_FestivalFubenDouble],
};
export const fights = { [FightType_FestivalExplor]: stages };
export const entered = tell;
export const handlers: Handlers = {
  UnlockAdventureGuanqiaReq: ({ fubenId }, player) => {
    const { passGuanqia, unlockGuanqia } = adventure(player);
    // With stages 1 and 2 open and only 1 won, stage 3 is refused until 2 is won, and stage 2
    // because it is open already.
    if (unlockGuanqia.includes(fubenId) || !passGuanqia.includes(fubenId - 1)) refuse('unmet');
    changeAmount(player, AttrType_Gold, -number(STAGES, fubenId, 'unlock_cost'));
    unlockGuanqia.push(fubenId);
    tell(player);
  },
};
