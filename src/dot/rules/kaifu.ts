/*
 * Badge rules for recharge, consumption and ranking activities, shown on tabs of a hub or on
 * buttons of the town. Two helpers, inHub and inTown, supply the function and the way the activity
 * is named, and a rule built on them adds its events and its test. The town rules also compare the
 * plan id, so a button lights only under the plans meant for it. Group recharge gets its rows from
 * configuration, and the race button looks through the activity ids for one in a given range.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { continuousConsume } from '../../activity/kaifu/continuousConsume';
import { continuousRecharge } from '../../activity/kaifu/continuousRecharge';
import { groupRecharge } from '../../activity/kaifu/groupRecharge';
import { GroupRechargeCfg } from '../../activity/kaifu/GroupRechargeCfg';
import { totalConsume } from '../../activity/kaifu/totalConsume';
import { PLAN_OF_TOWN, rechargedToday, totalRecharge } from '../../activity/kaifu/totalRecharge';
import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { GlobalUtil } from '../../common/GlobalUtil';
import * as Activity from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import { Func_KaifuActivity, Func_KaifuTotalConsume, Func_MainTownRecharge } from '../../ids/functions';
import { RechargeMgr } from '../../shop/recharge/RechargeMgr';

/**
 * The continuous consumption rules use this list as it is; the one below adds the recharge event
 * to it.
 */
const gifts = [Event.DotEvent_ActivityGift];
const recharges = [Event.DotEvent_RechargeRmb, Event.DotEvent_ActivityGift];
/**
 * Called inside the tests only, so a new plan counts from the next test on without the rules being
 * made anew.
 */
const planOf = (activityId: number): number => KaifuActivityMgr.ins().getKaifuActivityPlanId(activityId);

/** On a tab of the hub. */
const inHub = (activityId: number, events: readonly number[], test: () => boolean): Rule => ({
  func: Func_KaifuActivity,
  act: [activityId, 'kaifu'],
  events,
  test,
});
/** On a button of the town, for plans that have a panel of their own. */
const inTown = (activityId: number, events: readonly number[], test: () => boolean): Rule => ({
  func: Func_MainTownRecharge,
  act: [activityId, 'listed'],
  events,
  test,
});

export const Dot_kaifuActivityUI_subTotalRechargeUI_draw = rule(
  () => inHub(Activity.Activity_KaifuTotalRecharge, recharges, () => anyReady(totalRecharge)),
  Badge.TotalRechargeDraw,
);
/**
 * Shares its badge type with the hub tab above but goes by rechargedToday. The plan is compared
 * first, so that line is not evaluated under any other plan.
 */
export const Dot_mainTownUI_MTotalRechargeUI_draw = rule(
  () =>
    inTown(
      Activity.Activity_KaifuTotalRecharge,
      recharges,
      () => planOf(Activity.Activity_KaifuTotalRecharge) === PLAN_OF_TOWN && anyReady(rechargedToday),
    ),
  Badge.TotalRechargeDraw,
);
/**
 * Written out in full because inHub would put it under the function of the hub, and this one has
 * its own.
 */
export const Dot_kaifuActivityUI_subTotalConsumeUI_draw = rule(
  (): Rule => ({
    func: Func_KaifuTotalConsume,
    act: [Activity.Activity_KaifuTotalConsume, 'kaifu'],
    events: [Event.DotEvent_kaifuActivityUI_subTotalConsumeUI_draw],
    test: () => anyReady(totalConsume),
  }),
  Badge.TotalConsumeDraw,
);

/** The tab belongs to the first plan of the consumption beside it; later ones have a panel of their own for recharging. */
const ofRechargeTab = (test: () => boolean): Rule =>
  inHub(Activity.Activity_KaifuContinuousRecharge, recharges, () => planOf(Activity.Activity_KaifuContinuousConsume) === 1 && test());
/**
 * The plan asked about is that of the consumption activity. With consumption on plan 1 a ready
 * reward lights the tab; with consumption on plan 2 the tab stays dark however much can be
 * claimed.
 */
export const Dot_kaifuActivityUI_subContinuousRechargeUI_draw = rule(
  () => ofRechargeTab(() => anyReady(continuousRecharge)),
  Badge.ContinuousRechargeDraw,
);
/**
 * Lit while nothing has been recharged today, so it is a reminder and not a sign of a waiting
 * reward. Any daily amount above 0 puts it out.
 */
export const Dot_kaifuActivityUI_subContinuousRechargeUI_login = rule(
  () => ofRechargeTab(() => RechargeMgr.ins().getDailyRmb() <= 0),
  Badge.ContinuousRechargeVisit,
);
/**
 * Here the plan of the recharge activity itself is compared, whereas the tab asks for that of
 * consumption. Keep this in mind when the plans of the two activities change separately.
 */
export const Dot_mainTownUI_MContinuousRechargeUI_draw = rule(
  () =>
    inTown(
      Activity.Activity_KaifuContinuousRecharge,
      recharges,
      () => planOf(Activity.Activity_KaifuContinuousRecharge) !== 1 && anyReady(continuousRecharge),
    ),
  Badge.MContinuousRechargeDraw,
);

/**
 * No plan is compared here, so a ready reward lights the tab under every plan.
 */
export const Dot_kaifuActivityUI_subContinuousConsumeUI_draw = rule(
  () => inHub(Activity.Activity_KaifuContinuousConsume, gifts, () => anyReady(continuousConsume)),
  Badge.ContinuousConsumeDraw,
);
/**
 * The limit comes from the global values and is itself enough to end the reminder: with a limit of
 * 500, spending 499 keeps the badge lit and spending 500 puts it out.
 */
export const Dot_kaifuActivityUI_subContinuousConsumeUI_login = rule(
  () =>
    inHub(
      Activity.Activity_KaifuContinuousConsume,
      gifts,
      () => KaifuActivityMgr.ins().getConsumeGold() < GlobalUtil.ins().getValue('kaifu_continuous_consume_gold_cnt'),
    ),
  Badge.ContinuousConsumeVisit,
);
/**
 * Goes by the same goal line as the hub tab, but has its own badge and stays dark under plan 1.
 */
export const Dot_mainTownUI_MContinuousConsumeUI_draw = rule(
  () =>
    inTown(
      Activity.Activity_KaifuContinuousConsume,
      gifts,
      () => planOf(Activity.Activity_KaifuContinuousConsume) !== 1 && anyReady(continuousConsume),
    ),
  Badge.MContinuousConsumeDraw,
);

/** `count`: how many players it takes. */
export const Dot_kaifuActivityUI_subGroupRechargeUI_draw = rule((count: number) =>
  inHub(Activity.Activity_KaifuGroupRecharge, [...recharges, Event.DotEvent_kaifuActivityUI_subGroupRechargeUI_draw], () =>
    anyReady(groupRecharge(count)),
  ),
);
/**
 * Gives one row for each configured group size. Sizes 5 and 10 make two rows, each with the size
 * in its badge type and as the argument of the rule.
 */
export const reg_kaifuActivityUI_subGroupRechargeUI = (): DotRow[] =>
  GroupRechargeCfg.ins()
    .getAllCount()
    .map((count) => dot('Dot_kaifuActivityUI_subGroupRechargeUI_draw', DotUtil.genGroupRechargeDotType(count), count));

/**
 * Races are recognised by an id between these two, both included, so their ids have to stay
 * together: an unrelated activity numbered in between would be taken for a race.
 */
const isRace = (id: number): boolean => id >= Activity.Activity_KaifuUpRankMount && id <= Activity.Activity_KaifuUpRankShouhun;
/** Races that have no button on the HUD. */
const hiddenRaces: readonly number[] = [Activity.Activity_KaifuUpRankTongling, Activity.Activity_KaifuUpRankShouhun];
/** Calls while a race runs; of several the first decides. */
export const Dot_mainBattleUI_kaifuRankBtn = rule(
  (): Rule => ({
    func: Func_KaifuActivity,
    events: [Event.DotEvent_KaifuTime, Event.DotEvent_ActivityOpenChange],
    test: () => {
      // The order of the manager's list matters: when a hidden race comes before a visible one,
      // find stops at the hidden one and the button stays dark. With no race at all, race is
      // undefined and the answer is false.
      const race = KaifuActivityMgr.ins().getAllActivityIds().find(isRace);
      return race !== undefined && !hiddenRaces.includes(race);
    },
  }),
  Badge.KaifuRank,
);
