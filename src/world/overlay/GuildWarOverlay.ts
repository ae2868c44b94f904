import { GuildWarMgr, type GuildWarRank } from '../../guild/GuildWarMgr';
import { FightType_GuildWar3Team } from '../../ids/fightTypes';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import type { Button, Group, Label } from '../../platform/ui/controls';
import { bindPanels, fillRows, isAhead, leaveSpecialMap, openTeam, showPhase, withServer } from './overlayParts';
import { SpecialMapOverlay } from './SpecialMapOverlay';

/** What the three maps of the guild war have in common: the guilds' ranking and ways to the war's panels. */
export abstract class GuildWarOverlay extends SpecialMapOverlay {
  declare guildRankGrp: Group;
  declare rankNumLabel1: Label;
  declare rankNumLabel2: Label;
  declare rankNumLabel3: Label;
  declare guildRankLabel1: Label;
  declare guildRankLabel2: Label;
  declare guildRankLabel3: Label;
  declare scoreLabel1: Label;
  declare scoreLabel2: Label;
  declare scoreLabel3: Label;
  declare myGuildScoreLabel: Label;
  declare infoGrp: Group;
  declare infoLabel: Label;
  declare leftSysGrp: Group;
  declare scoreRewardBtn: Button;
  declare taskGrp: Group;
  declare rightSysGrp: Group;
  declare rewardBtn: Button;
  declare teamBtn: Button;
  declare returnBtn: Button;

  /** The guild at a place, from 1, and the own one. */
  protected abstract rankInfo(place: number): GuildWarRank | undefined;
  protected abstract myRankInfo(): GuildWarRank | undefined;

  protected override initCommon(): void {
    bindPanels(this, [
      [this.scoreRewardBtn, Panel.Panel_GuildWarScoreRewardUI],
      [this.rewardBtn, Panel.Panel_GuildWarRewardDetailUI],
    ]);
    this.bindTap(this.teamBtn, () => openTeam(FightType_GuildWar3Team));
    this.bindTap(this.returnBtn, leaveSpecialMap);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_GUILDWAR_onGuildWarRankNty, () => this.refreshGuildRankGrp());
    this.addNetMsgHdlr(Net.NetMsg_GUILDWAR_onGuildWarStatusInfoNty, () => this.onStatus());
    this.addNetMsgHdlr(Net.NetMsg_GUILDWAR_onGuildWarScoreRewardNty, () => this.refreshTaskGrp());
  }
  private onStatus(): void {
    this.refresh();
    this.refreshGrpVisible();
  }
  protected override refresh(): void {
    this.refreshGuildRankGrp();
    this.refreshTaskGrp();
  }
  abstract refreshTaskGrp(): void;

  refreshGuildRankGrp(): void {
    const [first, ...others] = this.rankColumns();
    const ranks = first!.map((_, i) => this.rankInfo(i + 1));
    fillRows([first!, ...others], ranks, (guild) => this.rankTexts(guild));
    this.showOwnGuild(this.myRankInfo());
  }
  protected rankColumns(): Label[][] {
    return [
      [this.rankNumLabel1, this.rankNumLabel2, this.rankNumLabel3],
      [this.guildRankLabel1, this.guildRankLabel2, this.guildRankLabel3],
      [this.scoreLabel1, this.scoreLabel2, this.scoreLabel3],
    ];
  }
  protected rankTexts({ rank, guildName, guildId, hurt }: GuildWarRank): (string | number)[] {
    return [rank, withServer(guildName, guildId), hurt];
  }
  protected showOwnGuild(guild: GuildWarRank | undefined): void {
    this.myGuildScoreLabel.text = String(guild?.hurt ?? '');
  }
}

/** On the first two maps everybody waits for the dragon. */
export abstract class WaitingGuildWarOverlay extends GuildWarOverlay {
  declare leftTopSysGrp: Group;
  declare descBtn: Button;
  declare tipGrp: Group;
  declare openNameLabel: Label;
  declare openTimeLabel: Label;

  protected override initCommon(): void {
    super.initCommon();
    bindPanels(this, [[this.descBtn, Panel.Panel_SysDescUI, { key: 'guildwar_desc' }]]);
  }
  protected override refresh(): void {
    super.refresh();
    this.refreshTipGrp();
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.refreshTipGrp();
    this.refreshGrpVisible();
  }
  protected readonly isWaiting = (): boolean => isAhead(GuildWarMgr.ins().getAppearTime());
  refreshTipGrp(): void {
    showPhase(this, 'guild_war_boss_appear_tip', GuildWarMgr.ins().getAppearTime());
  }
}
