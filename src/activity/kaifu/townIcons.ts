/*
 * Declares the icons that the kaifu activities place in town, as data for the town screen. Hubs
 * hold the one entry to the activity panel, and recharges hold the panels that stand on their own.
 * Three of these appear only under certain plans, which a shared helper checks, while the icon for
 * total spending carries only a badge.
 */
import { icon, type More, type TownIcons } from '../../hud/town/townIcons';
import * as Act from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { Func_KaifuActivity, Func_MainTownRecharge } from '../../ids/functions';
import * as Panel from '../../ids/panels';
import { KaifuActivityMgr } from '../base/KaifuActivityMgr';
import { KaifuActivityUtil } from './KaifuActivityUtil';
import { PLAN_OF_TOWN } from './totalRecharge';
/**
 * Plan 1 gives false, plan 2 and later give true.
 */
const afterFirst = (plan: number): boolean => plan > 1;
/** Under these plans the rewards for recharging and spending have panels of their own, beside their tabs. */
const ofTown = (activityId: number, holds: (plan: number) => boolean, dot: number): More => ({
  func: Func_MainTownRecharge,
  dot,
  // Asks for the plan on each call, because the plan can differ between calls. With plan 9 the
  // icon for total recharge stays and the two continuous ones stay as well; with plan 2 only the
  // continuous ones do.
  hides: () => !holds(KaifuActivityMgr.ins().getKaifuActivityPlanId(activityId)),
});

export const townIcons: TownIcons = {
  hubs: [
    icon('kaifuActivityGrp', [], Panel.Panel_KaifuActivityUI, {
      place: 2,
      func: Func_KaifuActivity,
      dot: Badge.Kaifu,
      icon: '01kaifuhuodong',
      hides: () => !KaifuActivityUtil.checkKaifuActivityOpen(),
    }),
  ],
  recharges: [
    icon(
      'totalRechargeGrp',
      Act.Activity_KaifuTotalRecharge,
      Panel.Panel_MTotalRechargeUI,
      ofTown(Act.Activity_KaifuTotalRecharge, (plan) => plan === PLAN_OF_TOWN, Badge.TotalRechargeDraw),
    ),
    icon(
      'continuousRechargeGrp',
      Act.Activity_KaifuContinuousRecharge,
      Panel.Panel_MContinuousRechargeUI,
      ofTown(Act.Activity_KaifuContinuousRecharge, afterFirst, Badge.MContinuousRechargeDraw),
    ),
    icon(
      'continuousConsumeGrp',
      Act.Activity_KaifuContinuousConsume,
      Panel.Panel_MContinuousConsumeUI,
      ofTown(Act.Activity_KaifuContinuousConsume, afterFirst, Badge.MContinuousConsumeDraw),
    ),
    icon('totalConsumeGrp', Act.Activity_KaifuTotalConsume, Panel.Panel_TotalConsumeUI, { dot: Badge.TotalConsume }),
  ],
};
