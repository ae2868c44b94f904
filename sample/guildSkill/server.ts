/*
 * Lets a role buy guild skills with contribution, up to limits set by its guild's level. Ordinary
 * skills rise in turn, so a position and a level describe all of them, while advanced skills each
 * have a level in a map. Both handlers pay first, then raise the level and report changed
 * attributes, which roleAttrs works out from the same state.
 */
import { AttrType_GuildContribute } from '../../src/ids/attrTypes';
import { guildOf } from '../guild/server/guilds';
import type { Attr } from '../../sandbox/growth';
import { amountOf, attrsChanged, changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number } from '../../sandbox/server/tables';

const SKILLS = 8;
/** The skill that is next in turn and the level of the round; and the levels of the advanced skills. */
const skills = perRole(() => ({ type: 1, lv: 0, advanced: new Map<number, number>() }));

/** What the level of the player's guild allows. */
const limitOf = (player: Player, of: string): number => number('guild_lv', (guildOf(player) ?? refuse('unmet')).lv, of);
/**
 * A missing cost is refused like a lack of contribution, so a level without a price in the table
 * can't be bought.
 */
function pay(player: Player, cost: number | undefined): void {
  if (!cost || amountOf(player, AttrType_GuildContribute) < cost) refuse('unmet');
  changeAmount(player, AttrType_GuildContribute, -cost);
}

/** What they make the role stronger by. */
export function roleAttrs(player: Player): Attr[] {
  const { type, lv, advanced } = skills(player);
  // Skills before the next in turn already have the round's level, the rest are one behind. With
  // type 3 and lv 5, skills 1 and 2 are at 5 and skills 3 to 8 at 4. Type 1 means that the round
  // is complete and all are equal.
  const lvOf = (skill: number): number => (type === 1 || skill < type ? lv : lv - 1);
  const ordinary = Array.from({ length: SKILLS }, (_, i) => column<Attr[] | undefined>('guild_skill', lvOf(i + 1), `attr_${i + 1}`) ?? []);
  return [...ordinary.flat(), ...Array.from(advanced, ([skill, level]) => column<Attr>('guild_advanced_skill', level, `attr_${skill}`))];
}

export const entered = (player: Player): void => {
  const { type, lv, advanced } = skills(player);
  player.push('GuildSkillNty', { type, lv });
  player.push('GuildAdvanceSkillNty', { skills: Array.from(advanced, ([ck, cv]) => ({ ck, cv })) });
};
export const handlers: Handlers = {
  GuildSkillUpgradeReq: ({ count }, player) => {
    const own = skills(player);
    for (let i = 0; i < count; i++) {
      // Only the first skill opens a new level: from type 1 and lv 4 the purchase reaches 5, and
      // the other seven then follow at 5.
      const reached = own.type === 1 ? own.lv + 1 : own.lv;
      if (reached > limitOf(player, 'skill_limit')) refuse('unmet');
      pay(player, column('guild_skill', reached, 'cost'));
      own.lv = reached;
      own.type = (own.type % SKILLS) + 1;
    }
    attrsChanged(player);
    return { type: own.type, lv: own.lv };
  },
  GuildAdvanceSkillUpgradeReq: ({ type, oneKey }, player) => {
    const { advanced } = skills(player);
    // Priced by the level the skill has now, unlike the ordinary skills, which pay by the level
    // they reach.
    const cost = (): number => column('guild_advanced_skill', advanced.get(type) ?? 0, 'cost');
    const isOpen = (): boolean => (advanced.get(type) ?? 0) < limitOf(player, 'advance_skill_limit');
    if (!isOpen()) refuse('unmet');
    // One level is bought in any case; oneKey goes on while the limit and the contribution allow
    // another.
    do {
      pay(player, cost());
      advanced.set(type, (advanced.get(type) ?? 0) + 1);
    } while (oneKey && isOpen() && amountOf(player, AttrType_GuildContribute) >= cost());
    attrsChanged(player);
    return { type, lv: advanced.get(type) };
  },
};
