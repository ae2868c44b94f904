/*
 * Hosts three towers: two daily climbs built by one factory and a temple whose highest won layer
 * is kept. Their state is held per role in `towers`, and `tell` pushes it to the client after each
 * fight or sweep. A climb runs from `foes`, which admits only the next stage, through `fought` or
 * `swept`, which move it on, to `claimed`, which opens boxes by the best stage passed.
 */
import { FightType_Demon, FightType_EightyOne, FightType_XiaoLeiYinSi } from '../../../src/ids/fightTypes';
import { gain } from '../../common/server';
import { type FightHost, type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { isGrown, type Role } from '../../../sandbox/server/state';
import { column, number, rowIds } from '../../../sandbox/server/tables';

type Prizes = readonly (readonly [itemId: number, count: number])[];
interface Climb {
  next: number;
  passed: number;
  got: number[];
}
const COIN_AND_EXP: Prizes = [
  [3, 2000],
  [4, 3000],
];
/** The last trial of the simple mode. */
const SIMPLE = 9;

/** A grown role has been there before today, so some of the stages can be swept. */
const climb = (role: Role): Climb => (isGrown(role) ? { next: 3, passed: 4, got: [1] } : { next: 1, passed: 0, got: [] });
/**
 * `climb` is called twice so that the two daily towers get separate objects and separate `got`
 * arrays; winning in one must not move the other.
 */
const towers = perRole((role) => ({ temple: isGrown(role) ? 2 : 0, trials: climb(role), demon: climb(role) }));

function tell(player: Player): void {
  const { temple, trials, demon } = towers(player);
  player.push('TempleDungeonInfoNty', { curLayer: temple });
  player.push('EightyOneInfoNty', { curLayer: trials.next, passLayer: trials.passed, maxSimpleLayer: SIMPLE, treasureChest: trials.got });
  player.push('DemonDungeonInfoNty', { curLayer: demon.next, passLayer: demon.passed, treasureChest: demon.got });
}
export const dawned = (player: Player): void => {
  const { trials: first, demon: second } = towers(player);
  // `passed` is left alone, and that is what makes a sweep possible: with `passed` 4 and `next`
  // back at 1, four stages can be swept. The literal is built anew in each pass, so the two climbs
  // don't share a `got` array.
  for (const climb of [first, second]) Object.assign(climb, { next: 1, got: [] });
};
export const entered = tell;
/** Layers and trials that are won. */
export function towersWon(player: Player): Record<'temple' | 'trials' | 'demon', number> {
  const { temple, trials, demon } = towers(player);
  return { temple, trials: trials.passed, demon: demon.passed };
}

/** A tower that begins anew each day; what was passed before can be swept, and boxes come with the stages. */
function tower(climbOf: (player: Player) => Climb, stages: string, boxes: string, reward: string): FightHost {
  const open = (player: Player, boxId: number): Prizes => {
    const { got, passed } = climbOf(player);
    // Relies on `refuse` not returning: a box that is already open, or whose condition lies above
    // the best stage, must not reach the push below.
    if (got.includes(boxId) || passed < number(boxes, boxId, 'condition')) refuse('unmet');
    got.push(boxId);
    return column<Prizes>(boxes, boxId, reward);
  };
  return {
    foes: (player, stage) => (stage === climbOf(player).next ? [number(stages, stage, 'monster_id')] : refuse('unmet')),
    prizes: () => COIN_AND_EXP,
    fought: (player, stage, won) => {
      const climb = climbOf(player);
      if (won) {
        climb.next = stage + 1;
        // After a new day an early stage is won again while `passed` is higher, so the larger one
        // stays: winning stage 1 with `passed` 4 gives `next` 2 and `passed` 4.
        climb.passed = Math.max(climb.passed, stage);
      }
      tell(player);
    },
    swept: (player) => {
      const climb = climbOf(player);
      // Stages from `next` up to and including `passed`. A grown role starts with `next` 3 and
      // `passed` 4, so 2 stages are swept and the prizes are 4000 and 6000.
      const count = climb.passed + 1 - climb.next;
      if (count <= 0) refuse('tries');
      climb.next = climb.passed + 1;
      tell(player);
      return COIN_AND_EXP.map(([itemId, each]) => [itemId, each * count]);
    },
    claimed: open,
  };
}
const trials = tower((player) => towers(player).trials, 'eightyone', 'eightyone_award', 'display_reward');
const demon = tower((player) => towers(player).demon, 'demon_fuben', 'demon_award', 'reward');

export const fights: Record<number, FightHost> = {
  [FightType_EightyOne]: trials,
  [FightType_Demon]: demon,
  [FightType_XiaoLeiYinSi]: {
    foes: (_player, layer) => [number('xiaoleiyinsi', layer, 'monster_id')],
    prizes: (_player, layer) => column<Prizes>('xiaoleiyinsi', layer, 'display_reward'),
    fought: (player, layer, won) => {
      if (won) towers(player).temple = Math.max(towers(player).temple, layer);
      tell(player);
    },
  },
};
export const handlers: Handlers = {
  DemonDungeonAwardReq: (_request, player) => {
    const { got, passed } = towers(player).demon;
    // The list is settled before the first box opens, because `claimed` adds to the same `got`
    // array that the filter reads. That sharing also puts the new boxes in the answer.
    const open = rowIds('demon_award').filter((boxId) => !got.includes(boxId) && number('demon_award', boxId, 'condition') <= passed);
    for (const boxId of open) gain(player, demon.claimed!(player, boxId));
    return { treasureChest: got };
  },
};
