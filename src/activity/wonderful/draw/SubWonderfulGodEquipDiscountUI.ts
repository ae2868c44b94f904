/*
 * Shows the page of a discount on a treasure dial: the discount of the current plan, a strip of
 * the rewards, the time left and a button to the panel where the dial turns. The tab data may name
 * the activity, so one class serves both a wonderful and a festival tab. Discount and end time are
 * asked of that activity, while the rewards come from the table of another page.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_WonderfulGodEquipDiscount } from '../../../ids/activities';
import { Panel_GodTreasureUI } from '../../../ids/panels';
import type { Button, Label, Scroller } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { Tab_GodEquipDial } from '../../base/treasure/treasureTabs';
import { GodEquipDiscountCfg } from '../../kaifu/godEquip/GodEquipDiscountUI';
import { WonderfulGodEquipDiscountCfg } from '../WonderfulGodEquipDiscountCfg';

/** The dial of the god equipment is cheaper for some days. */
export class SubWonderfulGodEquipDiscountUI extends PanelUILayer<TabData | void> {
  readonly pskinName = 'subWonderfulGodEquipDiscountUISkin';
  declare goBtn: Button;
  /** The discount, in tenths of the full price. */
  declare discountLabel: Label;
  declare leftTimeLabel: Label;
  declare rewardScroller: Scroller;
  /**
   * An id of 0 falls back as well as a missing one. The initialiser runs right after the base
   * constructor, so data must be set by then; later data does not change the id.
   */
  private readonly activityId = this.data?.activityId || Activity_WonderfulGodEquipDiscount;

  protected override initCommon(): void {
    this.bindPanel(this.goBtn, Panel_GodTreasureUI, { tabType: Tab_GodEquipDial });
    // A discount of 0 or none leaves the label empty instead of showing "0".
    this.discountLabel.text = String(WonderfulGodEquipDiscountCfg.ins().getDiscount(act(this.activityId).plan()) || '');
    const look = { irsn: 'reward_auxitem06', ir: RewardAuxItem_IR, gap: 12, columns: 5 };
    rewardStrip(this.rewardScroller, GodEquipDiscountCfg.ins().getAllRewards(), look);
    this.countdown(
      this.leftTimeLabel,
      () => act(this.activityId).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
}
