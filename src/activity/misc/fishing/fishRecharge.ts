import type { GoalLine } from '../../../common/claim/GoalLine';
import { Activity_BgFishRecharge } from '../../../ids/activities';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { FishRechCfg } from './FishCfg';
import { FishMgr } from './FishMgr';

/** Rewards for recharging while the fishing lasts. */
export const fishRecharge: GoalLine = activityLine(act(Activity_BgFishRecharge), {
  ids: () => FishRechCfg.ins().getAllIds(),
  have: () => FishMgr.ins().getRmb(),
  need: (id) => FishRechCfg.ins().getRmb(id),
  taken: (id) => FishMgr.ins().isGot(id),
  reward: (id) => FishRechCfg.ins().getReward(id),
  text: (id) => String(FishRechCfg.ins().getRmb(id) ?? 0),
  below: () => VipUtil.openRechargeUI(),
  weights: { taken: 100_000 },
});
