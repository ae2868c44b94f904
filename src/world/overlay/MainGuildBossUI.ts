/*
 * Overlay for the guild boss, which joins the inherited rankings and check boxes to GuildBossMgr.
 * The manager is the source for both rankings, the boss's hit points and the check boxes. Server
 * messages redraw one part at a time, while refresh draws the rankings and the boss together.
 */
import { GuildBossMgr } from '../../guild/boss/GuildBossMgr';
import { LocalMsg_GUILDBOSS_HideBossChange, LocalMsg_GUILDBOSS_HidePlayerChange } from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { Panel_GuildBossRank, Panel_GuildBossRewardDetailUI, Panel_SysDescUI } from '../../ids/panels';
import type { Button } from '../../platform/ui/controls';
import { TwoRankingsBossOverlay } from './BossOverlay';
import { setHpBar } from './overlayParts';
import type { OverlayGroups } from './SpecialMapOverlay';

/** The boss that the guilds of a server fight together. */
export class MainGuildBossUI extends TwoRankingsBossOverlay {
  readonly pskinName = 'mainGuildBossUISkin';
  declare rewardBtn: Button;
  /**
   * Must stay above `checks`: fields are initialised in the order they are written, and `checks`
   * takes its manager from this one.
   */
  protected readonly mgr = GuildBossMgr.ins();
  protected readonly checks = {
    mgr: this.mgr,
    hideBoss: LocalMsg_GUILDBOSS_HideBossChange,
    hidePlayer: LocalMsg_GUILDBOSS_HidePlayerChange,
    prefix: 'guildboss',
    costKey: 'guild_boss_revive_cost',
  };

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
    // Wires the return button, the check boxes and the folding ranking; what follows adds the
    // panels that belong to this boss.
    super.initCommon();
    this.bindPanel(this.descBtn, Panel_SysDescUI, { key: 'guildboss_desc' });
    this.bindPanel(this.rewardBtn, Panel_GuildBossRewardDetailUI);
    this.bindPanel(this.rankBtn, Panel_GuildBossRank);
  }
  /**
   * The rankings and the hit points come in separate messages, so a change of hit points leaves
   * the ranking labels alone.
   */
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_GUILDBOSS_onGuildBossPersonalRankNty, () => this.refreshPersonalRank());
    this.addNetMsgHdlr(Net.NetMsg_GUILDBOSS_onGuildBossGuildRankNty, () => this.refreshGuildRank());
    this.addNetMsgHdlr(Net.NetMsg_GUILDBOSS_onGuildBossHpNty, () => this.refreshBossGrp());
  }

  protected override refresh(): void {
    // Draws the two rankings; without it they would stay empty until their own messages came.
    super.refresh();
    this.refreshBossGrp();
  }
  refreshBossGrp(): void {
    setHpBar(this.bossHpBar, this.bossHpLabel, this.mgr.getBossHp(), this.mgr.getBossMaxHp());
  }
}
