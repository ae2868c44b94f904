/*
 * Lists the fish from FishCfg in a framed panel, ordered by points. It uses configuration only, so
 * the list is built once and needs no redraw.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { sortBy } from '../../../common/lists/sortBy';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import { FishCfg } from './FishCfg';
import { FishActivityRewardItem_IR } from './FishRow_IR';

/** All fish, the best first. */
export class FishActivityRewardUI extends PanelUILayer {
  readonly pskinName = 'fishActivityRewardUISkin';
  declare bgComp: BgComp;
  declare rewardScroller: Scroller;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // The minus turns the rising order of sortBy around: a fish of 50 points sorts as -50 and
    // comes before one of 10.
    const fish = sortBy(FishCfg.ins().getFishBaseCnfIds(), (id) => -FishCfg.ins().getFishPoints(id));
    this.bindList(this.rewardScroller, { dp: new ArrayCollection(fish), ir: FishActivityRewardItem_IR, irsn: 'fish_activity_reward_item' });
  }
}
