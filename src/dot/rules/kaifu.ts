import { KaifuActivityMgr } from '../../activity/kaifu/KaifuActivityMgr';
import { continuousRecharge } from '../../activity/kaifu/continuousRecharge';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Activity_KaifuContinuousConsume, Activity_KaifuContinuousRecharge } from '../../ids/activities';
import { DotEvent_ActivityGift, DotEvent_RechargeRmb } from '../../ids/dotEvents';
import { Func_KaifuActivity, Func_MainTownRecharge } from '../../ids/functions';
import { RechargeMgr } from '../../shop/recharge/RechargeMgr';

const planOf = (activityId: number): number => KaifuActivityMgr.ins().getKaifuActivityPlanId(activityId);
/** The tab belongs to the first plan of the consumption beside it; later ones have a panel of their own for recharging. */
const ofTab = (test: () => boolean): Rule => ({
  func: Func_KaifuActivity,
  act: [Activity_KaifuContinuousRecharge, 'kaifu'],
  events: [DotEvent_RechargeRmb, DotEvent_ActivityGift],
  test: () => planOf(Activity_KaifuContinuousConsume) === 1 && test(),
});

export const Dot_kaifuActivityUI_subContinuousRechargeUI_draw = rule(() => ofTab(() => anyReady(continuousRecharge)), 501);
export const Dot_kaifuActivityUI_subContinuousRechargeUI_login = rule(() => ofTab(() => RechargeMgr.ins().getDailyRmb() <= 0), 502);
export const Dot_mainTownUI_MContinuousRechargeUI_draw = rule(
  (): Rule => ({
    func: Func_MainTownRecharge,
    act: [Activity_KaifuContinuousRecharge, 'listed'],
    events: [DotEvent_RechargeRmb, DotEvent_ActivityGift],
    test: () => planOf(Activity_KaifuContinuousRecharge) !== 1 && anyReady(continuousRecharge),
  }),
  511,
);
