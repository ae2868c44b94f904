import { DotUtil } from '../../../app/dot/DotUtil';
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { NetMsg_SHENQI_onShenQiShenYuanInfoNty } from '../../../ids/netMessages';
import type { Button } from '../../../platform/ui/controls';
import { Dot_Lianshen, Dot_Shenyuan } from './dotKinds';
import { SubShenqiShenyuanUI } from './layerPanels';
import { Tab_Lianshen, Tab_Shenyuan } from './shenqiTabs';
import { SubShenqiLianshenUI } from './SubShenqiLianshenUI';

/** The abyss of one artifact, and what is refined in it. */
export class ShenqiShenyuanUI extends TabHubUI<{ tabType?: number; shenqiId: number }> {
  readonly pskinName = 'shenqiShenyuanUISkin';
  declare shenyuanBtn: Button;
  declare lianshenBtn: Button;
  protected override readonly tabSound = false;

  protected createTabs(): Tab[] {
    const { shenqiId } = this.data;
    return [
      { id: Tab_Shenyuan, button: this.shenyuanBtn, page: () => new SubShenqiShenyuanUI({ shenqiId }) },
      { id: Tab_Lianshen, button: this.lianshenBtn, page: () => new SubShenqiLianshenUI({ shenqiId }) },
    ];
  }
  protected get firstTab(): number {
    return this.data.tabType ?? Tab_Shenyuan;
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_SHENQI_onShenQiShenYuanInfoNty, () => this.refreshDots());
  }
  protected override regDots(): void {
    this.regDot(DotUtil.genShenqiDotType(this.data.shenqiId, Dot_Shenyuan), this.shenyuanBtn);
    this.regDot(DotUtil.genShenqiDotType(this.data.shenqiId, Dot_Lianshen), this.lianshenBtn);
  }
}
