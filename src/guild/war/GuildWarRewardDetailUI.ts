/*
 * Shows the rewards for the places of the war, one ranking for each tab. A tab number is turned
 * into a reward type, GuildWarUtil gives the ids of that type, and each row carries id and type so
 * that it can look up its own text and items.
 */
import { PanelRow } from '../../app/PanelRow';
import { type RewardTab, RewardTableUI } from '../../common/event/RewardTableUI';
import type { ItemCell } from '../../common/item/ItemCell';
import { RewardItemUtil } from '../../common/item/RewardItemUtil';
import type { Button, Label, Parts } from '../../platform/ui/controls';
import { GuildWarUtil, Reward_GuildHurt, Reward_GuildRank, Reward_PersonalRank } from './GuildWarUtil';

const Tab_GuildRank = 352;
const Tab_PersonalRank = 353;
/** The tab with the rewards for damage to the dragon. */
export const Tab_Dragon = 354;
/**
 * Tab numbers and reward types are separate ranges; a new tab needs an entry here as well as in
 * tabs().
 */
const kinds: Readonly<Record<number, number>> = {
  [Tab_GuildRank]: Reward_GuildRank,
  [Tab_PersonalRank]: Reward_PersonalRank,
  [Tab_Dragon]: Reward_GuildHurt,
};

/** What the places of the war bring. */
export class GuildWarRewardDetailUI extends RewardTableUI<{ tabType?: number } | void> {
  override readonly pskinName = 'guildWarRewardDetailUISkin';
  declare rewardDetailBtn: Button;
  declare rankRewardBtn: Button;
  declare dragonRewardBtn: Button;

  protected override tabs(): readonly RewardTab[] {
    return [
      [Tab_GuildRank, this.rewardDetailBtn, 'jiangliyulan'],
      [Tab_PersonalRank, this.rankRewardBtn, 'paimingjiangli'],
      [Tab_Dragon, this.dragonRewardBtn, 'paimingjiangli'],
    ];
  }
  /**
   * Tab 354 becomes type 3, and each id of the damage table a row { id, type: 3 }. For the
   * personal ranking the last table row is absent, as the config leaves it out.
   */
  protected override showTab(tabType: number): void {
    const type = kinds[tabType];
    const rows = GuildWarUtil.getRewardIds(type).map((id) => ({ id, type }));
    this.showRewards(this.rewardScroller, { rows, ir: GuildWarRankRewardItem_IR, irsn: 'guildwar_rankreward_item' });
  }
}

export class GuildWarRankRewardItem_IR extends PanelRow<{ id: number; type: number }> {
  declare descLabel: Label;
  declare rewardItemList: Parts<ItemCell>;

  /**
   * The handlers are bound once but read this.data at the tap, so a row that was given other data
   * opens the right item. Cell i stands for reward i of the list.
   */
  protected override onUIComplete(): void {
    this.rewardItemList.forEach((cell, i) => {
      cell.nameLabel.visible = false;
      cell.iconImg.aett(() => RewardItemUtil.showItemDetail(GuildWarUtil.getRewards(this.data.type, this.data.id) ?? [], i));
    });
  }
  override dataChanged(): void {
    const { type, id } = this.data;
    this.descLabel.text = GuildWarUtil.getRewardDesc(type, id);
    RewardItemUtil.initRewardItem(GuildWarUtil.getRewards(type, id) ?? [], this.rewardItemList);
  }
}
