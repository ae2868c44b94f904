import { GuildBossMgr } from '../../guild/GuildBossMgr';
import { LocalMsg_GUILDBOSS_HideBossChange, LocalMsg_GUILDBOSS_HidePlayerChange } from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { Panel_GuildBossRank } from '../../ids/panels';
import type { Button, CheckBox, Group, Image, Label, ProgressBar } from '../../platform/ui/controls';
import { bindBossChecks } from './bossChecks';
import { bindPanels, fillRows, leaveSpecialMap, setHpBar, withServer } from './overlayParts';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

export class MainGuildBossUI extends SpecialMapOverlay {
  readonly pskinName = 'mainGuildBossUISkin';
  declare leftSysGrp: Group;
  declare personalRankLabel1: Label;
  declare personalRankLabel2: Label;
  declare personalRankLabel3: Label;
  declare personalServerLabel1: Label;
  declare personalServerLabel2: Label;
  declare personalServerLabel3: Label;
  declare guildRankLabel1: Label;
  declare guildRankLabel2: Label;
  declare guildRankLabel3: Label;
  declare guildServerLabel1: Label;
  declare guildServerLabel2: Label;
  declare guildServerLabel3: Label;
  /** The part of the left column that folds. */
  declare rankInfoGrp: Group;
  declare openRankImg: Image;
  declare closeRankImg: Image;
  declare rightSysGrp: Group;
  declare returnBtn: Button;
  declare RBSysGrp: Group;
  declare rankBtn: Button;
  declare infoGrp: Group;
  declare hideBossCheck: CheckBox;
  declare hidePlayerCheck: CheckBox;
  declare autoChallengeCheck: CheckBox;
  declare autoReviveCheck: CheckBox;
  declare bossGrp: Group;
  declare bossHpBar: ProgressBar;
  declare bossHpLabel: Label;
  private rankOpenFlag = true;

  protected groups(): OverlayGroups {
    const { leftSysGrp, rightSysGrp, RBSysGrp, infoGrp, bossGrp } = this;
    return {
      right: [rightSysGrp, RBSysGrp],
      centre: [infoGrp, bossGrp],
      bottom: [RBSysGrp, bossGrp],
      hidden: [leftSysGrp, rightSysGrp, RBSysGrp, infoGrp, bossGrp],
    };
  }
  protected override initCommon(): void {
    this.bindTap(this.returnBtn, leaveSpecialMap);
    bindPanels(this, [[this.rankBtn, Panel_GuildBossRank]]);
    this.bindTap(this.openRankImg, () => this.foldRank(true), false);
    this.bindTap(this.closeRankImg, () => this.foldRank(false), false);
    bindBossChecks(this, {
      mgr: GuildBossMgr.ins(),
      hideBoss: LocalMsg_GUILDBOSS_HideBossChange,
      hidePlayer: LocalMsg_GUILDBOSS_HidePlayerChange,
      prefix: 'guildboss',
      costKey: 'guild_boss_revive_cost',
    });
  }
  private foldRank(open: boolean): void {
    this.rankOpenFlag = open;
    this.refreshRankInfoVisible();
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_GUILDBOSS_onGuildBossPersonalRankNty, () => this.refreshPersonalRank());
    this.addNetMsgHdlr(Net.NetMsg_GUILDBOSS_onGuildBossGuildRankNty, () => this.refreshGuildRank());
    this.addNetMsgHdlr(Net.NetMsg_GUILDBOSS_onGuildBossHpNty, () => this.refreshBossGrp());
  }

  protected override refresh(): void {
    this.refreshPersonalRank();
    this.refreshGuildRank();
    this.refreshRankInfoVisible();
    this.refreshBossGrp();
  }
  refreshRankInfoVisible(): void {
    this.rankInfoGrp.visible = this.closeRankImg.visible = this.rankOpenFlag;
    this.openRankImg.visible = !this.rankOpenFlag;
  }
  refreshPersonalRank(): void {
    const ranks = [this.personalRankLabel1, this.personalRankLabel2, this.personalRankLabel3];
    const servers = [this.personalServerLabel1, this.personalServerLabel2, this.personalServerLabel3];
    fillRows([ranks, servers], GuildBossMgr.ins().getPersonalRanks(), ({ rank, name, roleId }) => [`${rank}.${name}`, withServer('', roleId, 'S')]);
  }
  refreshGuildRank(): void {
    const ranks = [this.guildRankLabel1, this.guildRankLabel2, this.guildRankLabel3];
    const servers = [this.guildServerLabel1, this.guildServerLabel2, this.guildServerLabel3];
    fillRows([ranks, servers], GuildBossMgr.ins().getGuildRanks(), ({ rank, guildName, guildId }) => [
      `${rank}.${guildName}`,
      withServer('', guildId, 'S'),
    ]);
  }
  refreshBossGrp(): void {
    setHpBar(this.bossHpBar, this.bossHpLabel, GuildBossMgr.ins().getBossHp(), GuildBossMgr.ins().getBossMaxHp());
  }
}
