/*
 * Sells the investment plan and pays out its daily rewards through one draw button. A redraw picks
 * the row to be paid next, works out whether its day has come and sets the buy button, draw group,
 * day number and dot from that. The chosen row is kept in shownId, which draw later sends as the
 * claim.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { goal } from '../../common/claim/GoalLine';
import { show } from '../../common/item/cellParts';
import { setGrey } from '../../common/uiTouch';
import { Activity_KaifuInvestmentPlan } from '../../ids/activities';
import { NetMsg_KAIFUACTIVITY_InvestmentPlan, NetMsg_KAIFUACTIVITY_KaifuActivityGet } from '../../ids/netMessages';
import { ArrayCollection, type Group, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { GoldOfferUI } from './GoldOfferUI';
import { InvestmentPlanCfg } from './InvestmentPlanCfg';
import { InvestmentPlanItem_IR } from './InvestmentPlanItem_IR';

/** Pays once a day, for some days from the purchase on. */
export class SubInvestmentPlanUI extends GoldOfferUI {
  readonly pskinName = 'subInvestmentPlanUISkin';
  declare itemScroller: Scroller;
  declare drawGrp: Group;
  declare drawImg: Image;
  declare dayLabel: Label;
  declare dotImg: Image;
  protected readonly activityId = Activity_KaifuInvestmentPlan;
  protected readonly priceKey = 'investment_plan_cost_gold';
  protected readonly question = 'kaifu_invest_cnt_tip';
  protected readonly purchase = NetMsg_KAIFUACTIVITY_InvestmentPlan;
  /**
   * The ids are read once, as the rows themselves do not change; what is taken is not part of
   * them, so refresh has to redraw the list explicitly.
   */
  private readonly rows = new ArrayCollection(InvestmentPlanCfg.ins().getAllIds());
  /** The row that is paid next; the last one stays. */
  private shownId = 1;

  protected override initCommon(): void {
    super.initCommon();
    const layout = new TileLayout({ requestedColumnCount: 2, horizontalGap: 6, verticalGap: 6 });
    this.bindList(this.itemScroller, { dp: this.rows, ir: InvestmentPlanItem_IR, irsn: 'investmentPlan_item', layout });
    this.bindTap(this.drawGrp, () => this.draw());
  }
  protected get isBought(): boolean {
    return KaifuActivityMgr.ins().getIsInvestPlan();
  }
  protected override refresh(): void {
    super.refresh();
    this.rows.refresh();
    const mgr = KaifuActivityMgr.ins();
    // With row 1 taken this gives 2. Once all are taken, find returns undefined and the previous
    // value stays, so the lines below still have a row to show.
    this.shownId =
      InvestmentPlanCfg.ins()
        .getAllIds()
        .find((id) => !mgr.isInInvestmentPlanGift(id)) ?? this.shownId;
    const days = InvestmentPlanCfg.ins().getDays(this.shownId);
    // On the day of purchase row 1 is ready; after it is taken row 2 is shown, but not ready until
    // the next day.
    const ready = this.isBought && goal(mgr.getInvestPlanDays(), days, mgr.isInInvestmentPlanGift(this.shownId)) === 'ready';
    show(!this.isBought, this.buyBtn);
    show(this.isBought, this.drawGrp, this.drawImg);
    show(ready, this.dotImg);
    setGrey(this.drawImg, !ready);
    this.dayLabel.text = String(days ?? '');
    // This is what guards draw, which makes no check of its own: a tap gets through only while the
    // shown row is ready.
    this.drawGrp.touchEnabled = this.drawGrp.touchChildren = ready;
  }

  private draw(): void {
    const claim = { activityId: Activity_KaifuInvestmentPlan, cfgId: this.shownId };
    this.requestOnce(NetMsg_KAIFUACTIVITY_KaifuActivityGet, claim);
  }
}
