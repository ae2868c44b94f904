import type { RewardList } from '../../common/item/records';
import { paintPlace } from '../../common/rank/place';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { DescRewardRow } from '../../pve/DescRewardRow';
import { GuildBossCfg } from './GuildBossCfg';

/** What places in the ranking of the roles win. */
export class GuildBossRankRewardItem_IR extends DescRewardRow<number> {
  override dataChanged(): void {
    this.descLabel.text = GuildBossCfg.ins().getPersonalRankRewardDescById(this.data);
    this.showRewards(GuildBossCfg.ins().getPersonalRankRewardById(this.data));
  }
}
/** What is won for something else. */
export class GuildBossRankRewardPreviewItem_IR extends DescRewardRow<{ desc: string; rewards: RewardList }> {
  override dataChanged(): void {
    this.descLabel.text = this.data.desc;
    this.showRewards(this.data.rewards);
  }
}

/** How much a role or a guild has hurt the boss. */
export class GuildBossRankItem_IR extends ItemRenderer<{ rank: number; name: string; hurt: number }> {
  declare bgImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare scoreLabel: Label;

  override dataChanged(): void {
    const { bgImg, rankLabel, nameLabel } = this;
    paintPlace({ bgImg, rankLabel, nameLabel }, this.data.rank);
    nameLabel.text = this.data.name;
    this.scoreLabel.text = String(this.data.hurt);
  }
}
