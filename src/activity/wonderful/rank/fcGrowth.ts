import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import { getShortFcValueStr } from '../../../common/uiFormat';
import { NetMsg_WONDERFULACTIVITY_CrossServerPkRwd } from '../../../ids/netMessages';
import { WonderfulActivityMgr } from '../WonderfulActivityMgr';
import { CrossServerFcRankCfg } from './crossServerCfgs';

const cfg = (): CrossServerFcRankCfg => CrossServerFcRankCfg.ins();
const mgr = (): WonderfulActivityMgr => WonderfulActivityMgr.ins();
/** From here on a number is written in ten thousands. */
const SHORT_FROM = 10_000;

/** Rewards for the fighting capacity that was gained during the race of the servers. */
export const fcGrowth: GoalLine = {
  ids: () => cfg().getFcRewardIds(),
  state: (id) => goal(mgr().getSelfFcUp(), cfg().getFcVal(id), mgr().isinCrossServerPkGift(id)),
  reward: (id) => cfg().getFcGrowthReward(id),
  text: (id) => getShortFcValueStr(cfg().getFcVal(id) ?? 0, SHORT_FROM),
  claim: (cfgId) => claimBy(NetMsg_WONDERFULACTIVITY_CrossServerPkRwd, { cfgId }),
};
