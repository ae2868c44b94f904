/*
 * Lets the player enter the hall scene and counts down to its opening or, once it is open, to its
 * closing. Phase and times come from KuafuMarryMgr, and the push with the event's info redraws the
 * page when the phase changes.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { toCountDownTimeStr_DHMORHMS } from '../../common/timeTexts';
import { NetMsg_KUAFUMARRY_onCrossMarryActInfoNty } from '../../ids/netMessages';
import { Scene_KuafuMarry2 } from '../../ids/scenes';
import type { Button, Label } from '../../platform/ui/controls';
import { intoScene } from '../../task/play/playActivities';
import { KuafuMarryMgr, Marry_Hall } from './KuafuMarryMgr';

/** The way into the hall, and when it opens or closes. */
export class SubKuafuMarryHallUI extends PanelUILayer {
  readonly pskinName = 'subKuafuMarryHallUISkin';
  protected override readonly redrawsOn = [NetMsg_KUAFUMARRY_onCrossMarryActInfoNty];
  declare descBtn: Button;
  declare enterBtn: Button;
  declare notOpenLabel: Label;
  declare timeDescLabel: Label;
  declare timeLabel: Label;
  protected override readonly descKey = 'kuafumarry_desc3';

  private get isHallOpen(): boolean {
    // The ceremony is a later phase than the hall, so the hall counts as open during it as well.
    return KuafuMarryMgr.ins().getState() >= Marry_Hall;
  }
  protected override initCommon(): void {
    this.bindTap(this.enterBtn, () => {
      if (this.isHallOpen) intoScene(Scene_KuafuMarry2)();
      else SN.AMTK('kuafu_marry_hall_not_open');
    });
  }
  protected override refresh(): void {
    const mgr = KuafuMarryMgr.ins();
    this.notOpenLabel.visible = !this.isHallOpen;
    this.timeDescLabel.text = `${SN.GS(this.isHallOpen ? 'kuafu_marry_hall_end' : 'kuafu_marry_hall_start')}：`;
    // The end is given as a function that checks the phase on each call, so it can switch from the
    // opening to the closing time.
    this.countdown(this.timeLabel, () => (this.isHallOpen ? mgr.getHallCloseTime() : mgr.getHallStartTime()), toCountDownTimeStr_DHMORHMS);
  }
}
