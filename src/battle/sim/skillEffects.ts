import { MathUtil } from '../../engine/MathUtil';
import { AuxType_fabao } from '../../ids/auxTypes';
import { SkillOwner_Role, skillId2FirstType } from '../skillOwners';
import { type SkillSource, skillSources } from '../skillSources';
import { AuxKind } from '../unitKinds';

/** The only skill with which a faxiang does damage. */
export const FAXIANG_ATK_SKILL = 8308;
const FAXIANG_DMG_RATE = 0.3;
const FAXIANG_DMG_ADD = [9000, 11000] as const;

const source = (owner: number): SkillSource => skillSources()[owner] ?? {};
/** The target counts of fabao skills are in the faxiang's table. */
export function targetCount(skillId: number): number {
  const owner = skillId2FirstType(skillId);
  return source(owner === AuxType_fabao ? AuxKind.Faxiang : owner).targets?.(skillId) ?? 1;
}

/** Share of the attack, and what is added; nothing for a faxiang's skill that does no damage. */
export function damageOf(skillId: number, lv: number): { rate: number; added: number } | undefined {
  const owner = skillId2FirstType(skillId);
  if (owner === AuxType_fabao) return { rate: 0, added: 0 };
  if (owner !== (AuxKind.Faxiang as number))
    return { rate: source(owner).dmgRate?.(skillId, lv) ?? 0, added: source(owner).dmgAdd?.(skillId, lv) ?? 0 };
  return skillId === FAXIANG_ATK_SKILL ? { rate: FAXIANG_DMG_RATE, added: MathUtil.randInRange(...FAXIANG_DMG_ADD) } : undefined;
}

export const faxiangBaseHp = (protoId: number): number => source(AuxKind.Faxiang).getBaseHp?.(protoId) ?? 0;

const WITH_RATE: readonly number[] = [SkillOwner_Role, AuxKind.Pet, AuxKind.Partner, AuxKind.Tiannv];
/** The rate by which a hit counts as a xian or magic strike. */
export function strikeRate(skillId: number, lv: number): number {
  if (skillId === FAXIANG_ATK_SKILL) return FAXIANG_DMG_RATE;
  const owner = skillId2FirstType(skillId);
  return WITH_RATE.includes(owner) ? (source(owner).dmgRate?.(skillId, lv) ?? 0) : 0;
}
