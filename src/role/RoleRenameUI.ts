import { PanelUILayer } from '../app/PanelUILayer';
import { SN } from '../boot/SN';
import type { BgComp } from '../boot/ui/BgComp';
import { GlobalUtil } from '../common/GlobalUtil';
import { BagCfg } from '../common/item/BagCfg';
import { BagMgr } from '../common/item/BagMgr';
import { RED_COLOR1 } from '../common/uiColors';
import { NetMsg_BAG_onItemChange, NetMsg_PLAYER_onGoldChange, NetMsg_PLAYER_RoleReName } from '../ids/netMessages';
import type { Button, Group, Image, Label, TextInput } from '../platform/ui/controls';
import { hasGold } from '../shop/pay';
import { VipUtil } from '../shop/recharge/VipUtil';
import { RoleMgr } from './RoleMgr';

/** The first new name is free; later ones cost a card or gold, as the server decides. */
export class RoleRenameUI extends PanelUILayer {
  /** Characters, however many bytes they take. */
  static readonly NAME_MAX_BYTE = 6;
  readonly pskinName = 'roleRenameUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange, NetMsg_PLAYER_onGoldChange];
  declare bgComp?: BgComp;
  declare nameInput: TextInput;
  declare freeGrp?: Group;
  declare cardGrp?: Group;
  declare cardImg?: Image;
  declare goldGrp?: Group;
  declare goldLabel?: Label;
  declare okBtn: Button;
  declare cancelBtn?: Button;
  /** The colour of the price in the skin. */
  private costColor = 0;
  private readonly oldname = RoleMgr.ins().getName();
  private readonly cardId = GlobalUtil.ins().getValue('rename_card_item_id');
  private readonly goldCost = GlobalUtil.ins().getPrice('role_rename_gold_cost');

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.cancelBtn, () => this.close());
    this.bindTap(this.okBtn, () => this.rename());
    this.nameInput.text = this.oldname;
    this.costColor = this.goldLabel?.textColor ?? 0;
  }

  private get free(): boolean {
    return !RoleMgr.ins().getRoleReNameCount();
  }
  private get hasCard(): boolean {
    return BagMgr.ins().getItemCountByItemId(this.cardId) > 0;
  }
  private get hasGold(): boolean {
    return hasGold(this.goldCost);
  }

  protected override refresh(): void {
    const shown = this.free ? this.freeGrp : this.hasCard ? this.cardGrp : this.goldGrp;
    for (const group of [this.freeGrp, this.cardGrp, this.goldGrp]) if (group) group.visible = group === shown;
    if (this.cardImg) this.cardImg.source = BagCfg.ins().getItemIconUrl(this.cardId);
    if (!this.goldLabel) return;
    this.goldLabel.text = String(this.goldCost ?? '');
    this.goldLabel.textColor = this.hasGold ? this.costColor : RED_COLOR1;
  }

  private rename(): void {
    if (!this.free && !this.hasCard && !this.hasGold) return VipUtil.openGoldNotEnougthTip();
    const newName = this.nameInput.text;
    if (!newName) return SN.AMTK('please_input_name');
    if (newName.length > RoleRenameUI.NAME_MAX_BYTE) return SN.AMTK('name_too_long');
    if (newName === this.oldname) return SN.AMTK('same_name');
    this.requestOnce(
      NetMsg_PLAYER_RoleReName,
      { newName },
      () => {
        SN.AMTK('rename_success');
        this.close();
      },
      'name',
    );
  }
}
