/*
 * Lists the rewards for rounds made on the weekend's board. The list is bound once to a single
 * collection, and refresh refills that collection with rows that claimRows builds from
 * circleRewards. News of claimed rewards and of the player's walk are both named as reasons to
 * redraw, and the panel closes itself once the activity is over.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { type ClaimEntry, claimRows } from '../../../common/claim/GoalLine';
import { TitledRow_IR } from '../../../common/claim/TitledRow_IR';
import {
  NetMsg_WEEKENDMONOPOLY_onInfosNty,
  NetMsg_WEEKENDMONOPOLY_onOpenOrCloseNty,
  NetMsg_WEEKENDMONOPOLY_onWeekendZilGiftRewardNty,
} from '../../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import { circleRewards } from './circleRewards';
import { WeekendMonopolyMgr } from './WeekendMonopolyMgr';

export class WMMonopolyCircleRewardItem_IR extends TitledRow_IR {}

/** The rewards for rounds on the weekend's board. */
export class WMMonopolyCircleRewardUI extends PanelUILayer {
  readonly pskinName = 'WMMonopolyCircleRewardUISkin';
  protected override readonly redrawsOn = [NetMsg_WEEKENDMONOPOLY_onWeekendZilGiftRewardNty, NetMsg_WEEKENDMONOPOLY_onInfosNty];
  declare bgComp: BgComp;
  declare rewardScroller: Scroller;
  private readonly rows = new ArrayCollection<ClaimEntry>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.rewardScroller, { dp: this.rows, ir: WMMonopolyCircleRewardItem_IR, irsn: 'fuli_onlinegiftitem01' });
    this.rewardScroller.scrollPolicyH = 'off';
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_WEEKENDMONOPOLY_onOpenOrCloseNty, () => {
      // The message tells of opening as well as closing, so the manager is asked which it is. Its
      // answer rests on the stored times, which must be updated before this handler runs.
      if (!WeekendMonopolyMgr.ins().isActivityOpen()) this.close();
    });
  }
  protected override refresh(): void {
    this.rows.replaceAll(claimRows(circleRewards));
  }
}
