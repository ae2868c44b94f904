import { ClaimTab } from '../../activity/base/ClaimTab';
import { NetTimer } from '../../app/NetTimer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { toCountDownTimeStr_Detail } from '../../common/timeTexts';
import { Activity_KaifuDailyRecharge } from '../../ids/activities';
import * as Net from '../../ids/netMessages';
import type { Label } from '../../platform/ui/controls';
import { RechargeMgr } from '../recharge/RechargeMgr';
import { dailyRecharge } from './dailyRecharge';

/** Rewards for what is recharged today: a panel, and a page of the daily purchases. */
export class DailyRechargeUI extends ClaimTab<{ isPage: true } | undefined> {
  /** A part of full-screen panels, which this page lacks. */
  declare bgComp?: BgComp;
  declare rmbLabel: Label;
  protected readonly line = dailyRecharge;
  protected readonly activityId = Activity_KaifuDailyRecharge;
  protected override readonly redrawsOn = [
    Net.NetMsg_RECHARGE_RechargeRmbNty,
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGiftNty,
    Net.NetMsg_ACTIVITY_EverydayRechargeRwd,
    Net.NetMsg_ACTIVITY_onEverydayRechargeNty,
  ];

  protected override getSkinName(): string {
    return this.data?.isPage ? 'subDailyRechargeUISkin' : 'dailyRechargeUISkin';
  }
  protected override getItemSkinName(): string {
    return 'dailyrecharge_item01';
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
  }
  protected override refresh(): void {
    super.refresh();
    this.rmbLabel.text = RechargeMgr.ins().getDailyRmb() + SN.GS('yuan');
  }
  protected override refreshTimeTick(): void {
    this.countdown(this.timeTickLabel, () => NetTimer.ins().getNextDateServerTime(), toCountDownTimeStr_Detail);
  }
}
