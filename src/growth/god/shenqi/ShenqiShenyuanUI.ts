/*
 * Offers two tabs for the same artifact, whose id is handed on to the page of either tab and built
 * into its dot type. The tab to open first comes from the caller, or is the abyss if none is
 * given.
 */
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
    // The dot type is made from artifact and kind together, so the tabs show the state of this
    // artifact and not of another.
    const dot = (kind: number): number => DotUtil.genShenqiDotType(shenqiId, kind);
    return [
      { id: Tab_Shenyuan, button: this.shenyuanBtn, dot: dot(Dot_Shenyuan), page: () => new SubShenqiShenyuanUI({ shenqiId }) },
      { id: Tab_Lianshen, button: this.lianshenBtn, dot: dot(Dot_Lianshen), page: () => new SubShenqiLianshenUI({ shenqiId }) },
    ];
  }
  protected get firstTab(): number {
    return this.data.tabType ?? Tab_Shenyuan;
  }
  protected override regNetMsgHdlrs(): void {
    // One push carries both the abyss level and the refined values, so it is enough to refresh the
    // dots of both tabs.
    this.addNetMsgHdlr(NetMsg_SHENQI_onShenQiShenYuanInfoNty, () => this.refreshDots());
  }
}
