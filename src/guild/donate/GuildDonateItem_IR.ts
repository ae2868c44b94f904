/*
 * Draws one donatable item, whose row data is the bare item id, and gives that item to the guild
 * on a tap. The id alone leads to the name, the quality and the guild money it brings, so a redraw
 * needs no other input. The message after a successful gift stands outside the class because the
 * panel's button for giving everything uses it too.
 */
import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import * as UIUtil from '../../common/UIUtil';
import { NetMsg_GUILD_GuildDonate } from '../../ids/netMessages';
import type { Button, Label } from '../../platform/ui/controls';
import { GuildCfg } from '../GuildCfg';

/** Tells what a gift to the guild has brought it. */
export function showDonated({ fund }: { fund: number }): void {
  SN.AMTK('guild_donate_success');
  SN.AMT(SN.GS('guild_donate_success_get_money').replace('NUM', String(fund)));
}

/** One piece of something that the guild can use. */
export class GuildDonateItem_IR extends PanelRow<number> {
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare moneyLabel: Label;
  declare donateBtn: Button;

  protected override onUIComplete(): void {
    this.itemComp.nameLabel.visible = false;
    this.bindTap(this.itemComp.iconImg, () => UIUtil.loadCommonItemTip(this.data));
    // The id is read when the button is tapped, so the request fits whatever item the row shows by
    // then.
    this.bindTap(this.donateBtn, () => this.requestOnce(NetMsg_GUILD_GuildDonate, { id: this.data }, showDonated));
  }
  override dataChanged(): void {
    const quality = BagCfg.ins().getItemQuality(this.data);
    UIUtil.initBagItem2(this.itemComp, this.data, quality);
    this.itemComp.nameLabel.visible = false;
    this.nameLabel.text = BagCfg.ins().getItemName(this.data);
    this.nameLabel.textColor = UIUtil.getQualityColorDCBG(quality);
    this.moneyLabel.text = SN.GS('guild_donate_get_money').replace('NUM', String(GuildCfg.ins().getGuildDonateMoney(this.data)));
  }
}
