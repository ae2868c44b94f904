import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import type { RewardList } from '../../../common/item/records';
import { single } from '../../../platform/single';
import { XianTongBagMgr } from '../XianTongBagMgr';
import { BOOKS, Miji_Attr, XiantongCfg } from '../XiantongCfg';
import { XianTongMiJiMgr } from '../XianTongMiJiMgr';

const LEVELS = 'xiantong_books_upgrade';

/** The books (miji) of the xiantong: what they give, what they are made of and how they rise. */
export class XiantongMijiCfg extends XiantongCfg {
  static override ins = single(() => new XiantongMijiCfg());

  getMijiName(itemId: number): string {
    return this.col(BOOKS, itemId, 'name', '');
  }
  getMijiIconUrl(itemId: number): string {
    return this.image('item', this.col(BOOKS, itemId, 'icon'));
  }
  /** Pairs of fragment and count, all of them in the bag of the xiantong; nothing for a book that is not made. */
  getMijiFragItems(itemId: number): RewardList | undefined {
    return this.col(BOOKS, itemId, 'frag_items');
  }
  getMijiIds(): number[] {
    return this.ids(BOOKS);
  }
  /** Of one group of the collection. */
  getMijiIdsByTujianId(tujianId: number): number[] {
    return this.getMijiIds().filter((itemId) => this.col(BOOKS, itemId, 'tujian_id') === tujianId);
  }
  getMijiPSkillPassiveType(skillId: number): number {
    return this.col('xiantong_books_skill', skillId, 'passive_type', 0);
  }

  /** All books rise alike. */
  getMaxLv(): number {
    return Math.max(0, ...this.ids(LEVELS));
  }
  /** Experience for the next level; 0 at the top. */
  getLvExp(lv: number): number {
    return this.col(LEVELS, lv, 'exp', 0);
  }
  /** All that a book has taken in so far; `toMax`: what it has taken in at the top. */
  getTotalExp(bookUId: number, toMax = false): number {
    const bag = XianTongBagMgr.ins();
    const reached = toMax ? this.getMaxLv() : (bag.getLv(bookUId) ?? 0);
    const full = this.ids(LEVELS).filter((lv) => lv < reached);
    return full.reduce((sum, lv) => sum + this.getLvExp(lv), toMax ? 0 : bag.getExp(bookUId));
  }
  /** What a fresh one gives when it is spent. */
  getItemExp(itemId: number): number {
    return this.col(BOOKS, itemId, 'provide_exp', 0);
  }
  /** What it gives when it is spent on another book. */
  getProvideExp(bookUId: number): number {
    const book = XianTongBagMgr.ins().getItemById(bookUId);
    return book ? this.getItemExp(book.itemId) + this.getTotalExp(bookUId) : 0;
  }

  /** In the order of `getAttrMijiExAttrs`; zeros past the top level. */
  getAttrMijiUpAttrVals(itemId: number, level: number, next = false): number[] {
    const rate = this.getMijiGrowthRate(level + (next ? 1 : 0), this.getMijiQuality(itemId));
    return this.getAttrMijiExAttrs(itemId).map(([, value]) => Math.floor((value * rate) / 100));
  }
  getMijiFc(itemId: number, level: number): number {
    if (this.getMijiType(itemId) !== Miji_Attr) return 0;
    const values = this.getAttrMijiUpAttrVals(itemId, level);
    return fcOfEach(this.getAttrMijiExAttrs(itemId).map(([attrType], i): AttrPair => [attrType, values[i]]));
  }
  /** Of all books that a xiantong wears. */
  getTotalFc(xiantongId: number): number {
    const books = XianTongMiJiMgr.ins()
      .getEquipedIds(xiantongId)
      .flatMap((uid) => XianTongBagMgr.ins().getItemById(uid) ?? []);
    return books.reduce((sum, { itemId, lv }) => sum + this.getMijiFc(itemId, lv), 0);
  }
}
