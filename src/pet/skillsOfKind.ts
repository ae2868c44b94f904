/*
 * Builds a pet's starting skills from the config of its type id, as plain records that carry what
 * a skill item needs.
 */
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { Skill_Active, Skill_Passive } from '../growth/aux2/Aux2SkillTipUI';
import { AuxType_pet } from '../ids/auxTypes';
import type { PetSkill } from './PetSkillItem_IR';

/** The skills with which a pet begins, the active one first. */
export function skillsOfKind(typeId: number): PetSkill[] {
  const cfg = Aux2Mgr.ins().getCfg(AuxType_pet);
  const auxType = AuxType_pet;
  const passive = cfg.getPassiveSkillList(typeId).map((id) => ({ auxType, type: Skill_Passive, id, typeId }));
  // The active skill leads even when the passive list is empty.
  return [{ auxType, type: Skill_Active, id: cfg.getActSkillId(typeId), typeId }, ...passive];
}
