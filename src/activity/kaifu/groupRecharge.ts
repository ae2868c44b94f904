/*
 * Describes the daily group recharge rewards for one required number of players, as a line of
 * goals that a generic list can show and claim. A reward asks for two things: enough players who
 * have recharged, and a sum the player has recharged in person. The text and the state both take
 * that sum from the same table.
 */
import { SN } from '../../boot/SN';
import { goal, type GoalLine } from '../../common/claim/GoalLine';
import { Activity_KaifuGroupRecharge } from '../../ids/activities';
import { RechargeMgr } from '../../shop/recharge/RechargeMgr';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { act } from '../base/act';
import { KaifuActivityMgr } from '../base/KaifuActivityMgr';
import { GroupRechargeCfg } from './GroupRechargeCfg';
import { GroupRechargeMgr } from './targets/GroupRechargeMgr';

/**
 * As a required sum this stands for any recharge at all; it changes the wording and the currency
 * that is counted.
 */
const ANYTHING = 1;

/**
 * A sum of 0 asks nothing of the player, so only the number of players is named. A sum of 1 says
 * any recharge, and a higher one is put into the text.
 */
function textOf(id: number, count: number): string {
  const money = GroupRechargeCfg.ins().getMoney(id);
  if (!money) return SN.GS('kaifu_first_recharge_ten').replace('NUM', String(count));
  const own = money === ANYTHING ? SN.GS('kaifu_person_recharge_any') : SN.GS('kaifu_person_recharge_more').replace('NUM', String(money));
  return SN.GS('kaifu_first_recharge_count').replace('NUM', String(count)).replace('PARAM', own);
}

/** Today's rewards for so many players (`count`) that have recharged. */
export const groupRecharge = (count: number): GoalLine => ({
  ids: () => GroupRechargeCfg.ins().getAllIds(KaifuActivityMgr.ins().getOpenServerDays(), count),
  state(id) {
    const money = GroupRechargeCfg.ins().getMoney(id);
    const own = money === ANYTHING ? RechargeMgr.ins().getDailyRmb() : RechargeMgr.ins().getDailyGold();
    const enough = GroupRechargeMgr.ins().getRechargeCount() >= count;
    // Until enough players have recharged the goal gets no target, however much the player has
    // paid.
    return goal(own, enough ? money : undefined, KaifuActivityMgr.ins().isInGroupGift(id));
  },
  // Only the first item of the reward is shown.
  reward: (id) => GroupRechargeCfg.ins().getReward(id).slice(0, 1),
  text: (id) => textOf(id, count),
  claim: (id) => act(Activity_KaifuGroupRecharge).claim(id),
  below: VipUtil.openRechargeUI,
  weights: { taken: 100000 },
});
