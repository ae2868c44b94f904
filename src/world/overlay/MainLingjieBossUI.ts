/*
 * Shows the fight with one boss: its health and shield, and a short ranking of those who hurt it.
 * LingjieBossMgr holds the data, and messages redraw either the bars or the ranking, while a full
 * refresh draws both. What the base overlay needs to know about this kind of boss is handed over
 * in checks.
 */
import { openPanel } from '../../common/openPanel';
import { serverOf } from '../../common/rank/person';
import { LocalMsg_LINGJIEBOSS_HideBossChange, LocalMsg_LINGJIEBOSS_HidePlayerChange } from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { Panel_LingjieBossBuffUI, Panel_LingjieBossRank, Panel_SysDescUI } from '../../ids/panels';
import type { Button, Group, Label, Parts, ProgressBar } from '../../platform/ui/controls';
import { LingjieBossMgr } from '../../pve/mapBoss/LingjieBossMgr';
import { RankedBossOverlay, showShield } from './BossOverlay';
import { fillRows, setHpBar } from './overlayParts';
import type { OverlayGroups } from './SpecialMapOverlay';

/** One of the lingjie bosses, and the six who hurt it most. */
export class MainLingjieBossUI extends RankedBossOverlay {
  /** Where the check boxes stand with a shield, and without one. */
  static readonly CHECK_GRP_y1 = 0;
  static readonly CHECK_GRP_y2 = 30;
  readonly pskinName = 'mainLingjieBossUISkin';
  declare buffBtn: Button;
  declare rankLabelList: Parts<Label, 6>;
  declare checkGrp: Group;
  declare bossShieldGrp: Group;
  declare bossShieldHpBar: ProgressBar;
  declare bossShieldHpLabel: Label;
  private readonly mgr = LingjieBossMgr.ins();
  /**
   * Fields are initialised from top to bottom, so mgr must stay declared above this object, which
   * reads it. The base constructor runs before both and cannot use them yet.
   */
  protected readonly checks = {
    mgr: this.mgr,
    hideBoss: LocalMsg_LINGJIEBOSS_HideBossChange,
    hidePlayer: LocalMsg_LINGJIEBOSS_HidePlayerChange,
    prefix: 'lingjie_boss',
    costKey: 'lingjie_boss_revive_cost',
  };

  /** The left group stays, so that a buff can be bought during a fight. */
  protected groups(): OverlayGroups {
    const { rightSysGrp, infoGrp, bossGrp, descBtn } = this;
    return { right: [rightSysGrp], centre: [infoGrp, bossGrp], bottom: [bossGrp], hidden: [rightSysGrp, infoGrp, bossGrp, descBtn] };
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.descBtn, Panel_SysDescUI, { key: 'lingjie_boss_desc' });
    this.bindPanel(this.buffBtn, Panel_LingjieBossBuffUI);
    this.bindTap(this.rankBtn, () => this.onRankBtnTab());
  }
  private onRankBtnTab(): void {
    // The boss id is read at the tap and not when the button is bound, so the ranking opens for
    // the boss the manager holds at that moment.
    openPanel(Panel_LingjieBossRank, { bossId: this.mgr.getBossId() });
  }
  protected override regNetMsgHdlrs(): void {
    this.redrawOn([Net.NetMsg_LINGJIEBOSS_onLingjieBossHpNty], () => this.refreshBossGrp());
    // The info message redraws the ranking alone; the bars wait for a health message or a full
    // refresh.
    this.redrawOn([Net.NetMsg_LINGJIEBOSS_onLingjieBossRankNty, Net.NetMsg_LINGJIEBOSS_onLingjieBossInfoNty], () => this.refreshRankGrp());
  }

  protected override refresh(): void {
    this.refreshRankGrp();
    this.refreshBossGrp();
  }
  refreshRankGrp(): void {
    // The manager may have no ranking for this boss, and an empty list then stands in, so fillRows
    // still runs.
    const ranks = this.mgr.getCurRankInfos(this.mgr.getBossId()) ?? [];
    // Each entry fills one label with two lines: rank 2 and the name Ann give "2.Ann", and below
    // it a dot followed by the server taken from the role id.
    fillRows([this.rankLabelList], ranks, ({ rank, name, roleId }) => [`${rank}.${name}\n.${serverOf(roleId)}`]);
  }
  refreshBossGrp(): void {
    setHpBar(this.bossHpBar, this.bossHpLabel, this.mgr.getBossHp(), this.mgr.getBossMaxHp());
    // Drawn together with the health bar, so one health message also updates the shield and the
    // place of the check boxes: y 0 with a shield, 30 without.
    showShield(this, this.mgr, { shielded: MainLingjieBossUI.CHECK_GRP_y1, bare: MainLingjieBossUI.CHECK_GRP_y2 });
  }
}
