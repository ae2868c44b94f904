/*
 * Draws one row of the level list: the level as bitmap text and up to four reward cells. Taps are
 * bound once, while the contents follow the row's current level.
 */
import type { ItemCell } from '../../common/item/ItemCell';
import { RewardItemUtil } from '../../common/item/RewardItemUtil';
import { setRewardAuxItem } from '../../common/item/uiAuxCell';
import { PanelRow } from '../../app/PanelRow';
import type { BitmapLabel, Parts } from '../../platform/ui/controls';
import { GuildBenefitDetailCfg } from './GuildBenefitDetailCfg';
import { GuildBenefitUtil } from './GuildBenefitUtil';

/** A level of the guild, and what it gives. */
export class GuildBenefitDetail_IR extends PanelRow<number> {
  declare lvLabel: BitmapLabel;
  declare rewardItemList: Parts<ItemCell, 4>;

  protected override onUIComplete(): void {
    for (const [i, cell] of this.rewardItemList.entries())
      this.bindTap(cell.iconImg, () => RewardItemUtil.showItemDetail(GuildBenefitDetailCfg.ins().getReward(this.data), i));
  }
  override dataChanged(): void {
    const rewards = GuildBenefitDetailCfg.ins().getReward(this.data);
    this.lvLabel.text = GuildBenefitUtil.lvNumToBitString(this.data);
    for (const [i, cell] of this.rewardItemList.entries()) {
      // With two rewards, cells 0 and 1 show while 2 and 3 are hidden and not filled.
      cell.visible = i < rewards.length;
      if (rewards[i]) setRewardAuxItem(cell, rewards[i]);
      cell.nameLabel.visible = false;
    }
  }
}
