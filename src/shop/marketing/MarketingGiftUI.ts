import type { Params } from '../../app/contracts';
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import type { ClaimState } from '../../common/claim/GoalLine';
import { showClaim } from '../../common/claim/showClaim';
import type { RewardList } from '../../common/item/records';
import { rewardStrip } from '../../common/item/rewardStrip';
import type { SceneNode } from '../../platform/SceneNode';
import type { Button, Image, Scroller } from '../../platform/ui/controls';

/** A gift that comes once, for something outside the game. */
export abstract class MarketingGiftUI extends PanelUILayer {
  declare bgComp?: BgComp;
  declare rewardScroller: Scroller;
  declare drawBtn: Button;
  declare hasDrawImg: Image;
  /** The pushes that tell whether the player has done it and taken the gift. */
  protected abstract override readonly redrawsOn: readonly number[];
  protected abstract get reward(): RewardList;
  protected abstract get state(): ClaimState;
  /** What asks the player to do it; shown until he has. */
  protected abstract get todo(): SceneNode | undefined;
  protected abstract claim(): void;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.drawBtn, () => this.claim());
    this.showReward();
  }
  protected showReward(): void {
    rewardStrip(this.rewardScroller, this.reward, { irsn: 'reward_item19', gap: 12, centre: [5, 84, 12] });
  }
  protected override refresh(): void {
    showClaim({ draw: this.drawBtn, taken: this.hasDrawImg, ...(this.todo && { notYet: this.todo }) }, this.state);
  }
  /** The gift comes with the push, which the HUD shows too. */
  protected claimAndClose<Id extends number>(request: Id, params: Params<Id>): void {
    this.requestMsg(request, params);
    this.close();
  }
}
/** `done`: the player has done what it is for. */
export function giftState(done: boolean, drawn: boolean): ClaimState {
  if (!done) return 'locked';
  return drawn ? 'taken' : 'ready';
}
