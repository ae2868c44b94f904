import type { GoalLine } from '../../../common/claim/GoalLine';
import { SN } from '../../../boot/SN';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { TreasureMgr } from '../../base/treasure/TreasureMgr';
import { SubRechargeLuxuryGiftCfg } from './SubRechargeLuxuryGiftCfg';

/** Recharged while the activity runs, in yuan. */
const recharged = (activityId: number): number => TreasureMgr.ins().getExtraParam(activityId);

/** The fixed rewards for recharging, at a festival or among the wonderful activities. */
export function luxuryRewards(activityId: number): GoalLine {
  const activity = act(activityId);
  const cfg = SubRechargeLuxuryGiftCfg.ins();
  return activityLine(activity, {
    ids: () => cfg.getAllRechargeRewardInfos(activity.plan()).map(({ id }) => id),
    have: () => recharged(activityId),
    need: (id) => cfg.getRechargeRewardRMB(id),
    taken: (id) => TreasureMgr.ins().isHasDrawReward(activityId, id),
    reward: (id) => cfg.getRechargeRewardInfos(id),
    text: (id) => cfg.getRechargeRewardRMB(id) + SN.GS('yuan'),
    place: (id) => cfg.getRechargeRewardRMB(id),
  });
}
/** Draws that the player can make. */
export const luxuryDraws = (activityId: number): number =>
  SubRechargeLuxuryGiftCfg.ins().getCurTreasureCount(act(activityId).plan(), recharged(activityId)) - TreasureMgr.ins().getTreaCount(activityId);
