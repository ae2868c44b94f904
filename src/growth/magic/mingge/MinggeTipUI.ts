/*
 * Shows one mingge with its capacity and attributes, and for golden ones also what awakening has
 * added. Callers describe the mingge with genTipData, or use openMinggeTip for one from the bag.
 * initCommon settles which record to draw, then the private showMingge fills the labels and fits
 * the ground to the number of lines.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { fillAttrs } from '../../../common/growth/attrLines';
import { show } from '../../../common/item/cellParts';
import type { BagItem, ItemRecord } from '../../../common/item/records';
import { openPanel } from '../../../common/openPanel';
import { getMinggeQualityColorLCBG } from '../../../common/uiQuality';
import { Panel_MinggeTipUI } from '../../../ids/panels';
import type { Group, Image, Label } from '../../../platform/ui/controls';
import { Mingge_Ordinary, MinggeBagMgr, minggeKind } from './MinggeBagMgr';
import { type MinggeCell, showMingge } from './MinggeCell';
import { MinggeCfg } from './MinggeCfg';

/**
 * Enough to draw a mingge that isn't owned. A missing level or count is taken as 1.
 */
export interface MinggeTip {
  itemId: number;
  lv?: number;
  minggeType: number;
  count?: number;
  /** The bag id of a golden mingge, which is shown with what it has reached. */
  id?: number;
}
/** Pixels: the ground with one attribute, and what each further one adds. */
const MINGGE_BGIMG_HEIGHT = 280;
const ATTR_ADD_HEIGHT = 25;

/** What one mingge gives. */
export class MinggeTipUI extends PanelUILayer<{ minggeItem: MinggeTip }> {
  readonly pskinName = 'minggeTipUISkin';
  declare baseImg: Image;
  declare itemComp: MinggeCell;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare countLabel: Label;
  declare attr1Label: Label;
  declare attr2Label: Label;
  declare awakeGrp: Group;
  declare awakeAttr1Label: Label;
  declare awakeAttr2Label: Label;
  declare awakeAttr3Label: Label;

  static genTipData(itemId: number, lv: number, minggeType: number, count = 1, id?: number): MinggeTip {
    return { itemId, lv, minggeType, count, id };
  }

  protected override initCommon(): void {
    this.closesOnTap(this);
    const { itemId, lv = 1, minggeType, count = 1, id = 0 } = this.data.minggeItem;
    // An ordinary mingge is drawn from the item id and level alone, even if a bag id was given. A
    // golden one that is found in the bag uses its own record, with its level and stage; otherwise
    // its stage counts as 0.
    const owned = minggeType === Mingge_Ordinary ? undefined : MinggeBagMgr.ins().getItemById(id);
    this.countLabel.text = String(count);
    this.showMingge(owned ?? { itemId, lv }, minggeType !== Mingge_Ordinary);
  }
  /**
   * Bears the same name as the imported function. The bare call below draws the cell; the one
   * through this is the method.
   */
  private showMingge(mingge: ItemRecord, isGolden: boolean): void {
    const cfg = MinggeCfg.ins();
    const { itemId, lv, stage = 0 } = mingge;
    const attrs = cfg.getAttrs(mingge);
    const colour = getMinggeQualityColorLCBG(cfg.qualityOf(itemId));
    // The first attribute is already part of the base height. Three attributes add (3 - 1) * 25 =
    // 50 pixels; one adds none, and the lower bound keeps an empty list from giving -25.
    const more = Math.max(attrs.length - 1, 0) * ATTR_ADD_HEIGHT;
    showMingge(this.itemComp, mingge);
    show(false, this.itemComp.nameLabel);
    this.nameLabel.text = `${cfg.nameOf(itemId)}Lv.${lv}`;
    this.nameLabel.textColor = colour;
    this.fcLabel.text = String(cfg.getTotalFc(mingge));
    fillAttrs([this.attr1Label, this.attr2Label], attrs, { sep: '+' });
    fillAttrs([this.awakeAttr1Label, this.awakeAttr2Label, this.awakeAttr3Label], cfg.getAwakeAttrs(itemId, stage), { sep: '+' });
    show(isGolden, this.awakeGrp);
    // With a single attribute the awakening lines move up into the place of the second label; each
    // further attribute pushes them down by one line.
    this.awakeGrp.y = this.attr2Label.y + more;
    // Must grow by the same amount as the group was moved. With two attributes an ordinary mingge
    // gets 280 + 25 = 305 pixels, and a golden one the height of its awakening group on top.
    this.baseImg.height = MINGGE_BGIMG_HEIGHT + more + (isGolden ? this.awakeGrp.height : 0);
  }
}

/**
 * The kind is derived from the item id, so callers need only the bag record.
 */
export const openMinggeTip = ({ itemId, lv, count, id }: BagItem): void =>
  openPanel(Panel_MinggeTipUI, { minggeItem: MinggeTipUI.genTipData(itemId, lv, minggeKind(itemId), count, id) });
