/*
 * Hosts the fights of the material dungeons and the daily bosses: who the foes are, what the
 * prizes are and what a win or a sweep changes. Both kinds keep their runs per player, and each
 * recorded run pushes the whole state again through `entered`. A lost fight records nothing.
 */
import { AttrType_Gold } from '../src/ids/attrTypes';
import { FightType_DailyBoss, FightType_MaterialFuben } from '../src/ids/fightTypes';
import { changeAmount } from './role';
import { type FightHost, refuse } from './server/handlers';
import { perRole, type Player } from './server/Player';
import { column, number } from './server/tables';

const LOCKED = 1;
/** Who stands in the material dungeons. */
const MATERIAL_GUARDS = [111, 101, 102];

/** Of today, and all that were ever made. */
const runs = perRole(() => ({ materials: new Map<number, number>(), materialTotal: 0, bosses: new Set<number>(), bossTotal: 0 }));

export const entered = (player: Player): void => {
  const { materials, materialTotal, bosses, bossTotal } = runs(player);
  player.push('MaterialDungeonInfoNty', { challenges: [...materials].map(([ck, cv]) => ({ ck, cv })), totalCount: materialTotal });
  player.push('PersonalBossInfoNty', { passIds: [...bosses], count: bossTotal });
};

function runMaterial(player: Player, id: number): void {
  const mine = runs(player);
  // The entry matters as much as the count: its presence rules out another fight and makes the
  // next sweep cost gold.
  mine.materials.set(id, (mine.materials.get(id) ?? 0) + 1);
  mine.materialTotal++;
  entered(player);
}
function beatBoss(player: Player, id: number): void {
  const mine = runs(player);
  mine.bosses.add(id);
  mine.bossTotal++;
  entered(player);
}
/** From some level on it can be fought, from a higher one swept. */
function rewardsOf(player: Player, table: string, id: number, from: 'unlock_lv' | 'sweep_lv'): readonly (readonly [number, number])[] {
  // `refuse` throws, so no rewards are returned below the level.
  return player.role.lv < number(table, id, from) ? refuse(LOCKED) : column(table, id, 'display_reward');
}

export const fights: Record<number, FightHost> = {
  [FightType_MaterialFuben]: {
    foes: (player, id) => (runs(player).materials.has(id) ? refuse(LOCKED) : MATERIAL_GUARDS),
    prizes: (player, id) => rewardsOf(player, 'material_fuben', id, 'unlock_lv'),
    fought: (player, id, won) => won && runMaterial(player, id),
    swept: (player, id) => {
      // Read before `runMaterial` adds the entry, after which it would be false.
      const isFree = !runs(player).materials.has(id);
      // The first run needs the sweep level if it is swept. Later ones are paid for and need only
      // the unlock level. The level is checked before the gold is taken, so a refusal here costs
      // nothing.
      const rewards = rewardsOf(player, 'material_fuben', id, isFree ? 'sweep_lv' : 'unlock_lv');
      if (!isFree) changeAmount(player, AttrType_Gold, -number('material_fuben', id, 'buy_gold_cost'));
      runMaterial(player, id);
      return rewards;
    },
  },
  [FightType_DailyBoss]: {
    foes: (player, id) => (runs(player).bosses.has(id) ? refuse(LOCKED) : [number('daily_boss', id, 'monster_id')]),
    prizes: (player, id) => rewardsOf(player, 'daily_boss', id, 'unlock_lv'),
    fought: (player, id, won) => won && beatBoss(player, id),
    swept: (player, id) => {
      // A boss falls once, whether fought or swept: either way its id lands in `bosses`, and both
      // ways are then refused.
      const rewards = runs(player).bosses.has(id) ? refuse(LOCKED) : rewardsOf(player, 'daily_boss', id, 'sweep_lv');
      beatBoss(player, id);
      return rewards;
    },
  },
};
