/*
 * Fills item cells and bag rows from item ids or records. Most functions take icon and name from
 * BagCfg or from the source of the record, pass them to draw, and then add frame, base and name
 * colour by quality. Magic rings branch off to a palette and a name text of their own. Quality
 * comes from the caller in the bag functions and from the config in the reward functions, and the
 * two can differ. Name colouring follows draw, since it works on the label that draw has filled.
 */
import { MagicUtil } from '../../growth/magic/magic/MagicUtil';
import { PlayerBuffCfg } from '../../role/PlayerBuffCfg';
import { SN } from '../../boot/SN';
import { addMcToGrp, addParticleToGrp } from '../uiEffect';
import { getValueStr } from '../uiFormat';
import * as Quality from '../uiQuality';
import { BagCfg } from './BagCfg';
import { draw, drawQuality, iconOffset, initColourItem, resetFrame } from './cellParts';
import { EquipSrc_ArmourGem, EquipSrc_Item, EquipSrc_PetExcNeidan } from './equipSrc';
import { itemSource, plainItem, qualityOf } from './itemSources';
import { isMagicRingItem } from './itemTypes';
import type { ItemCellLike, ItemRecord, ItemRow } from './records';
import { initColourItemName } from './uiNameColor';

export { addColourMc, initColourItem, initColourItemBaseImg } from './cellParts';
export { initAuxColourItemName, initColourItemName, initPetColourItemName } from './uiNameColor';

/** The standard cell of a reward or cost. A single piece needs no number. */
export function initRewardItem1(cell: ItemCellLike, itemId: number, count: number, darkBg = false): void {
  const quality = BagCfg.ins().getItemQuality(itemId);
  // A count of 5 is written as '5', while 1 and anything below it leave the label empty.
  draw(cell, { icon: BagCfg.ins().getItemIconUrl(itemId), name: BagCfg.ins().getItemName(itemId), count: count > 1 ? getValueStr(count) : '' });
  // Rings leave here, because drawRing sets their frame and replaces the name just drawn with
  // coloured text. The steps below would paint the ordinary look over it.
  if (isMagicRingItem(BagCfg.ins().getItemType(itemId))) return drawRing(cell, itemId, quality, darkBg);
  drawQuality(cell, quality);
  if (cell.nameLabel) initColourItemName(cell.nameLabel, quality, darkBg);
}

/** Any record, by its equipment source. The name has the colour of the record's own quality. */
export function initRewardItem1ByInfo(cell: ItemCellLike, item: ItemRecord, darkBg = false): void {
  const { itemId, equipSrc = 0, count = 1 } = item;
  // A quality of 0 counts as missing, hence || and not ??. This value colours the name, while
  // frame and base below use qualityOf(item).
  const quality = item.quality || qualityOf(item);
  const source = itemSource(equipSrc);
  // Ids are numbered per source: itemId 1 may be a saddle in one source and something else in the
  // bag table. So the bag type is asked for plain items alone.
  const isRing = source === plainItem && isMagicRingItem(BagCfg.ins().getItemType(itemId));
  // A palette of the source wins; after that the ring palette, then the common one.
  const palette = source.palette ?? (isRing ? Quality.ringPalette : Quality.itemPalette);
  // Must run before draw, which sets the frame and base of the new record.
  resetFrame(cell);
  draw(cell, {
    icon: source.icon(itemId),
    name: source.caption?.(item) ?? source.name(itemId),
    nameColor: darkBg ? palette.dark(quality) : palette.light(quality),
    frame: palette.frame(qualityOf(item)),
    base: palette.base(qualityOf(item)),
    count,
  });
}

/** The count has a caption, and the colour of the quality like the name. */
export function initFlowerItem1(cell: ItemCellLike, itemId: number, count: number): void {
  const cfg = BagCfg.ins();
  const quality = cfg.getItemQuality(itemId);
  const nameColor = Quality.getQualityColorLCBG(quality);
  resetFrame(cell);
  draw(cell, {
    icon: cfg.getItemIconUrl(itemId),
    frame: Quality.getQualityImg(quality),
    base: Quality.getQualityBaseImg(quality),
    name: cfg.getItemName(itemId),
    nameColor,
    count: `${SN.GS('shuliang')}：${count}`,
  });
  // Cells without a count label are filled all the same, just without this colour.
  if (cell.cntLabel) cell.cntLabel.textColor = nameColor;
}

/** A row of the bag. */
export function initBagItem1(row: ItemRow, quality: number): void {
  drawBagRow(row, quality, EquipSrc_Item);
}
export function initBagPetExcNeidanItem(row: ItemRow, quality: number): void {
  drawBagRow(row, quality, EquipSrc_PetExcNeidan);
}
export function initBagArmourGemItem(row: ItemRow, quality: number): void {
  drawBagRow(row, quality, EquipSrc_ArmourGem);
}
/**
 * The common part of the bag rows, which differ in the source that explains their itemId. The
 * quality is the caller's and is not looked up; a missing count becomes 1.
 */
function drawBagRow(row: ItemRow, quality: number, equipSrc: number): void {
  const { itemId, count = 1 } = row.data;
  const source = itemSource(equipSrc);
  draw(row, { icon: source.icon(itemId), name: source.name(itemId), count });
  drawQuality(row, quality);
  if (row.nameLabel) initColourItemName(row.nameLabel, quality);
}

/** Icon and frame alone. */
export function initBagItem2(cell: ItemCellLike, itemId: number, quality: number): void {
  // The ring check comes first, so a ring of the colour quality still gets the ring palette and
  // not the colour effect.
  if (isMagicRingItem(BagCfg.ins().getItemType(itemId))) return initBagMagicRingItem2(cell, itemId, quality);
  draw(cell, { icon: BagCfg.ins().getItemIconUrl(itemId) });
  // One quality has an animated look in place of a fixed frame, so exactly one of the two branches
  // draws.
  if (quality === Quality.COMMON_COLOUR_QUALITY) initColourItem(cell);
  else drawQuality(cell, quality);
}
export function initBagItem2ById(cell: ItemCellLike, itemId: number): void {
  initBagItem2(cell, itemId, BagCfg.ins().getItemQuality(itemId));
}

export function initBagMagicRingItem(row: ItemRow, quality: number): void {
  // No name is passed here, because drawRing writes it as coloured text.
  draw(row, { icon: BagCfg.ins().getItemIconUrl(row.data.itemId), count: row.data.count ?? 1 });
  drawRing(row, row.data.itemId, quality);
}
/**
 * Unlike initBagMagicRingItem this leaves the name and the count alone, as initBagItem2 does for
 * other items.
 */
export function initBagMagicRingItem2(cell: ItemCellLike, itemId: number, quality: number): void {
  draw(cell, { icon: BagCfg.ins().getItemIconUrl(itemId) });
  drawQuality(cell, quality, Quality.ringPalette);
}
function drawRing(cell: ItemCellLike, itemId: number, quality: number, darkBg = false): void {
  drawQuality(cell, quality, Quality.ringPalette);
  // The name goes in through htmlText, as it carries its colours within the text. Quality and
  // itemId both go into it, and darkBg selects the variant for a dark ground.
  if (cell.nameLabel) cell.nameLabel.htmlText = MagicUtil.getNameTextFlow(BagCfg.ins().getItemName(itemId), quality, itemId, darkBg);
}

export function initBuffItem(cell: ItemCellLike, buffId: number, quality: number): void {
  draw(cell, { icon: PlayerBuffCfg.ins().getIconUrl(buffId) });
  drawQuality(cell, quality);
}
/** A small reward: an item, or a pair of item and count. */
export function initRewardItem21(cell: ItemCellLike, reward: number | readonly number[]): void {
  // A bare 1001 becomes [1001] and so count 1, which shows no number; [1001, 3] shows 3.
  const [itemId, count = 1] = typeof reward === 'number' ? [reward] : reward;
  initRewardItem1(cell, itemId, count);
  // The name has been written by then and is merely hidden, so this has to follow the fill.
  if (cell.nameLabel) cell.nameLabel.visible = false;
}

/** Frame effects. The caller removes them by name before it fills the cell again. */
export function addGodEquipParticleToGrp(cell: ItemCellLike): void {
  // The constant goes in twice: first as the effect to play, last as the name by which the caller
  // can find and remove it. The offset of the icon is spread between them.
  addParticleToGrp(cell, Quality.GOD_EQUIP_PARTICLE, ...iconOffset(cell), Quality.GOD_EQUIP_PARTICLE);
}
export function addFlyEquipMcToGrp(cell: ItemCellLike): void {
  addMcToGrp(cell, Quality.DEF_FLY_EQUIP_MC, ...iconOffset(cell), Quality.DEF_FLY_EQUIP_MC);
}
