/*
 * Announces cheaper turns of the dial: it shows the prizes that lie on it, counts down to the end
 * of the discount and leads to the dial. The prizes are taken from the dial's own table, so the
 * two can't differ. Set-up fills the strip and binds the button, and refresh starts the countdown.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import type { RewardList } from '../../../common/item/records';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_KaifuGodEquipDiscount_1111 } from '../../../ids/activities';
import { Panel_GodTreasureUI } from '../../../ids/panels';
import { single } from '../../../platform/single';
import type { Button, Label, Scroller } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { GodEquipDialCfg } from '../../base/treasure/GodEquipDialCfg';
import { Tab_GodEquipDial } from '../../base/treasure/treasureTabs';

/** Panels that speak of cheaper turns of the god equipment's dial show what lies on it. */
export class GodEquipDiscountCfg {
  static ins = single(() => new GodEquipDiscountCfg());
  getAllRewards(): RewardList {
    const places = GodEquipDialCfg.ins().getPlaces();
    // Drops places without an item and keeps the order of the rest. An empty reward gets the id 0
    // by default and falls out too: [101, 5], [0, 1] and [] leave only [101, 5].
    return places.map(({ reward }) => reward).filter(([itemId = 0]) => itemId > 0);
  }
}

/** The dial of the god equipment is cheaper for some days. */
export class GodEquipDiscountUI extends PanelUILayer {
  readonly pskinName = 'godEquipDiscountUISkin';
  declare bgComp: BgComp;
  declare goBtn: Button;
  declare rewardScroller: Scroller;
  declare timeTickLabel: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_KaifuGodEquipDiscount_1111));
    // This panel closes before the other one opens, and tabType makes the treasure panel start at
    // the dial and not at another of its tabs.
    this.bindTap(this.goBtn, () => {
      this.close();
      openPanel(Panel_GodTreasureUI, { tabType: Tab_GodEquipDial });
    });
    rewardStrip(this.rewardScroller, GodEquipDiscountCfg.ins().getAllRewards(), { irsn: 'reward_auxitem03', ir: RewardAuxItem_IR, gap: 8 });
  }
  protected override refresh(): void {
    // The end is passed as a function, so it can be read from the activity again and isn't frozen
    // at its first value. Seconds are rounded down before they become text: 59.7 is shown as 59.
    this.countdown(
      this.timeTickLabel,
      () => act(Activity_KaifuGodEquipDiscount_1111).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
}
