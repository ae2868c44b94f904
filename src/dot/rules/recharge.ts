/*
 * Decides and lists one badge for each of two recharge windows. The numbers 1 and 2 given to
 * genRechargeDotType keep their badge types apart, so a further window needs a number of its own.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import * as Dot from '../../ids/dotEvents';
import { fiveTimesReward } from '../../shop/recharge/fiveTimes';
import { RechargeMgr } from '../../shop/recharge/RechargeMgr';

/** The reward of a VIP level waits. */
export const Dot_vipUI_draw = rule(() => ({
  events: [Dot.DotEvent_VipChange, Dot.DotEvent_VipReward],
  // Zero means that no level has a reward to draw.
  test: () => RechargeMgr.ins().getCanDrawMinVip() > 0,
}));
export const reg_vipUI = (): DotRow[] => [dot('Dot_vipUI_draw', DotUtil.genRechargeDotType(1))];

export const Dot_fiveTimesRechargeUI_draw = rule(() => ({
  events: [Dot.DotEvent_RechargeRmb, Dot.DotEvent_FiveTimesFstRechargeRwd],
  test: () => fiveTimesReward() === 'ready',
}));
export const reg_fiveTimesRechargeUI = (): DotRow[] => [dot('Dot_fiveTimesRechargeUI_draw', DotUtil.genRechargeDotType(2))];
