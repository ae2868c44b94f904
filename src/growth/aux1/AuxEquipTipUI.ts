/*
 * Shows one equipment piece in a tip: icon, quality, name, stage, score and its single attribute.
 * Callers build the data with genTipData from loose values, or with genTipDataOf from an
 * Equipment. refresh fills in what is missing and computes the score and the attribute through the
 * config and manager of the line named by equipSrc. For a worn piece the tip also leads to the
 * panel that raises it.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { ItemCell } from '../../common/item/ItemCell';
import { draw, drawQuality } from '../../common/item/cellParts';
import type { ItemRecord } from '../../common/item/records';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { Panel_AuxEquipUpUI } from '../../ids/panels';
import type { Button, Image, Label } from '../../platform/ui/controls';
import type { Equipment } from '../../role/equip/EquipmentBag';
import { AuxEquipUpUtil } from './AuxEquipUpUtil';
import { AuxMgr } from './AuxMgr';

/** Where the shown piece lies: only a worn one can be raised from its tip. */
export const Tip_Worn = 1;
/**
 * Hides the raise button, as does any showType other than Tip_Worn.
 */
export const Tip_Look = 3;
type TipData = ItemRecord & { equipSrc?: number; showType?: number };

/** What a piece of a growth line's equipment is and gives. */
export class AuxEquipTipUI extends PanelUILayer<{ equipment: TipData }> {
  readonly pskinName = 'auxEquipTipUISkin';
  declare itemComp: ItemCell;
  declare colorImg: Image;
  declare nameLabel: Label;
  declare typeLabel: Label;
  declare stageLabel: Label;
  declare scoreLabel: Label;
  declare attrLabel: Label;
  declare attrValLabel: Label;
  declare upBtn: Button;

  /**
   * Describes a piece that need not exist in the bag, hence the optional id. The default showType
   * of 0 leaves the raise button hidden.
   */
  static genTipData(
    itemId: number,
    quality: number,
    stage: number,
    lv: number,
    equipSrc: number,
    id?: number,
    advAttrs?: Equipment['advAttrs'],
    showType = 0,
  ): TipData {
    return { itemId, quality, stage, lv, equipSrc, id, advAttrs, showType };
  }
  /**
   * Defaults to Tip_Worn, unlike genTipData, so a caller showing a piece that isn't worn must pass
   * another showType.
   */
  static genTipDataOf({ itemId, quality, stage, lv, equipSrc, id, advAttrs }: Equipment, showType = Tip_Worn): TipData {
    return AuxEquipTipUI.genTipData(itemId, quality, stage, lv, equipSrc, id, advAttrs, showType);
  }

  protected override initCommon(): void {
    this.closesOnTap(this);
    this.bindTap(this.upBtn, () => this.openUp());
  }
  protected override refresh(): void {
    // The defaults cover records that carry little more than an itemId: quality 1, level 0 and no
    // extra values.
    const { itemId, quality = 1, lv = 0, equipSrc = 0, advAttrs, showType } = this.data.equipment;
    this.upBtn.visible = showType === Tip_Worn;
    const cfg = AuxMgr.ins().getCfg(equipSrc);
    const mgr = AuxMgr.ins().getMgr(equipSrc);
    if (!cfg) return;
    // A stage of 0 counts as missing too, and the config's stage for the item is used instead.
    const stage = this.data.equipment.stage || cfg.getEquipmentStage(itemId);
    draw(this.itemComp, { icon: cfg.getEquipmentIconUrl(itemId) });
    drawQuality(this.itemComp, quality);
    const piece = { advAttrs: advAttrs ?? [] };
    this.colorImg.visible = AuxEquipUpUtil.isColor(piece);
    // Level 0 adds no suffix, while level 3 appends +3 to the name.
    this.nameLabel.text = cfg.getEquipmentName(itemId) + (lv ? `+${lv}` : '');
    this.nameLabel.textColor = cfg.getQualityColorLCBG(quality);
    this.typeLabel.text = cfg.getEquipmentTypeName(itemId);
    this.stageLabel.text = stage + SN.GS('jie');
    this.scoreLabel.text = String(mgr.getEquipmentScore(itemId, quality, lv, stage));
    // The quality raise multiplies the finished attribute. With a total of 101 and a rate of 25
    // per cent, the ratio is 0.25 and the value 126.25, which is cut to 126 below.
    const value = mgr.getEquipmentTotalAttrVal(itemId, quality, lv, stage) * (1 + AuxEquipUpUtil.getExtraRatio(piece));
    this.attrLabel.text = `${UIUtil.attrName(cfg.getEquipmentAttrType(itemId))}:`;
    this.attrValLabel.text = UIUtil.toAttrValStr(cfg.getEquipmentAttrType(itemId), Math.floor(value));
  }
  /** The same tap also closes the tip. */
  private openUp(): void {
    // The upgrade panel is addressed by line and part, not by piece id, so the part is looked up
    // from the item.
    const { equipSrc: auxType = 0, itemId } = this.data.equipment;
    const part = AuxMgr.ins().getCfg(auxType).getEquipmentType(itemId);
    openPanel(Panel_AuxEquipUpUI, { auxType, part });
  }
}
