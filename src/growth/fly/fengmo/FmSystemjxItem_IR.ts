/*
 * Draws one juexue with its icon, level, text and the price of its next level, and sends the
 * request to raise it. Level, top and price come from `juexueLine`, which is used for both the
 * drawing and the tap, so the price shown and the price tested have one source.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { Cost_ItemOnly } from '../../../ids/costs';
import { NetMsg_FMSYSTEM_JuexueUp } from '../../../ids/netMessages';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import { FmSystemCfg } from './FmSystemCfg';
import { juexueLine } from './lines';
import { hasOrOffers } from './payment';
import { Dot_Juexue } from './tabs';

/** A juexue with its level, what it does, and its next level. */
export class FmSystemjxItem_IR extends PanelRow<number> {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare descLabel: Label;
  declare costGrp: Group;
  declare costImg: Image;
  declare costLabel: Label;
  declare maxTipLabel: Label;
  declare upBtn: Button;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.upBtn, () => this.up());
  }
  override dataChanged(): void {
    const cfg = FmSystemCfg.ins();
    const lv = juexueLine.lv(this.data);
    const isTop = lv >= juexueLine.top(this.data);
    // Takes the first item of the price, as there is one cost label.
    const [[itemId, need]] = juexueLine.price(this.data);
    this.iconImg.source = cfg.getJuexueIcon(this.data);
    this.nameLabel.text = cfg.getJuexueName(this.data);
    this.lvLabel.text = lv ? `Lv.${lv}` : SN.GS('aux_skill_inactive');
    // A juexue at level 0 is shown as inactive but described with the values of level 1, so the
    // player sees what the first step brings.
    this.descLabel.text = cfg.getJuexueDesc(this.data, lv || 1);
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    // Price and button give way to the notice at the top level, so one of the two is on show.
    show(!isTop, this.costGrp, this.upBtn);
    show(isTop, this.maxTipLabel);
    show(DotUtil.isFmSystemDotActive(this.data, Dot_Juexue), this.dotImg);
  }
  private up(): void {
    // The price is worked out again at the tap, and nothing is sent unless `hasOrOffers` agrees.
    if (hasOrOffers(juexueLine.price(this.data))) this.requestOnce(NetMsg_FMSYSTEM_JuexueUp, { id: this.data, costType: Cost_ItemOnly });
  }
}
