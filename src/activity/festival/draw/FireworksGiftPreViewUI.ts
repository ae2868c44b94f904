/*
 * Shows a list of rewards in a scrolling strip with arrows, under a title and an optional text.
 * All content comes from the data that the opener passes, and initCommon reads it once; the panel
 * keeps no state of its own and listens to no message.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import type { RewardList } from '../../../common/item/records';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { bindArrows } from '../../../common/lists/PreAndNextBtn';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Label, Scroller } from '../../../platform/ui/controls';

/** `tipsTxt` is markup. */
interface Preview {
  rewardData?: RewardList;
  tipsTxt?: string;
  titleSrc?: string;
}

/** What can be won, for any feature. */
export class FireworksGiftPreViewUI extends PanelUILayer<Preview | void> {
  readonly pskinName = 'fireworksRewardUISkin';
  declare bgComp: BgComp;
  declare bkImg: SceneNode;
  declare titleLabel: Label;
  declare rewardDes: Label;
  declare rewardScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;

  protected override initCommon(): void {
    // Opening without data is allowed: the strip is then empty and the title falls back to the
    // general one.
    const { rewardData = [], tipsTxt, titleSrc = SN.GS('奖励预览') } = this.data ?? {};
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg, true);
    rewardStrip(this.rewardScroller, rewardData, { irsn: 'reward_auxitem03', ir: RewardAuxItem_IR, gap: 8 });
    bindArrows(this, this.preBtn, this.nextBtn, this.rewardScroller);
    // An empty text hides the label just as a missing one does.
    this.rewardDes.visible = !!tipsTxt;
    if (tipsTxt) this.rewardDes.htmlText = tipsTxt;
    this.titleLabel.text = titleSrc;
  }
}
