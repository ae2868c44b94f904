/*
 * Adds the boss to the shared overlay: its health bar, a button for the hurt ranking and a
 * countdown that bossOrEndCountdown picks. A health push redraws the bar and then, through
 * redrawOn, the visibility. That second step also places the check boxes and the right-hand group,
 * which make room while the boss is there.
 */
import { extraHeight } from '../../boot/UILayerParam';
import { NetMsg_XLSL_onKFXiuluoBossHpNty } from '../../ids/netMessages';
import { Panel_XLSLHurtRankUI } from '../../ids/panels';
import type { Button, Group, Label, ProgressBar } from '../../platform/ui/controls';
import { bossOrEndCountdown, isBossThere, setHpBar } from './overlayParts';
import type { OverlayGroups } from './SpecialMapOverlay';
import { XLSLOverlay } from './XLSLOverlay';

/** The second map of the survival field, where its boss comes. */
export class MainXLSL2UI extends XLSLOverlay {
  static readonly CHECKBOXGRP_Y = 696;
  static readonly RIGHTGRP_Y = 626;
  /** How far both move up for the boss's bar. */
  static readonly CHECKBOXGRP_REMOVE_DIS = 42;
  readonly pskinName = 'mainXLSL2UISkin';
  declare hurtRankBtn: Button;
  declare bossGrp: Group;
  declare bossHpBar: ProgressBar;
  declare bossHpLabel: Label;

  /**
   * The boss's group is placed with the others but is left out of `hidden`, because
   * refreshBossGrpVisible sets its visibility by a rule of its own.
   */
  protected groups(): OverlayGroups {
    const { scoreGrp, leftTopSysGrp, taskGrp, rightSysGrp, checkBoxGrp, boxGrp, bossGrp } = this;
    return {
      right: [rightSysGrp, scoreGrp],
      centre: [checkBoxGrp, bossGrp],
      bottom: [checkBoxGrp, taskGrp, rightSysGrp, boxGrp, bossGrp],
      hidden: [scoreGrp, leftTopSysGrp, taskGrp, rightSysGrp, checkBoxGrp, boxGrp],
    };
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.hurtRankBtn, Panel_XLSLHurtRankUI);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.redrawOn([NetMsg_XLSL_onKFXiuluoBossHpNty], () => this.refreshBossGrp());
  }

  protected override refresh(): void {
    super.refresh();
    this.refreshBossGrp();
  }
  protected override refreshTimeTick(): void {
    super.refreshTimeTick();
    this.timeTickLabel.text = bossOrEndCountdown(this.mgr, 'xlsl_boss_refresh', 'xlsl_limit_time');
  }
  refreshBossGrp(): void {
    setHpBar(this.bossHpBar, this.bossHpLabel, this.mgr.getBossHp(), this.mgr.getBossMaxHp());
  }

  override refreshGrpVisible(): void {
    super.refreshGrpVisible();
    this.refreshBossGrpVisible();
  }
  refreshBossGrpVisible(): void {
    const shows = isBossThere(this.mgr);
    // Both heights are set from constants, not added to, so running this every second causes no
    // drift. With 200 extra height and the boss there, the check boxes stand at 696 + 200 - 42 =
    // 854.
    const down = extraHeight() - (shows ? MainXLSL2UI.CHECKBOXGRP_REMOVE_DIS : 0);
    this.checkBoxGrp.y = MainXLSL2UI.CHECKBOXGRP_Y + down;
    this.rightSysGrp.y = MainXLSL2UI.RIGHTGRP_Y + down;
    this.bossGrp.visible = shows && !this.isCovered();
  }
}
