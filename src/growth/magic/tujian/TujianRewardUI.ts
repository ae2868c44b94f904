/*
 * Lists the rewards for collecting cards. rewardLine supplies the entries through claimRows,
 * TujianRewardItem_IR draws them, and a claimed reward leads to a redraw.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { type ClaimEntry, claimRows } from '../../../common/claim/GoalLine';
import { NetMsg_TUJIAN_TuJianReward } from '../../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import { rewardLine } from './rewardLine';
import { TujianRewardItem_IR } from './TujianRewardItem_IR';

/** The rewards for collecting cards. */
export class TujianRewardUI extends PanelUILayer {
  readonly pskinName = 'tujianRewardUISkin';
  protected override readonly redrawsOn = [NetMsg_TUJIAN_TuJianReward];
  declare bgComp: BgComp;
  declare rewardScroller: Scroller;
  private readonly rewards = new ArrayCollection<ClaimEntry>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.rewardScroller, { dp: this.rewards, ir: TujianRewardItem_IR, irsn: 'tujian_rewarditem' });
  }
  protected override refresh(): void {
    // Builds the entries anew on each refresh, so that a reward just marked as drawn in TujianMgr
    // is taken into account.
    this.rewards.source = claimRows(rewardLine);
  }
}
