import type { AttrPair } from '../../../common/growth/fcSums';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'xiantong_yuhun';
const SUITS = 'xiantong_yuhun_suit';
const SKILLS = 'xiantong_yuhun_passiveskill';
const ATTRS = 'xiantong_yuhun_GenAttr';
const COSTS = 'xiantong_yuhun_lvConsume';

/** The tables of the soul jades (yuhun) that the xiantong wear. */
export class XiantongYuhunCfg extends TableCfg {
  static ins = single(() => new XiantongYuhunCfg());

  getYuhunName(itemId: number): string {
    return this.col(TABLE, itemId, 'name', '');
  }
  /** The slot that it fits, from 1. */
  getYuhunType(itemId: number): number {
    return this.col(TABLE, itemId, 'type', 0);
  }
  getYuhunQuality(itemId: number): number {
    return this.col(TABLE, itemId, 'quality', 1);
  }
  getYuhunSuitId(itemId: number): number {
    return this.col(TABLE, itemId, 'suit_id', 0);
  }
  /** Fragments that it leaves when it is taken apart. */
  getYuhunFragCnt(itemId: number): number {
    return this.col(TABLE, itemId, 'frag_cnt', 0);
  }
  getYuhunIconUrl(itemId: number): string {
    return this.image('item', this.col(TABLE, itemId, 'icon'));
  }

  /** The row of an attribute, in per cent or as a plain value. */
  getYuhunAttrIdByType(attrType: number, percent = false): number | undefined {
    const column = percent ? 'base_percent' : 'base_value';
    return this.ids(ATTRS).find((id) => this.col(ATTRS, id, 'attr_type') === attrType && this.col(ATTRS, id, column, 0) > 0);
  }
  getYuhunAttrBaseValue(id: number): number {
    return this.col(ATTRS, id, 'base_value', 0);
  }
  getYuhunAttrBasePercent(id: number): number {
    return this.col(ATTRS, id, 'base_percent', 0);
  }

  /** For the next level; nothing where there is none. */
  getYuhunUpCost(lv: number, quality: number): readonly [fragments: number, coin: number] | undefined {
    return this.col(COSTS, lv, `quality_${quality}`);
  }
  getYuhunMaxLv(): number {
    return Math.max(0, ...this.ids(COSTS));
  }
  /** What reaching that level adds to the first attribute, and to each of the others. */
  getYuhunUpMainAttr(lv: number, quality: number): number {
    return this.col('xiantong_yuhun_reinforce_MajorAttr', lv, `quality_${quality}`, 0);
  }
  getYuhunUpOtherAttr(lv: number, quality: number): number {
    return this.col('xiantong_yuhun_reinforce_Viceattr', lv, `quality_${quality}`, 0);
  }

  getYuhunSuitIds(): number[] {
    return this.ids(SUITS);
  }
  getYuhunSuitName(suitId: number): string {
    return this.col(SUITS, suitId, 'name', '');
  }
  /** What two pieces give. */
  getYuhunTwoSuit(suitId: number): readonly AttrPair[] {
    return this.col(SUITS, suitId, 'two_suit', []);
  }
  /** The passive skill of six pieces. */
  getYuhunSuitSkillId(suitId: number): number {
    return this.col(SUITS, suitId, 'skill_id', 0);
  }
  getYuhunSuitIconUrl(suitId: number): string {
    return this.image('yuhun', this.col(SUITS, suitId, 'icon'));
  }
  getYuhunSuitSkillDesc(skillId: number): string {
    return this.col(SKILLS, skillId, 'desc', '');
  }
  getYuhunSuitSkillPassiveType(skillId: number): number {
    return this.col(SKILLS, skillId, 'passive_type', 0);
  }
  getPSkillBattleNameUrl(skillId: number): string {
    return this.image('battlename', this.col(SKILLS, skillId, 'battlename'));
  }
}
