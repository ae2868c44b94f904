import { CalcEval } from '../../../common/CalcEval';
import type { AttrPair } from '../../../common/growth/fcSums';
import { percentStr } from '../../../common/uiFormat';
import { Aux2BaseCfg } from '../Aux2BaseCfg';

/** The number that stands for 100 % in a column of the skill table. */
const WHOLE = 10000;
const SKILLS = 'tianxian_passiveskill2';

interface SlotRow {
  exp: number;
  item_cost: number;
}
interface StageRow {
  item_cost: number;
  skill_lv: number;
  attrs: AttrPair[];
}
type XianColumn = 'xian_atk' | 'xian_atk0' | 'xian_def';

/** The tables of the tianxian: immortals that also have a soul (huahun) in slots and stages, and bonds (xianyuan). */
export class Aux2TianxianCfg extends Aux2BaseCfg {
  /** Slots of a soul, and attributes of each of their levels. */
  static readonly HUAHUN_NUM = 5;
  static readonly HUAHUN_ATTR_NUM = 3;

  getBaseXianAtk(typeId: number): number {
    return this.kind(typeId, 'xian_atk', 0);
  }
  getBaseXianAtk0(typeId: number): number {
    return this.kind(typeId, 'xian_atk0', 0);
  }
  getBaseXianDef(typeId: number): number {
    return this.kind(typeId, 'xian_def', 0);
  }

  /** The star item of all tianxian, and that of one of them. */
  getUpStarItemId1(): number {
    return this.getUpStarItemId();
  }
  getUpStarItemId2(typeId: number): number {
    return this.kind(typeId, 'upstar_item_id', this.getActItemId(typeId));
  }
  getUpstarItemCost1(typeId: number, star: number): number {
    return this.getUpstarItemCost(typeId, star);
  }
  /** How many of the tianxian's own star item the star takes; below 1: none. */
  getUpstarItemCost2(typeId: number, star: number): number {
    return this.at<{ item_cost2?: number }>('tianxian_upstar', { type: typeId, lv: star })?.item_cost2 ?? 0;
  }
  getUpstarXianAtk(typeId: number, star: number): number {
    return this.xian('tianxian_upstar', typeId, star, 'xian_atk');
  }
  getUpstarXianAtk0(typeId: number, star: number): number {
    return this.xian('tianxian_upstar', typeId, star, 'xian_atk0');
  }
  getUpstarXianDef(typeId: number, star: number): number {
    return this.xian('tianxian_upstar', typeId, star, 'xian_def');
  }
  getUpstageXianAtk(typeId: number, stage: number): number {
    return this.xian('tianxian_upstage', typeId, stage, 'xian_atk');
  }
  getUpstageXianAtk0(typeId: number, stage: number): number {
    return this.xian('tianxian_upstage', typeId, stage, 'xian_atk0');
  }
  getUpstageXianDef(typeId: number, stage: number): number {
    return this.xian('tianxian_upstage', typeId, stage, 'xian_def');
  }
  private xian(table: string, typeId: number, lv: number, column: XianColumn): number {
    return this.at<Partial<Record<XianColumn, number>>>(table, { type: typeId, lv })?.[column] ?? 0;
  }

  getHuahunUpgradeItemId(): number {
    return this.global('_huahun_upgrade_item_id');
  }
  getHuahunUpgradeMinLv(_slot: number, typeId: number): number {
    return this.kind(typeId, 'huahun_min_lv', 1);
  }
  getHuahunUpgradeMaxLv(slot: number, typeId: number): number {
    return this.top('tianxian_huahun', { type: typeId, slot }, 'lv');
  }
  /** A slot is lit while its level is more than so many above the soul's stage. */
  getHuahunMinLvGap(slot: number, typeId: number): number {
    return this.getHuahunUpgradeMinLv(slot, typeId);
  }
  getHuahunUpgradeExp(slot: number, typeId: number, lv: number): number {
    return this.slot(slot, typeId, lv)?.exp ?? 0;
  }
  getHuahunUpgradeItemCost(slot: number, typeId: number, lv: number): number {
    return this.slot(slot, typeId, lv)?.item_cost ?? 0;
  }
  /** `k` counts from 1; an empty list where the level has fewer attributes. */
  getHuahunUpgradePerAttr(slot: number, typeId: number, lv: number, k: number): AttrPair | readonly [] {
    const attr = this.attrs(this.slot(slot, typeId, lv), Aux2TianxianCfg.HUAHUN_ATTR_NUM)[k - 1];
    return attr?.[0] ? attr : [];
  }
  private slot(slot: number, typeId: number, lv: number): SlotRow | undefined {
    return this.at('tianxian_huahun', { type: typeId, slot, lv });
  }

  getHuahunUpstageItemId(): number {
    return this.global('_huahun_upstage_item_id');
  }
  getHuahunUpstageMaxLv(typeId: number): number {
    return this.top('tianxian_huahun_upstage', { type: typeId }, 'lv');
  }
  getHuahunUpstageItemCost(typeId: number, stage: number): number {
    return this.stage(typeId, stage)?.item_cost ?? 0;
  }
  getHuahunUpstageAttrs(typeId: number, stage: number): readonly AttrPair[] {
    return this.stage(typeId, stage)?.attrs ?? [];
  }
  /** The level of the xian skill; below 1: it is not active yet. */
  getHuahunUpstageSkillLv(typeId: number, stage: number): number {
    return this.stage(typeId, stage)?.skill_lv ?? 0;
  }
  private stage(typeId: number, stage: number): StageRow | undefined {
    return this.at('tianxian_huahun_upstage', { type: typeId, lv: stage });
  }

  /** The star at which a passive skill wakes up. */
  getSkillUnlockStar(_typeId: number, skillId: number): number {
    return this.col('tianxian_passiveskill', skillId, 'unlock_star', 0);
  }
  getXianyuanSkillName(skillId: number): string {
    return this.getPassiveSkillName2(skillId);
  }
  /** The xian skill's description: its share at that level, and the active skill that comes with it. */
  getPSkillDescByLv(skillId: number, lv: number): string {
    const share = percentStr(Math.floor(this.formula(SKILLS, skillId, 'param_formula', lv)) / WHOLE);
    const own = this.getPassiveSkillDesc2(skillId).replace('PARAM', share);
    const called = Math.trunc(CalcEval.complexEval(this.col(SKILLS, skillId, 'param_formula2', '0')));
    return called ? `${own}，${this.getActSkillDescByStarLv(called, lv)}` : own;
  }
}
