import { FuncMgr } from '../../../app/FuncMgr';
import { gameObjectType2FuncId } from '../../../common/gameObjects';
import { isCovered, type Price } from '../../../common/growth/Line';
import { BagMgr } from '../../../common/item/BagMgr';
import { FiveLineBookCfg } from './FiveLineBookCfg';
import { FiveLineBookMgr } from './FiveLineBookMgr';
import { FiveLineBookTypeList } from './FiveLineBookTypeList';

/** What one cultivation takes: chips of the book, which are never sold, and an item of which the shop may have more. */
export function cultivatePrice(itemId: number): Price {
  const cfg = FiveLineBookCfg.ins();
  return [
    [cfg.getComposeItemId(itemId), cfg.getPutongCultivateCount()],
    [cfg.getGaojiCultivateItemId(), cfg.getGaojiCultivateCount()],
  ];
}
export function breakPrice(): Price {
  const cfg = FiveLineBookCfg.ins();
  return [[cfg.getFiveLineBookTupoCostItemId(), cfg.getFiveLineBookTupoCostNum()]];
}

/** Whatever is due next for a worn book can be paid: its break, or a cultivation. */
export function canDevelop(type: number): boolean {
  const mgr = FiveLineBookMgr.ins();
  const worn = mgr.getWearInfoByType(type);
  if (!worn || mgr.isSkyBook(type)) return false;
  if (mgr.isCanTupo(type)) return isCovered(breakPrice());
  return mgr.isCanPeiYangByBookId(worn.bookId) && isCovered(cultivatePrice(mgr.getItemIdById(worn.bookId)));
}
export const isBelowTopStar = (bookId: number): boolean =>
  FiveLineBookMgr.ins().getItemStarById(bookId) < FiveLineBookCfg.ins().getStarMaxLv(FiveLineBookMgr.ins().getItemIdById(bookId));
/** Some food for the next star is there: chips, or any spare book. */
export function canUpstar(type: number): boolean {
  const mgr = FiveLineBookMgr.ins();
  const worn = mgr.getWearInfoByType(type);
  if (!worn || !isBelowTopStar(worn.bookId)) return false;
  return mgr.getBagIds().some((id) => mgr.isSpare(id)) || chipsOf(mgr.getItemIdById(worn.bookId)).have > 0;
}

/** The chips that make a book, how many it needs and how many the bag holds. */
export function chipsOf(itemId: number): { chipId: number; need: number; have: number } {
  const chipId = FiveLineBookCfg.ins().getComposeItemId(itemId);
  return { chipId, need: FiveLineBookCfg.ins().getComposeItemNum(itemId), have: BagMgr.ins().getItemCountByItemId(chipId) };
}
export function canCompose(itemId: number): boolean {
  const { need, have } = chipsOf(itemId);
  return need > 0 && have >= need;
}

const isWearerOpen = (type: number): boolean => {
  const funcId = gameObjectType2FuncId(type);
  return !funcId || FuncMgr.ins().isFuncOpen(funcId);
};
/** Some book is of no use but to be taken apart: everybody wears one, and none of these can eat it as a copy. */
export function hasLeftOver(): boolean {
  const mgr = FiveLineBookMgr.ins();
  if (FiveLineBookTypeList.some((type) => isWearerOpen(type) && !mgr.getWearInfoByType(type))) return false;
  const hungry = new Set(mgr.wornBooks.filter(({ bookId }) => isBelowTopStar(bookId)).map(({ bookId }) => mgr.getItemIdById(bookId)));
  return mgr.getBagIds().some((id) => mgr.isSpare(id) && !hungry.has(mgr.getItemIdById(id)));
}
