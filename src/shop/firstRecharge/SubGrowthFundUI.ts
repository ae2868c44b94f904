/*
 * Shows the levels of a growth fund as rows and sells the fund through the inherited gold offer.
 * The page holds no state of its own about purchase or claims: isBought and refresh ask `fund`
 * anew. The fund, row class, price key and purchase message are protected fields, so a subclass
 * can put another fund on the same page.
 */
import { sortBy } from '../../common/lists/sortBy';
import { setGrey } from '../../common/uiTouch';
import { NetMsg_KAIFUACTIVITY_GrowthFund } from '../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { GoldOfferUI } from './GoldOfferUI';
import { type GrowthFundEntry, GrowthFundItem_IR } from './GrowthFundItem_IR';
import { type GrowthFund, openingFund } from './growthFund';

/** Sort weight that puts taken rows last. */
const TAKEN = 100000;

/** Pays gold at certain levels of the role. */
export class SubGrowthFundUI extends GoldOfferUI {
  readonly pskinName: string = 'subGrowthFundUISkin';
  declare itemScroller: Scroller;
  protected readonly fund: GrowthFund = openingFund;
  protected readonly row: new () => GrowthFundItem_IR = GrowthFundItem_IR;
  protected readonly priceKey: string = 'growth_fund_investment_gold';
  protected readonly question = 'kaifu_growthFund_cnt_tip';
  protected readonly purchase: GoldOfferUI['purchase'] = NetMsg_KAIFUACTIVITY_GrowthFund;
  private readonly rows = new ArrayCollection<GrowthFundEntry>();

  protected get activityId(): number {
    return this.fund.activityId;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindList(this.itemScroller, { dp: this.rows, ir: this.row, irsn: 'growthFund_item' });
  }
  protected get isBought(): boolean {
    return this.fund.isBought();
  }
  protected override refresh(): void {
    super.refresh();
    // With ids 1, 2, 3 and 1 taken, the weights are 100001, 2, 3, which gives the rows 2, 3, 1.
    // This holds as long as ids stay below TAKEN.
    const weight = (id: number): number => id + (this.fund.isTaken(id) ? TAKEN : 0);
    // `order` is the place after sorting, so it changes when a row is taken, while `id` does not.
    this.rows.source = sortBy(this.fund.ids(), weight).map((id, order) => ({ id, order }));
    setGrey(this.buyBtn, this.isBought);
  }
}
