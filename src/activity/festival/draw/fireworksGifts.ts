/*
 * Offers the gifts of the current plan as goals counted in fireworks fired. getActPlanId gives a
 * pair: its second part picks the gift ids, its first the activity that a claim is sent to.
 */
import { goal, type GoalLine } from '../../../common/claim/GoalLine';
import { act } from '../../base/act';
import { FireworksGiftCfg } from './FireworksGiftCfg';
import { FireworksGiftMgr } from './FireworksGiftMgr';
import { FireworksGiftUtil } from './FireworksGiftUtil';

/** Rewards for fireworks that were fired. */
export const fireworksGifts: GoalLine = {
  ids: () => FireworksGiftCfg.ins().getAllGiftIds(FireworksGiftUtil.getActPlanId()[1]),
  state: (id) => goal(FireworksGiftMgr.ins().getFireTimes(), FireworksGiftCfg.ins().getGiftTimes(id), FireworksGiftMgr.ins().isGotGift(id)),
  reward: (id) => FireworksGiftCfg.ins().getGiftDisplayReward(id),
  claim: (id) => act(FireworksGiftUtil.getActPlanId()[0]).claim(id),
};
