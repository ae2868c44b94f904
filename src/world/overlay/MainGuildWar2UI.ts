/*
 * Draws the second guild war map: the dragon's health, the guild ranking that goes with it and the
 * wait for the third map. Data comes from GuildWarMgr by three roads: a full refresh, the dragon's
 * health push, which redraws the bar alone, and the tick for the countdown. Whether the dragon's
 * group shows is decided apart from its contents, in refreshGrpVisible.
 */
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { GuildWarMgr, type GuildWarRank } from '../../guild/war/GuildWarMgr';
import { Tab_Dragon } from '../../guild/war/GuildWarRewardDetailUI';
import { NetMsg_GUILDWAR_onGuildWarDragonHpNty } from '../../ids/netMessages';
import { Panel_GuildWarRewardDetailUI, Panel_GuildWarSceneEnterTipUI } from '../../ids/panels';
import type { Button, Group, Label, ProgressBar } from '../../platform/ui/controls';
import { WaitingGuildWarOverlay } from './GuildWarOverlay';
import { countdownTo, setHpBar } from './overlayParts';
import type { OverlayGroups } from './SpecialMapOverlay';

/** The dragon, and which guild hurts it most. */
export class MainGuildWar2UI extends WaitingGuildWarOverlay {
  readonly pskinName = 'mainGuildWar2UISkin';
  declare myGuildRankLabel: Label;
  declare rankViewLabel: Label;
  /** Leads on to the third map. */
  declare enterBtn: Button;
  declare bossGrp: Group;
  declare bossHpBar: ProgressBar;
  declare bossHpLabel: Label;

  /**
   * bossGrp has a place in centre but stands in neither hidden nor conditional;
   * refreshBossGrpVisible sets its visibility, with the covered and waiting states included.
   */
  protected groups(): OverlayGroups {
    const { guildRankGrp, infoGrp, leftTopSysGrp, leftSysGrp, taskGrp, rightSysGrp, tipGrp, bossGrp } = this;
    return {
      right: [rightSysGrp, infoGrp],
      centre: [tipGrp, bossGrp],
      bottom: [leftSysGrp, taskGrp, rightSysGrp],
      hidden: [guildRankGrp, infoGrp, leftTopSysGrp, leftSysGrp, taskGrp, rightSysGrp],
      conditional: [[tipGrp, this.isWaiting]],
    };
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.rankViewLabel, () => openPanel(Panel_GuildWarRewardDetailUI, { tabType: Tab_Dragon }));
    this.bindPanel(this.enterBtn, Panel_GuildWarSceneEnterTipUI);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.redrawOn([NetMsg_GUILDWAR_onGuildWarDragonHpNty], () => this.refreshBossGrp());
  }
  protected override refresh(): void {
    super.refresh();
    this.refreshBossGrp();
  }
  protected override refreshTimeTick(): void {
    super.refreshTimeTick();
    this.refreshInfoGrp();
  }

  protected rankInfo(place: number): GuildWarRank | undefined {
    return GuildWarMgr.ins().getGuildRankInfo2(place);
  }
  protected myRankInfo(): GuildWarRank | undefined {
    return GuildWarMgr.ins().getMyGuildRankInfo2();
  }
  /**
   * Emptied when myRankInfo has no entry for the own guild.
   */
  protected override showOwnGuild(guild: GuildWarRank | undefined): void {
    super.showOwnGuild(guild);
    this.myGuildRankLabel.text = String(guild?.rank ?? '');
  }
  /** The countdown until the third map opens. */
  refreshInfoGrp(): void {
    this.infoLabel.text = `${SN.GS('guild_war_scene3_open')} ${countdownTo(GuildWarMgr.ins().getScene3StartTime())}`;
  }
  /**
   * Fills the bar and its label only; a dead dragon's group is taken away in
   * refreshBossGrpVisible.
   */
  refreshBossGrp(): void {
    setHpBar(this.bossHpBar, this.bossHpLabel, GuildWarMgr.ins().getDragonBossHp(), GuildWarMgr.ins().getDragonBossMaxHp());
  }

  override refreshGrpVisible(): void {
    // The base class goes first, so that the dragon's own rule has the last word on bossGrp.
    super.refreshGrpVisible();
    this.refreshBossGrpVisible();
  }
  refreshBossGrpVisible(): void {
    const mgr = GuildWarMgr.ins();
    // Both values must be above zero: 0 of 5000 is a dead dragon, and a maximum of 0 would leave
    // the bar nothing to measure against.
    const lives = mgr.getDragonBossHp() > 0 && mgr.getDragonBossMaxHp() > 0;
    this.bossGrp.visible = lives && !this.isWaiting() && !this.isCovered();
  }
}
