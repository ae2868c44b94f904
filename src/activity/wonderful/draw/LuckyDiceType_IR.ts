/*
 * Shows one dice combination as a box with its name; the data is the number of the combination.
 * The plan is looked up on each use, so a later tap or redraw follows the plan of that moment.
 */
import { PanelRow } from '../../../app/PanelRow';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { Activity_WonderfulLuckyDice } from '../../../ids/activities';
import type { Image, Label } from '../../../platform/ui/controls';
import { planOf } from '../../base/ActivityTimes';
import { LuckyDiceCfg } from './LuckyDiceCfg';

/** What a combination of the lucky dice wins, as a box. */
export class LuckyDiceType_IR extends PanelRow<number> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare typeLabel: Label;

  /**
   * Only the first entry of the reward list counts. A combination that the plan lacks gives an
   * empty array, and `dataChanged` then falls back to 0 for item and count.
   */
  private get reward(): readonly number[] {
    return LuckyDiceCfg.ins().getReward(planOf(Activity_WonderfulLuckyDice), this.data)[0] ?? [];
  }
  protected override onUIComplete(): void {
    this.iconImg.aett(() => loadCommonItemTip(this.reward[0]));
  }
  override dataChanged(): void {
    const cfg = LuckyDiceCfg.ins();
    const plan = planOf(Activity_WonderfulLuckyDice);
    const [itemId = 0, count = 0] = this.reward;
    initRewardItem1(this, itemId, count);
    // Set after `initRewardItem1`, so that the box picture replaces the one of the item.
    this.iconImg.source = `resource/image/box/${cfg.getRewardIcon(plan, this.data)}.png`;
    this.nameLabel.text = this.cntLabel.text = '';
    this.typeLabel.text = cfg.getName(plan, this.data);
  }
}
