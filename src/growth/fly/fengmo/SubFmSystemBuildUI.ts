import { PanelUILayer } from '../../../app/PanelUILayer';
import { isCovered } from '../../../common/growth/Line';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_BAG_onItemChange, NetMsg_FMSYSTEM_HunyuBuild } from '../../../ids/netMessages';
import type { Button, Label } from '../../../platform/ui/controls';
import { buildPrice } from './lines';
import { hasOrOffers } from './payment';

/** Builds a hunyu from two materials; which one comes of it is luck. */
export class SubFmSystemBuildUI extends PanelUILayer {
  readonly pskinName = 'subFmSystemBuildUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  declare costComp1: ItemCell;
  declare costComp2: ItemCell;
  declare costNameLabel1: Label;
  declare costNameLabel2: Label;
  declare costLabel1: Label;
  declare costLabel2: Label;
  declare buildBtn: Button;

  protected override initCommon(): void {
    this.bindTap(this.buildBtn, () => hasOrOffers(buildPrice()) && this.requestMsg(NetMsg_FMSYSTEM_HunyuBuild, undefined));
    this.addDotImg(this.buildBtn);
    const names = this.numbered(this.costNameLabel1);
    const cells = this.numbered(this.costComp1);
    buildPrice().forEach(([itemId], i) => {
      UIUtil.initBagItem2ById(cells[i], itemId);
      cells[i].iconImg.aett(() => UIUtil.loadCommonItemTip(itemId));
      names[i].text = BagCfg.ins().getItemName(itemId);
    });
  }
  protected override refresh(): void {
    const labels = this.numbered(this.costLabel1);
    buildPrice().forEach(([itemId, need], i) => showHeld(labels[i], BagMgr.ins().getItemCountByItemId(itemId), need));
    this.switchDotImg(this.buildBtn, isCovered(buildPrice()));
  }
}
