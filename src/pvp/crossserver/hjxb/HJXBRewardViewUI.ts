/*
 * Fills a panel with two kinds of rewards from HJXBCfg: a strip for the last floor and a table for
 * the ranking. The table gets only row ids, and each row looks up its own content.
 */
import { RewardTableUI } from '../../../common/event/RewardTableUI';
import { rewardStrip } from '../../../common/item/rewardStrip';
import type { Scroller } from '../../../platform/ui/controls';
import { RankRewardRow } from '../../../pve/RankRewardRow';
import { HJXBCfg } from './HJXBCfg';

/** What the last floor and the places of the ranking bring. */
export class HJXBRewardViewUI extends RewardTableUI {
  override readonly pskinName = 'hjxbRewardViewUISkin';
  declare layerScroller: Scroller;

  protected override showTab(): void {
    const cfg = HJXBCfg.ins();
    rewardStrip(this.layerScroller, cfg.getTenLayerReward(1), { irsn: 'reward_item19', gap: 16, centre: [5, 84, 16] });
    this.showRewards(this.rewardScroller, { rows: cfg.getRankRewardIds(), ir: HJXBScoreRewardItem_IR, irsn: 'hjxb_reward_item01' });
  }
}

/** A place, by the row of its table. */
export class HJXBScoreRewardItem_IR extends RankRewardRow<number> {
  override dataChanged(): void {
    // The row's data is an id, so its description and its reward are both fetched by that same id.
    this.showPlace(this.data, HJXBCfg.ins().getRankRewardDesc(this.data), HJXBCfg.ins().getRankReward(this.data));
  }
}
