/*
 * Decides who is met, what is won and what a win or sweep changes in the treasure stages, the
 * material dungeons and the daily bosses. The fight host picks an entry of fights by fight type,
 * while the handlers open star boxes. State is held per role in runs and treasure: one part
 * belongs to the day and is reset by dawned, the other lasts. Code after a call of refuse counts
 * on it not returning, so checks stand before the changes they guard.
 */
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_DailyBoss, FightType_LongWang, FightType_MaterialFuben } from '../../src/ids/fightTypes';
import { Func_DailyBoss, Func_LongWang, Func_MaterialFuben } from '../../src/ids/functions';
import { TaskType_DailyBoss, TaskType_Treasure, TaskType_TreasureBox } from '../../src/task/main/taskTypes';
import { doubled } from '../activity/server/doubles';
import { gain } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { isGrown, type Role } from '../../sandbox/server/state';
import { column, number, rowIds } from '../../sandbox/server/tables';
import { progress } from '../mainTask/server';

/** Who stands in the material dungeons. */
const MATERIAL_GUARDS = [111, 101, 102];

/** Of today, and all that were ever made. */
const runs = perRole(() => ({ materials: new Map<number, number>(), materialTotal: 0, bosses: new Set<number>(), bossTotal: 0 }));

/** Stages that a grown role has won before today. Their stars remain, but the way begins anew each day. */
const wonBefore = (role: Role): number[] => (isGrown(role) ? [1, 2, 3, 4, 5, 6, 7] : []);
/**
 * Today's way goes on at next, reached is the furthest stage open to the role, and boxes holds the
 * thresholds already opened on each map. A grown role starts with reached 8 and the stars 2, 1, 3,
 * 2, 1, 3, 2, which make 14.
 */
const treasure = perRole((role) => ({
  next: 1,
  reached: wonBefore(role).length + 1,
  stars: new Map(wonBefore(role).map((stage) => [stage, 3 - (stage % 3)])),
  boxes: new Map<number, number[]>(),
}));
/**
 * The number of rows serves as the last stage, so stages have to be numbered from 1 without gaps.
 */
const LAST_STAGE = rowIds('longwang').length;

/**
 * Groups the stars by the map that each stage's row names in baotu_id. A map without stars or
 * opened boxes still appears, with empty lists, so that canOpen finds it.
 */
function maps(player: Player): { baotuId: number; stars: { ck: number; cv: number }[]; boxes: number[] }[] {
  const { stars, boxes } = treasure(player);
  return rowIds('longwang_baotu').map((baotuId) => ({
    baotuId,
    stars: [...stars].filter(([stage]) => number('longwang', stage, 'baotu_id') === baotuId).map(([ck, cv]) => ({ ck, cv })),
    boxes: boxes.get(baotuId) ?? [],
  }));
}
const progressOf = (player: Player): { curSubId: number; challengeId: number; sumStar: number } => {
  const { next, reached, stars } = treasure(player);
  return { curSubId: reached, challengeId: next, sumStar: [...stars.values()].reduce((sum, one) => sum + one, 0) };
};
export const treasureStars = (player: Player): number => progressOf(player).sumStar;
/**
 * Stars count for one map only: 2, 1 and 3 make 6, which opens box 6 once but not box 12. The id
 * has to be a row of longwang_baotu, because the entry found is used without a check.
 */
function canOpen(player: Player, baotuId: number, threshold: number): boolean {
  const { stars, boxes } = maps(player).find((map) => map.baotuId === baotuId)!;
  return !boxes.includes(threshold) && stars.reduce((sum, { cv }) => sum + cv, 0) >= threshold;
}
function openBox(player: Player, baotuId: number, threshold: number): void {
  if (!canOpen(player, baotuId, threshold)) refuse('unmet');
  const { boxes } = treasure(player);
  // A new array takes the place of the old one, so a list that maps handed out earlier does not
  // change.
  boxes.set(baotuId, [...(boxes.get(baotuId) ?? []), threshold]);
  // The threshold is part of the column name: 12 reads star12.
  gain(player, column('longwang_baotu', baotuId, `star${threshold}`));
  progress(player, TaskType_TreasureBox);
}

/**
 * Counts runs, not dungeons: two runs of one and one of another make 3.
 */
export const materialsToday = (player: Player): number => [...runs(player).materials.values()].reduce((sum, count) => sum + count, 0);
/**
 * Empties only what belongs to the day. Totals, stars, reached and opened boxes stay, and nothing
 * is pushed to the client here.
 */
export const dawned = (player: Player): void => {
  runs(player).materials.clear();
  runs(player).bosses.clear();
  treasure(player).next = 1;
};
export const entered = (player: Player): void => {
  tellDaily(player);
  player.push('DragonDungeonInfoNty', { ...progressOf(player), baotu: maps(player) });
};
const tellDaily = (player: Player): void => {
  const { materials, materialTotal, bosses, bossTotal } = runs(player);
  player.push('MaterialDungeonInfoNty', { challenges: [...materials].map(([ck, cv]) => ({ ck, cv })), totalCount: materialTotal });
  player.push('PersonalBossInfoNty', { passIds: [...bosses], count: bossTotal });
};

/**
 * A won fight and a sweep both end here. The entry in materials is what bars another fight today
 * and makes the next sweep cost gold.
 */
function runMaterial(player: Player, id: number): void {
  const mine = runs(player);
  mine.materials.set(id, (mine.materials.get(id) ?? 0) + 1);
  mine.materialTotal++;
  tellDaily(player);
}
function beatBoss(player: Player, id: number): void {
  const mine = runs(player);
  mine.bosses.add(id);
  mine.bossTotal++;
  progress(player, TaskType_DailyBoss);
  tellDaily(player);
}
/**
 * The keys are table names as well, so one argument gives shown both the reward row and the
 * function to double for.
 */
const functions = { material_fuben: Func_MaterialFuben, daily_boss: Func_DailyBoss, longwang: Func_LongWang };
const shown = (player: Player, table: keyof typeof functions, id: number): readonly (readonly [number, number])[] =>
  doubled(player, functions[table], column(table, id, 'display_reward'));
/** From some level on it can be fought, from a higher one swept. */
function rewardsOf(player: Player, table: keyof typeof functions, id: number, from: 'unlock_lv' | 'sweep_lv'): ReturnType<typeof shown> {
  // A role exactly at the level in the chosen column passes.
  return player.role.lv < number(table, id, from) ? refuse('unmet') : shown(player, table, id);
}

export const fights: Record<number, FightHost> = {
  [FightType_LongWang]: {
    // Stages won earlier can be fought again; only those beyond reached are refused.
    foes: (player, stage) => (stage <= treasure(player).reached ? [number('longwang', stage, 'monster_id')] : refuse('unmet')),
    // The first reward is added while the stage equals reached. As fought raises reached, the
    // prizes have to be asked for before the win is recorded.
    prizes: (player, stage) => [
      ...shown(player, 'longwang', stage),
      ...(stage === treasure(player).reached ? column<readonly [number, number][]>('longwang', stage, 'display_first_reward') : []),
    ],
    fought: (player, stage, won) => {
      if (!won) return;
      progress(player, TaskType_Treasure, stage);
      const mine = treasure(player);
      const star = 1 + Math.floor(Math.random() * 3);
      // The best result stays: a 1 after a 3 leaves 3.
      mine.stars.set(stage, Math.max(star, mine.stars.get(stage) ?? 0));
      mine.next = Math.min(stage + 1, LAST_STAGE);
      // Winning an earlier stage cannot lower this. After the last stage it stands at LAST_STAGE +
      // 1, which lets a sweep include that stage too.
      mine.reached = Math.max(mine.reached, stage + 1);
      player.push('DragonDungeonSucNty', { ...progressOf(player), baotu: maps(player), subid: stage, star });
    },
    swept: (player) => {
      const mine = treasure(player);
      // Runs from next up to but not including reached: next 1 and reached 8 give stages 1 to 7.
      // The stages are fixed here, before next moves on.
      const stages = Array.from({ length: Math.max(mine.reached - mine.next, 0) }, (_, i) => mine.next + i);
      if (!stages.length) refuse('tries');
      mine.next = Math.min(mine.reached, LAST_STAGE);
      player.push('DragonDungeonInfoNty', { ...progressOf(player), baotu: maps(player) });
      return stages.flatMap((stage) => shown(player, 'longwang', stage));
    },
  },
  [FightType_MaterialFuben]: {
    foes: (player, id) => (runs(player).materials.has(id) ? refuse('tries') : MATERIAL_GUARDS),
    prizes: (player, id) => rewardsOf(player, 'material_fuben', id, 'unlock_lv'),
    fought: (player, id, won) => won && runMaterial(player, id),
    swept: (player, id, costType) => {
      // Has to be read before runMaterial, which makes the entry. The day's first sweep is free
      // but needs sweep_lv; a later one needs a costType, gold and only unlock_lv.
      const isFree = !runs(player).materials.has(id);
      if (!isFree && !costType) refuse('tries');
      // Worked out before the gold is taken, so a role of too low a level is refused without
      // paying.
      const rewards = rewardsOf(player, 'material_fuben', id, isFree ? 'sweep_lv' : 'unlock_lv');
      if (!isFree) changeAmount(player, AttrType_Gold, -number('material_fuben', id, 'buy_gold_cost'));
      runMaterial(player, id);
      return rewards;
    },
  },
  [FightType_DailyBoss]: {
    foes: (player, id) => (runs(player).bosses.has(id) ? refuse('tries') : [number('daily_boss', id, 'monster_id')]),
    prizes: (player, id) => rewardsOf(player, 'daily_boss', id, 'unlock_lv'),
    fought: (player, id, won) => won && beatBoss(player, id),
    swept: (player, id) => {
      // Unlike a material dungeon, a boss beaten today cannot be swept again for gold. Both
      // refusals come before beatBoss counts anything.
      const rewards = runs(player).bosses.has(id) ? refuse('tries') : rewardsOf(player, 'daily_boss', id, 'sweep_lv');
      beatBoss(player, id);
      return rewards;
    },
  },
};

export const handlers: Handlers = {
  // The request's type is the star threshold of the box.
  DragonGetReq: ({ id, type }, player) => {
    openBox(player, id, type);
    return { id };
  },
  DragonGetAllReq: (_request, player) => {
    // Asking canOpen first keeps openBox from refusing, which would end the loop at the first box
    // that is not ready.
    for (const id of rowIds('longwang_baotu'))
      for (const threshold of [6, 12, 18]) if (canOpen(player, id, threshold)) openBox(player, id, threshold);
    // Lists the boxes opened earlier as well, not just those of this request.
    return { DragonGetInfo: [...treasure(player).boxes].map(([baotuId, boxes]) => ({ baotuId, boxes })) };
  },
};
