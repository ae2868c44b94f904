/*
 * Adds to the shared overlay the way into the second map: a group to tap and a line that says how
 * much survival score is still missing. The same difference, required score minus the manager's
 * survival score, feeds both the line and the tap, so the hint and the gate agree. The line
 * follows the inherited refresh, while the countdown to the close is rewritten by the tick.
 */
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { Scene_XLSL2 } from '../../ids/scenes';
import type { Group, Label } from '../../platform/ui/controls';
import { intoScene } from '../../task/play/playActivities';
import { captionedCountdown } from './overlayParts';
import type { OverlayGroups } from './SpecialMapOverlay';
import { XLSLOverlay } from './XLSLOverlay';

/** Whoever survives here long enough may go on to the second map. */
export class MainXLSL1UI extends XLSLOverlay {
  readonly pskinName = 'mainXLSL1UISkin';
  declare enterGrp: Group;
  declare enterScoreLabel: Label;

  protected groups(): OverlayGroups {
    const { scoreGrp, leftTopSysGrp, taskGrp, rightSysGrp, checkBoxGrp, boxGrp } = this;
    return {
      right: [rightSysGrp, scoreGrp],
      centre: [checkBoxGrp],
      bottom: [checkBoxGrp, taskGrp, rightSysGrp, boxGrp],
      hidden: [scoreGrp, leftTopSysGrp, taskGrp, rightSysGrp, checkBoxGrp, boxGrp],
    };
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.enterGrp, () => this.onEnterGrpTab());
  }
  protected override refresh(): void {
    super.refresh();
    this.refreshLeftTopGrp();
  }
  protected override refreshTimeTick(): void {
    super.refreshTimeTick();
    this.timeTickLabel.text = captionedCountdown('xlsl_limit_time', this.mgr.getCloseTime());
  }

  /**
   * Zero or less means the way is open. With 300 required, a score of 299 gives 1 and a score of
   * 300 gives 0.
   */
  private missingScore(): number {
    return GlobalUtil.ins().getValue('xlsl_enter_second_layer_score') - this.mgr.getSurviveScore();
  }
  private enterHint(): string {
    const missing = this.missingScore();
    return missing > 0 ? SN.GS('xlsl_enter_second_layer_tip').replace('NUM', String(missing)) : SN.GS('xlsl_can_enter_second_layer_tip');
  }
  refreshLeftTopGrp(): void {
    this.enterScoreLabel.text = this.enterHint();
  }
  onEnterGrpTab(): void {
    // Worked out again at the tap from the manager's score, not from the text drawn last.
    if (this.missingScore() > 0) SN.AMT(this.enterHint());
    else intoScene(Scene_XLSL2)();
  }
}
