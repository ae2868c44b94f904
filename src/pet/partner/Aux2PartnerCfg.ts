import { SN } from '../../boot/SN';
import { getNameTextFlow, fontTag } from '../../common/uiRichText';
import { percentStr } from '../../common/uiFormat';
import * as UIUtil from '../../common/uiQuality';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { Aux2BaseCfg } from '../../growth/aux2/Aux2BaseCfg';
import { escapeText } from '../../platform/text/markup';

const STAR_COST = 'partner_star_cost';
const QIYUAN = 'partner_qiyuan';
const SKILL = 'partner_actskill';

/** The tables of the partners. Their active skill has a star; qiyuan is what the levels of all of them together bring. */
export class Aux2PartnerCfg extends Aux2BaseCfg {
  /** The item that raises the skill star of this partner. */
  getStarItemId(typeId: number): number {
    return this.kind(typeId, 'star_item_id', 0);
  }
  /** The highest star of a skill. */
  override getActSkillMaxLv(): number {
    return this.ids(STAR_COST).length;
  }
  /** Star items from that star to the next one. */
  getUpStarCost(star: number): number {
    return this.col(STAR_COST, star, 'cost', 0);
  }

  getMaxQiyuanActLv(): number {
    return this.ids(QIYUAN).at(-1) ?? 0;
  }
  /** The level of all partners together that unlocks it. */
  getQiyuanActLv(lv: number): number {
    return this.col(QIYUAN, lv, 'act_lv', 0);
  }
  getQiyuanDirectAtk(lv: number): number {
    return this.col(QIYUAN, lv, 'direct_atk', 0);
  }
  getQiyuanDirectAtkDel(lv: number): number {
    return this.col(QIYUAN, lv, 'direct_atk_del', 0);
  }

  override getActiveContributeTip(typeId: number): string {
    return SN.GS('partner_act_contribute_tip') + this.getColorName(typeId);
  }
  /** The same colour on dark and on light ground, as six digits. */
  getQualityColorDCBGStr(typeId: number): string {
    return UIUtil.getPartnerQualityColor2Str(this.getQuality(typeId));
  }
  getQualityColorLCBGStr(typeId: number): string {
    return this.getQualityColorDCBGStr(typeId);
  }
  /** Markup. */
  getNameTextFlowByQuality(name: string, quality: number): string {
    if (quality === UIUtil.COMMON_COLOUR_QUALITY) return getNameTextFlow(name);
    return fontTag(UIUtil.getPartnerQualityColor2Str(quality), escapeText(name));
  }

  override getActSkillIconUrl(skillId: number): string {
    const icon = this.col<string>(SKILL, skillId, 'icon', '');
    return icon && IntfcProxy.getRESHash().getResPath(`resource/image/skill/${icon}.jpg`);
  }
  /** The share that stands in the skill's words, 0 for none. */
  getActSkillDesc1(skillId: number, star: number): number {
    return this.col<number[]>(SKILL, skillId, 'skill_desc', [])[star - 1] ?? 0;
  }
  getActSkillDesc2(skillId: number, star: number): string {
    return this.addition('skill_desc2', skillId, star);
  }
  getActSkillDesc3(skillId: number, star: number): string {
    return this.addition('skill_desc3', skillId, star);
  }
  getActSkillDesc4(skillId: number, star: number): string {
    return this.addition('skill_desc4', skillId, star);
  }
  /** What a star adds to the words of the skill, "0" for nothing. */
  private addition(column: string, skillId: number, star: number): string {
    return String(this.col<(string | number)[]>(SKILL, skillId, column, [])[star - 1] ?? 0);
  }
  override getActSkillDescByStarLv(skillId: number, star: number): string {
    const share = this.getActSkillDesc1(skillId, star);
    const desc = super.getActSkillDescByStarLv(skillId, star);
    const more = [this.getActSkillDesc3(skillId, star), this.getActSkillDesc4(skillId, star)].filter((text) => text !== '0');
    const first = this.getActSkillDesc2(skillId, star);
    return [(share ? desc.replace('PARAM', percentStr(share)) : desc) + (first === '0' ? '' : first), ...more].join('，');
  }
}
