/*
 * Builds the family's two goal lines, one measured by the total stage of the artifacts and one by
 * the recharged amount. Each line joins an activity to callbacks that look up its table or manager
 * only when called. The pages hand these lines to their shared base classes.
 */
import type { GoalLine } from '../../../../common/claim/GoalLine';
import { ShenqiMgr } from '../../../../growth/god/shenqi/ShenqiMgr';
import { Activity_KaifuShenqiRecharge, Activity_KaifuShenqiUp } from '../../../../ids/activities';
import { act } from '../../../base/act';
import { activityLine } from '../../../base/activityLine';
import { KaifuActivityMgr } from '../../../base/KaifuActivityMgr';
import { yuanText } from '../familyLines';
import { ShenqiRechargeCfg, ShenqiUpCfg } from './shenqiTables';

/**
 * Both lines share this one object, so a changed weight affects the upgrade goals and the recharge
 * goals alike.
 */
const weights = { taken: 100_000 };

export const shenqiUp: GoalLine = activityLine(act(Activity_KaifuShenqiUp), {
  ids: () => ShenqiUpCfg.ins().getShenqiUpIds(),
  have: () => ShenqiMgr.ins().getShenqiTotalStage(),
  need: (id) => ShenqiUpCfg.ins().getShenqiLevel(id),
  reward: (id) => ShenqiUpCfg.ins().getShenqiReward(id),
  text: (id) => ShenqiUpCfg.ins().getShenqiDescStr(id),
  weights,
});
export const shenqiRecharge: GoalLine = activityLine(act(Activity_KaifuShenqiRecharge), {
  ids: () => ShenqiRechargeCfg.ins().getAllIds(),
  have: () => KaifuActivityMgr.ins().getShenqiRechargeRmb(),
  need: (id) => ShenqiRechargeCfg.ins().getMoney(id),
  reward: (id) => ShenqiRechargeCfg.ins().getReward(id),
  text: (id) => yuanText(ShenqiRechargeCfg.ins().getMoney(id)),
  weights,
});
