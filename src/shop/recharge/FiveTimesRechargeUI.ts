/*
 * Presents the five-times offer: figures of the rewards, the products to buy, and cells with the
 * rewards themselves. Lists, cells and taps are set up once from the tables, while the claim state
 * is read anew at each refresh. Payment starts in the tier rows; the panel itself only sends the
 * request for the reward.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { showClaim } from '../../common/claim/showClaim';
import { show } from '../../common/item/cellParts';
import { loadCommonItemTip } from '../../common/item/uiItemTip';
import * as Net from '../../ids/netMessages';
import { ArrayCollection, type Button, type Group, type Image, type Parts, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout } from '../../platform/ui/layouts';
import { fiveTimesReward } from './fiveTimes';
import { FiveTimesRechargeCfg } from './FiveTimesRechargeCfg';
import { FiveTimesRechargeItem_IR } from './FiveTimesRechargeItem_IR';
import { FiveTimesRechargeMcItem_IR } from './FiveTimesRechargeMcItem_IR';
import type { OfferRewardCell } from './OfferRewardCell';

/** The first recharge brings five times its gold, and a reward. */
export class FiveTimesRechargeUI extends PanelUILayer {
  readonly pskinName = 'fiveTimesRechargeUISkin';
  /**
   * A payment can make the reward claimable and a claim uses it up, so both messages have to
   * redraw the panel.
   */
  protected override readonly redrawsOn = [Net.NetMsg_RECHARGE_RechargeRmbNty, Net.NetMsg_RECHARGE_FiveTimesFstRechargeRwd];
  declare bgComp: BgComp;
  declare mcScroller: Scroller;
  declare rewardItemList: Parts<OfferRewardCell>;
  declare tierGrp: Group;
  declare tierScroller: Scroller;
  declare drawBtn: Button;
  declare dotImg: Image;
  declare hasDrawImg: Image;

  protected override initCommon(): void {
    const cfg = FiveTimesRechargeCfg.ins();
    this.bindFrame(this.bgComp);
    // Rewards without a model have an empty string there and are left out, so this list can be
    // shorter than the row of reward cells.
    const figures = new ArrayCollection(cfg.getRewardIds().filter((id) => cfg.getModel(id)));
    const inRow = new HorizontalLayout({ gap: 0 });
    const apart = new HorizontalLayout({ gap: 12 });
    this.bindList(this.mcScroller, { dp: figures, ir: FiveTimesRechargeMcItem_IR, irsn: 'fivetimes_mcitem', layout: inRow });
    const tiers = new ArrayCollection(cfg.getAllIds());
    this.bindList(this.tierScroller, { dp: tiers, ir: FiveTimesRechargeItem_IR, irsn: 'recharge_typeitem', layout: apart });
    this.bindTap(this.drawBtn, () => this.requestOnce(Net.NetMsg_RECHARGE_FiveTimesFstRechargeRwd, undefined));
    this.initRewards(cfg.getRewardIds());
  }
  private initRewards(ids: readonly number[]): void {
    const cfg = FiveTimesRechargeCfg.ins();
    this.rewardItemList.forEach((cell, i) => {
      // The skin fixes the number of cells. With 5 cells and 4 ids the last id is undefined and
      // its cell is hidden; ids beyond the last cell are not drawn.
      const id = ids[i];
      show(!!id, cell);
      if (!id) return;
      const marks = { rare: cfg.isRareReward(id), top: cfg.isGrade198Reward(id), effect: cfg.getRewardEffect(id) };
      cell.drawReward([cfg.getItemId(id), cfg.getItemCount(id)], marks);
      // The tap is bound here and not in refresh, because refresh runs repeatedly and would bind
      // it again each time.
      this.bindTap(cell.iconImg, () => loadCommonItemTip(cfg.getItemId(id)));
    });
  }
  /** Shows the reward to claim, or the products of the offer until that is used. */
  protected override refresh(): void {
    const state = fiveTimesReward();
    // The products stand in the place of the "not yet" part, so they give way once there is a
    // reward to claim or it has been taken.
    showClaim({ draw: this.drawBtn, taken: this.hasDrawImg, notYet: this.tierGrp, dot: this.dotImg }, state);
  }
}
