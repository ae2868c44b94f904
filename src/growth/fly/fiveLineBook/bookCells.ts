import { BagCfg } from '../../../common/item/BagCfg';
import { draw, drawQuality } from '../../../common/item/cellParts';
import type { ItemCellLike } from '../../../common/item/records';
import { initBagItem2ById } from '../../../common/item/uiItemCell';
import { COMMON_COLOUR_QUALITY, getQualityColorDCBG, getQualityColorLCBG } from '../../../common/uiQuality';
import type { Image, Label } from '../../../platform/ui/controls';
import { FiveLineBookCfg, SKY_BOOK } from './FiveLineBookCfg';
import { FiveLineBookMgr } from './FiveLineBookMgr';

/** Draws a book's icon and frame; a book that the player does not have is told by its item. */
export function showBook(cell: ItemCellLike, bookId: number, itemId = FiveLineBookMgr.ins().getItemIdById(bookId)): void {
  if (!FiveLineBookMgr.ins().isSkyBookById(bookId)) return initBagItem2ById(cell, itemId);
  draw(cell, { icon: FiveLineBookCfg.ins().getSkyBookIcon() });
  drawQuality(cell, COMMON_COLOUR_QUALITY);
}
/** Writes the book's name in the colour of its quality. */
export function showBookName(label: Label, bookId: number, darkBg = false): void {
  const cfg = FiveLineBookCfg.ins();
  const itemId = FiveLineBookMgr.ins().getItemIdById(bookId);
  const isSky = FiveLineBookMgr.ins().isSkyBookById(bookId);
  const quality = BagCfg.ins().getItemQuality(itemId);
  label.text = isSky ? cfg.getSkyBookName() : BagCfg.ins().getItemName(itemId);
  if (isSky) cfg.getSkyBookQualityColor(label);
  else label.textColor = darkBg ? getQualityColorDCBG(quality) : getQualityColorLCBG(quality);
}
/** Lights the first of the stars. */
export const lightStars = (images: readonly Image[], star: number): void =>
  images.forEach((image, i) => (image.source = i < star ? '95xingxing1' : '95xingxing2'));

/** The key under which the tables have a book's skill. */
export const skillKeyOf = (bookId: number): number =>
  FiveLineBookMgr.ins().isSkyBookById(bookId) ? SKY_BOOK : FiveLineBookMgr.ins().getItemIdById(bookId);
export const skillLvOf = (bookId: number, star = FiveLineBookMgr.ins().getItemStarById(bookId)): number =>
  FiveLineBookCfg.ins().getSkillLvByStar(FiveLineBookMgr.ins().getItemIdById(bookId), star);
