/*
 * Keeps, for each role, the levels of its skills and the order they fight in, and answers requests
 * to change either. A level request pays first, then raises the stored level, pushes the skills
 * and announces changed attributes; a move request swaps two neighbours and pushes the order
 * alone. The fighting capacity and the list of skills for fights are worked out from the same
 * store.
 */
import { CalcEval } from '../../../src/common/CalcEval';
import { roundNearest } from '../../../src/common/growth/roundDown';
import { AttrType_Coin } from '../../../src/ids/attrTypes';
import { pairs } from '../../../sandbox/growth';
import { attrsChanged, changeAmount, raceOf } from './role';
import type { Handlers } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, number, rowIds } from '../../../sandbox/server/tables';

/** Skill to level, and the order in which the role uses them. */
const book = perRole(({ career, lv }) => {
  const own = rowIds('skillnew').filter((id) => number('skillnew', id, 'race') === raceOf(career) && number('skillnew', id, 'lv') <= lv);
  return { lvs: new Map(own.map((id) => [id, 1])), order: own };
});

/** What the skills add to the fighting capacity. */
export function skillCapacity(player: Player): number {
  const weight = (name: string): number => number('fccalcfactor', 1, name);
  return [...book(player).lvs].reduce((sum, [id, lv]) => {
    const added = CalcEval.complexEval(column<string>('skillnew', id, 'dmg_add_formula').replace('LV', String(lv)));
    // Each skill is rounded before it is added, so the sum can differ from rounding the total
    // once.
    return sum + roundNearest(lv * number('skillnew', id, 'dmg_rate') * weight('skill_lv') + added * weight('skill_add'));
  }, 0);
}
/** The skills that the role uses in fights, in turn. */
export const skillsOf = (player: Player): { skill_id: number; skill_lv: number }[] =>
  book(player).order.map((skill_id) => ({ skill_id, skill_lv: book(player).lvs.get(skill_id) ?? 1 }));

function pushSkills(player: Player): void {
  player.push('SkillInfoNty', { skills: pairs(book(player).lvs) });
}
function pushOrder(player: Player): void {
  player.push('SkillOrderInfoNty', { skillOrders: book(player).order.map((skillId, i) => ({ skillId, skillOrder: i + 1 })) });
}
function raise(player: Player, skillId: number): void {
  const { lvs } = book(player);
  const lv = lvs.get(skillId) ?? 0;
  // The charge comes before the level is written, so if it throws, the level stays as it was.
  changeAmount(player, AttrType_Coin, -number('skillupcost', lv, 'cost'));
  lvs.set(skillId, lv + 1);
}

export const entered = (player: Player): void => {
  pushSkills(player);
  pushOrder(player);
};

export const handlers: Handlers = {
  SkillUpgradeReq: ({ skillId }, player) => {
    raise(player, skillId);
    pushSkills(player);
    attrsChanged(player);
  },
  SkillUpgradeAllReq: ({ kvs }, player) => {
    for (const { ck, cv } of kvs) for (let i = 0; i < cv; i++) raise(player, ck);
    pushSkills(player);
    attrsChanged(player);
  },
  SkillUpPlaceReq: ({ skillId }, player) => {
    const { order } = book(player);
    const at = order.indexOf(skillId);
    // The arguments are read before splice removes anything: moving 7 up in [5, 7, 9] calls
    // splice(0, 2, 7, 5) and gives [7, 5, 9]. The first skill and an unknown one stay put.
    if (at > 0) order.splice(at - 1, 2, skillId, order[at - 1]!);
    pushOrder(player);
  },
};
