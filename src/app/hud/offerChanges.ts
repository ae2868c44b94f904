import * as Net from '../../ids/netMessages';

/** Replies and pushes after which other icons and buttons may show, in the field and in the town. */
export const offerChanges = [
  Net.NetMsg_KAIFUACTIVITY_onKaifuTimeNty,
  Net.NetMsg_KAIFUACTIVITY_onKaifuActivityTimeNty,
  Net.NetMsg_PLAYER_onVipChange,
  Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
  Net.NetMsg_ACTIVITY_ActivityGet,
  Net.NetMsg_ACTIVITY_onEverydayRechargeNty,
  Net.NetMsg_TIME_ZeroPointNty,
  Net.NetMsg_ACTIVITY_onActivityTimeNty,
  Net.NetMsg_ACTIVITY_onActivityTimeChangeNty,
  Net.NetMsg_LIMITACTIVITY_onActivityLimitTimeChangeNty,
  Net.NetMsg_WONDERFULACTIVITY_onWonderfulTreasureNty,
  Net.NetMsg_KAIFU_KaifuFirstRechargeRwd,
  Net.NetMsg_ACTIVITY_onDailyBigGiftRwd,
  Net.NetMsg_RECHARGE_FiveTimesFstRechargeRwd,
  Net.NetMsg_CREATEACTIVITY_onCreateActivityInfoNty,
  Net.NetMsg_CREATEACTIVITY_onCreateTimeNty,
  Net.NetMsg_CREATEACTIVITY_DailyPurchaseRwd,
  Net.NetMsg_RECHARGE_RechargeRmbNty,
  Net.NetMsg_KAIFUACTIVITY_KaifuGiftBuy,
  Net.NetMsg_CREATEACTIVITY_CreateLoginGiftGet,
  Net.NetMsg_DUNGEON_onHappyDungeonNty,
  Net.NetMsg_KAIFUACTIVITY_onActivityGiftNty,
  Net.NetMsg_PLAYER_onRoleFuncOpenSetNty,
];
