/*
 * Shows the stage of a wedding before the hall opens, with ways to give gold, see tasks and bless,
 * and a countdown to the hall. Scene and role messages redraw everything through showProcession,
 * while the time labels are left to the tick.
 */
import { SN } from '../../boot/SN';
import { NetMsg_KUAFUMARRY_onMarryRoleInfoNty, NetMsg_KUAFUMARRY_onMarrySceneInfoNty } from '../../ids/netMessages';
import { Panel_KuafuMarryBless, Panel_KuafuMarryTaskUI } from '../../ids/panels';
import type { Button, Group, Image, Label, ProgressBar } from '../../platform/ui/controls';
import { KuafuMarryMgr, Marry_Welcome } from '../../social/kuafuMarry/KuafuMarryMgr';
import { KuafuMarryUtil } from '../../social/kuafuMarry/KuafuMarryUtil';
import { showProcession } from '../../social/kuafuMarry/showProcession';
import { askToLeaveWedding, countdownTo } from './overlayParts';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** The couple's way to the hall: with gold and by keeping monsters away, the guests make the wedding grander. */
export class MainKuafuMarry1UI extends SpecialMapOverlay {
  readonly pskinName = 'mainKuafuMarry1UISkin';
  declare rightSysGrp: Group;
  declare goldUpGrp: Group;
  declare taskBtn: Button;
  declare blessBtn: Button;
  declare returnBtn: Button;
  declare detailGrp: Group;
  declare stateImg: Image;
  declare expBar: ProgressBar;
  declare timeLabel: Label;
  declare timeTickLabel: Label;

  protected groups(): OverlayGroups {
    const { rightSysGrp, detailGrp } = this;
    return { right: [rightSysGrp], centre: [detailGrp], bottom: [rightSysGrp, detailGrp], hidden: [rightSysGrp, detailGrp] };
  }
  protected override initCommon(): void {
    this.initSubCollectingUI();
    this.bindTap(this.goldUpGrp, () => KuafuMarryUtil.onGoldUpGrpTab());
    this.bindPanel(this.taskBtn, Panel_KuafuMarryTaskUI);
    this.bindPanel(this.blessBtn, Panel_KuafuMarryBless);
    this.bindTap(this.returnBtn, askToLeaveWedding);
  }
  protected override regNetMsgHdlrs(): void {
    this.redrawOn([NetMsg_KUAFUMARRY_onMarrySceneInfoNty, NetMsg_KUAFUMARRY_onMarryRoleInfoNty], () => this.refresh());
  }
  protected override refresh(): void {
    // The overlay passes itself, so the helper can draw on the fields declared above. Nothing else
    // in this class writes stateImg or expBar, and renaming them means checking showProcession
    // too.
    showProcession(this);
  }
  protected override refreshTimeTick(): void {
    // States are compared by order, so Marry_Welcome and every lower state count as being on the
    // way and show the time until the hall starts. Any higher state switches the text and drops
    // the countdown, because the hall's start time no longer matters then.
    const isOnWay = KuafuMarryMgr.ins().getState() <= Marry_Welcome;
    this.timeLabel.text = SN.GS(isOnWay ? 'kuafu_marry_hall_start' : 'kuafu_marry_prepare_end_tip');
    this.timeTickLabel.text = isOnWay ? countdownTo(KuafuMarryMgr.ins().getHallStartTime()) : '';
  }
}
