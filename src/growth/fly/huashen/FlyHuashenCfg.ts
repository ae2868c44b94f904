import type { AttrPair } from '../../../common/growth/fcSums';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'fly_huashen';
const LEVELS = 'fly_huashen_level';
const SKILLS = 'fly_huashen_pskill';
const FAQI = 'fly_faqi';
/** A row for each star of a faqi. Its cost leads to the next star, so the last row has none. */
const STARS = 'fly_faqi_star';
/** What chips can become, by the item that is made. */
const COMPOSE = 'fly_huashen_compose';
const ATTRS = 4;
const ATTRS_OF_STAR = 3;

interface Level {
  exp: number;
  count: number;
  break_count: number;
  rate: number;
}
const own = (key: string): number => GlobalUtil.ins().getValue(key);

/** The avatars (huashen) of the ascension, and the magic weapons (faqi) that each of them carries. */
export class FlyHuashenCfg extends TableCfg {
  static ins = single(() => new FlyHuashenCfg());

  getHuashenIds(): number[] {
    return this.ids(TABLE);
  }
  getHuashenOrder(id: number): number {
    return this.col(TABLE, id, 'order', 0);
  }
  getHuashenName(id: number): string {
    return this.col(TABLE, id, 'name', '');
  }
  getHuashenQuality(id: number): number {
    return this.col(TABLE, id, 'quality', 1);
  }
  getHuashenIconUrl(id: number): string {
    return this.image('huashen', this.col(TABLE, id, 'icon'));
  }
  getHuashenResKey(id: number): string {
    const resId = this.col<number>(TABLE, id, 'res_id', 0);
    return resId ? `huashen_${resId}` : '';
  }
  getHuashenActiveItemId(id: number): number {
    return this.col(TABLE, id, 'act_item_id', 0);
  }
  getHuashenAllActiveItemId(): number[] {
    return this.getHuashenIds().map((id) => this.getHuashenActiveItemId(id));
  }
  /** 0 for an item that activates none. */
  getHuashenIdByActiveItemId(itemId: number): number {
    return this.getHuashenIds().find((id) => this.getHuashenActiveItemId(id) === itemId) ?? 0;
  }
  /** How far the player must have ascended to activate it. */
  getHuashenFlyLv(id: number): number {
    return this.col(TABLE, id, 'fly_lv', 0);
  }
  /** What the activation gives. */
  getHuashenAttrs(id: number): AttrPair[] {
    return this.attrs(this.row(TABLE, id), ATTRS);
  }
  /** The type of an attribute of the avatar; positions count from 1. */
  getHuashenAttrType(id: number, position: number): number {
    return this.getHuashenAttrs(id)[position - 1][0];
  }
  getHuashenAttrVal(id: number, position: number): number {
    return this.getHuashenAttrs(id)[position - 1][1];
  }

  getHuashenSkillId(id: number): number {
    return this.col(TABLE, id, 'pskill', 0);
  }
  getPassiveSkillName(skillId: number): string {
    return this.col(SKILLS, skillId, 'name', '');
  }
  /** The grade that gives its frame and the colour of its name. */
  getPassiveSkillLv(skillId: number): number {
    return this.col(SKILLS, skillId, 'lv', 1);
  }
  getPassiveSkillIconUrl(skillId: number): string {
    return this.image('skill', this.col(SKILLS, skillId, 'icon'));
  }
  getPassiveSkillDesc(skillId: number): string {
    return this.col(SKILLS, skillId, 'desc', '');
  }
  getPSkillPassiveType(skillId: number): number {
    return this.col(SKILLS, skillId, 'passive_type', 0);
  }
  /** How often the avatar takes the player's place at that level of the skill, in per cent. */
  getInvokeRate(skillId: number, lv: number): number {
    return this.col<readonly number[]>(SKILLS, skillId, 'rates', [])[lv - 1] ?? 0;
  }

  getUpgradeItemId(): number {
    return own('fly_huashen_upgrade_item_id');
  }
  getBreakItemId(): number {
    return own('fly_huashen_break_item_id');
  }
  getUpgradeMinLv(id: number): number {
    return this.col(TABLE, id, 'min_lv', 1);
  }
  getUpgradeMaxLv(id: number): number {
    return this.top(LEVELS, { type: id }, 'lv');
  }
  /** The exp that fills the level; 0, as in the two costs, where no step follows. */
  getUpgradeExp(id: number, lv: number): number {
    return this.level(id, lv)?.exp ?? 0;
  }
  getUpgradeItemCost(id: number, lv: number): number {
    return this.level(id, lv)?.count ?? 0;
  }
  getBreakItemCost(id: number, lv: number): number {
    return this.level(id, lv)?.break_count ?? 0;
  }
  /** What a level adds to the attributes of the activation, in per cent of them. */
  getLevelRate(id: number, lv: number): number {
    return this.level(id, lv)?.rate ?? 0;
  }
  private level(type: number, lv: number): Level | undefined {
    return this.at(LEVELS, { type, lv });
  }

  getFaqiIds(): number[] {
    return this.ids(FAQI);
  }
  getFaqiName(faqiId: number): string {
    return this.col(FAQI, faqiId, 'name', '');
  }
  getFaqiQuality(faqiId: number): number {
    return this.col(FAQI, faqiId, 'quality', 1);
  }
  getFaqiIconUrl(faqiId: number): string {
    return this.image('item', this.col(FAQI, faqiId, 'icon'));
  }
  /** The avatar's level that unlocks the faqi. */
  getFaqiActiveLv(faqiId: number): number {
    return this.col(FAQI, faqiId, 'huashen_lv', 0);
  }
  getUpstarMinLv(faqiId: number): number {
    return this.col(FAQI, faqiId, 'min_star', 1);
  }
  getUpstarMaxLv(faqiId: number): number {
    return this.top(STARS, { type: faqiId }, 'star');
  }
  /** What the next star takes. Below the first star it costs what that one does; 0 items where there is no next star. */
  getUpstarItemCost(faqiId: number, star: number): readonly [itemId: number, count: number] {
    return this.star(faqiId, Math.max(star, this.getUpstarMinLv(faqiId)))?.cost ?? [0, 0];
  }
  /** The attribute of a faqi at a star; empty for a position without one. */
  getUpstarAttr(faqiId: number, star: number, position: number): AttrPair | readonly [] {
    const attr = this.getUpstarAttrs(faqiId, star)[position - 1];
    return attr?.[0] ? attr : [];
  }
  getUpstarAttrs(faqiId: number, star: number): AttrPair[] {
    return this.attrs(this.star(faqiId, star), ATTRS_OF_STAR);
  }
  private star(type: number, star: number): { cost?: [itemId: number, count: number] } | undefined {
    return this.at(STARS, { type, star });
  }

  getAllComposeCnfIds(): number[] {
    return this.ids(COMPOSE);
  }
  getComposeOrder(itemId: number): number {
    return this.col(COMPOSE, itemId, 'order', 0);
  }
  getComposeChipId(itemId: number): number {
    return this.col(COMPOSE, itemId, 'chip_id', 0);
  }
  getComposeChipNum(itemId: number): number {
    return this.col(COMPOSE, itemId, 'chip_num', 0);
  }
  /** Where the chips come from: a row of the ways to things. */
  getComposeChipSrc(itemId: number): number {
    return this.col(COMPOSE, itemId, 'chip_src', 0);
  }

  getPillItemId(): number {
    return own('fly_huashen_pill_item_id');
  }
  getPillUpHp(): number {
    return own('fly_huashen_pill_hp');
  }
  getPillUpAtk(): number {
    return own('fly_huashen_pill_atk');
  }
  getPillUpDef(): number {
    return own('fly_huashen_pill_def');
  }
}
