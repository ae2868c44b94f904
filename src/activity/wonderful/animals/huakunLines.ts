/*
 * Describes two lists of rewards as `GoalLine` objects, one for recharging and one for daily
 * targets. Their callbacks take a config id and ask the config and manager singletons on each
 * call, so nothing is cached here.
 */
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { Activity_KaifuHuaKunRecharge, Activity_KaifuHuaKunTarget } from '../../../ids/activities';
import { Skip_Activity1163Recharge } from '../../../ids/skips';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act } from '../../base/act';
import { HuaKunRechargeCfg } from './HuaKunRechargeCfg';
import { HuaKunRechargeMgr } from './HuaKunRechargeMgr';
import { HuaKunTargetCfg, Target_All } from './HuaKunTargetCfg';
import { HuaKunTargetMgr } from './HuaKunTargetMgr';

/**
 * Shared by both lines. Taken weighs a hundred times as much as locked, and `ready` has no entry.
 */
const weights = { locked: 100_000, taken: 10_000_000 };

export const huakunRecharge: GoalLine = {
  ids: () => HuaKunRechargeCfg.ins().getAllIdsByPlanId(HuaKunRechargeCfg.ins().getPlan()),
  state(id) {
    const mgr = HuaKunRechargeMgr.ins();
    // Taken is tested first, so an id that also counts as claimable still shows as taken.
    return mgr.isInGotReward(id) ? 'taken' : mgr.isCanGetReward(id) ? 'ready' : 'locked';
  },
  reward: (id) => HuaKunRechargeCfg.ins().getReward(id),
  text: (id) => HuaKunRechargeCfg.ins().getRechargeDesc(id),
  claim: (id) => act(Activity_KaifuHuaKunRecharge).claim(id),
  below: VipUtil.openRechargeUI,
  weights,
};
/** Today's targets, and a last reward for who has taken those of all days. */
export const huakunTargets: GoalLine = {
  ids: () => HuaKunTargetMgr.ins().getCurTaskId(HuaKunTargetCfg.ins().getPlan()),
  state(id) {
    const mgr = HuaKunTargetMgr.ins();
    if (mgr.isInGotReward(id)) return 'taken';
    // The `Target_All` row hangs on the other rewards having been taken, not on progress of its
    // own.
    const isReached = HuaKunTargetCfg.ins().getTargetType(id) === Target_All ? mgr.isGotAllReward() : mgr.isCanGetReward(id);
    return isReached ? 'ready' : 'locked';
  },
  reward: (id) => HuaKunTargetCfg.ins().getReward(id),
  text(id) {
    const cfg = HuaKunTargetCfg.ins();
    const mgr = HuaKunTargetMgr.ins();
    const type = cfg.getTargetType(id);
    // `|| 1` stands in for a missing or zero condition, so such a target reads as progress out of
    // 1. The `Target_All` row shows its description alone.
    return cfg.getDesc(id) + (type === Target_All ? '' : RewardItemUtil.getProgressText(mgr.getTargetFinished(type), cfg.getTargetCond(id) || 1));
  },
  claim: (id) => act(Activity_KaifuHuaKunTarget).claim(id),
  below: () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_Activity1163Recharge),
  weights,
};
