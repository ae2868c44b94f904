/*
 * Draws one kind of incense with its price and its yields, and burns it on a tap. The row's data
 * is just the kind's number, by which name, cost, incense and reward are looked up in GuildCfg. A
 * tap goes through payMoney first, then the burn request, then a tip with the points gained.
 */
import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import { hexColor } from '../../common/uiColors';
import { NetMsg_GUILD_GuildIncense } from '../../ids/netMessages';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { payMoney } from '../../shop/pay';
import { GuildCfg } from '../GuildCfg';
import { GuildUtil } from '../GuildUtil';

/** A kind of incense. */
export class GuildIncenseItem_IR extends PanelRow<number> {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare incenseLabel: Label;
  /** The contribution that the member earns. */
  declare contributeLabel: Label;
  declare costImg: Image;
  declare costLabel: Label;
  declare burnBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.burnBtn, () => this.burn());
  }
  override dataChanged(): void {
    const cfg = GuildCfg.ins();
    // A kind without a cost gives an empty list here, so both parts are undefined and the price
    // shows neither picture nor number.
    const [attrType, amount] = cfg.getIncenseCost(this.data) ?? [];
    this.iconImg.source = GuildUtil.getIncenseIconImg(this.data) ?? '';
    this.nameLabel.text = cfg.getIncenseName(this.data);
    this.nameLabel.textColor = hexColor(GuildUtil.getIncenseNameColor(this.data) ?? '');
    this.incenseLabel.text = `+${cfg.getIncenseVal(this.data)}`;
    this.contributeLabel.text = `+${cfg.getIncenseReward(this.data)[0]?.[1] ?? 0}`;
    this.costImg.source = attrType ? BagCfg.ins().getMoneyIconUrl(BagCfg.ins().getItemIdByType(attrType)) : '';
    this.costLabel.text = String(amount ?? '');
  }
  private burn(): void {
    // Kept in a constant because payment and reply come later, when the row may already hold
    // another kind.
    const type = this.data;
    const [attrType = 0, amount] = GuildCfg.ins().getIncenseCost(type) ?? [];
    payMoney(attrType, amount, () =>
      this.requestOnce(NetMsg_GUILD_GuildIncense, { type }, () =>
        SN.AMT(SN.GS('guild_incense_success').replace('NUM', String(GuildCfg.ins().getIncenseVal(type)))),
      ),
    );
  }
}
