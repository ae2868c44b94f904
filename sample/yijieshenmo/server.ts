/*
 * Keeps the souls, tactics and skills of each shenmo and answers the requests that raise them. All
 * of it sits in kept, by player and then by type, and shenmoOf is the way to it for the handlers.
 * Costs and conditions come from tables, and a step is recorded after its price has been taken.
 * Soul and tactics requests answer with the new state, while skill changes are pushed.
 */
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { AuxType_yijieshenmo } from '../../src/ids/auxTypes';
import { instanceOf } from '../aux2/server';
import { take } from '../common/server';
import { pairs } from '../../sandbox/growth';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

const SLOTS = 'yijieshenmo_skill_slot';
const SKILLS = 'yijieshenmo_shenmoskill';

const shenmo = () => ({ souls: new Map<number, number>(), tactics: new Map<number, number>(), skills: new Map<number, number>() });
const kept = perRole(() => new Map<number, ReturnType<typeof shenmo>>());
/**
 * Creates the entry on first use and stores it, so that changes to the returned maps last.
 * instanceOf is asked first: should it throw, nothing is stored for that type.
 */
function shenmoOf(player: Player, typeId: number): ReturnType<typeof shenmo> {
  instanceOf(player, AuxType_yijieshenmo, typeId);
  const one = kept(player).get(typeId) ?? shenmo();
  kept(player).set(typeId, one);
  return one;
}
/** The souls that a shenmo has swallowed: one for each level. */
function soulsOf(player: Player, typeId: number) {
  const { souls, tactics } = shenmoOf(player, typeId);
  // soulCnt adds up the levels: souls at 7, 4, 10 and 2 give 23.
  return { typeId, souls: pairs(souls), soulCnt: [...souls.values()].reduce((sum, lv) => sum + lv, 0), tactics: pairs(tactics) };
}
/**
 * Finds the first row whose columns all equal the wanted values, and refuses the request if there
 * is none.
 */
const rowOf = (table: string, wanted: Record<string, number>): number =>
  rowIds(table).find((id) => Object.entries(wanted).every(([key, value]) => number(table, id, key) === value)) ?? refuse('unmet');
/**
 * Sends the skills of every stored shenmo, not just the changed one; one without skills goes out
 * with an empty list.
 */
function pushSkills(player: Player): void {
  const infos = Array.from(kept(player), ([typeId, { skills }]) => ({
    typeId,
    skills: Array.from(skills, ([index, skillId]) => ({ index, skillId })),
  }));
  player.push('ShenmoSkillNty', { infos });
}

export const entered = (player: Player): void => {
  player.push('ShenmoYinghunNty', { infos: [...kept(player).keys()].map((typeId) => soulsOf(player, typeId)) });
  pushSkills(player);
};

export const handlers: Handlers = {
  /** Raises a soul. No push tells it: one that comes between two steps ends the client's run. */
  ShenmoYinghunUpgradeReq: ({ typeId, index }, player) => {
    const { souls } = shenmoOf(player, typeId);
    const lv = souls.get(index) ?? 0;
    const row = rowOf('yijieshenmo_yinghun_upgrade', { soulId: index, real_lv: lv });
    // The cost is an argument and so is worked out before take runs: a cost of 0 marks the top
    // level and refuses before anything is taken.
    take(player, globals.yijieshenmo_yinghun_upgrade_item_id!, number('yijieshenmo_yinghun_upgrade', row, 'item_cost') || refuse('top'));
    souls.set(index, lv + 1);
    return { yinghunInfo: soulsOf(player, typeId) };
  },
  ShenmoZhanjiUpgradeReq: ({ typeId, index }, player) => {
    const { tactics } = shenmoOf(player, typeId);
    const lv = tactics.get(index) ?? 0;
    const need = number('yijieshenmo_tactics_upgrade', rowOf('yijieshenmo_tactics_upgrade', { tacticsId: index, level: lv }), 'soul_cnt');
    // Souls are a threshold and aren't spent. With a soulCnt of 23, a step that needs 20 passes
    // and leaves 23. A need of 0 also refuses, as there is no further step.
    if (!need || soulsOf(player, typeId).soulCnt < need) refuse('unmet');
    tactics.set(index, lv + 1);
    return { yinghunInfo: soulsOf(player, typeId) };
  },
  // Type 1 draws a skill for the slot, be it empty or filled; other types raise the skill that is
  // there.
  ShenmoSkillOperateReq: ({ typeId, index, opType }, player) => {
    const { skills } = shenmoOf(player, typeId);
    const skillId = skills.get(index);
    if (opType === 1) {
      // A filled slot costs change_gold, an empty one active_gold.
      changeAmount(player, AttrType_Gold, -number(SLOTS, index, skillId ? 'change_gold' : 'active_gold'));
      // Draws among skills of level 1 and leaves out the present one, so that a paid change can't
      // bring the same skill back.
      const first = rowIds(SKILLS).filter((id) => id !== skillId && number(SKILLS, id, 'lv') === 1);
      skills.set(index, first[Math.floor(Math.random() * first.length)]!);
    } else {
      const [itemId, count] =
        column<[number, number] | undefined>('yijieshenmo_skill_upgrade', number(SKILLS, skillId ?? 0, 'lv'), 'cost') ?? refuse('top');
      take(player, itemId, count);
      // Relies on the table giving the next level the next id, as from 11501 to 11502.
      skills.set(index, skillId! + 1);
    }
    pushSkills(player);
  },
};
