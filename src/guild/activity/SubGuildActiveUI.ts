/*
 * Shows the guild's activity level, the exp towards the next one, the day's exp and the list of
 * activity tasks. Buttons and list are bound in initCommon; refresh then rewrites every shown
 * value from Guild2Mgr and GuildCfg, and GuildActiveNty is the message that calls for a redraw.
 * canUpActive decides both whether the upgrade button looks grey and whether a tap sends the
 * request.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { setGrey } from '../../common/uiTouch';
import { Badge } from '../../ids/badges';
import { NetMsg_GUILD_GuildActiveUpgrade } from '../../ids/netMessages';
import { Panel_GuildRewardDetailUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Label, type ProgressBar, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { Guild2Mgr } from '../Guild2Mgr';
import { GuildCfg } from '../GuildCfg';
import { canUpActive } from './active';
import { GuildTaskItem_IR } from './GuildTaskItem_IR';

/** The level of the guild's activity, and what its members can do for it. */
export class SubGuildActiveUI extends PanelUILayer {
  readonly pskinName = 'subGuildActiveUISkin';
  protected override readonly redrawsOn = ['GuildActiveNty'];
  declare lvLabel: Label;
  declare expLabel: Label;
  declare expBar: ProgressBar;
  declare dailyLabel: Label;
  declare detailBtn: Button;
  declare upgradeBtn: Button;
  declare taskScroller: Scroller;
  private readonly tasks = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindPanel(this.detailBtn, Panel_GuildRewardDetailUI);
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    const layout = new VerticalLayout({ gap: 4 });
    this.bindList(this.taskScroller, { dp: this.tasks, ir: GuildTaskItem_IR, irsn: 'guildtask_item01', layout });
  }
  protected override regDots(): void {
    this.regDot(Badge.GuildActiveUpgrade, this.upgradeBtn);
  }
  protected override refresh(): void {
    const guild = Guild2Mgr.ins();
    // An undefined need is shown as the top level: the max text and a full bar of 1 out of 1.
    // Otherwise the label gives the real exp and the bar stops at its end, so 150 exp with a need
    // of 100 reads 150/100 on a bar at 100.
    const need = GuildCfg.ins().getUpActiveExp(guild.getActiveLv());
    this.lvLabel.text = `${guild.getActiveLv()}/${GuildCfg.ins().getMaxActiveLv()}`;
    this.dailyLabel.text = String(guild.getDailyExp());
    this.expLabel.text = need === undefined ? SN.GS('guild_active_max') : `${guild.getActiveExp()}/${need}`;
    this.expBar.maximum = need ?? 1;
    this.expBar.value = need === undefined ? 1 : Math.min(guild.getActiveExp(), need);
    setGrey(this.upgradeBtn, !canUpActive());
    this.tasks.source = GuildCfg.ins().getGuildActiveTaskIds();
  }
  private upgrade(): void {
    // Asked again at the tap: with too little exp or at the top level the player gets a tip and no
    // request goes out.
    if (!canUpActive()) return SN.AMTK('guild_active_not_enough');
    this.requestOnce(NetMsg_GUILD_GuildActiveUpgrade, undefined, () => SN.AMTK('guild_active_up_success'));
  }
}
