import type { BaseAttrs } from '../battle/sim/SimActorData';
import { type AttrPairs, totalOf } from '../common/growth/fcSums';
import * as Attr from '../ids/attrTypes';

/** The attributes of a fighter in the order of the capacity formula, each with the column of its weight. */
export const COMBAT_ATTRS: readonly (readonly [attrType: number, weight: string])[] = [
  [Attr.AttrType_Hp, 'hp'],
  [Attr.AttrType_Atk, 'atk'],
  [Attr.AttrType_Defense, 'defense'],
  [Attr.AttrType_Hit, 'hit'],
  [Attr.AttrType_Dodge, 'dodge'],
  [Attr.AttrType_Speed, 'speed'],
  [Attr.AttrType_Crit, 'crit'],
  [Attr.AttrType_CritDef, 'crit_def'],
  [Attr.AttrType_DirectAtk, 'direct_atk'],
  [Attr.AttrType_DirectAtkDel, 'direct_atk_del'],
  [Attr.AttrType_DmgAdd, 'dmg_add'],
  [Attr.AttrType_DmgDel, 'dmg_del'],
  [Attr.AttrType_CritAdd, 'crit_add'],
  [Attr.AttrType_CritDel, 'crit_del'],
  [Attr.AttrType_PvpAdd, 'pvp_add'],
  [Attr.AttrType_PvpDel, 'pvp_del'],
  [Attr.AttrType_PveAdd, 'pve_add'],
  [Attr.AttrType_PveDel, 'pve_del'],
  [Attr.AttrType_HunCrit, 'hun_crit'],
  [Attr.AttrType_HunCritDef, 'hun_crit_def'],
  [Attr.AttrType_XianAtk, 'xian_atk'],
  [Attr.AttrType_XianDef, 'xian_defense'],
  [Attr.AttrType_XianAtk0, 'xian_atk0'],
  [Attr.AttrType_RealHurt, 'real_hurt'],
  [Attr.AttrType_RealReduce, 'real_reduce'],
  [Attr.AttrType_LuckyValue, 'lucky_value'],
  [Attr.AttrType_SuckBlood, 'suckBlood_value'],
  [Attr.AttrType_MagicAtk, 'magic_atk'],
  [Attr.AttrType_MagicHit, 'magic_hit'],
  [Attr.AttrType_MagicDodge, 'magic_dodge'],
];

/** A fighter's values for a fight that the client computes. */
export const fighterAttrs = (valueOf: (attrType: number) => number): BaseAttrs =>
  Object.fromEntries(COMBAT_ATTRS.map(([attrType, column]) => [column, valueOf(attrType)])) as BaseAttrs;
/** A fighter's attributes, added up from all that gives it some. */
export const sumFighterAttrs = (attrs: AttrPairs): BaseAttrs => fighterAttrs((attrType) => Math.floor(totalOf(attrs, attrType)));
