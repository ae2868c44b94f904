import type { HpAtkDef } from '../../../common/growth/OwnedSkins';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { TiannvStarPowerMgr } from './TiannvStarPowerMgr';

const STARS = 'tiannv_star';
const PARTS = 'tiannv_star_part';
const LEVELS = 'tiannv_star_level';
const SKILLS = 'tiannv_star_skill';

interface LevelRow {
  /** Items that the next level takes. */
  cost?: number;
  hp: number;
  atk: number;
  defense: number;
}

/** The six stars of the tiannv, the parts that belong on them, their levels and the skills of their suits. */
export class TiannvStarPowerCfg extends TableCfg {
  static ins = single(() => new TiannvStarPowerCfg());

  getAllStarIds(): number[] {
    return [...this.ids(STARS)];
  }
  getStarName(starId: number): string {
    return this.col(STARS, starId, 'name', '');
  }
  /** The part that each position needs, in their order. */
  getStarPartIds(starId: number): readonly number[] {
    return this.col(STARS, starId, 'part_ids', []);
  }
  getStarId(partId: number): number {
    return this.col(PARTS, partId, 'star_id', 0);
  }
  getPartName(partId: number): string {
    return this.col(PARTS, partId, 'name', '');
  }
  getPartActiveHp(partId: number): number {
    return this.col(PARTS, partId, 'hp', 0);
  }
  getPartActiveAtk(partId: number): number {
    return this.col(PARTS, partId, 'atk', 0);
  }
  getPartActiveDef(partId: number): number {
    return this.col(PARTS, partId, 'defense', 0);
  }
  getPartAttrs(partId: number): HpAtkDef {
    return [this.getPartActiveHp(partId), this.getPartActiveAtk(partId), this.getPartActiveDef(partId)];
  }

  /** The top level, which is the same for every star. */
  getMaxLv(): number {
    return this.top(LEVELS, {}, 'lv');
  }
  /** Items that raise the star to the next level; 0 for a level without a row, which is no price. */
  getStarUpCost(starId: number, lv: number): number {
    return this.level(starId, lv)?.cost ?? 0;
  }
  getStarUpHp(starId: number, lv: number): number {
    return this.level(starId, lv)?.hp ?? 0;
  }
  getStarUpAtk(starId: number, lv: number): number {
    return this.level(starId, lv)?.atk ?? 0;
  }
  getStarUpDef(starId: number, lv: number): number {
    return this.level(starId, lv)?.defense ?? 0;
  }
  getStarUpAttrs(starId: number, lv: number): HpAtkDef {
    return [this.getStarUpHp(starId, lv), this.getStarUpAtk(starId, lv), this.getStarUpDef(starId, lv)];
  }

  /** The skill that the star's present level has reached, or the first one. */
  getSuitSkillId(starId: number): number {
    const skills = this.getSuitSkillIds(starId);
    const lv = TiannvStarPowerMgr.ins().getXingtuLvById(starId);
    return skills.findLast((skillId) => this.getSuitSkillUnlockLv(skillId) <= lv) ?? skills[0] ?? 0;
  }
  getMaxSuitSkillId(starId: number): number {
    return this.getSuitSkillIds(starId).at(-1) ?? 0;
  }
  /** The star level from which the skill works. */
  getSuitSkillUnlockLv(skillId: number): number {
    return this.col(SKILLS, skillId, 'unlock_lv', 0);
  }
  getSuitSkillDesc(skillId: number): string {
    return this.col(SKILLS, skillId, 'desc', '');
  }
  getSuitSkillPassiveType(skillId: number): number {
    return this.col(SKILLS, skillId, 'passive_type', 0);
  }
  getPSkillBattleNameUrl(skillId: number): string {
    return this.image('battlename', this.col(SKILLS, skillId, 'battlename'));
  }

  private level(starId: number, lv: number): LevelRow | undefined {
    return this.at(LEVELS, { star_id: starId, lv });
  }
  getSuitSkillIds(starId: number): number[] {
    return this.ids(SKILLS).filter((skillId) => this.col(SKILLS, skillId, 'star_id') === starId);
  }
}
