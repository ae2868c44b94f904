/*
 * Plays the server for the climb through the provinces. One state per role holds the stages won,
 * the floors claimed, the tries left and what was bought or reset. A fight reads it in `foes` and
 * changes it in `fought`; claims and resets change it too, and these three push the whole state
 * again, while a purchase answers with its two counters alone.
 */
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_JZWD } from '../../src/ids/fightTypes';
import type { Messages } from '../../src/ids/messages';
import { changeAmount } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

const STAGES = 'jzwd_guanqia';
const CHALLENGES = 10;
const NAMES = ['燕北客', '沧浪生', '东海樵', '楚云天', '白鹿子', '听涛人'];
const POINTS = [1001, 5] as const;

const stages = rowIds(STAGES);
const floorOf = (stage: number): number => number(STAGES, stage, 'big_id');
const tower = perRole(() => ({ count: 0, reward: [] as number[], times: CHALLENGES, buyCount: 0, resetCount: 0 }));

type Holder = Fields<Messages['JiuzhouInfoNty']>['info'];
/** Others after each change of opponents. */
const holders = (player: Player): Holder =>
  rowIds('jzwd_daguanqia').map((layer) => ({
    layer,
    name: NAMES[(layer + tower(player).resetCount) % NAMES.length],
    lv: player.role.lv + layer,
    career: 1 + ((layer + tower(player).resetCount) % 4),
    fighting: 4000 * layer,
    addFighting: 100 * layer,
    battle: [
      { objType: 13, objInfo: [{ ck: 0, cv: layer }] },
      { objType: 4, objInfo: [{ ck: 1, cv: layer }] },
    ],
  }));
const tell = (player: Player): void => player.push('JiuzhouInfoNty', { ...tower(player), info: holders(player) });
/**
 * Progress, claimed floors and resets stay as they are; tries bought but not used are lost, since
 * `times` is set and not added to.
 */
export const dawned = (player: Player): void => void Object.assign(tower(player), { times: CHALLENGES, buyCount: 0 });
export const entered = tell;

/** The stage to fight next, on the floor that the player names. */
function nextOn(player: Player, floor: number): number {
  // `count` is also the id of the last stage won, so after 12 wins stage 13 is next, and it must
  // lie on the floor that was named.
  const stage = tower(player).count + 1;
  return floorOf(stage) === floor ? stage : refuse('unmet');
}

export const fights: Record<number, FightHost> = {
  [FightType_JZWD]: {
    foes: (player, floor) => {
      const stage = nextOn(player, floor);
      if (!tower(player).times) refuse('tries');
      return number(STAGES, stage, 'model_id') ? [101, 102] : [112, 101, 102];
    },
    prizes: () => [POINTS],
    fought: (player, _floor, won) => {
      // A try is spent on a defeat as well, but only a victory moves the role on to the next
      // stage.
      tower(player).times--;
      if (won) tower(player).count++;
      tell(player);
    },
    bought: (player) => {
      const mine = tower(player);
      if (mine.buyCount >= globals.jzwd_max_buy_count!) refuse('tries');
      // The gold goes first, so that a payment that fails leaves both counters unchanged.
      changeAmount(player, AttrType_Gold, -globals.jzwd_buy_count_cost_gold!);
      mine.buyCount++;
      mine.times++;
      return { count: mine.times, buyCount: mine.buyCount };
    },
    claimed: (player, floor) => {
      const { reward, count } = tower(player);
      // A floor pays once, and only when its last stage is won: if that is stage 10, a count of 9
      // is refused and 10 passes.
      if (reward.includes(floor) || count < stages.findLast((stage) => floorOf(stage) === floor)!) refuse('unmet');
      // `reward` is the array of the state itself, so this also bars a second claim.
      reward.push(floor);
      tell(player);
      return column('jzwd_daguanqia', floor, 'reward');
    },
  },
};
export const handlers: Handlers = {
  ResetJiuzhouOpponentReq: (_message, player) => {
    if (tower(player).resetCount >= globals.jzwd_refresh_opponent_times!) refuse('tries');
    // Each reset moves `holders` one name and one career on: layer 1 has the name at index 1 at
    // first and the one at index 2 after a reset.
    tower(player).resetCount++;
    tell(player);
  },
};
