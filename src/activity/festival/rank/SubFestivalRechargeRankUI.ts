/*
 * Fits the recharge ranking of a festival into the pages made for the Hefu rankings. The base
 * classes do the drawing, while the classes here supply the table, the holders, the skin and the
 * unit.
 */
import type { Messages } from '../../../ids/messages';
import { NetMsg_RECHARGE_RechargeRmbNty } from '../../../ids/netMessages';
import { HefuActivityMgr } from '../../hefu/HefuActivityMgr';
import { HefuRankPage } from '../../hefu/HefuRankPage';
import { PlaceRow } from '../../hefu/rankItems';
import { FestivalRechargeRankCfg } from './FestivalRechargeRankCfg';

/** What some places win, and who holds them. */
export class FestivalRechargeRankItem extends PlaceRow {
  protected override readonly tipKey = 'hefu_recharge_paiming_tip';
  protected override getCfg(): FestivalRechargeRankCfg {
    return FestivalRechargeRankCfg.ins();
  }
  /**
   * The holders come from the shared Hefu manager, picked by the activity id in the item's own
   * data, so rankings of different activities stay apart.
   */
  protected override getRanks(): readonly Messages['ActivityRankRow'][] {
    return HefuActivityMgr.ins().getCommonCrossRankRanks(this.data.activityId);
  }
}

/** Who recharges most during a festival, on all servers. */
export class SubFestivalRechargeRankUI extends HefuRankPage {
  protected readonly cfg = FestivalRechargeRankCfg.ins();
  protected readonly row = FestivalRechargeRankItem;
  protected override readonly unit = 'yuan';
  /**
   * Read anew on each use, because the last place depends on the plan that the activity has at
   * that moment.
   */
  protected override get lastPlace(): number {
    return this.cfg.getLastRank(this.activity.plan());
  }

  protected override getSkinName(): string {
    return 'subFestivalRechargeRankUISkin';
  }
  protected override regNetMsgHdlrs(): void {
    // Keeps the handlers of the base page, to which the one for recharges is added.
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(NetMsg_RECHARGE_RechargeRmbNty, () => this.shown && this.onSubTabIn()); // the value comes with the places alone
  }
}
