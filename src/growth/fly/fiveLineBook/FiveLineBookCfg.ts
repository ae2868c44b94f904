import { GlobalUtil } from '../../../common/GlobalUtil';
import { BagCfg } from '../../../common/item/BagCfg';
import { TableCfg } from '../../../common/TableCfg';
import { hexColor } from '../../../common/uiColors';
import { single } from '../../../platform/single';
import type { Label } from '../../../platform/ui/controls';

const BOOKS = 'tianshu';
const STARS = 'tianshu_star';
const ATTRS = 'tianshu_attr';
const SKILLS = 'tianshu_skill';
/** Stands for every sky book: its row says how they look, and its skill is theirs. */
export const SKY_BOOK = 201498;

interface StarRow {
  exp: number;
  skill_lv: number;
}

/** The tables of the five-line books (tianshu): each belongs to metal, wood, water, fire or earth. */
export class FiveLineBookCfg extends TableCfg {
  static ins = single(() => new FiveLineBookCfg());

  /** The element line of the book, from 1 to 5. */
  getTypeByItemId(itemId: number): number {
    return this.col(BOOKS, itemId, 'line', 0);
  }
  getStarMinLv(itemId: number): number {
    return this.col(BOOKS, itemId, 'min_star', 0);
  }
  getStarMaxLv(itemId: number): number {
    return this.col(BOOKS, itemId, 'max_star', 0);
  }
  getMaxChildAttrLen(itemId: number): number {
    return this.col(BOOKS, itemId, 'attr_num', 0);
  }

  private star(itemId: number, star: number): StarRow | undefined {
    return this.at<StarRow>(STARS, { quality: BagCfg.ins().getItemQuality(itemId), star });
  }
  /** The exp from that star to the next one; 0 where there is none. */
  getStarUpgradeNeedExp(itemId: number, star: number): number {
    return this.star(itemId, star)?.exp ?? 0;
  }
  getSkillLvByStar(itemId: number, star: number): number {
    return this.star(itemId, star)?.skill_lv ?? 0;
  }

  /** The chips of which the book is made; they also raise and cultivate it. */
  getComposeItemId(itemId: number): number {
    return this.col(BOOKS, itemId, 'chip_id', 0);
  }
  getComposeItemNum(itemId: number): number {
    return this.col(BOOKS, itemId, 'chip_num', 0);
  }
  /** The books that can be composed. */
  getComposeId(): number[] {
    return this.ids(BOOKS).filter((id) => this.getComposeItemNum(id) > 0);
  }
  /** The exp that one chip gives towards a star. */
  getCailiaoInitExpByItemId(chipId: number): number {
    return this.col('tianshu_cailiao', chipId, 'exp', 0);
  }

  /** 0 for an attribute that books of the line don't have. */
  getAttrMaxValByChildId(childId: number, line: number): number {
    return this.col(ATTRS, childId, `max_${line}`, 0);
  }
  getNameByChildId(childId: number, line: number): string {
    return this.col(ATTRS, childId, `name_${line}`, '');
  }

  /** The name of a skill, by the book's item or by `SKY_BOOK`. */
  getSkillNameByType(key: number): string {
    return this.col(SKILLS, key, 'name', '');
  }
  getSkillDescByType(key: number, lv: number): string {
    const value = this.col<readonly number[]>(SKILLS, key, 'values', [])[lv - 1];
    return value === undefined ? '' : this.col(SKILLS, key, 'desc', '').replace('PARAM1', String(value));
  }
  getSkillIconByType(key: number): string {
    return this.image('skill', this.col(SKILLS, key, 'icon'));
  }

  /** The small icon beside the number of a cost. */
  getCostIcon(itemId: number): string {
    return this.image('money', itemId || undefined);
  }
  getFiveLineBookTupoCostItemId(): number {
    return GlobalUtil.ins().getValue('tianshu_break_item_id');
  }
  getFiveLineBookTupoCostNum(): number {
    return GlobalUtil.ins().getValue('tianshu_break_item_cnt');
  }
  getPutongCultivateCount(): number {
    return GlobalUtil.ins().getValue('tianshu_cultivate_chip_cnt');
  }
  getGaojiCultivateItemId(): number {
    return GlobalUtil.ins().getValue('tianshu_cultivate_item_id');
  }
  getGaojiCultivateCount(): number {
    return GlobalUtil.ins().getValue('tianshu_cultivate_item_cnt');
  }
  /** Per cent of what a book has eaten that comes back. */
  getFiveLineBookResolveXishu(): number {
    return GlobalUtil.ins().getValue('tianshu_resolve_percent');
  }

  getSkyBookIcon(): string {
    return this.image('item', this.col(BOOKS, SKY_BOOK, 'icon'));
  }
  getSkyBookName(): string {
    return this.col(BOOKS, SKY_BOOK, 'name', '');
  }
  getSkyBookDesc(): string {
    return this.col(BOOKS, SKY_BOOK, 'desc', '');
  }
  getSkyBookQualityColor(label: Label): void {
    label.textColor = hexColor(this.col(BOOKS, SKY_BOOK, 'color', 'ffffff'));
  }
}
