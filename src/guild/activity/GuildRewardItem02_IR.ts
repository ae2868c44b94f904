/*
 * Draws one activity level with its rewards and marks whether the guild has reached it; the row's
 * data is the level number itself.
 */
import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import type { ItemCell } from '../../common/item/ItemCell';
import { RewardItemUtil } from '../../common/item/RewardItemUtil';
import type { Image, Label, Parts } from '../../platform/ui/controls';
import { Guild2Mgr } from '../Guild2Mgr';
import { GuildCfg } from '../GuildCfg';

/** A level of the guild's activity. */
export class GuildRewardItem02_IR extends PanelRow<number> {
  declare lvLabel: Label;
  declare rewardItemList: Parts<ItemCell, 3>;
  declare reachedImg: Image;
  declare notYetLabel: Label;

  protected override onUIComplete(): void {
    for (const [i, cell] of this.rewardItemList.entries()) {
      cell.nameLabel.visible = false;
      // Reads this.data at the moment of the tap, so a row that has been given another level shows
      // the details of that one.
      this.bindTap(cell.iconImg, () => RewardItemUtil.showItemDetail(GuildCfg.ins().getActiveLvDisplayReward(this.data), i));
    }
  }
  override dataChanged(): void {
    this.lvLabel.text = SN.GS('guild_active_lv').replace('NUM', String(this.data));
    RewardItemUtil.initRewardItem(GuildCfg.ins().getActiveLvDisplayReward(this.data), this.rewardItemList);
    // The present level counts as reached: at level 20, row 20 shows the image and row 21 the
    // label.
    this.reachedImg.visible = Guild2Mgr.ins().getActiveLv() >= this.data;
    this.notYetLabel.visible = !this.reachedImg.visible;
  }
}
