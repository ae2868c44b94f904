import { SN } from '../../boot/SN';
import type { RewardList } from '../../common/item/records';
import { rewardStrip } from '../../common/item/rewardStrip';
import { initRewardItem1 } from '../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../common/item/uiItemTip';
import { paintPlace } from '../../common/rank/place';
import { type Image, ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { LingjieBossCfg } from './LingjieBossCfg';

export interface LingjieBossRank {
  rank: number;
  name: string;
  hurt: number;
}
/** Who has hurt a boss; the first owns it. */
export class LingjieBossRankItem_IR extends ItemRenderer<LingjieBossRank> {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare scoreLabel: Label;
  declare ownerImg: Image;

  override dataChanged(): void {
    const { rank, name, hurt } = this.data;
    paintPlace(this, rank);
    this.ownerImg.visible = rank === 1;
    this.nameLabel.text = name;
    this.scoreLabel.text = String(hurt);
  }
}

interface Certain {
  item: RewardList[number];
  isCertain: boolean;
}
export class LingjieBossRankRewardItem1_IR extends ItemRenderer<Certain> {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare certainImg: Image;

  protected override onUIComplete(): void {
    this.iconImg.aett(() => loadCommonItemTip(this.data.item[0]));
  }
  override dataChanged(): void {
    const { item, isCertain } = this.data;
    initRewardItem1(this, item[0], item[1]);
    this.nameLabel.visible = false;
    this.certainImg.visible = isCertain;
  }
}

export interface LingjieBossReward {
  /** A row of the rewards for places, or the boss. */
  id: number;
  /** The position in the list, from 1. */
  rank: number;
  isRankReward: boolean;
}
/** What places win; of a boss, what the final blow brings and then what its owner gets. */
export class LingjieBossRankRewardItem_IR extends ItemRenderer<LingjieBossReward> {
  declare bgImg: Image;
  declare descLabel: Label;
  declare rewardScroller: Scroller;

  override dataChanged(): void {
    const { rank } = this.data;
    const { desc, rewards, certain = 0 } = this.look();
    this.bgImg.source = rank % 2 ? '86baidi' : '86huangdi';
    this.descLabel.text = desc;
    const cells = rewards.map((item, i) => ({ item, isCertain: i < certain }));
    rewardStrip(this.rewardScroller, cells, { ir: LingjieBossRankRewardItem1_IR, irsn: 'reward_item34', gap: 4 });
  }
  private look(): { desc: string; rewards: RewardList; certain?: number } {
    const { id, rank, isRankReward } = this.data;
    const cfg = LingjieBossCfg.ins();
    if (isRankReward) return { desc: cfg.getRankRewardDescById(id), rewards: cfg.getRankRewardById(id) };
    if (rank === 1) return { desc: SN.GS('lingjie_boss_lastAtack_tip'), rewards: cfg.getRewardById(id) };
    return {
      desc: SN.GS('lingjie_boss_attribution_tip'),
      rewards: cfg.getDisplayRewardIdById(id),
      certain: cfg.getAttributionRewardById(id).length,
    };
  }
}
