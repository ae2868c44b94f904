import { DotMgr } from '../../app/dot/DotMgr';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { GlobalUtil } from '../../common/GlobalUtil';
import { showEnd } from '../../common/growth/showEnd';
import { RED_COLOR1 } from '../../common/uiColors';
import type { FcComp } from '../../common/uiFormat';
import { DotEvent_HideDotSettingChange } from '../../ids/dotEvents';
import { NetMsg_GUILD_GuildIncense, NetMsg_GUILD_onGuildAttrNty, NetMsg_PLAYER_GuildContributeChange } from '../../ids/netMessages';
import { Ev_Change } from '../../platform/events';
import type { Button, CheckBox, Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { ShopUtil } from '../../shop/base/ShopUtil';

const PAID = 0x089a01;

/** What the two pages of the guild's skills share: contribution pays, and the badge can be switched off. */
export abstract class GuildSkillPage extends PanelUILayer {
  declare hideDotCheck: CheckBox;
  declare lvLabel: Label;
  declare costLabel: Label;
  declare fcComp: FcComp;
  declare upgradeBtn: Button;
  declare oneUpgradeBtn: Button;
  /** Leads to the other page of skills. */
  declare skillBtn: Button;
  /** The option of the server under which the player hides the badge. */
  protected abstract readonly hideDotOption: number;

  protected abstract refreshDetail(): void;
  protected abstract upgrade(all: boolean): void;
  protected abstract showOther(): void;

  protected override initCommon(): void {
    this.hideDotCheck.selected = SysSettingMgr.ins().getOptionVal(this.hideDotOption) !== 0;
    this.hideDotCheck.on(Ev_Change, () => {
      SysSettingMgr.ins().reqSetSysOption(this.hideDotCheck.selected, this.hideDotOption);
      DotMgr.ins().triggerDotEvent(DotEvent_HideDotSettingChange);
      this.refreshDetail();
    });
    this.bindTap(this.upgradeBtn, () => this.upgrade(false));
    this.bindTap(this.oneUpgradeBtn, () => this.upgrade(true));
    this.bindTap(this.skillBtn, () => this.showOther());
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_GUILD_GuildIncense, () => this.refreshDetail());
    this.addNetMsgHdlr(NetMsg_PLAYER_GuildContributeChange, () => this.refreshDetail());
    this.addNetMsgHdlr(NetMsg_GUILD_onGuildAttrNty, () => this.refreshDetail()); // its level allows more
  }

  protected showCost(cost: number | undefined): void {
    const held = RoleMgr.ins().getGuildContribute();
    this.costLabel.text = cost === undefined ? String(held) : `${held}/${cost}`;
    this.costLabel.textColor = held >= (cost ?? 0) ? PAID : RED_COLOR1;
    showEnd(cost === undefined, [this.costLabel], [this.upgradeBtn, this.oneUpgradeBtn]);
  }
  /** Shows where the missing contribution comes from. */
  protected isShort(cost: number | undefined): boolean {
    const missing = (cost ?? 0) - RoleMgr.ins().getGuildContribute();
    if (missing > 0) ShopUtil.openItemSrcOrBuyUI(GlobalUtil.ins().getValue('guild_points_item_id'), missing);
    return missing > 0;
  }
}
