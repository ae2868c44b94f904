/*
 * Shows one card's name, picture and state, and offers a button that activates it with its item or
 * with gold. The card row is looked up once from the id in the opening data, while the active and
 * ready states are asked anew on each refresh. A tap checks what the player holds, sends the
 * request and, in its callback, reports the success and closes the panel.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import { GREEN_COLOR1_STR, RED_COLOR1_STR } from '../../../common/uiColors';
import { fontTag } from '../../../common/uiRichText';
import { Activity_FestivalBeautifulLand } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_BAG_onItemChange } from '../../../ids/netMessages';
import { escapeText } from '../../../platform/text/markup';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { hasGold } from '../../../shop/pay';
import { BeautifulLandCfg } from './BeautifulLandCfg';
import type { LandCardCell } from './LandCardCell';
import { canActivate, hasItem, isActive } from './landCards';

/** One card of a collection, which an item or else gold activates. */
export class FestivalSunvoTipUI extends PanelUILayer<{ id: number; activityId?: number }> {
  readonly pskinName = 'FestivalSunvoTipUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  declare bgImg: Image;
  declare itemComp: LandCardCell;
  declare descLabel: Label;
  declare costImg: Image;
  declare costLabel: Label;
  declare activeBtn: Button;
  private readonly activityId = this.data.activityId || Activity_FestivalBeautifulLand;
  /**
   * Undefined for an unknown id; then the button and the price stay hidden and the name is looked
   * up with item 0.
   */
  private readonly card = BeautifulLandCfg.ins().getCnfById(this.data.id);

  private get itemName(): string {
    return BagCfg.ins().getItemName(this.card?.itemid ?? 0);
  }
  protected override initCommon(): void {
    this.closesOnTap(this.bgImg, true);
    this.bindTap(this.activeBtn, () => this.onActiveBtnTap());
    this.addDotImg(this.activeBtn);
  }
  protected override refresh(): void {
    const { itemComp, activityId, card } = this;
    const { id } = this.data;
    const active = isActive(id, activityId);
    const ready = canActivate(id, activityId);
    itemComp.nameLabel.text = this.itemName;
    itemComp.iconImg.source = BeautifulLandCfg.ins().getImgUrl(card?.itemid ?? 0);
    show(false, itemComp.dotImg);
    show(!active, itemComp.noActiveImg);
    show(!active && !!card, this.activeBtn);
    this.switchDotImg(this.activeBtn, ready);
    this.costLabel.text = String(card?.gold_active ?? '');
    // Gold is the second choice: the price shows for an inactive card that has a row but is not
    // ready.
    show(!active && !ready && !!card, this.costLabel, this.costImg);
    const state = active ? fontTag(GREEN_COLOR1_STR, SN.GS('n_yes_active')) : fontTag(RED_COLOR1_STR, SN.GS('n_no_active'));
    // The name goes into markup, so it is escaped; the state's font tag must stay unescaped to
    // colour the text.
    this.descLabel.htmlText = `${escapeText(this.itemName)} ${state}`;
  }
  /** The server takes the item if there is one. */
  private onActiveBtnTap(): void {
    const { id } = this.data;
    // One request serves both ways of paying, so gold matters here just when the item is lacking.
    if (!hasItem(id) && !hasGold(this.card?.gold_active)) return SN.AMTK('role_gold_not_enough');
    this.requestOnce(NetMsg_ACTIVITY_ActivityGet, { activityId: this.activityId, cfgId: id }, () => {
      // A replacer function keeps a $ in the item name from being read as a replacement pattern.
      SN.AMT(SN.GS('festival_activity_sunvo_tip_text').replace('PARAM1', () => this.itemName));
      this.close();
    });
  }
}
