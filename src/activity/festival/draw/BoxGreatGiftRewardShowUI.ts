/*
 * Lists the box previews handed over in the panel's data, one row each with a text and a strip of
 * rewards. The panel puts them into a collection in initCommon, and each row then fills itself
 * from its own entry in dataChanged.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { ArrayCollection, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import type { BoxPreview } from './BoxGreatGiftCfg';

export class BoxShowRewardItem_IR extends ItemRenderer<BoxPreview> {
  declare descLabel: Label;
  declare rewardScroller: Scroller;

  override dataChanged(): void {
    this.descLabel.text = this.data.desc;
    rewardStrip(this.rewardScroller, this.data.reward, { irsn: 'reward_auxitem06', ir: RewardAuxItem_IR, gap: 8 });
  }
}

/** All that each box may hold. */
export class BoxGreatGiftRewardShowUI extends PanelUILayer<{ boxReward: readonly BoxPreview[] }> {
  readonly pskinName = 'boxGreatGiftRewardShowUISkin';
  declare bgComp: BgComp;
  declare boxScroller: Scroller;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // The collection gets a copy of the readonly array, so changing the list leaves the opener's
    // array as it was; the previews themselves are shared.
    this.bindList(this.boxScroller, {
      dp: new ArrayCollection([...this.data.boxReward]),
      ir: BoxShowRewardItem_IR,
      irsn: 'box_great_gift_reward_show_item',
      layout: new VerticalLayout({ gap: 6 }),
    });
  }
}
