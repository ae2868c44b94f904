import type { AttrPair } from '../../../common/growth/fcSums';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const LEVELS = 'fly_level';
const EXCHANGE = 'fly_exchange';
/** A row a stage that can be climbed: the last one leads to the top. */
const HUNLI = 'fly_hunli';
const TALENTS = 'fly_talent';
const SKILLS = 'fly_talent_pskill';
const PAGES = 'fly_talent_page';
const ATTRS_OF_LEVEL = 4;

/** The tables of the ascension (fly). */
export class FlyCfg extends TableCfg {
  static ins = single(() => new FlyCfg());

  getFlyMaxLv(): number {
    return this.ids(LEVELS).at(-1) ?? 0;
  }
  /** The role's level that the step from this level of the ascension needs. */
  getRoleLv(flyLv: number): number {
    return this.col(LEVELS, flyLv, 'role_lv', 0);
  }
  /** The exp that the next level needs; 0 where there is none. */
  getExpUp(flyLv: number): number {
    return this.col(LEVELS, flyLv, 'exp', 0);
  }
  /** Talent points that come with this level. */
  getTalentCount(flyLv: number): number {
    return this.col(LEVELS, flyLv, 'talent', 0);
  }
  getFlyAttrs(flyLv: number): AttrPair[] {
    return this.attrs(this.row(LEVELS, flyLv), ATTRS_OF_LEVEL).filter(([attrType]) => attrType);
  }

  getExchangeIds(): number[] {
    return this.ids(EXCHANGE);
  }
  getExchangeItemId(id: number): number {
    return this.col(EXCHANGE, id, 'item_id', 0);
  }
  /** The role's experience that one exchange takes; only the first row takes any. */
  getExchangeCount(id: number): number {
    return this.col(EXCHANGE, id, 'count', 0);
  }
  getExchangeTimes(id: number): number {
    return this.col(EXCHANGE, id, 'times', 0);
  }
  getExchangeExp(id: number): number {
    return this.col(EXCHANGE, id, 'exp', 0);
  }
  /** The price of one exchange in gold; 0: not sold. */
  getExchangeCost(id: number): number {
    return this.col(EXCHANGE, id, 'gold', 0);
  }

  getHunliMaxLv(): number {
    return this.ids(HUNLI).length;
  }
  /** Items for the next step of the soul power; 0, as in the other two costs, where there is none. */
  getUpstageItemCost(stage: number): number {
    return this.col(HUNLI, stage, 'count', 0);
  }
  getUpstageCoinCost(stage: number): number {
    return this.col(HUNLI, stage, 'coin', 0);
  }
  getBreakItemCost(stage: number): number {
    return this.col(HUNLI, stage, 'break_count', 0);
  }
  getUpstagePerAttrs1 = (stage: number): AttrPair => this.hunliAttr(stage, 'attr1');
  getUpstagePerAttrs2 = (stage: number): AttrPair => this.hunliAttr(stage, 'attr2');
  getUpstagePerAttrs3 = (stage: number): AttrPair => this.hunliAttr(stage, 'attr3');
  getUpstagePerAttrs4 = (stage: number): AttrPair => this.hunliAttr(stage, 'attr4');
  getBreakAttrs1 = (stage: number): AttrPair => this.hunliAttr(stage, 'break_attr1');
  getBreakAttrs2 = (stage: number): AttrPair => this.hunliAttr(stage, 'break_attr2');
  getBreakAttrs3 = (stage: number): AttrPair => this.hunliAttr(stage, 'break_attr3');
  getBreakAttrs4 = (stage: number): AttrPair => this.hunliAttr(stage, 'break_attr4');
  /** An attribute of the soul power at a stage; past the last stage it stays at 0. */
  private hunliAttr(stage: number, column: string): AttrPair {
    const [attrType] = this.col<AttrPair>(HUNLI, this.getHunliMaxLv() - 1, column, [0, 0]);
    return this.col<AttrPair>(HUNLI, stage, column, [attrType, 0]);
  }

  getFlyTalentIds(): number[] {
    return this.ids(TALENTS);
  }
  /** The talent in a slot; 0 for an empty one. */
  getFlyTalentId(type: number, slot: number): number {
    const isThere = (id: number): boolean => this.col(TALENTS, id, 'type') === type && this.col(TALENTS, id, 'slot') === slot;
    return this.ids(TALENTS).find(isThere) ?? 0;
  }
  getFlyTalentType(talentId: number): number {
    return this.col(TALENTS, talentId, 'type', 0);
  }
  /** The talent's place: from 1 on, five a row. */
  getFlySkillPosition(talentId: number): number {
    return this.col(TALENTS, talentId, 'position', 0);
  }
  /** The line from the talent whose id is one less; 0 for a talent that needs no other. */
  getFlySkillLine(talentId: number): number {
    return this.col(TALENTS, talentId, 'line', 0);
  }
  getFlySkillId(talentId: number): readonly number[] {
    return this.col<readonly number[]>(TALENTS, talentId, 'pskills', []);
  }
  getFlySkillMaxLv(talentId: number): number {
    return this.col<readonly number[]>(TALENTS, talentId, 'points', []).length;
  }
  /** Talent points for the next level; 0 where there is none. */
  getFlySkillCost(talentId: number, lv: number): number {
    return this.col<readonly number[]>(TALENTS, talentId, 'points', [])[lv] ?? 0;
  }

  getTalentName(pskillId: number): string {
    return this.col(SKILLS, pskillId, 'name', '');
  }
  getTalentDesc(pskillId: number): string {
    return this.col(SKILLS, pskillId, 'desc', '');
  }
  getTalentIconUrl(pskillId: number): string {
    return this.image('skill', this.col(SKILLS, pskillId, 'icon'));
  }
  getTalentPSkillPassiveType(pskillId: number): number {
    return this.col(SKILLS, pskillId, 'passive_type', 0);
  }
  getTalentPSkillParam1(pskillId: number): number | string {
    return this.col(SKILLS, pskillId, 'param1', 0);
  }
  getTalentPSkillParam2(pskillId: number): number | string {
    return this.col(SKILLS, pskillId, 'param2', 0);
  }
  /** The price of a talent page in gold; nothing for a page that is not sold. */
  getPageOpenCost(page: number): number | undefined {
    return this.col(PAGES, page, 'gold');
  }
  getPageOpenVip(page: number): number {
    return this.col(PAGES, page, 'vip', 0);
  }
}
