/*
 * Binds each ranking page to its reward table, its row class and its skin, while HefuRankPage does
 * the drawing. Three of the pages also name the message after which they redraw; the refining
 * pot's page leaves redrawsOn as the base has it. That page differs too in taking its last place
 * from the table.
 */
import * as Net from '../../ids/netMessages';
import { HefuConsumeRankCfg } from './HefuConsumeRankCfg';
import { HefuConsumeRankItem_IR } from './HefuConsumeRankItem_IR';
import { HefuLianyaoRankCfg } from './HefuLianyaoRankCfg';
import { HefuMasterRankCfg } from './HefuMasterRankCfg';
import { HefuRankPage } from './HefuRankPage';
import { HefuRechargeRankCfg } from './HefuRechargeRankCfg';
import { HefuMasterRankItem_IR, HefuRechargeRankItem_IR, nameWithServer, SubHefuLianyaoRankItem } from './rankItems';

/** Who recharges most. */
export class SubHefuRechargeRankUI extends HefuRankPage {
  protected readonly cfg = HefuRechargeRankCfg.ins();
  protected readonly row = HefuRechargeRankItem_IR;
  protected override readonly unit = 'yuan';
  protected override readonly redrawsOn: readonly number[] = [Net.NetMsg_HEFUACTIVITY_onHefuRechargeNty];
  protected override getSkinName(): string {
    return 'subHefuRechargeRankUISkin';
  }
}
/** Who spends most. */
export class SubHefuConsumeRankUI extends HefuRankPage {
  protected readonly cfg = HefuConsumeRankCfg.ins();
  /**
   * The base row itself, not a PlaceRow, so the getFcValueStr wording of the other pages does not
   * apply here.
   */
  protected readonly row = HefuConsumeRankItem_IR;
  protected override readonly redrawsOn: readonly number[] = [Net.NetMsg_HEFUACTIVITY_onHefuTotalConsumeNty];
  protected override getSkinName(): string {
    return 'subHefuConsumeRankUISkin';
  }
}
/** Who has the highest score in all these activities. */
export class SubHefuScoreRankUI extends HefuRankPage {
  protected readonly cfg = HefuMasterRankCfg.ins();
  protected readonly row = HefuMasterRankItem_IR;
  protected override readonly redrawsOn: readonly number[] = [Net.NetMsg_HEFUACTIVITY_ViewHefuRank];
  protected override getSkinName(): string {
    return 'subHefuScoreRankUISkin';
  }
}
/** Who draws most from the refining pot, on all servers. */
export class SubHefuLianyaoRankUI extends HefuRankPage {
  /**
   * Lets users of the page class write a name the same way as the rows do, with the server behind
   * it.
   */
  static getName = nameWithServer;
  protected readonly cfg = HefuLianyaoRankCfg.ins();
  protected readonly row = SubHefuLianyaoRankItem;
  /**
   * A getter, so the plan is looked up at each read and a change of plan is followed without
   * building the page anew.
   */
  protected override get lastPlace(): number {
    return this.cfg.getLastRank(this.activity.plan());
  }
  protected override getSkinName(): string {
    return 'subHefuLianyaoRankUISkin';
  }
}
