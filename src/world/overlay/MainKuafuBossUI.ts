/*
 * Follows the boss through two phases, the wait until it appears and the time until it closes,
 * with the same pair of labels. The two rankings are requested by askForRanks and drawn when their
 * pushes arrive; health and chest pushes redraw their own groups. refresh covers the inherited
 * part, the chests and the bars, but leaves the countdown to the tick.
 */
import { SN } from '../../boot/SN';
import * as Local from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { Panel_KuafuBossRankRewardUI, Panel_SysDescUI } from '../../ids/panels';
import type { Label, ProgressBar } from '../../platform/ui/controls';
import { KuafuBossMgr } from '../../pve/mapBoss/KuafuBossMgr';
import { TwoRankingsBossOverlay } from './BossOverlay';
import { countdownTo, isAhead, setHpBar } from './overlayParts';
import type { OverlayGroups } from './SpecialMapOverlay';

/** The boss of all servers: everybody waits for it, fights it, and picks up its chests. */
export class MainKuafuBossUI extends TwoRankingsBossOverlay {
  readonly pskinName = 'mainKuafuBossUISkin';
  declare remainDescLabel: Label;
  declare remainTimeLabel: Label;
  declare chestCountLabel: Label;
  declare bossShieldHpBar: ProgressBar;
  declare bossShieldHpLabel: Label;
  /**
   * Filled before checks, which reads it in its initialiser.
   */
  protected readonly mgr = KuafuBossMgr.ins();
  protected readonly checks = {
    mgr: this.mgr,
    hideBoss: Local.LocalMsg_KUAFUBOSS_HideBossChange,
    hidePlayer: Local.LocalMsg_KUAFUBOSS_HidePlayerChange,
    cancel: Local.LocalMsg_KUAFUBOSS_CancelAutoRevive,
    prefix: 'kuafuboss',
    costKey: 'kuafu_boss_revive_cost',
  };

  /**
   * bossGrp shows once the appearance time is no longer ahead; infoGrp, which is not tied to it,
   * stands under hidden instead.
   */
  protected groups(): OverlayGroups {
    const { leftSysGrp, rightSysGrp, RBSysGrp, infoGrp, bossGrp } = this;
    return {
      right: [rightSysGrp, RBSysGrp],
      centre: [infoGrp, bossGrp],
      bottom: [RBSysGrp, bossGrp],
      hidden: [leftSysGrp, rightSysGrp, RBSysGrp, infoGrp],
      conditional: [[bossGrp, () => !isAhead(this.mgr.getBossAppearTime())]],
    };
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.descBtn, Panel_SysDescUI, { key: 'kuafuboss_desc' });
    this.bindPanel(this.rankBtn, Panel_KuafuBossRankRewardUI);
    // A tap on the picture asks for fresh rankings, and the call below fetches the first ones on
    // opening.
    this.bindTap(this.openRankImg, () => this.askForRanks(), false);
    this.askForRanks();
  }
  /** They come as pushes. */
  private askForRanks(): void {
    this.requestMsg(Net.NetMsg_KUAFUBOSS_ViewKFBossPersonalRank, undefined);
    this.requestMsg(Net.NetMsg_KUAFUBOSS_ViewKFBossGuildRank, undefined);
  }
  protected override regNetMsgHdlrs(): void {
    this.redrawOn([Net.NetMsg_KUAFUBOSS_onKFBossPersonalRankNty], () => this.refreshPersonalRank());
    this.redrawOn([Net.NetMsg_KUAFUBOSS_onKFBossGuildRankNty], () => this.refreshGuildRank());
    this.redrawOn([Net.NetMsg_KUAFUBOSS_onKFBossHpNty], () => this.refreshBossGrp());
    this.redrawOn([Net.NetMsg_KUAFUBOSS_onKFBossChestInfoNty], () => this.refreshInfoGrp());
  }

  protected override refresh(): void {
    super.refresh();
    this.refreshInfoGrp();
    this.refreshBossGrp();
  }
  protected override refreshTimeTick(): void {
    this.refreshRemainTime();
  }
  refreshInfoGrp(): void {
    this.chestCountLabel.text = String(this.mgr.getChestRemainderCount());
  }
  /**
   * The shield has no push of its own here, so both bars are redrawn together.
   */
  refreshBossGrp(): void {
    const { mgr } = this;
    setHpBar(this.bossHpBar, this.bossHpLabel, mgr.getBossHp(), mgr.getBossMaxHp());
    setHpBar(this.bossShieldHpBar, this.bossShieldHpLabel, mgr.getBossShieldHp(), mgr.getBossMaxShieldHp());
  }
  refreshRemainTime(): void {
    const appearTime = this.mgr.getBossAppearTime();
    // One test picks both the text and the target, so the two cannot disagree. Before appearTime
    // the countdown runs to it, afterwards to getCloseTime.
    const waits = isAhead(appearTime);
    this.remainDescLabel.text = SN.GS(waits ? 'kuafuboss_appear_countdown' : 'kuafuboss_close_countdown');
    // Given a string, replace changes the first colon only: 04:30 becomes 04：30.
    this.remainTimeLabel.text = countdownTo(waits ? appearTime : this.mgr.getCloseTime()).replace(':', '：');
  }
}
