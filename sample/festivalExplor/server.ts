import * as Activity from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_FestivalExplor } from '../../src/ids/fightTypes';
import { changeAmount } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number } from '../../sandbox/server/tables';
import { friends, helps, partWays } from '../team/server/teams';

type Pairs = readonly (readonly [itemId: number, count: number])[];
const STAGES = 'festival_adventure_guanqia';

/** The first stage is won, and the second is open. */
const adventure = perRole(() => ({ passGuanqia: [1], unlockGuanqia: [1, 2], assistTime: 0 }));
const tell = (player: Player): void => player.push('HolidayAdventureNty', { info: adventure(player) });
const isWon = (player: Player, stage: number): boolean => adventure(player).passGuanqia.includes(stage);

const stages: FightHost = {
  foes: (player, stage) => {
    if (!adventure(player).unlockGuanqia.includes(stage)) refuse('unmet');
    return [number(STAGES, stage, 'monster_id')];
  },
  friends,
  prizes: (player, stage) => {
    const [[, , shown]] = column<[[number, number, number]]>(STAGES, stage, isWon(player, stage) ? 'assist_reward_display' : 'reward');
    return column<Pairs>('festival_adventure_guanqia_reward_display', shown, 'reward');
  },
  fought: (player, stage, won) => {
    const own = adventure(player);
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
    if (unlockGuanqia.includes(fubenId) || !passGuanqia.includes(fubenId - 1)) refuse('unmet');
    changeAmount(player, AttrType_Gold, -number(STAGES, fubenId, 'unlock_cost'));
    unlockGuanqia.push(fubenId);
    tell(player);
  },
};
