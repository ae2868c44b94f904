import { SN } from '../../../boot/SN';
import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import { fillWords } from '../../../common/fillMarkup';
import { NetMsg_WEEKENDMONOPOLY_RqeWeekendZilReward } from '../../../ids/netMessages';
import { WeekendMonopolyCfg } from './WeekendMonopolyCfg';
import { WeekendMonopolyMgr } from './WeekendMonopolyMgr';

/** Rewards for rounds on the board of the weekend; the id of a row is how many it takes. */
export const circleRewards: GoalLine = {
  ids: () => WeekendMonopolyCfg.ins().getCircleIds(),
  state: (loops) => goal(WeekendMonopolyMgr.ins().getLoop(), loops, WeekendMonopolyMgr.ins().isReceived(loops)),
  reward: (loops) => WeekendMonopolyCfg.ins().getCircleRewardById(loops),
  text: (loops) => fillWords(SN.GS('total_run_circle_reward'), { NUM: loops }),
  claim: (cfgId) => claimBy(NetMsg_WEEKENDMONOPOLY_RqeWeekendZilReward, { cfgId }),
  below: () => SN.AMTK('now_circle_dont_can_get_reward'),
};
