import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { GlobalUtil } from '../../common/GlobalUtil';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { NetMsg_BAG_onItemChange, NetMsg_GUILD_GuildRename } from '../../ids/netMessages';
import type { Button, Group, Image, Label, TextInput } from '../../platform/ui/controls';
import { payGold } from '../../shop/pay';

/** A new name for the guild; it costs a card or, without one, gold. */
export class GuildRenameUI extends PanelUILayer {
  /** Characters, however many bytes they take. */
  static readonly NAME_MAX_BYTE = 6;
  readonly pskinName = 'guildRenameUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  declare bgComp: BgComp;
  declare bkImg?: Image;
  declare nameInput: TextInput;
  declare cardGrp: Group;
  declare cardImg: Image;
  declare goldGrp: Group;
  declare goldLabel: Label;
  declare okBtn: Button;
  declare cancelBtn: Button;
  private readonly cardId = GlobalUtil.ins().getValue('guild_rename_card_item_id');
  private readonly goldCost = GlobalUtil.ins().getPrice('guild_rename_gold_cost');

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    this.bindTap(this.cancelBtn, () => this.close());
    this.bindTap(this.okBtn, () => this.rename());
    this.cardImg.source = BagCfg.ins().getMoneyIconUrl(this.cardId);
    this.goldLabel.text = String(this.goldCost ?? '');
  }
  protected override refresh(): void {
    this.cardGrp.visible = this.hasCard;
    this.goldGrp.visible = !this.hasCard;
  }
  private get hasCard(): boolean {
    return BagMgr.ins().getItemCountByItemId(this.cardId) > 0;
  }
  private rename(): void {
    const newName = this.nameInput.text;
    if (!newName) return SN.AMTK('please_input_name');
    if (newName.length > GuildRenameUI.NAME_MAX_BYTE) return SN.AMTK('name_too_long');
    const send = (): void =>
      this.requestOnce(
        NetMsg_GUILD_GuildRename,
        { newName },
        () => {
          SN.AMTK('guild_rename_success');
          this.close();
        },
        'name',
      );
    if (this.hasCard) send();
    else payGold(this.goldCost, send);
  }
}
