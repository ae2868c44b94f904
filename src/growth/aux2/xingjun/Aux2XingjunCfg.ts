import type { AttrPair } from '../../../common/growth/fcSums';
import { Aux2BaseCfg } from '../Aux2BaseCfg';
import { XingjunUtil } from './XingjunUtil';

const STARS = 'xingjun_shengxing';
const SHENBING = 'xingjun_shenbing';
const SKILL_LEVELS = 'xingjun_actskill_lv';

interface StarRow {
  exp: number;
  item_cost: number;
  /** Items that the break takes once the exp is full. */
  break_cost: number;
  per_hp: number;
  per_atk: number;
  per_defense: number;
  /** By how many per cent the star raises what the levels give. */
  break_grow: number;
}
/** Columns with what a skill says from some level on; "0" for nothing. */
type SkillText = 'desc2' | 'desc3' | 'desc4';

/** The tables of the xingjun: star lords with a weapon of their own, the shenbing. */
export class Aux2XingjunCfg extends Aux2BaseCfg {
  override getUpstarMinLv(_typeId: number): number {
    return 0;
  }
  override getUpstarMaxLv(typeId: number): number {
    return this.top(STARS, { xingjun_id: typeId }, 'star');
  }
  override getUpstarExp(typeId: number, star: number): number {
    return this.star(typeId, star, 'exp');
  }
  override getUpstarItemCost(typeId: number, star: number): number {
    return this.star(typeId, star, 'item_cost');
  }
  override getUpstarBreakItemCost(typeId: number, star: number): number {
    return this.star(typeId, star, 'break_cost');
  }
  override getUpstarPerHp(typeId: number, star: number): number {
    return this.star(typeId, star, 'per_hp');
  }
  override getUpstarPerAtk(typeId: number, star: number): number {
    return this.star(typeId, star, 'per_atk');
  }
  override getUpstarPerDef(typeId: number, star: number): number {
    return this.star(typeId, star, 'per_defense');
  }
  getUpstarBreakGrow(typeId: number, star: number): number {
    return this.star(typeId, star, 'break_grow');
  }
  private star(typeId: number, star: number, column: keyof StarRow): number {
    return this.at<StarRow>(STARS, { xingjun_id: typeId, star })?.[column] ?? 0;
  }

  /** The stage item, which is another one for each xingjun. */
  override getUpStageItemId(typeId: number): number {
    return this.kind(typeId, 'upstage_item_id', 0);
  }
  override getUpStageBreakItemId(typeId: number): number {
    return this.kind(typeId, 'upstage_break_item_id', 0);
  }
  getUpstageDirectAtk(typeId: number, stage: number): number {
    return this.stage(typeId, stage)?.direct_atk ?? 0;
  }
  getUpstageDirectAtkDel(typeId: number, stage: number): number {
    return this.stage(typeId, stage)?.direct_atk_del ?? 0;
  }
  private stage(typeId: number, stage: number): { direct_atk: number; direct_atk_del: number } | undefined {
    return this.at('xingjun_upstage', { type: typeId, lv: stage });
  }

  getShenbingItemId(): number {
    return this.global('_shenbing_item_id');
  }
  /** The model of the shenbing. */
  getShenbingResKey(typeId: number): string {
    return `shenbing_${this.kind(typeId, 'shenbing_res_id', 1)}`;
  }
  /** The level from which its shenbing can be made. */
  getShenbingOpenLv(typeId: number): number {
    return this.kind(typeId, 'shenbing_open_lv', 1);
  }
  /** The level from which the shenbing gives anything. */
  getShenbingMinLv(typeId: number): number {
    return this.kind(typeId, 'shenbing_min_lv', 1);
  }
  getShenbingMaxLv(typeId: number): number {
    return this.top(SHENBING, { type: typeId }, 'lv');
  }
  getShenbingCost(typeId: number, lv: number): number {
    return this.at<{ item_cost: number }>(SHENBING, { type: typeId, lv })?.item_cost ?? 0;
  }
  /** `index` from 1: three plain attributes, then two special ones. Type 0 is an empty place. */
  getShenbingAttr(typeId: number, lv: number, index: number): AttrPair {
    return this.attrs(this.at(SHENBING, { type: typeId, lv }), XingjunUtil.SHENBING_ATTR_NUM)[index - 1] ?? [0, 0];
  }

  getActSkillDesc2(skillId: number, lv: number): string {
    return this.skillText(skillId, lv, 'desc2');
  }
  getActSkillDesc3(skillId: number, lv: number): string {
    return this.skillText(skillId, lv, 'desc3');
  }
  getActSkillDesc4(skillId: number, lv: number): string {
    return this.skillText(skillId, lv, 'desc4');
  }
  private skillText(skillId: number, lv: number, column: SkillText): string {
    return this.at<Record<SkillText, string>>(SKILL_LEVELS, { skill_id: skillId, lv })?.[column] ?? '0';
  }
  override getActSkillDescByStarLv(skillId: number, lv: number): string {
    const added = (text: string, before: string): string => (text === '0' ? '' : before + text);
    return [
      super.getActSkillDescByStarLv(skillId, lv),
      added(this.getActSkillDesc2(skillId, lv), ''),
      added(this.getActSkillDesc3(skillId, lv), '，'),
      added(this.getActSkillDesc4(skillId, lv), '，'),
    ].join('');
  }
}
