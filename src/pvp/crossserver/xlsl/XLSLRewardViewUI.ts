import { type RewardTab, RewardTableUI } from '../../../common/event/RewardTableUI';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { Button, Label } from '../../../platform/ui/controls';
import { RankRewardRow } from '../../../pve/RankRewardRow';
import { RewardCellsRow } from '../../../pve/RewardCellsRow';
import { XLSLCfg } from './XLSLCfg';

const Tab_Reach = 1;
const Tab_Group = 2;
const Tab_Total = 3;
/** The ranking that a row is about: among all roles, or in the role's group. */
const Type_Total = 1;
const Type_Group = 2;

/** What scores and places bring. */
export class XLSLRewardViewUI extends RewardTableUI {
  override readonly pskinName = 'xlslRewardViewUISkin';
  declare reachBtn: Button;
  declare groupBtn: Button;
  declare totalBtn: Button;

  protected override tabs(): readonly RewardTab[] {
    return [
      [Tab_Reach, this.reachBtn, 'xlsl_reach_reward'],
      [Tab_Group, this.groupBtn, 'xlsl_group_reward'],
      [Tab_Total, this.totalBtn, 'xlsl_total_reward'],
    ];
  }
  protected override showTab(tabType: number): void {
    const cfg = XLSLCfg.ins();
    if (tabType === Tab_Reach)
      return this.showRewards(this.rewardScroller, { rows: cfg.getRewardReachIds(), ir: XLSLReachRewardItem_IR, irsn: 'xlsl_reach_reward_item' });
    const [ids, type] = tabType === Tab_Total ? [cfg.getTotalRewardIds(), Type_Total] : [cfg.getGroupRewardIds(), Type_Group];
    this.showRewards(this.rewardScroller, { rows: ids.map((id) => ({ id, type })), ir: XLSLScoreRewardItem_IR, irsn: 'xlsl_score_reward_item' });
  }
}

/** A place, by the row of its table. */
export class XLSLScoreRewardItem_IR extends RankRewardRow<{ id: number; type: number }> {
  override dataChanged(): void {
    const cfg = XLSLCfg.ins();
    const { id, type } = this.data;
    if (type === Type_Total) this.showPlace(id, cfg.getTotalRewardDesc(id), cfg.getTotalReward(id));
    else this.showPlace(id, cfg.getGroupRewardDesc(id), cfg.getGroupReward(id));
  }
}

/** A score that is to be reached, by the row of its table. */
export class XLSLReachRewardItem_IR extends RewardCellsRow<number> {
  declare scoreLabel: Label;
  declare rewardComp: ItemCell;

  protected get cells(): ItemCell[] {
    return [this.rewardComp];
  }
  override dataChanged(): void {
    this.scoreLabel.text = String(XLSLCfg.ins().getRewardScore(this.data));
    this.showRewards(XLSLCfg.ins().getRewardReach(this.data));
  }
}
