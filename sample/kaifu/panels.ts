import type { Sample } from '../../testing/samples';
import * as Activity from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { server } from '../../testing/server';
import { runActivities } from '../../testing/activities';
import { playTargets, targets } from '../kaifuTargets/panels';
import { playRole } from '../role/panels';

/** Under a plan: the first has tabs in the hub, others have panels. */
function playOpening(plan = 1): void {
  playRole();
  runActivities(
    [Activity.Activity_KaifuTotalRecharge, plan],
    [Activity.Activity_KaifuContinuousRecharge, plan],
    [Activity.Activity_KaifuContinuousConsume, plan],
    Activity.Activity_KaifuTotalConsume,
    Activity.Activity_KaifuGroupRecharge,
    Activity.Activity_KaifuUpDiscount,
    Activity.Activity_KaifuUpRankMount,
    Activity.Activity_KaifuDiscountShop,
    ...targets,
  );
  playTargets();
  server.push('RechargeRmbNty', { rechargeInfo: { totalRmb: 68, dailyRmb: 68, dailyGold: 680 } });
  server.push('KaifuActivityGiftNty', { continuousGift: [1], curContinuousDay: 3, topContinuousDay: 3, rmbNotGift: 68 });
  server.push('TotalRechargeNty', { rmb: 68, gift: [1] });
  server.push('TotalConsumeNty', { gold: 620, gift: [1] });
  server.push('KaifuContinConsumeNty', { gold: 120, gift: [1], curContinuousDay: 3, topContinuousDay: 4 });
}
const inTown = { prepare: () => playOpening(2) };

export const samples: Record<number, Sample> = {
  [Panel.Panel_KaifuActivityUI]: { prepare: playOpening },
  [Panel.Panel_TotalConsumeUI]: { prepare: playOpening },
  [Panel.Panel_MTotalRechargeUI]: { prepare: () => playOpening(9) },
  [Panel.Panel_MContinuousRechargeUI]: inTown,
  [Panel.Panel_MContinuousConsumeUI]: inTown,
};
