/*
 * Shows the price of a build as two material cells with names and held amounts, and sends the
 * build request on a tap. The same price list feeds the cells, the amounts, the dot and the check
 * before the request, so they agree. What is fixed per material is set once in initCommon, while
 * refresh redoes what depends on the bag.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { isCovered } from '../../../common/growth/Line';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_BAG_onItemChange, NetMsg_FMSYSTEM_HunyuBuild } from '../../../ids/netMessages';
import type { Button, Label, Parts } from '../../../platform/ui/controls';
import { buildPrice } from './lines';
import { hasOrOffers } from './payment';

/** Builds a hunyu from two materials; which one comes of it is luck. */
export class SubFmSystemBuildUI extends PanelUILayer {
  readonly pskinName = 'subFmSystemBuildUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  declare costCompList: Parts<ItemCell, 2>;
  declare costNameLabelList: Parts<Label, 2>;
  declare costLabelList: Parts<Label, 2>;
  declare buildBtn: Button;

  protected override initCommon(): void {
    // The check stands first, so no request goes out when hasOrOffers returns false.
    this.bindTap(this.buildBtn, () => hasOrOffers(buildPrice()) && this.requestOnce(NetMsg_FMSYSTEM_HunyuBuild, undefined));
    this.addDotImg(this.buildBtn);
    const names = this.costNameLabelList;
    const cells = this.costCompList;
    // The position in the price list picks the cell and the name label, so the price may have at
    // most two entries, as many as the skin has parts.
    buildPrice().forEach(([itemId], i) => {
      UIUtil.initBagItem2ById(cells[i], itemId);
      cells[i].iconImg.aett(() => UIUtil.loadCommonItemTip(itemId));
      names[i].text = BagCfg.ins().getItemName(itemId);
    });
  }
  protected override refresh(): void {
    const labels = this.costLabelList;
    // Labels go by the same position as the cells above, which keeps each amount under its own
    // material.
    buildPrice().forEach(([itemId, need], i) => showHeld(labels[i], BagMgr.ins().getItemCountByItemId(itemId), need));
    this.switchDotImg(this.buildBtn, isCovered(buildPrice()));
  }
}
