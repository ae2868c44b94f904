import { claimBy, goal, type GoalLine } from '../../common/claim/GoalLine';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import * as Net from '../../ids/netMessages';
import { AchievementCfg } from './AchievementCfg';
import { AchievementMgr } from './AchievementMgr';

const mgr = (): AchievementMgr => AchievementMgr.ins();
const cfg = (): AchievementCfg => AchievementCfg.ins();

/** The gift for starting the game from a shortcut. No host says that one was made, so the player does. */
export const quickLine: GoalLine = {
  ids: () => cfg().getQuickGiftIds(),
  state: (id) => goal(Number(mgr().isQuick()), 1, mgr().hasDrawQuickReward(id)),
  reward: (id) => cfg().getQuickReward(id),
  text: () => SN.GS('achievement_quick_gift'),
  claim: (id) => claimBy(Net.NetMsg_ACTIVITY_AwardCreateQuickGift, { id }),
  below: () => NetMsgHdlr.ins().requestMsg(Net.NetMsg_ACTIVITY_AfterCreateQuick, undefined),
};
/** The gift for having the game among the favourites. */
export const collectLine: GoalLine = {
  ids: () => cfg().getCollectionGiftIds(),
  state: (id) => goal(Number(mgr().isCollect()), 1, mgr().hasDrawCollectionReward(id)),
  reward: (id) => cfg().getCollectionReward(id),
  text: () => SN.GS('achievement_collect_gift'),
  claim: (id) => claimBy(Net.NetMsg_ACTIVITY_AwardCollectionGift, { id }),
  below: () => NetMsgHdlr.ins().requestMsg(Net.NetMsg_ACTIVITY_AfterCollect, undefined),
};
