/*
 * Fills item cells with equipment, companions and books, whose data comes from their own configs
 * and not from the bag table. The functions look up icon, name and quality, hand them to draw and
 * drawQuality, and then set the labels and layers that differ by kind. Where the kind is known by
 * a number, itemSource supplies the lookups. Cells are reused, so layers that depend on the record
 * are switched both on and off. Optional parts of a cell, such as baseImg2 or mcGrp, decide which
 * look is possible.
 */
import { SN } from '../../boot/SN';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { Aux2Util } from '../../growth/aux2/Aux2Util';
import { GodEquipCfg } from '../../growth/god/equip/GodEquipCfg';
import { XiantongMijiCfg } from '../../growth/xiantong/miji/XiantongMijiCfg';
import { AuxType_pet } from '../../ids/auxTypes';
import { EquipCfg } from '../../role/equip/EquipCfg';
import { RoleMgr } from '../../role/RoleMgr';
import * as Quality from '../uiQuality';
import { BagCfg } from './BagCfg';
import { draw, drawQuality, initColourItem, show, write } from './cellParts';
import { EquipSrc_Fly, EquipSrc_Yuhun } from './equipSrc';
import { itemSource } from './itemSources';
import { ItemType_AuxEquipPack } from './itemTypes';
import type { ItemCellLike } from './records';
import { initRewardItem1 } from './uiItemCell';
import { initAuxColourItemName } from './uiNameColor';

export function initEquipItem(cell: ItemCellLike, equipId: number, quality: number): void {
  draw(cell, {
    icon: EquipCfg.ins().getEquipmentIconUrl(equipId),
    base: Quality.getQualityBaseImg(quality),
    frame: EquipCfg.ins().getQualityImg(quality),
  });
}
/**
 * The shared equipment look comes first, then the level, so that level 80 reads 'Lv.80'.
 */
export function initBagEquipItem1(cell: ItemCellLike, equipId: number, quality: number): void {
  initEquipItem(cell, equipId, quality);
  write(cell.lvLabel, `Lv.${EquipCfg.ins().getEquipmentLv(equipId)}`);
}

export function initBagGodEquipItem1(cell: ItemCellLike, godEquipId: number): void {
  const cfg = GodEquipCfg.ins();
  draw(cell, { icon: cfg.getIconUrl(godEquipId) });
  drawQuality(cell, Quality.GODEQUIP_QUALITY);
  // The level is not read from the id directly: the id gives the type, and the type gives the
  // level.
  write(cell.lvLabel, `Lv.${cfg.getLvByType(cfg.getType(godEquipId))}`);
}
/** The god equipment of a part at a level; awakened parts (`hideFrame` above 0) have a base of their own. */
export function initGodEquipItem(cell: ItemCellLike, godEquipType: number, lv: number, hideFrame = 0): void {
  // Both conditions are needed. A cell without baseImg2 keeps the common base even for an awakened
  // part, since otherwise it would have no base at all.
  const ownBase = !!cell.baseImg2 && hideFrame > 0;
  draw(cell, {
    icon: GodEquipCfg.ins().getUpCostIconUrl(godEquipType, lv, RoleMgr.ins().getOldProfession()),
    frame: EquipCfg.ins().getQualityImg(Quality.GODEQUIP_QUALITY),
    base: Quality.getQualityBaseImg(Quality.GODEQUIP_QUALITY),
  });
  // The two calls are opposites and both run at each fill, so a cell that held an awakened part
  // returns to the common base with the next plain one.
  show(!ownBase, cell.bgImg, cell.baseImg);
  show(ownBase, cell.baseImg2);
}

export function initFlyEquipItem(cell: ItemCellLike, flyEquipItemId: number): void {
  draw(cell, { icon: itemSource(EquipSrc_Fly).icon(flyEquipItemId) });
  drawQuality(cell, Quality.FLYEQUIP_QUALITY);
}

/** The piece that a pack of aux equipment holds. */
export function initRewardAuxItem1(cell: ItemCellLike, auxType: number, auxEquipId: number, quality: number): void {
  const source = itemSource(auxType);
  draw(cell, { icon: source.icon(auxEquipId), name: source.name(auxEquipId), nameColor: Quality.getQualityColorLCBG(quality) });
  drawQuality(cell, quality);
  // Stage 4 gives '4' and the word for a stage. A source without stages writes an empty text,
  // which clears that of the record before.
  write(cell.stageLabel, source.stage ? source.stage(auxEquipId) + SN.GS('jie') : '');
}
/** An entry of a reward list; of a pack the piece is shown. */
export function setRewardAuxItem(cell: ItemCellLike, [itemId, count = 1]: readonly number[]): void {
  const cfg = BagCfg.ins();
  // A pack without a first reward leaves piece undefined and is drawn as the ordinary item that it
  // is. A piece such as [2, 1, 3] is read as aux type, id and quality.
  const piece = cfg.getItemType(itemId) === ItemType_AuxEquipPack ? cfg.getFirstReward(itemId) : undefined;
  if (piece) initRewardAuxItem1(cell, piece[0], piece[1], piece[2]);
  else initRewardItem1(cell, itemId, count);
  // Count and stage exclude each other, and both are set here because the cell may have held the
  // other kind before.
  show(!piece, cell.cntLabel);
  show(!!piece, cell.stageLabel);
}

/** A companion. */
export function initAuxItem(cell: ItemCellLike, id: number, auxType: number = AuxType_pet): void {
  const cfg = Aux2Mgr.ins().getCfg(auxType);
  draw(cell, { name: Aux2Mgr.ins().getMgr(auxType).getName(id), icon: cfg.getIconUrl(id) });
  // The colour look needs a group to play in. A cell without mcGrp falls through to the frame and
  // base that the config gives for this quality.
  if (cfg.getQuality(id) === Quality.COMMON_COLOUR_QUALITY && cell.mcGrp) initColourItem(cell);
  else {
    draw(cell, { nameColor: cfg.getQualityColor(id), frame: cfg.getQualityImg(id), base: cfg.getQualityBaseImg(id) });
    show(true, cell.bgImg);
  }
  // Comes after draw, in both branches, so that the name's own colouring is applied last.
  if (cell.nameLabel) initAuxColourItemName(cell.nameLabel, id, auxType);
}

export function initXiantongMijiItem(cell: ItemCellLike, mijiId: number, lv = 1, passive = false): void {
  const quality = XiantongMijiCfg.ins().getMijiQuality(mijiId);
  draw(cell, {
    icon: XiantongMijiCfg.ins().getMijiIconUrl(mijiId),
    frame: passive ? Aux2Util.getPassiveBg(quality) : Quality.getQualityImg(quality),
    base: Quality.getQualityBaseImg(quality),
  });
  show(true, cell.bgImg, cell.baseImg);
  // A passive book is done here; the level below is for the others.
  if (passive) return;
  write(cell.lvLabel, `+${lv}`);
  // Level 0 is written as '+0' but hidden, and from level 1 on the label is shown again.
  show(lv > 0, cell.lvLabel);
}
/** A place without a book. */
export function initXiantongMijiItem1(cell: ItemCellLike, passive = false): void {
  draw(cell, {
    base: Quality.getQualityBaseImg(1),
    icon: passive ? 'resource/image/item/1033.png' : '',
    frame: passive ? Aux2Util.getPassiveBg(1) : Quality.getQualityImg(1),
  });
  // A passive place has its own frame, so the background and base are hidden; for the other kind
  // they are brought back.
  show(!passive, cell.bgImg, cell.baseImg);
  show(false, cell.lvLabel);
}
export function initBagXiantongMijiItem(cell: ItemCellLike, mijiItemId: number): void {
  const cfg = XiantongMijiCfg.ins();
  draw(cell, { icon: cfg.getMijiIconUrl(mijiItemId), name: cfg.getMijiName(mijiItemId) });
  drawQuality(cell, cfg.getMijiQuality(mijiItemId));
}
export function initBagXiantongYuhunItem(cell: ItemCellLike, yuhunId: number): void {
  // The functions are called apart from their source, so a source must not rely on 'this' in icon,
  // name or quality. A source may lack quality; the piece then counts as quality 1.
  const { icon, name, quality } = itemSource(EquipSrc_Yuhun);
  draw(cell, { icon: icon(yuhunId), name: name(yuhunId) });
  drawQuality(cell, quality?.(yuhunId) ?? 1);
}
