/*
 * Shows a roast under its maker's name, with stars for its quality, and lets the player eat it or
 * give it away. The panel receives a whole bag record and not just an item number, because the
 * unique id and the owner matter for what follows. Eating first passes reachedLimit, which picks
 * the daily allowance by owner; then either a refusal is shown or a request goes out.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import { sameId } from '../../engine/ids';
import { GuildBarbecueCfg } from '../../guild/barbecue/GuildBarbecueCfg';
import { GuildBarbecueMgr } from '../../guild/barbecue/GuildBarbecueMgr';
import { NetMsg_BAG_UseItem } from '../../ids/netMessages';
import { Ev_Tap } from '../../platform/events';
import type { Button, Image, Label, Parts } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { growTip } from '../../common/tip/growTip';
import { getQualityColorDCBG } from '../../common/uiQuality';
import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import type { ItemRecord } from '../../common/item/records';
import { initBagItem2 } from '../../common/item/uiItemCell';

/** A roast from the guild's barbecue, with the name of who made it. */
export class RoastItemTip extends PanelUILayer<ItemRecord> {
  readonly pskinName = 'roastItemTipSkin';
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare countLabel: Label;
  declare descLabel: Label;
  declare starImgList: Parts<Image, 4, 0>;
  declare useBtn: Button;
  declare giveSbBtn: Button;

  protected override initCommon(): void {
    this.on(Ev_Tap, () => {
      // A tap on a button may also arrive here after its handler has closed the tip, and the check
      // keeps close from running twice.
      if (!this.closed) this.close();
    });
    this.bindTap(this.useBtn, () => this.onUseClick());
    this.bindTap(this.giveSbBtn, () => this.onGiveSbClick());
  }
  protected override refresh(): void {
    // Count and owner name may be absent from the record; they then read as 1 and as an empty
    // name.
    const { itemId, count = 1, ownerName = '' } = this.data;
    const quality = BagCfg.ins().getItemQuality(itemId);
    this.countLabel.text = String(count);
    growTip(undefined, this.descLabel, BagCfg.ins().getItemDesc(itemId));
    initBagItem2(this.itemComp, itemId, quality);
    this.nameLabel.text = ownerName + SN.GS('de') + BagCfg.ins().getItemName(itemId);
    this.nameLabel.textColor = getQualityColorDCBG(quality);
    // Indexes start at 0, so quality 3 shows the stars 0, 1 and 2 and hides the rest.
    this.starImgList.forEach((star, i) => (star.visible = i < quality));
  }

  private onUseClick(): void {
    // The limit is looked up at the moment of the tap, so it reflects what has been eaten since
    // the tip opened. The tip closes in both cases.
    const limit = this.reachedLimit();
    if (limit) SN.AMT(StrUtil.ins().getParamStr(...limit));
    else this.requestMsg(NetMsg_BAG_UseItem, { itemId: this.data.itemId, count: 1, itemUniqueId: this.data.id });
    this.close();
  }
  private onGiveSbClick(): void {
    // Passes the record's unique id, not the item number.
    GuildBarbecueMgr.ins().openGuildBarbecueGiveSbUI(this.data.id);
  }
  /** Own roasts are counted apart from those of others. */
  private reachedLimit(): [key: string, times: number] | undefined {
    const mgr = GuildBarbecueMgr.ins();
    const cfg = GuildBarbecueCfg.ins();
    // A roast without an owner is compared as 0. An own roast is checked against the own allowance
    // alone: it does not matter here whether the other one is used up.
    if (sameId(this.data.ownerId ?? 0, RoleMgr.ins().getRoleId()))
      return mgr.getUseSelfToastLeftTimes() < 1 ? ['guild_barbecue_use_roast_self_limit', cfg.getUseSelfToastTimes()] : undefined;
    return mgr.getUseToastLeftTimes() < 1 ? ['guild_barbecue_use_roast_total_limit', cfg.getUseToastTimes()] : undefined;
  }
}
