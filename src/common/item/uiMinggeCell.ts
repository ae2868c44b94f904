import { MinggeCfg } from '../../growth/magic/mingge/MinggeCfg';
import type { SceneNode } from '../../platform/SceneNode';
import { minggePalette } from '../uiQuality';
import { BagCfg } from './BagCfg';
import { addColourMc, draw, resetFrame, show, write } from './cellParts';
import { EquipSrc_Mingge } from './equipSrc';
import { ItemType_MinggePack } from './itemTypes';
import type { ItemCellLike, ItemRecord } from './records';

/** What the tables say of a mingge of either kind. */
interface Stone {
  name: string;
  icon: string;
  quality: number;
  golden: boolean;
}
function stone(itemId: number, golden: boolean, lv = 1): Stone {
  const cfg = MinggeCfg.ins();
  return golden
    ? { name: cfg.getGoldenName(itemId), icon: cfg.getGoldenIconUrl(itemId), quality: cfg.getGoldenQuality(itemId), golden }
    : { name: cfg.getName(itemId, lv), icon: cfg.getIconUrl(itemId), quality: cfg.getQuality(itemId, lv), golden };
}
/** Golden ones have an animation in place of the frame. A caller that reuses the cell shows the frame again. */
function drawStone(cell: ItemCellLike, { icon, quality, golden }: Stone, effectGrp: SceneNode = cell): void {
  draw(cell, { icon, frame: minggePalette.frame(quality), base: minggePalette.base(quality) });
  if (!golden) return;
  addColourMc(effectGrp);
  show(false, cell.bgImg);
}

export function initBagMinggeItem(cell: ItemCellLike, { itemId, lv = 1, equipSrc }: ItemRecord, count: number): void {
  const it = stone(itemId, equipSrc !== EquipSrc_Mingge, lv);
  drawStone(cell, it, cell.mcGrp);
  draw(cell, { name: `${it.name}Lv.${lv}`, nameColor: minggePalette.light(it.quality), count });
}

/** A pack with a mingge, or a golden one. */
export function initRewardMinggeItem(cell: ItemCellLike, itemId: number, count: number, showName = false): void {
  const isPack = BagCfg.ins().getItemType(itemId) === ItemType_MinggePack;
  const it = stone(isPack ? (BagCfg.ins().getFirstReward(itemId)?.[0] ?? 0) : itemId, !isPack);
  drawStone(cell, it);
  if (showName) draw(cell, { name: it.name, nameColor: minggePalette.light(it.quality) });
  write(cell.cntLabel, count > 1 ? count : '');
}

/** Kind 1 is ordinary, any other golden. */
export function initMinggeItem01(cell: ItemCellLike, minggeId: number, lv = 1, kind = 1): void {
  const it = stone(minggeId, kind !== 1, lv);
  drawStone(cell, it, cell.mcGrp);
  draw(cell, { name: it.name, nameColor: minggePalette.light(it.quality) });
  show(false, cell.cntLabel);
}
/** A place without a stone. */
export function initMinggeItem02(cell: ItemCellLike & { addImg?: SceneNode }): void {
  resetFrame(cell);
  draw(cell, { icon: '', name: '', frame: minggePalette.frame(1), base: minggePalette.base(1) });
  show(true, cell.addImg);
  show(false, cell.cntLabel);
}
/** A stone that a recipe asks for. */
export function initMinggeItem03(cell: ItemCellLike, minggeId: number, lv: number): void {
  initMinggeItem01(cell, minggeId, lv);
}
