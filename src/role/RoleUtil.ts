import { SN } from '../boot/SN';
import { roundNearest } from '../common/growth/roundDown';
import { COMBAT_ATTRS } from './combatAttrs';
import { calculateFcByAttrList, fcWeight } from './fightingCapacity';
import { RoleMgr } from './RoleMgr';
import { SkillCfg } from './skill/SkillCfg';
import { SkillMgr } from './skill/SkillMgr';

const MALE_PROFESSIONS = [1, 3, 101, 103, 201, 203];

/** Fighting capacity, and what a profession number says. */
export class RoleUtil {
  static calculateFcByAttrList = calculateFcByAttrList;
  /** The capacity of values that come in the order of the formula. */
  static calculateFc(...values: number[]): number {
    return calculateFcByAttrList(Object.fromEntries(COMBAT_ATTRS.map(([attrType], i) => [attrType, values[i] ?? 0])));
  }
  static calculateSkillFc(skillId: number, lv: number): number {
    if (!lv) return 0;
    const cfg = SkillCfg.ins();
    return roundNearest(lv * cfg.getSkillDmgRate(skillId) * fcWeight('skill_lv') + cfg.getSkillDmgAdd(skillId, lv) * fcWeight('skill_add'));
  }
  static calculateAllActSkillsFc(): number {
    const mgr = SkillMgr.ins();
    return mgr.getActSkillList().reduce((sum, skillId) => sum + RoleUtil.calculateSkillFc(skillId, mgr.getSkillLv(skillId)), 0);
  }
  /** The capacity that a share of one of the role's own attributes gives; `ratio` in ten thousandths. */
  static calcAttrRatioFc(attrType: number, ratio: number): number {
    const value = roundNearest((RoleMgr.ins().getAttrVal(attrType) * ratio) / 10000);
    return calculateFcByAttrList({ [attrType]: value });
  }

  /** 1 male, 2 female. */
  static profession2Sex(profession: number): number {
    return MALE_PROFESSIONS.includes(profession) ? 1 : 2;
  }
  static profession2SexStr(profession: number): string {
    return SN.GS(RoleUtil.profession2Sex(profession) === 1 ? 'male' : 'female');
  }
  static profession2Race(profession: number): number {
    return Math.ceil(RoleUtil.calcOldProfession(profession) / 2);
  }
  /** The base profession, 1 to 4. */
  static calcOldProfession(profession: number): number {
    return profession % RoleMgr.NEW_PROFESSION_NUM;
  }
  static hasChangeProfession(profession: number): boolean {
    return profession > RoleMgr.NEW_PROFESSION_NUM;
  }
  static hasChangeFMProfession(profession: number): boolean {
    return profession > RoleMgr.FM_PROFESSION_NUM;
  }
}
