/*
 * Builds the result panels that list what a fight paid. The notice in the opening data is turned
 * into a reward and a flat list while the panel is constructed; the set-up deals the list out to
 * the cells, and leaving passes the reward on before the base class finishes. The loser's panel
 * changes only the skin, while the winner's adds a title and a note for an empty list.
 */
import type { ItemCell } from '../../common/item/ItemCell';
import type { TypedReward } from '../../common/item/records';
import * as UIUtil from '../../common/UIUtil';
import { Sound_RewardPanel } from '../../ids/sounds';
import type { Label } from '../../platform/ui/controls';
import { GainTipsNty2Reward, onNotifyReward } from '../../role/GainReward';
import type { GainTipsNty } from '../battleRecord';
import { BattleUtil } from '../BattleUtil';
import { BattleResultUI, type ResultData } from './BattleResultUI';
import { fightTitle } from './fightTitle';

/**
 * The order is the order of filling. A ninth reward would get no cell, though the reward passed on
 * at leaving is the whole one.
 */
const cells = ['rewardComp1', 'rewardComp2', 'rewardComp3', 'rewardComp4', 'rewardComp5', 'rewardComp6', 'rewardComp7', 'rewardComp8'] as const;

/** A result that pays. */
export abstract class RewardResultUI extends BattleResultUI<ResultData> {
  declare rewardComp1: ItemCell;
  declare rewardComp2: ItemCell;
  declare rewardComp3: ItemCell;
  declare rewardComp4: ItemCell;
  declare rewardComp5: ItemCell;
  declare rewardComp6: ItemCell;
  declare rewardComp7: ItemCell;
  declare rewardComp8: ItemCell;
  /**
   * Typed as string on purpose: a bare literal type would forbid BattleWinUI its second key.
   */
  protected override readonly exitKey: string = 'battle_result_draw_reward';
  /**
   * Field values are computed during construction, so the opening data must already be set by the
   * base class.
   */
  readonly reward = this.data.gainTipsNty ? GainTipsNty2Reward(this.data.gainTipsNty) : undefined;
  readonly rewardList = RewardResultUI.gainTipsNty2RewardList(this.data.gainTipsNty);

  static gainTipsNty2RewardList(notice?: GainTipsNty | null): TypedReward[] {
    return notice ? BattleUtil.BattleReward2RewardList(GainTipsNty2Reward(notice)) : [];
  }

  protected override initCommon(): void {
    super.initCommon();
    cells.forEach((name, i) => this.showReward(this[name], this.rewardList[i]));
  }
  private showReward(cell: ItemCell, reward: TypedReward | undefined): void {
    // Cells beyond the end of the list get undefined and are hidden, with no tap bound.
    cell.visible = !!reward;
    if (!reward) return;
    UIUtil.initWinRewardItem1(cell, reward);
    this.bindTap(cell.iconImg, () => UIUtil.loadCommonWinRewardItemTip(reward), false);
  }

  protected override onLeave(): void {
    // Passed on when the player leaves, not when the panel opens, and skipped if there was no
    // notice.
    if (this.reward) onNotifyReward({ reward: this.reward });
    super.onLeave();
  }
}

/** Even who loses gets something. */
export class BattleFailRewardUI extends RewardResultUI {
  readonly pskinName = 'battleFailRewardUISkin';
}

export class BattleWinUI extends RewardResultUI {
  readonly pskinName = 'battleWinUISkin';
  declare titleLabel?: Label;
  declare noRewardLabel?: Label;
  /**
   * Fields of the base class are set first, so the list is ready here. An empty list gives the
   * plain exit text, since there is nothing to draw.
   */
  protected override readonly exitKey = this.rewardList.length ? 'battle_result_draw_reward' : 'battle_result_exit';
  protected override readonly openSound = Sound_RewardPanel;

  protected override initCommon(): void {
    super.initCommon();
    // Both labels are optional, so a skin may leave them out.
    if (this.titleLabel) this.titleLabel.text = fightTitle(this.fightType, this.param1);
    if (this.noRewardLabel) this.noRewardLabel.visible = !this.rewardList.length;
  }
}
