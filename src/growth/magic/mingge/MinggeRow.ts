/*
 * Draws a mingge as text lines beside its icon, and gives list rows a common base. showLines works
 * on anything that has the fields of MinggeLines, so panels and plain renderers use it as well as
 * MinggeRow. A subclass of MinggeRow says which mingge its data stands for and what a tap on the
 * button does.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { show } from '../../../common/item/cellParts';
import type { BagItem, ItemRecord } from '../../../common/item/records';
import { getMinggeQualityColorLCBG } from '../../../common/uiQuality';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { type MinggeCell, showMingge } from './MinggeCell';
import { MinggeCfg } from './MinggeCfg';
import { openMinggeTip } from './MinggeTipUI';

export interface MinggeLines {
  itemComp: MinggeCell;
  nameLabel: Label;
  fcLabel: Label;
  attr1Label: Label;
  attr2Label: Label;
}
/**
 * A record without a level is written as level 1.
 */
export const nameWithLv = ({ itemId, lv = 1 }: ItemRecord): string => `${MinggeCfg.ins().nameOf(itemId)}Lv.${lv}`;

/** A mingge with its name, capacity and first two attributes, on a light ground. */
export function showLines(lines: MinggeLines, mingge: ItemRecord, fc = MinggeCfg.ins().getTotalFc(mingge)): void {
  const cfg = MinggeCfg.ins();
  showMingge(lines.itemComp, mingge);
  // The name stands in the label beside the cell, so the one inside the cell is hidden. This
  // follows showMingge, which draws the cell.
  show(false, lines.itemComp.nameLabel);
  lines.nameLabel.text = nameWithLv(mingge);
  lines.nameLabel.textColor = getMinggeQualityColorLCBG(cfg.qualityOf(mingge.itemId));
  lines.fcLabel.text = `${SN.GS('fc')}+${fc}`;
  fillAttrs([lines.attr1Label, lines.attr2Label], cfg.getAttrs(mingge), { sep: '+' });
}

/** One of the role's mingge with a button; its icon opens the tip. */
export abstract class MinggeRow<T> extends PanelRow<T> implements MinggeLines {
  declare itemComp: MinggeCell;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare attr1Label: Label;
  declare attr2Label: Label;
  declare equipBtn?: Button;
  declare dotImg?: Image;

  /**
   * Read anew at each draw and tap, so a row that has been given other data acts on its present
   * mingge.
   */
  protected abstract get mingge(): BagItem;
  protected abstract choose(): void;

  protected override onUIComplete(): void {
    this.bindTap(this.itemComp.iconImg, () => openMinggeTip(this.mingge), false);
    // Rows without this button, such as those for taking mingge apart, bind their own in an
    // override.
    this.bindTap(this.equipBtn, () => this.choose());
  }
  override dataChanged(): void {
    showLines(this, this.mingge);
    // The dot starts hidden. A subclass that lights it must do so after calling super.dataChanged.
    show(false, this.dotImg);
  }
}
