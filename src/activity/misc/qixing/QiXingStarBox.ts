/*
 * Turns a library row into reward entries and shows them in a box for a number of lit stars.
 * showRewards fills the list, showState sets the star and the marks from SubQiXingLZMgr, and burst
 * and endBurst add and remove one effect by a shared name. The box remembers neither its count nor
 * its plan, so the owner passes them in with each call.
 */
import { show } from '../../../common/item/cellParts';
import { CommonRewardItem1_IR_PARTICLE, type RewardEffectEntry } from '../../../common/item/rewardCells';
import { addParticleToGrp, removeParticleFromGrp } from '../../../common/uiEffect';
import type { SceneNode } from '../../../platform/SceneNode';
import { bindList } from '../../../platform/ui/bindList';
import { ArrayCollection, Component, type Group, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { SubQiXingLZCfg } from './SubQiXingLZCfg';
import { SubQiXingLZMgr } from './SubQiXingLZMgr';
import { BURST, LIT, REWARD_LIGHT, REWARD_PITCH, UNLIT } from './values';

const BURST_NAME = 'burst';

/** The rewards of a library row, with their lights. */
export function starRewards(libraryId: number, plan: number, light: Partial<RewardEffectEntry>): RewardEffectEntry[] {
  const cfg = SubQiXingLZCfg.ins();
  // light is spread last, so its fields win over those set before it, reward_effect included.
  return cfg.getStarRewards(libraryId, plan).map((data, index) => ({ data, reward_effect: cfg.getRewardParticle(libraryId, index, plan), ...light }));
}

/** What so many lit stars bring. */
export class QiXingStarBox extends Component {
  declare starCntLabel: Label;
  declare rewardScroller: Scroller;
  declare rewardStarImg: Image;
  declare hasDrawImg: Image;
  declare dotImg: Image;
  declare rewardTouchGrp: SceneNode;
  declare psGrp: Group;
  private rewards?: ArrayCollection<RewardEffectEntry>;

  showRewards(libraryId: number, plan: number): void {
    // The list is bound on the first call only; later calls swap the rows within the same
    // collection.
    if (!this.rewards) {
      this.rewards = new ArrayCollection<RewardEffectEntry>();
      const layout = new VerticalLayout({ gap: 4 });
      bindList(this.rewardScroller, { dp: this.rewards, ir: CommonRewardItem1_IR_PARTICLE, irsn: 'qixinglz_reward_item', layout });
      this.rewardScroller.scrollPolicyH = 'off';
    }
    this.rewards.replaceAll(starRewards(libraryId, plan, REWARD_LIGHT));
    // The height follows the number of rewards: three take three pitches, and none gives 0.
    this.rewardScroller.height = this.rewards.length * REWARD_PITCH;
  }
  showState(count: number): void {
    const isGot = SubQiXingLZMgr.ins().isGotStarReward(count);
    const isReady = SubQiXingLZMgr.ins().isCanDrawStarReward(count);
    // A box that was taken stays lit even when its stars are back on the dial.
    this.rewardStarImg.source = isGot || isReady ? LIT : UNLIT;
    show(isGot, this.hasDrawImg);
    show(isReady, this.dotImg);
  }
  burst(): void {
    addParticleToGrp(this.psGrp, BURST, 0, 0, BURST_NAME);
  }
  endBurst(): void {
    removeParticleFromGrp(this.psGrp, BURST_NAME);
  }
}
