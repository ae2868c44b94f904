/*
 * Offers what is left to do once the micro client's download has been started: copy the package's
 * address, or go on to the phone gift. It sends no request itself and keeps no state.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { PanelUILayer } from '../../app/PanelUILayer';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { openPanel } from '../../common/openPanel';
import { Func_BangPhone } from '../../ids/functions';
import { Panel_BangPhoneRewardUI } from '../../ids/panels';
import type { Button, Label } from '../../platform/ui/controls';
import { MarketingActivityMgr } from './MarketingActivityMgr';

/** After the micro client's download: how to get it otherwise, and another gift. */
export class WeiduanConfirmUI extends PanelUILayer {
  readonly pskinName = 'weiduanConfirmUISkin';
  declare bgComp?: BgComp;
  declare cancelBtn: Button;
  declare confirmBtn: Button;
  /** To the gift for binding a phone. */
  declare goLabel: Label;
  declare copyLabel: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // Both buttons only close the panel; confirming starts nothing more.
    for (const button of [this.cancelBtn, this.confirmBtn]) this.bindTap(button, () => this.close());
    this.bindLink(this.goLabel, () => this.goToPhoneGift());
    this.bindLink(this.copyLabel, () => {
      const url = PlatformUtil.getApkUrl();
      // copyUrl tells whether the copy worked. If it didn't, the address itself is shown in place
      // of the success tip.
      if (PlatformUtil.copyUrl(url)) SN.AMTK('h5_weiduan_copy_tip');
      else SN.AMT(url); // to be read at least
    });
  }
  private goToPhoneGift(): void {
    // A gift already taken ends this before checkFuncOpen is called; in both cases this panel
    // stays open.
    if (MarketingActivityMgr.ins().isDrawBangPhoneGift() || !FuncUtil.checkFuncOpen(Func_BangPhone)) return;
    openPanel(Panel_BangPhoneRewardUI);
    this.close();
  }
}
