/*
 * Runs a tower of numbered stages that are monsters, boxes, buffs or recovery fights. The per-role
 * `tower` state holds the climb, the line-up, buff stages left open by a sweep and the openings of
 * boxes. Fights, purchases, boxes and sweeps all move on through `pass`, which keeps the stars and
 * the current stage, and then `tell` sends the whole state. A reset begins the climb again and
 * sets how far the next sweep may go.
 */
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_TSLX } from '../../src/ids/fightTypes';
import { Func_TSLX } from '../../src/ids/functions';
import { doubled } from '../activity/server/doubles';
import { give } from '../common/server';
import { Lineup, rival } from '../expedition/server/lineup';
import { changeAmount } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

const STAGES = 'tasuilingxiao_guanqia';
const Monster = 1;
const Box = 2;
const Buff = 3;
const Recovery = 5;
/** A recovery fight gives so much life back. */
const RECOVERED = 30;
const RecoveredKey = 4;
const MOST_STARS = 3;
const PER_DIFFICULTY = 10000;
type Pair = readonly [itemId: number, count: number];

const stages = rowIds(STAGES);
const kindOf = (stage: number): number => number(STAGES, stage, 'type');
const difficulties = ['easy', 'middle', 'hard'];
/** Three buffs, cheap to dear, others on each stage. */
function offersOf(stage: number): number[] {
  const buffs = rowIds('tasuilingxiao_buff_price');
  // The choice depends on the stage alone, so the offers pushed by `tell` are the ones
  // `TslxBuyBuffReq` checks against. With 12 rows, stage 4 would give indices 0, 4 and 8.
  return [0, 1, 2].map((i) => buffs[(3 * stage + 4 * i) % buffs.length]!);
}
const tower = perRole(() => ({
  info: {
    curGuanqia: 1,
    maxGuanqia: 0,
    lastMaxGuanqia: 0,
    resetCount: 0,
    resurrectionCount: 0,
    maxStar: 0,
    curMaxStar: 0,
    curStar: 0,
    buffs: [] as number[],
    viewed: false,
  },
  lineup: undefined as Lineup | undefined,
  /** Buff stages that a sweep has passed. */
  waiting: new Set<number>(),
  openings: new Map<number, number>(),
}));
export const floorsWon = (player: Player): number => tower(player).info.maxGuanqia;
const lineupOf = (player: Player): Lineup => (tower(player).lineup ??= Lineup.of(player));

function tell(player: Player): void {
  const { info } = tower(player);
  // Must agree with `end` in `swept`: a best stage of 10 before the reset lets the player sweep up
  // to 9.
  const cleanUpGuanqia = Math.max(info.lastMaxGuanqia - 1, 0);
  player.push('TslxTeamInfoNty', lineupOf(player).told);
  player.push('TslxBuffNty', { offers: stages.filter((id) => kindOf(id) === Buff).map((id) => ({ guanqiaId: id, buffIds: offersOf(id) })) });
  player.push('TslxUserInfoNty', { ...info, cleanUpGuanqia, canReset: info.curGuanqia > 1 || info.maxGuanqia > 0, firstOpenDay: 1 });
}
/** The first reset of each day is free, and reviving begins with its first price. */
export const dawned = (player: Player): void => void Object.assign(tower(player).info, { resetCount: 0, resurrectionCount: 0 });
export const entered = (player: Player): void => {
  player.push('TslxImageInfoNty', { imageInfo: rival(player, '凌云子', [[4, 1]]) });
  tell(player);
};

/**
 * `curStar` is what can be spent, `curMaxStar` what this climb has earned, and `maxStar` the best
 * climb so far. Buying a buff lowers only the first. Stages without stars pass 0.
 */
function pass(player: Player, stage: number, stars: number): void {
  const { info } = tower(player);
  info.curStar += stars;
  info.curMaxStar += stars;
  info.maxStar = Math.max(info.maxStar, info.curMaxStar);
  info.maxGuanqia = Math.max(info.maxGuanqia, stage);
  info.curGuanqia = stage + 1;
}
const checkCurrent = (player: Player, stage: number, kind: number): void => {
  if (stage !== tower(player).info.curGuanqia || kindOf(stage) !== kind) refuse('unmet');
};

/**
 * One number carries both: 20012 is stage 12 at difficulty 2, and a plain 12 has difficulty 0.
 */
const parse = (param1: number): [stage: number, difficulty: number] => [param1 % PER_DIFFICULTY, Math.floor(param1 / PER_DIFFICULTY)];
const rewardOf = (player: Player, stage: number, difficulty: number): readonly Pair[] =>
  doubled(player, Func_TSLX, column<Pair[] | undefined>(STAGES, stage, `${difficulties[difficulty - 1]}_reward`) ?? []);

export const fights: Record<number, FightHost> = {
  [FightType_TSLX]: {
    foes: (player, param1) => {
      const [stage, difficulty] = parse(param1);
      // Monster stages need a chosen difficulty, and the others must come without one.
      const fightable = kindOf(stage) === Monster ? difficulty > 0 : difficulty === 0;
      if (stage !== tower(player).info.curGuanqia || !fightable) refuse('unmet');
      // A line-up with nobody alive may still enter a recovery fight, as that is where life can be
      // won back.
      if (kindOf(stage) !== Recovery && !lineupOf(player).units.some(({ hp }) => hp > 0)) refuse('unmet');
      // The difficulty is also the number of foes, so hard brings three of the same monster;
      // without a difficulty there is one.
      return Array.from({ length: Math.max(difficulty, 1) }, () => number(STAGES, stage, 'monster_id') || 101);
    },
    prizes: (player, param1) => {
      const [stage, difficulty] = parse(param1);
      // Has to be read before `fought`: `pass` raises `maxGuanqia` to this stage, and the
      // first-kill reward would then be missed.
      const first = tower(player).info.maxGuanqia < stage ? (column<Pair[] | undefined>(STAGES, stage, 'first_kill_reward') ?? []) : [];
      return [...rewardOf(player, stage, difficulty), ...first];
    },
    extras: (_player, stage) => (kindOf(stage) === Recovery ? [{ ck: RecoveredKey, cv: RECOVERED }] : []),
    fought: (player, param1, won) => {
      const [stage, difficulty] = parse(param1);
      // A recovery fight doesn't go through the line-up's own `fought`. Winning heals by 30 / 100
      // = 0.3, losing by 0.
      if (kindOf(stage) === Recovery) lineupOf(player).heal(won ? RECOVERED / 100 : 0);
      else lineupOf(player).fought(won);
      // The difficulty doubles as the stars won: hard gives 3, and a recovery fight gives 0.
      if (won) pass(player, stage, difficulty);
      tell(player);
    },
    /** `openings`: of each box on the way. */
    swept: (player, openings) => {
      const { info, waiting } = tower(player);
      const end = info.lastMaxGuanqia - 1;
      if (info.curGuanqia > end) refuse('unmet');
      const passed = stages.filter((stage) => info.curGuanqia <= stage && stage <= end);
      // A box on the very last swept stage is passed but neither paid for nor opened, because the
      // comparison is strict.
      const boxes = passed.filter((stage) => kindOf(stage) === Box && stage < end);
      // Each round of openings has its own price, and the last box's price is used for the whole
      // round. Two boxes opened 3 times cost 2 × first + 2 × second + 2 × third.
      for (let times = 1; times <= openings; times++) changeAmount(player, AttrType_Gold, -boxes.length * boxCost(times, boxes.at(-1) ?? 0));
      for (const stage of passed) {
        // The sweep moves past buff stages without choosing, so they are remembered and a buff can
        // still be bought there later.
        if (kindOf(stage) === Buff) waiting.add(stage);
        pass(player, stage, kindOf(stage) === Monster ? MOST_STARS : 0);
      }
      tell(player);
      return [
        ...passed.flatMap((stage) => rewardOf(player, stage, MOST_STARS)),
        ...boxes.flatMap((stage) => Array.from({ length: openings }, () => contentsOf(stage)).flat()),
      ];
    },
  },
};
const contentsOf = (stage: number): readonly Pair[] => column('tasuilingxiao_box', number(STAGES, stage, 'guanqia_content'), 'display_reward');
function boxCost(times: number, stage: number): number {
  const costs = 'tasuilingxiao_bost_cost';
  const row = rowIds(costs).find((id) => {
    const [from = 0, to = 0] = column<number[]>(costs, id, 'range');
    return number(costs, id, 'times') === times && from <= stage && stage <= to;
  });
  // Without a row for this opening and stage the price is 0. The range includes both of its ends.
  return row ? number(costs, row, 'cost') : 0;
}

export const handlers: Handlers = {
  TslxViewTeamReq: (_message, player) => {
    tower(player).info.viewed = true;
    tell(player);
  },
  SaveTeamInfoReq: ({ unitIds, unitType }, player) => {
    lineupOf(player).place(player, unitType, unitIds);
    tell(player);
  },
  TslxBuyBuffReq: ({ buffId, guanqiaId }, player) => {
    const { info, waiting } = tower(player);
    const cost = number('tasuilingxiao_buff_price', buffId, 'star_num');
    if (!offersOf(guanqiaId).includes(buffId) || cost > info.curStar) refuse('unmet');
    // `delete` tells whether a sweep left this stage open. If so, the buff is bought without
    // moving; otherwise the player must stand on the stage, and buying leads on. It runs after the
    // checks above, so a refused purchase keeps the stage open.
    if (!waiting.delete(guanqiaId)) {
      checkCurrent(player, guanqiaId, Buff);
      pass(player, guanqiaId, 0);
    }
    info.curStar -= cost;
    info.buffs.push(buffId);
    tell(player);
    return { buffs: info.buffs };
  },
  /** The first opening leads on; others may follow while the player stands there. */
  TslxOpenBoxReq: ({ guanqia }, player) => {
    const { openings } = tower(player);
    const opened = openings.get(guanqia) ?? 0;
    if (!opened) checkCurrent(player, guanqia, Box);
    // The price follows the number of this opening: with 1 behind it, the second price is asked.
    // `openings` is cleared only by a reset.
    changeAmount(player, AttrType_Gold, -boxCost(opened + 1, guanqia));
    openings.set(guanqia, opened + 1);
    if (!opened) pass(player, guanqia, 0);
    tell(player);
    return { rewardTips: give(player, contentsOf(guanqia)) };
  },
  TslxResurrectionReq: (_message, player) => {
    const { info } = tower(player);
    const costs = rowIds('tasuilingxiao_revive_cost');
    // Row 1 is the first price. Past the last row the price stays there: with 5 rows, the seventh
    // revival costs as much as the fifth.
    changeAmount(player, AttrType_Gold, -number('tasuilingxiao_revive_cost', Math.min(info.resurrectionCount + 1, costs.length), 'cost'));
    info.resurrectionCount++;
    lineupOf(player).heal(1);
    tell(player);
  },
  TslxResetGuqnqiaReq: (_message, player) => {
    const { info, openings, waiting } = tower(player);
    // The rows of the table limit the resets: when there is no row for the next one, it is
    // refused.
    if (!rowIds('tasuilingxiao_resetguanqia').includes(info.resetCount + 1)) refuse('tries');
    changeAmount(player, AttrType_Gold, -number('tasuilingxiao_resetguanqia', info.resetCount + 1, 'cost'));
    // `maxGuanqia` and `maxStar` survive as records, and the former becomes the base of the next
    // sweep. `resetCount` selects the next price and returns to 0 at dawn.
    Object.assign(info, { curGuanqia: 1, lastMaxGuanqia: info.maxGuanqia, resetCount: info.resetCount + 1, curStar: 0, curMaxStar: 0, buffs: [] });
    openings.clear();
    waiting.clear();
    lineupOf(player).heal(1);
    tell(player);
  },
};
