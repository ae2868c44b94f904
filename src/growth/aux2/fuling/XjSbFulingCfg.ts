import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const SKILLS = 'xingjun_fuling_skill';
const SKILL_LEVELS = 'xingjun_fuling_skill_lv';
const ATTRS = 'xingjun_fuling_attr';
const COSTS = 'xingjun_fuling_cost';

interface SkillLevel {
  lv: number;
  /** The stars that its attribute needs, all parts together. */
  need_star: number;
  attr: string;
}
type Cost = readonly [itemId: number, count: number];

/** Fuling: spirits in the shenbing of a xingjun. Each attribute that they give has a skill, which their stars raise. */
export class XjSbFulingCfg extends TableCfg {
  static ins = single(() => new XjSbFulingCfg());

  getSkillIds(): number[] {
    return this.ids(SKILLS);
  }
  /** The attribute whose stars raise the skill. */
  getSkillTypeById(skillId: number): number {
    return this.col(SKILLS, skillId, 'attr_type', 0);
  }
  getSkillAttrTypeById(skillId: number): number {
    return this.getSkillTypeById(skillId);
  }
  getSkillIconUrl(skillId: number): string {
    return this.image('skill', this.col(SKILLS, skillId, 'icon', ''));
  }
  getSkillNameByAttr(attrType: number): string {
    return this.at<{ name: string }>(SKILLS, { attr_type: attrType })?.name ?? '';
  }

  /** 0 while the stars don't suffice for the first level. */
  getSkillLvByAttr(attrType: number, stars: number): number {
    let lv = 0;
    for (let next = this.level(attrType, 1); next && next.need_star <= stars; next = this.level(attrType, lv + 1)) lv = next.lv;
    return lv;
  }
  getNextSkillLvByAttr(attrType: number, stars: number): number {
    return Math.min(this.getSkillLvByAttr(attrType, stars) + 1, this.getMaxSkillLvByAttr(attrType));
  }
  getNextSkillLvNeedLvByAttr(attrType: number, stars: number): number {
    return this.level(attrType, this.getNextSkillLvByAttr(attrType, stars))?.need_star ?? 0;
  }
  getMaxSkillLvByAttr(attrType: number): number {
    return this.top(SKILL_LEVELS, { attr_type: attrType }, 'lv');
  }
  /** The share as texts show it: "2%". */
  getSkillAttrByLv(attrType: number, lv: number): string {
    return this.level(attrType, lv)?.attr ?? '';
  }
  private level(attrType: number, lv: number): SkillLevel | undefined {
    return this.at(SKILL_LEVELS, { attr_type: attrType, lv });
  }

  /** The quality of a value that was rolled. */
  getQualityByValue(attrType: number, value: number): number {
    return Math.max(this.col<readonly number[]>(ATTRS, attrType, 'quality_values', []).filter((from) => from <= value).length, 1);
  }
  /** The best that can be rolled. */
  getMaxValueByAttrType(attrType: number): number {
    return this.col(ATTRS, attrType, 'max_value', 0);
  }

  /** The item that wakes the n-th attribute of a part. */
  getActiveCostItemByParams(n: number): number {
    return this.cost(n, 'active_cost')?.[0] ?? 0;
  }
  /** How many of them: 0 is free, `undefined` means that there is no such attribute. */
  getActiveCostItemNumByParams(n: number): number | undefined {
    return this.cost(n, 'active_cost')?.[1];
  }
  /** The item for a reroll, by how many attributes the part has. */
  getXilianCostItemByParams(opened: number): number {
    return this.cost(opened, 'xilian_cost')?.[0] ?? 0;
  }
  getXilianCostItemNumByParams(opened: number): number {
    return this.cost(opened, 'xilian_cost')?.[1] ?? 0;
  }
  private cost(n: number, column: 'active_cost' | 'xilian_cost'): Cost | undefined {
    return this.col<Cost>(COSTS, n, column);
  }
  /** The gold that keeps so many attributes in a reroll. */
  getUnlockCostItemNumByParams(locked: number): number {
    return this.col(COSTS, locked, 'lock_gold', 0);
  }
  getXilianItemId(): number {
    return this.getXilianCostItemByParams(1);
  }
}
