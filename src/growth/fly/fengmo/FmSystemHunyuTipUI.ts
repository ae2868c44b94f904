/*
 * Shows one hunyu with its attributes, fighting power, grade and icon, and offers to put it on.
 * The hunyu comes either from the bag or from the catalogue, and `hunyu` brings both to the same
 * shape, so that `refresh` need not know which it was. Attributes given in the panel's data take
 * the place of the hunyu's own. The dress button sends the bag id with the slot, and its callback
 * closes the panel before it tells the other panels.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import { LocalMsg_FMSYSTEM_HunyuChange } from '../../../ids/localMessages';
import { NetMsg_FMSYSTEM_HunyuDress } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { type AttrVal, toAttrPairs } from '../../aux2/attrVals';
import { TalismanUtil } from '../../tianming/talisman/TalismanUtil';
import { FmSystemCfg } from './FmSystemCfg';
import { FmSystemMgr } from './FmSystemMgr';
import { gradeText } from './hunyuTexts';

interface HunyuTip {
  /** The id of a hunyu in the bag. */
  id?: number;
  /** The id of a hunyu in the catalogue, in place of `id`. */
  mapId?: number;
  /** The slot that it may go into. */
  partType?: number;
  isShowDressBtn?: boolean;
  /** Attributes to show in place of the hunyu's own. */
  attr?: AttrVal[];
}

/** Tells of a hunyu, and puts it on. */
export class FmSystemHunyuTipUI extends PanelUILayer<HunyuTip> {
  readonly pskinName = 'fmSystemHunyuTipUISkin';
  declare bkImg: SceneNode;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare qualityLabel: Label;
  declare fcComp: FcCell;
  declare attrLabelList: Parts<Label, 6>;
  declare dressBtn: Button;

  protected override initCommon(): void {
    this.closesOnTap(this.bkImg);
    this.bindTap(this.dressBtn, () => this.putOn());
    // Hidden unless the opener asks for it, as the catalogue does not.
    show(!!this.data.isShowDressBtn, this.dressBtn);
  }
  protected override refresh(): void {
    const { itemId, quality, attrs } = this.hunyu();
    const labels = this.attrLabelList;
    // Cut to the six labels before anything is summed, so the fighting power below counts just the
    // pairs on show.
    const pairs = toAttrPairs(this.data.attr ?? attrs).slice(0, labels.length);
    const colour = UIUtil.getQualityColorLCBG(quality);
    fillAttrs(labels, pairs, { sep: '+' });
    // One colour, taken from the quality, for the attributes, the grade and the name alike.
    for (const label of [...labels, this.qualityLabel, this.nameLabel]) label.textColor = colour;
    UIUtil.setFcComp(this.fcComp, fcOfEach(pairs));
    this.qualityLabel.text = gradeText(quality);
    this.nameLabel.text = FmSystemCfg.ins().getHunyuNameById(itemId);
    this.iconImg.source = FmSystemCfg.ins().getHunyuIconById(itemId);
    this.bgImg.source = TalismanUtil.quality2StrImgName(quality);
  }
  private hunyu(): { itemId: number; quality: number; attrs: AttrVal[] } {
    const { id = 0, mapId } = this.data;
    const mgr = FmSystemMgr.ins();
    const cfg = FmSystemCfg.ins();
    // `mapId` wins when both ids are given. It serves as the item id as well, since the catalogue
    // is keyed by item.
    if (mapId) return { itemId: mapId, quality: cfg.getMapQualityById(mapId), attrs: cfg.getMapAttrsById(mapId) };
    // Without either id this looks for bag id 0; a piece that is not in the bag gives item 0,
    // quality 0 and no attributes.
    return { itemId: mgr.getItemIdById(id), quality: mgr.getItemQualityById(id), attrs: mgr.getItemAttrsById(id) };
  }
  private putOn(): void {
    const { id = 0, partType = 0 } = this.data;
    // `index` is the slot, the same number under which the manager files its slots.
    this.requestOnce(NetMsg_FMSYSTEM_HunyuDress, { hunyuId: id, index: partType }, () => {
      this.close();
      SN.DLM(LocalMsg_FMSYSTEM_HunyuChange);
    });
  }
}
