/*
 * Covers the dots around first recharges: the tiers of the first recharge, the growth fund, the
 * recharge feedback and the first recharge gift. Tiers get one row per id, built from the
 * configuration, and the rule receives that id. Fund and gift have a single dot with a fixed
 * badge.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import * as Func from '../../ids/functions';
import { FirstRchgGiftCfg } from '../../shop/firstRecharge/FirstRchgGiftCfg';
import { FirstRechargeCfg } from '../../shop/firstRecharge/FirstRechargeCfg';
import { FirstRechargeMgr } from '../../shop/firstRecharge/FirstRechargeMgr';
import { isFundDue, openingFund } from '../../shop/firstRecharge/growthFund';
import { RechargeFeedbackCfg } from '../../shop/firstRecharge/RechargeFeedbackCfg';
import { RechargeFeedbackMgr } from '../../shop/firstRecharge/RechargeFeedbackMgr';
import { RechargeMgr } from '../../shop/recharge/RechargeMgr';

/**
 * Shared by the rules for tiers and fund, which add the event of their own data.
 */
const recharged = [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_RechargeRmb];

export const Dot_firstRechargeUI_subFirstRechargeUI_drawBtn = rule((id: number) => ({
  func: Func.Func_FirstRecharge,
  events: [...recharged, Dot.DotEvent_firstRechargeUI_subFirstRechargeUI_drawBtn],
  // Only the state 'ready' lights the tier; any other state keeps it dark.
  test: () => FirstRechargeMgr.ins().stateOf(id) === 'ready',
}));
export const reg_firstRechargeUI_subFirstRechargeUI = (): DotRow[] =>
  FirstRechargeCfg.ins()
    .getAllId()
    .map((id) => dot('Dot_firstRechargeUI_subFirstRechargeUI_drawBtn', DotUtil.genFirstRechargeDotType(id), id));

export const Dot_firstRechargeUI_subGrowthFundUI_draw = rule(
  () => ({
    func: Func.Func_GrowthFund,
    events: [...recharged, Dot.DotEvent_ActivityGift],
    // The fund is passed in, so `isFundDue` itself is not bound to this one.
    test: () => isFundDue(openingFund),
  }),
  Badge.GrowthFundDraw,
);

/** Tiers of other plans stay dark. */
export const Dot_firstRechargeUI_subRechargeFeedbackUI_draw = rule((id: number) => ({
  func: Func.Func_RechargeFeedback,
  events: [...recharged, Dot.DotEvent_firstRechargeUI_subRechargeFeedbackUI_draw],
  test: () => {
    const mgr = RechargeFeedbackMgr.ins();
    // Rows exist for a wider set of ids than the running plan, so the id must be in the manager's
    // current list before its state is asked.
    return mgr.isOpen() && mgr.getIds().includes(id) && mgr.stateOf(id) === 'ready';
  },
}));
/**
 * The list comes from the configuration and not from the manager, so it does not follow the
 * running plan; the rule sorts out the rest.
 */
export const reg_firstRechargeUI_subRechargeFeedbackUI = (): DotRow[] =>
  RechargeFeedbackCfg.ins()
    .getAllIds_redDot()
    .map((id) => dot('Dot_firstRechargeUI_subRechargeFeedbackUI_draw', DotUtil.genRechargeFeedbackDotType(id), id));

export const Dot_firstRchgGiftUI_draw = rule(
  () => ({
    func: Func.Func_FirstRchgGift,
    events: [Dot.DotEvent_FirstRechargeGift],
    test: () => {
      const mgr = RechargeMgr.ins();
      // The reward ids depend on the plan that the role is on. They are looked up before the
      // opening check, but count only if the gift is open, and an empty list gives no dot.
      const ids = FirstRchgGiftCfg.ins().getFirstRechargeGiftRewardIds(mgr.getFirstRchgGiftPlan());
      return mgr.isFirstRchgGiftOpen() && ids.some((id) => mgr.isFirstRchgGiftCanDraw(id));
    },
  }),
  Badge.FirstRechargeGift,
);
