/*
 * Fits the general growth fund page to the fund that follows a merge of servers. The base classes
 * do the work; the fields here give them the goal line, the row class, the price key and the
 * purchase message.
 */
import type { BgComp } from '../../../boot/ui/BgComp';
import * as Net from '../../../ids/netMessages';
import { stillPays } from '../../../shop/firstRecharge/growthFund';
import { GrowthFundItem_IR } from '../../../shop/firstRecharge/GrowthFundItem_IR';
import { SubGrowthFundUI } from '../../../shop/firstRecharge/SubGrowthFundUI';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { hefuGrowthFund } from './hefuLines';

export class HefuGrowthFundItem_IR extends GrowthFundItem_IR {
  /**
   * Has to be the same line as that of the page below, or the rows would show the state of another
   * fund.
   */
  protected override readonly fund = hefuGrowthFund;
}

/** The growth fund after a merge of servers. */
export class HefuGrowthFundUI extends SubGrowthFundUI {
  override readonly pskinName = 'hefuGrowthFundUISkin';
  declare bgComp: BgComp;
  protected override readonly fund = hefuGrowthFund;
  protected override readonly row = HefuGrowthFundItem_IR;
  protected override readonly priceKey = 'hefu_growth_fund_gold';
  protected override readonly purchase = Net.NetMsg_HEFUACTIVITY_BuyHefuGrowthFund;
  protected override readonly redrawsOn = [
    Net.NetMsg_ACTIVITY_ActivityGet,
    Net.NetMsg_HEFUACTIVITY_onHefuGrowthFundNty,
    Net.NetMsg_ACTIVITY_onActivityTimeChangeNty,
    Net.NetMsg_PLAYER_onPlayerUpgrade,
  ];

  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    // Passed as a function, so whether the fund still pays is asked at the time of leaving, not
    // once at opening.
    leaveWith(this, act(this.activityId), { stays: () => stillPays(this.fund) });
  }
}
