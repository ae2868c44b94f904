/*
 * Shows how long the month card still runs, or that it has ended, beside its privileges and a
 * button to renew. Setup fills in the privileges once, while `refresh` starts the countdown. A new
 * month card record redraws the panel, so a renewal made while it is open changes the time shown.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SysDescCfg } from '../../app/sys/SysDescCfg';
import { SysDescUI } from '../../app/sys/SysDescUI';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { toCountDownTimeStr_Long } from '../../common/timeTexts';
import { NetMsg_WELFARE_onWelfareMonthCardNty } from '../../ids/netMessages';
import { Skip_MonthCardRenew } from '../../ids/skips';
import type { Button, Group, Label } from '../../platform/ui/controls';
import { FuliMoonCardMgr } from './FuliMoonCardMgr';

/** The month card ends soon, or has just ended. */
export class MonthCardRenewUI extends PanelUILayer {
  readonly pskinName = 'monthCardRenewUISkin';
  protected override readonly redrawsOn = [NetMsg_WELFARE_onWelfareMonthCardNty];
  declare closeBtn: Button;
  declare renewBtn: Button;
  declare privilegeLabel: Label;
  declare timeGrp: Group;
  declare timeLabel: Label;
  declare expiredLabel: Label;

  protected override initCommon(): void {
    this.bindTap(this.closeBtn, () => this.close());
    this.bindTap(this.renewBtn, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_MonthCardRenew));
    const lines = SysDescCfg.ins().getLines('month_card_privilege_desc', SysDescUI.MAX_DESC_COUNT);
    this.privilegeLabel.htmlText = lines.map((line) => `${line}\n`).join('');
  }
  protected override refresh(): void {
    this.countdown(
      this.timeLabel,
      () => FuliMoonCardMgr.ins().getExpirationTime(),
      (left) => this.showLeft(left),
    );
  }
  /**
   * Besides giving the text, this switches the parts on each call of the countdown: with 1 second
   * left the time group shows, at 0 or below the expired label does, so the two are not visible
   * together.
   */
  private showLeft(seconds: number): string {
    this.timeGrp.visible = seconds > 0;
    this.expiredLabel.visible = seconds <= 0;
    return toCountDownTimeStr_Long(seconds);
  }
}
