/*
 * Shows the reward for the days signed in together, with a button of its own, above a list with a
 * row for each kind of sign-in. FuliSigninMgr holds the state and FuliSigninCfg the reward for the
 * day count. The sign-in message redraws everything, whereas a recharge or a changed badge
 * rebuilds only the rows.
 */
import { DotMgr } from '../../app/dot/DotMgr';
import { PanelUILayer } from '../../app/PanelUILayer';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { SN } from '../../boot/SN';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import type { ClaimEntry } from '../../common/claim/GoalLine';
import { show } from '../../common/item/cellParts';
import type { ItemCell } from '../../common/item/ItemCell';
import { RewardItemUtil } from '../../common/item/RewardItemUtil';
import { NetMsg_RECHARGE_RechargeRmbNty, NetMsg_WELFARE_onWelfareSignInInfoNty, NetMsg_WELFARE_WelfareSignInRwd } from '../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { FuliSigninCfg } from './FuliSigninCfg';
import { FuliSigninMgr } from './FuliSigninMgr';
import { FuliUtil } from './FuliUtil';
import { Signin_Accumulated, Signin_Login, signinLine } from './goalLines';

export class FuliSigninItem_IR extends ClaimRow_IR {
  protected override refresh(): void {
    super.refresh();
    const { id } = this.data;
    // Types count from 1: id 3 takes the third title, and the badge below is then Signin3. The
    // label is optional, hence the test.
    if (this.descLabel) this.descLabel.text = FuliUtil.signinType2TitleStr(id);
    // The badge is read once, while the row is drawn. The row does not follow later changes, so
    // the page rebuilds its rows in onDotsChanged().
    show(DotMgr.ins().isDotActive(FuliUtil.signinType2DotType(id)), this.dotImg);
  }
}

/** Signing in each day: for everybody, for VIPs and for those who have recharged, and for the days together. */
export class SubFuliSigninUI extends PanelUILayer {
  readonly pskinName = 'subFuliSigninUISkin';
  protected override readonly redrawsOn = [NetMsg_WELFARE_onWelfareSignInInfoNty];
  declare daysLabel: Label;
  declare rewardItem: ItemCell;
  declare drawBtn: Button;
  declare hasDrawImg: Image;
  declare itemScroller: Scroller;
  private readonly rows = new ArrayCollection<ClaimEntry>();

  protected override initCommon(): void {
    this.rewardItem.nameLabel.visible = false;
    // The reward is looked up inside the callback, so a tap shows the one for the day count at
    // that moment.
    this.bindTap(this.rewardItem.iconImg, () => RewardItemUtil.showItemDetail(this.reward, 0), false);
    this.bindTap(this.drawBtn, () => this.requestOnce(NetMsg_WELFARE_WelfareSignInRwd, { signInType: Signin_Accumulated }));
    this.bindList(this.itemScroller, { dp: this.rows, ir: FuliSigninItem_IR, irsn: 'fuli_signinitem01', layout: new VerticalLayout({ gap: 6 }) });
  }
  protected override regDots(): void {
    this.regDot(FuliUtil.signinType2DotType(Signin_Accumulated), this.drawBtn);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_RECHARGE_RechargeRmbNty, () => this.refreshRows());
  }
  protected override onDotsChanged(): void {
    this.refreshRows();
  }

  private get reward(): ReturnType<FuliSigninCfg['getWelfareSigninAccumLoginReward']> {
    return FuliSigninCfg.ins().getWelfareSigninAccumLoginReward(FuliSigninMgr.ins().getSignInDays());
  }
  protected override refresh(): void {
    const taken = FuliSigninMgr.ins().hasRewardDraw(Signin_Accumulated);
    this.daysLabel.htmlText = SN.GS('fuli_accum_login_day').replace('DAY', String(FuliSigninMgr.ins().getSignInDays()));
    // Only the first item has a cell, and the tap above opens the details of the same index 0. For
    // an empty reward, slice() yields an empty list.
    RewardItemUtil.initRewardItem(this.reward.slice(0, 1), [this.rewardItem]);
    this.drawBtn.visible = !taken;
    this.hasDrawImg.visible = taken;
    this.refreshRows();
  }
  private refreshRows(): void {
    // Where the platform does not show recharging, only the login row remains. This is asked at
    // each rebuild, not kept.
    const types = PlatformUtil.canShowRecharge() ? signinLine.ids() : [Signin_Login];
    this.rows.replaceAll(types.map((id) => ({ line: signinLine, id })));
  }
}
