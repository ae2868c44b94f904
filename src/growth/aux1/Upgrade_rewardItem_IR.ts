/*
 * Draws one row of a stage's reward. After the base row has been drawn, it writes the name of the
 * companion line and the level that belongs to the row's id, then lines up the labels one behind
 * the other.
 */
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { firstType2Str } from '../../common/CommonUtil';
import { followLabel } from '../../common/uiLayout';
import type { Label } from '../../platform/ui/controls';
import { AuxUpGradeRewardCfg } from './AuxUpGradeRewardCfg';
import type { StageRewards } from './stageRewards';

/** The reward of one stage. */
export class Upgrade_rewardItem_IR extends ClaimRow_IR<StageRewards> {
  declare nameLabel: Label;
  declare lvLabel: Label;
  /** The words that follow the stage's number. */
  declare rewardLabel: Label;
  protected override readonly strip = { irsn: 'reward_item15', gap: 8 };

  protected override refresh(): void {
    super.refresh();
    const { line, id } = this.data;
    this.nameLabel.text = firstType2Str(line.auxType);
    this.lvLabel.text = String(AuxUpGradeRewardCfg.ins().getLv(id));
    // The texts come first because the places depend on them, and lvLabel is placed before
    // rewardLabel is lined up behind it.
    followLabel(this.nameLabel, this.lvLabel, 6);
    followLabel(this.lvLabel, this.rewardLabel);
  }
}
