/*
 * Shows the name, quality, level and attributes of one strange fire, and on request the attributes
 * of a site and a button that sets the fire there. The flags in the data are read in initCommon,
 * which fixes the layout and the height; refresh then fills in the texts. The site comes from
 * otherInfo, which serves both to look up the level of the site and as the body of the request.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { attrLine, fillAttrs } from '../../../common/growth/attrLines';
import { BagCfg } from '../../../common/item/BagCfg';
import { show, write } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_THEKUN_StrangeFireInset } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { StrangeFireCfg } from './StrangeFireCfg';
import { StrangeFireMgr } from './StrangeFireMgr';
import { StrangeFireUtil } from './StrangeFireUtil';

/** Pixels, with the attributes of the site and without. */
const HEIGHT = { full: 573, short: 400 };
const LOCKED_COLOUR = '999797';
const VALUE_COLOUR = '0B9F00';
/** Notes on locked attributes, from the third line on: the quality that unlocks each. */
const LOCK_NOTES = ['', '', 'lanpinjihuo', 'zipinjihuo', 'chengpinjihuo', 'hongpinjihuo'];

interface FireTip {
  itemId: number;
  /** Shows the attributes of the site that `otherInfo` names. */
  isShowSlotAttrs?: boolean;
  /** Shows the button that puts the fire into the site. */
  isShowBtn?: boolean;
  /**
   * Goes into the request unchanged when the fire is set; StrangeFireUI puts the item id of the
   * fire into idx.
   */
  otherInfo?: { kunId: number; site: number; idx: number };
}

/** Tells of a strange fire, and sets it into a site of a kun. */
export class StrangeFireTipUI extends PanelUILayer<FireTip> {
  readonly pskinName = 'strangeFireTipUISkin';
  /** The ground of the tip. */
  declare bgImg: SceneNode;
  declare contentImg: Image;
  declare itemComp: ItemCell;
  declare titleLabel: Label;
  declare qualityLabel: Label;
  declare lvLabel: Label;
  declare fcBitLabel: Label;
  declare attrLabelList: Parts<Label, 6, 0>;
  declare lineImg: Image;
  declare nextGrp: Group;
  declare slotAttrLabelList: Parts<Label, 3, 0>;
  declare dressBtn: Button;

  protected override initCommon(): void {
    const { isShowBtn = false, isShowSlotAttrs = false } = this.data;
    this.closesOnTap(this.bgImg, true);
    this.bindTap(this.dressBtn, () => this.wear());
    show(isShowBtn, this.dressBtn);
    show(isShowSlotAttrs, this.lineImg, this.nextGrp);
    this.contentImg.height = isShowSlotAttrs ? HEIGHT.full : HEIGHT.short;
  }
  protected override refresh(): void {
    const { itemId } = this.data;
    const quality = BagCfg.ins().getItemQuality(itemId);
    const lv = StrangeFireCfg.ins().getFireLvByFireItemId(itemId);
    this.titleLabel.text = BagCfg.ins().getItemName(itemId);
    this.qualityLabel.text = SN.GS(StrangeFireUtil.getQualityWord(quality));
    for (const label of [this.titleLabel, this.qualityLabel]) label.textColor = StrangeFireUtil.getStrangeFireNameColorByQuality(quality);
    this.itemComp.iconImg.source = BagCfg.ins().getItemIconUrl(itemId);
    this.itemComp.bgImg.source = StrangeFireUtil.getQualityImg(quality);
    this.lvLabel.text = String(lv);
    write(this.itemComp.lvLabel, lv + SN.GS('jie'));
    this.fcBitLabel.text = String(StrangeFireCfg.ins().getFireItemFcById(itemId));
    this.refreshAttrs();
    this.refreshSlot();
  }
  private refreshAttrs(): void {
    const cfg = StrangeFireCfg.ins();
    const { itemId } = this.data;
    const attrs = cfg.getFireAttrByFireItemId(itemId);
    const unlocked = cfg.getFireAttrsLengthByFireItemId(itemId);
    // With three attributes unlocked, labels 0 to 2 use the value colour, and label 3 is grey and
    // ends with the note zipinjihuo in brackets. A label beyond the end of the attribute list is
    // hidden.
    this.attrLabelList.forEach((label, i) => {
      const attr = attrs[i];
      const note = i >= unlocked && LOCK_NOTES[i] ? `（${SN.GS(LOCK_NOTES[i])}）` : '';
      if (attr) label.htmlText = UIUtil.fontTag(i < unlocked ? VALUE_COLOUR : LOCKED_COLOUR, attrLine(attr, { sep: '：' }) + note);
      show(!!attr, label);
    });
  }
  /**
   * Falls back to level 1 when no site is named. It runs whether or not isShowSlotAttrs is set;
   * that flag governs just what is visible.
   */
  private refreshSlot(): void {
    const { otherInfo } = this.data;
    const lv = otherInfo ? StrangeFireMgr.ins().getUpgradeLv(otherInfo.kunId, otherInfo.site) : 1;
    fillAttrs(this.slotAttrLabelList, StrangeFireCfg.ins().getSlotAttrsByLv(lv), { sep: '+' });
  }
  /**
   * Does nothing without otherInfo, as the request needs a kun and a site. The tip closes in the
   * callback of the request, not at the tap.
   */
  private wear(): void {
    const { otherInfo } = this.data;
    if (otherInfo) this.requestOnce(NetMsg_THEKUN_StrangeFireInset, otherInfo, () => this.close());
  }
}
