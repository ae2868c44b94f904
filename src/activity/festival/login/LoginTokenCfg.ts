/*
 * Reads the table of rewarded phrases. A row doesn't hold its text: getRumorIdByTokenId leads to a
 * row of sysmsg, and getMsgByRumorId fetches the message there. LoginTokenMgr chains the two after
 * picking today's row.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_FestivalLoginToken, Activity_WonderfulLoginToken } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  reward: RewardList;
  /** The row of "sysmsg" that is the phrase. */
  rumor_id: number;
}

/** Phrases that are rewarded, by the days of the server. */
export class LoginTokenCfg extends PlanTable<Row> {
  static ins = single(() => new LoginTokenCfg('guoqing_login_token', [Activity_FestivalLoginToken, Activity_WonderfulLoginToken]));

  override getDay(): number {
    return KaifuActivityMgr.ins().getOpenServerDays();
  }
  /**
   * The order counts, since LoginTokenMgr takes turns by index: with three rows, day 4 gives (4 -
   * 1) % 3 = 0, the first row again. With no rows the index is NaN, which at() treats as 0, and
   * the missing element becomes 0.
   */
  getTokenIds = (plan: number, serverDay: number): number[] => this.getAllIds(plan, serverDay);
  getRewardById = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getRumorIdByTokenId = (id: number): number => this.cell(id, 'rumor_id') ?? 0;
  getMsgByRumorId = (rumorId: number): string => this.col('sysmsg', rumorId, 'msg', '');
}
