import { SN } from '../boot/SN';
import { single } from '../platform/single';
import { skillId2FirstType } from './skillOwners';

/** A row of a table of active skills, as far as a fight reads it. */
export interface ActiveSkillRow {
  /** Its motion, a row of "skillact". */
  skill_act_id: number;
  /** Buffs as [chance, buff id], for the own side and for the other one. */
  atk_buff?: number[];
  defend_buff?: number[];
  /** By level: what the buff's amount is multiplied with, and what is added. */
  param2?: number[];
  param3?: number[];
}

/** A role in a fight, as far as the names of its skills depend on it. */
export interface FightingRole {
  profession: number;
  /** Skills that came with the second change of profession. */
  zhuanZhi2ActSkills: readonly number[];
}

/** What the system that owns a skill says of it; what is left out is none. */
export interface SkillSource {
  /** Of passive skills. */
  passiveType?: (skillId: number) => number;
  passiveNameUrl?: (skillId: number) => string;
  /** Of active skills. */
  activeRow?: (skillId: number) => ActiveSkillRow | undefined;
  activeNameUrl?: (skillId: number, role?: FightingRole) => string;
  /** How many units it hits. */
  targets?: (skillId: number) => number;
  /** Share of the attack (1 is all of it), and what is added to the damage. */
  dmgRate?: (skillId: number, lv: number) => number;
  dmgAdd?: (skillId: number, lv: number) => number;
  /** Of a faxiang by its id: what its healing is measured by. */
  getBaseHp?: (protoId: number) => number;
}

/** By the number of the owning system: `BattleUtil.skillId2FirstType` of active skills, `pskillId2FirstType` of passive ones. */
export const skillSources = single((): Record<number, SkillSource> => ({}));

/** Two features may answer for one number: one its active skills, the other the passive ones. */
export function regSkillSources(sources: Record<number, SkillSource> = {}): void {
  const all = skillSources();
  for (const [owner, source] of Object.entries(sources)) all[Number(owner)] = { ...all[Number(owner)], ...source };
}

/** What the owner of an active skill says of it. */
export const activeSkill = (skillId: number): SkillSource => skillSources()[skillId2FirstType(skillId)] ?? {};
/** Its row; of a skill whose owner keeps none, that of the general table. */
export function activeSkillRow(skillId: number): Partial<ActiveSkillRow> {
  const { activeRow } = activeSkill(skillId);
  return (activeRow ? activeRow(skillId) : { skill_act_id: SN.CNFVAL('skillnew', skillId, 'skill_act_id') }) ?? {};
}
/** Its motion, a row of "skillact". */
export const getSkillActId = (skillId: number): number => activeSkillRow(skillId).skill_act_id ?? 0;
/** The motion of an attack; one without a skill names it itself. */
export const motionOf = ({ skill_id, skill_act_id }: { skill_id: number; skill_act_id: number }): number =>
  skill_id > 0 ? getSkillActId(skill_id) : skill_act_id;
