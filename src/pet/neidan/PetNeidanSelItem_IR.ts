/*
 * Draws one neidan that can go into a slot, with its name, level, attributes and fc, and sends the
 * request to put it on. The pet's id travels with the item in the row's data, so the row needs
 * nothing from the panel around it.
 */
import { PanelRow } from '../../app/PanelRow';
import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import type { BagItem, ItemParts } from '../../common/item/records';
import * as UIUtil from '../../common/UIUtil';
import { NetMsg_PETNEIDAN_PetNeidanInset } from '../../ids/netMessages';
import { Panel_PetNeidanSelUI } from '../../ids/panels';
import type { Button, Image, Label, Parts } from '../../platform/ui/controls';
import { attrLines, neidanName, showNeidan } from './neidanTexts';
import { PetNeidanCfg } from './PetNeidanCfg';
import { PetNeidanUtil } from './PetNeidanUtil';

export interface NeidanChoice {
  petIdSel: number;
  item: BagItem;
}

/** A neidan that the pet could wear. */
export class PetNeidanSelItem_IR extends PanelRow<NeidanChoice> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare attrLabelList: Parts<Label>;
  declare fcLabel: Label;
  declare equipBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.equipBtn, () => this.equip());
  }
  override dataChanged(): void {
    const { item } = this.data;
    const { itemId, lv, stage } = item;
    const cfg = PetNeidanCfg.ins();
    const lines = attrLines(cfg.attrsOf(item));
    showNeidan(this, cfg, itemId);
    this.nameLabel.text = `${neidanName(cfg, item)}  Lv.${lv}`;
    this.nameLabel.textColor = UIUtil.getQualityColorLCBG(cfg.getNeidanQuality(itemId));
    // Labels beyond the last line are emptied, so that a row given a new item keeps no text of the
    // former one. Lines beyond the last label aren't shown.
    this.attrLabelList.forEach((label, i) => (label.htmlText = lines[i] ?? ''));
    this.fcLabel.text = `${SN.GS('fc')}+${PetNeidanUtil.calcPetNeidanFc(itemId, lv, stage)}`;
  }
  private equip(): void {
    const { petIdSel: petId, item } = this.data;
    // The slot isn't passed in but read from the item's type, as the two are the same number.
    const params = { petId, partType: PetNeidanCfg.ins().getNeidanType(item.itemId), petNeidanId: item.id };
    // Closing the selection panel is left to the callback of the request instead of following the
    // send directly.
    this.requestOnce(NetMsg_PETNEIDAN_PetNeidanInset, params, () => UILayerMgr.ins().releaseUILayerById(Panel_PetNeidanSelUI));
  }
}
