import { PanelUILayer } from '../../app/PanelUILayer';
import type { ClaimState } from '../../common/claim/GoalLine';
import { showClaim } from '../../common/claim/showClaim';
import type { RewardEffectEntry } from '../../common/item/rewardCells';
import { IconStrip } from '../../common/lists/IconStrip';
import { NetMsg_RECHARGE_RechargeRmbNty } from '../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type ItemRenderer, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { VipUtil } from '../recharge/VipUtil';

export interface TierEntry {
  id: number;
  sel: boolean;
}
interface Look<Reward> {
  tiers: { ir: new () => ItemRenderer<TierEntry>; irsn: string; gap: number };
  rewards: { ir: new () => ItemRenderer<Reward>; irsn: string; columns: number };
}

/** Rewards for reaching amounts of money, one of them shown at a time. */
export abstract class TiersUI<Reward = RewardEffectEntry> extends PanelUILayer {
  declare tierScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare rewardScroller: Scroller;
  declare drawBtn: Button;
  declare rechargeBtn: Button;
  declare hasDrawImg: Image;
  declare dotImg: Image;
  protected strip!: IconStrip<TierEntry>;
  private readonly rewards = new ArrayCollection<Reward>();

  protected abstract readonly look: Look<Reward>;
  /** Replies and pushes that tell what is taken. */
  protected abstract override readonly redrawsOn: readonly number[];
  /** Asks for a tier's reward, once until the answer comes. */
  protected abstract claim(id: number): void;
  protected abstract tierIds(): number[];
  protected abstract stateOf(id: number): ClaimState;
  protected abstract isLit(id: number): boolean;
  protected abstract rewardsOf(id: number): Reward[];
  /** Shows what only some pages have of a tier. */
  protected abstract showTier(id: number): void;

  protected override initCommon(): void {
    const { tiers, rewards } = this.look;
    const item = (id: number, sel: boolean): TierEntry => ({ id, sel });
    const { preBtn, nextBtn, tierScroller: scroller } = this;
    const picked = (id: number) => this.select(id);
    const lit = (id: number) => this.isLit(id);
    this.strip = new IconStrip(this, { ...tiers, scroller, preBtn, nextBtn, item, picked, lit, badgesAt: [-10, 20] });
    const layout = new TileLayout({ requestedColumnCount: rewards.columns, horizontalGap: 10, verticalGap: 10 });
    this.bindList(this.rewardScroller, { dp: this.rewards, ir: rewards.ir, irsn: rewards.irsn, layout });
    this.bindTap(this.drawBtn, () => this.claim(this.strip.selected));
    this.bindTap(this.rechargeBtn, () => VipUtil.openRechargeUI());
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_RECHARGE_RechargeRmbNty, () => this.refresh());
  }
  protected override onDotsChanged(): void {
    this.strip.show(this.strip.ids);
  }

  protected select(id: number): void {
    this.strip.selected = id;
    this.refreshTier();
  }
  /** The tiers can change with the plan of their activity. */
  protected override refresh(): void {
    const ids = this.tierIds();
    this.strip.show(ids, ids.includes(this.strip.selected) ? this.strip.selected : ids[0]);
    this.refreshTier();
  }
  private refreshTier(): void {
    const id = this.strip.selected;
    const state = id ? this.stateOf(id) : 'locked';
    this.rewards.source = this.rewardsOf(id);
    showClaim({ draw: this.drawBtn, taken: this.hasDrawImg, notYet: this.rechargeBtn, dot: this.dotImg }, state);
    this.showTier(id);
  }
}
