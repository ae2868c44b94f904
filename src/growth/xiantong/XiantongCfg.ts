import type { AttrPair } from '../../common/growth/fcSums';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

export const BOOKS = 'xiantong_books';

/** Kinds of books: a xiantong wears one of each of the first two, the third is spent on raising them. */
export const Miji_Skill = 1;
export const Miji_Attr = 2;
export const Miji_Exp = 3;

/** What the books (miji) of the xiantong are. */
export class XiantongCfg extends TableCfg {
  static ins: () => XiantongCfg = single(() => new XiantongCfg());

  getMijiType(itemId: number): number {
    return this.col(BOOKS, itemId, 'type', 0);
  }
  getMijiQuality(itemId: number): number {
    return this.col(BOOKS, itemId, 'quality', 1);
  }
  /** Of a book of attributes, at level 0. */
  getAttrMijiExAttrs(itemId: number): readonly AttrPair[] {
    return this.col(BOOKS, itemId, 'attrs', []);
  }
  /** 0 for a book that gives none at that level. */
  getMijiSkillId(itemId: number, level: number): number {
    return this.at<{ skill_Id: number }>('xiantong_skill_books', { book_Id: itemId, level })?.skill_Id ?? 0;
  }
  /** Markup. */
  getMijiSkillDesc(skillId: number): string {
    return this.col('xiantong_books_skill', skillId, 'desc', '');
  }
  /** Per cent of its first attributes that a book of quality `n` gives at a level. */
  getMijiGrowthRate(level: number, n: number): number {
    return this.col('xiantong_attr_books_growth_rate', level, `rate_${n}`, 0);
  }
}
