/*
 * Lists the growth fund's rewards on a page built on GoldOfferUI, which gets the activity, price
 * key, question and purchase message from the fields here. refresh rebuilds the row source from
 * the configured ids and the claims known to KaifuActivityMgr, so a claimed row changes its place
 * at the next refresh.
 */
import { KaifuActivityMgr } from '../../activity/kaifu/KaifuActivityMgr';
import { sortBy } from '../../common/lists/sortBy';
import { setGrey } from '../../common/uiTouch';
import { Activity_KaifuGrowthFund } from '../../ids/activities';
import { NetMsg_KAIFUACTIVITY_GrowthFund } from '../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { GoldOfferUI } from './GoldOfferUI';
import { GrowthFundCfg } from './GrowthFundCfg';
import { type GrowthFundEntry, GrowthFundItem_IR } from './GrowthFundItem_IR';

/** Taken rows stand last. */
const TAKEN = 100000;

/** Pays gold at certain levels of the role. */
export class SubGrowthFundUI extends GoldOfferUI {
  readonly pskinName = 'subGrowthFundUISkin';
  declare itemScroller: Scroller;
  protected readonly activityId = Activity_KaifuGrowthFund;
  protected readonly priceKey = 'growth_fund_investment_gold';
  protected readonly question = 'kaifu_growthFund_cnt_tip';
  protected readonly purchase = NetMsg_KAIFUACTIVITY_GrowthFund;
  private readonly rows = new ArrayCollection<GrowthFundEntry>();

  protected override initCommon(): void {
    super.initCommon();
    this.bindList(this.itemScroller, { dp: this.rows, ir: GrowthFundItem_IR, irsn: 'growthFund_item' });
  }
  protected get isBought(): boolean {
    return KaifuActivityMgr.ins().getIsInvested();
  }
  protected override refresh(): void {
    super.refresh();
    // Untaken id 7 weighs 7 and taken id 3 weighs 100003, so 7 comes first. This holds while ids
    // stay below TAKEN.
    const weight = (id: number): number => id + (KaifuActivityMgr.ins().isInGrowthFundGift(id) ? TAKEN : 0);
    // The order is counted after sorting, so stripes alternate by place, not by id.
    this.rows.source = sortBy(GrowthFundCfg.ins().getAllIds(), weight).map((id, order) => ({ id, order }));
    setGrey(this.buyBtn, this.isBought);
  }
}
