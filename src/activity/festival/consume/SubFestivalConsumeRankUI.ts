/*
 * Ranks players by what they spend, on the shared ranking page. The page and its rows take prizes
 * from the same `FestivalConsumeRankCfg`, while the holders of the places come from `ActivityMgr`.
 */
import type { Messages } from '../../../ids/messages';
import { ActivityMgr } from '../../base/ActivityMgr';
import { HefuConsumeRankItem_IR } from '../../hefu/HefuConsumeRankItem_IR';
import { HefuRankPage } from '../../hefu/HefuRankPage';
import { FestivalActivityUtil } from '../FestivalActivityUtil';
import { FestivalConsumeRankCfg } from './FestivalConsumeRankCfg';

/** What some places win, and who holds them. */
export class FestivalConsumeRankItem_IR extends HefuConsumeRankItem_IR {
  protected override getCfg(): FestivalConsumeRankCfg {
    return FestivalConsumeRankCfg.ins();
  }
  protected override getRanks(): readonly Messages['ActivityRankRow'][] {
    // Looked up by the activity in the row's own data, so the page must put `activityId` there.
    return ActivityMgr.ins().getRankList(this.data.activityId);
  }
}

/** Who spends most during a festival. */
export class SubFestivalConsumeRankUI extends HefuRankPage {
  protected readonly cfg = FestivalConsumeRankCfg.ins();
  protected readonly row = FestivalConsumeRankItem_IR;

  protected override getSkinName(): string {
    // The skin depends on the plan too, so two festivals can look different.
    return FestivalActivityUtil.getSkin(this.activityId, this.activity.plan());
  }
}
