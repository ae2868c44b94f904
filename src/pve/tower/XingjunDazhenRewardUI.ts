import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { type ClaimEntry, claimRows } from '../../common/claim/GoalLine';
import { NetMsg_XJDZ_onXingxiuDungeonInfoNty, NetMsg_XJDZ_XingxiuGetGift } from '../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { firstPasses } from './firstPasses';

export class XingjunDazhenRewardItem_IR extends ClaimRow_IR {
  protected override readonly strip = { irsn: 'reward_item19', gap: 6 };
}
/** Rewards for stages of the star lords that were reached. */
export class XingjunDazhenRewardUI extends PanelUILayer {
  readonly pskinName = 'xingjunDazhenRewardUISkin';
  protected override readonly redrawsOn = [NetMsg_XJDZ_XingxiuGetGift, NetMsg_XJDZ_onXingxiuDungeonInfoNty];
  declare bgComp: BgComp;
  declare rewardScroller: Scroller;
  private readonly rows = new ArrayCollection<ClaimEntry>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.rewardScroller, {
      dp: this.rows,
      ir: XingjunDazhenRewardItem_IR,
      irsn: 'xingjundazhen_reward_item',
      layout: new VerticalLayout({ gap: 6 }),
    });
  }
  protected override refresh(): void {
    this.rows.source = claimRows(firstPasses);
  }
}
