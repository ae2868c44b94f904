/*
 * Prepares the recharge and VIP panels by pushing the messages that a server would send. Panels
 * that show a paying role share one preparation, while the five-times panel gets an empty record,
 * so that its offer is not yet used up.
 */
import type { Sample } from '../../testing/samples';
import * as Panel from '../../src/ids/panels';
import { ConfirmFiveRechargeUI } from '../../src/shop/recharge/ConfirmFiveRechargeUI';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/** A role that has bought two products and taken the reward of its first VIP level. */
export function playRecharge(): void {
  playRole();
  const counts = [1, 4].map((ck) => ({ ck, cv: 1 }));
  // Of the 104 paid in all, 98 fall on today, which leaves 6 from earlier days; `fiveTimes` marks
  // the first offer as used.
  server.push('RechargeRmbNty', { rechargeInfo: { totalRmb: 104, dailyRmb: 98, dailyGold: 980, counts, fiveTimes: true } });
  server.push('VipRewardNty', { ids: [1] });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_Recharge]: { prepare: playRecharge },
  [Panel.Panel_RechargeGuideUI]: { data: () => {} },
  [Panel.Panel_FiveTimesRechargeUI]: { prepare: () => server.push('RechargeRmbNty', { rechargeInfo: {} }) },
  [Panel.Panel_ConfirmFiveRechargeUI]: { data: { ...ConfirmFiveRechargeUI.toConfirmData('', null, null, null), rechargeId: 2 } },
  [Panel.Panel_VipUI]: { data: {}, prepare: playRecharge },
};
