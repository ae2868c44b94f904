/*
 * Shows the items from a chest in a grid and closes after ten seconds or on a tap. Each frame
 * lowers the time left and redraws it; both ways of closing meet in takeRewards, which hands the
 * items to onRewardList2Notify only then, so they are not announced while the panel is still up.
 */
import { PRIZES_GRID, PRIZES_POP } from '../../../activity/base/draw/TreasureGetRewardUI';
import { TreasureGetReward_IR } from '../../../activity/base/draw/TreasureGetReward_IR';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { ItemRecord } from '../../../common/item/records';
import { onRewardList2Notify } from '../../../common/item/uiItemTip';
import { backOutAct } from '../../../common/uiMotion';
import { Sound_RewardPanel } from '../../../ids/sounds';
import { ArrayCollection, type Button, type Group, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import type { SceneNode } from '../../../platform/SceneNode';

/** Seconds until the rewards are taken by themselves. */
const STAYS = 10;

/** What a chest held that nobody knew the contents of. */
export class HJXBGetRewardUI extends PanelUILayer<{ gainTipsNty: readonly ItemRecord[] }> {
  readonly pskinName = 'hjxbGetRewardUISkin';
  declare grp: Group;
  declare bgImg: SceneNode;
  declare closeBtn: Button;
  declare itemScroller: Scroller;
  declare tickLabel: Label;
  private remaining = STAYS;

  protected override initCommon(): void {
    // The background and the close button do the same, so closing by either also announces the
    // items.
    for (const part of [this.bgImg, this.closeBtn]) this.bindTap(part, () => this.takeRewards(), false);
    // The list is copied because the collection needs an array of its own, while the panel's data
    // is read-only and is used again on closing.
    this.bindList(this.itemScroller, {
      dp: new ArrayCollection([...this.data.gainTipsNty]),
      ir: TreasureGetReward_IR,
      irsn: 'reward_item25',
      layout: new TileLayout(PRIZES_GRID),
    });
    backOutAct(this.grp, ...PRIZES_POP, 0.3, 300);
    SN.playEffect(Sound_RewardPanel);
  }
  protected override refresh(): void {
    // Rounded down and held at 0: 9.98 shows as 9, and the last frame, which falls just below
    // zero, does not show -1.
    this.tickLabel.text = String(Math.max(Math.floor(this.remaining), 0));
  }
  override update(dt: number): void {
    super.update(dt);
    this.remaining -= dt;
    this.refresh();
    if (this.remaining < 0) this.takeRewards();
  }
  /** Takes the rewards once, by a tap or when the time is up. */
  private takeRewards(): void {
    // A tap and the timer can both arrive here; without this check the items would be announced
    // twice.
    if (this.closed) return;
    this.close();
    onRewardList2Notify(this.data.gainTipsNty);
  }
}
