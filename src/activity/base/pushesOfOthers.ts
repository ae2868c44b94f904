import { push } from '../../boot/MsgHdlr';
import * as Dot from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';

/** Pushes of this module about what other features keep; whoever writes one puts its manager's store here. pending: all of them */
export const pushesOfOthers = {
  [Net.NetMsg_ACTIVITY_RechargeHongbaoNty]: push('RechargeHongbaoNty'),
  [Net.NetMsg_ACTIVITY_onZeroYuanGiftInfoNty]: push('ZeroYuanGiftInfoNty'),
  [Net.NetMsg_ACTIVITY_onTreasureNty]: push('TreasureNty'),
  [Net.NetMsg_ACTIVITY_onGodPetComingInfoNty]: push('GodPetComingInfoNty'),
  [Net.NetMsg_ACTIVITY_onFollowGiftInfoNty]: push('FollowGiftInfoNty'),
  [Net.NetMsg_ACTIVITY_onShareGiftInfoNty]: push('ShareGiftInfoNty'),
  [Net.NetMsg_ACTIVITY_onInviteInfoNty]: push('InviteInfoNty'),
  [Net.NetMsg_ACTIVITY_onInviteGiftListNty]: push('InviteGiftListNty'),
  [Net.NetMsg_ACTIVITY_onCollectionGiftInfoNty]: push('CollectionGiftInfoNty'),
  [Net.NetMsg_ACTIVITY_onExchangeByCodeNty]: push('ExchangeByCodeNty'),
  [Net.NetMsg_ACTIVITY_onAchievementNty]: push('AchievementNty'),
  [Net.NetMsg_ACTIVITY_onSingleAchievementNty]: push('SingleAchievementNty'),
  [Net.NetMsg_ACTIVITY_onShareInfoNty]: push('ShareInfoNty'),
  [Net.NetMsg_ACTIVITY_onColProgramInfoNty]: push('ColProgramInfoNty'),
  [Net.NetMsg_ACTIVITY_onClientActivityInfoNty]: push('ClientActivityInfoNty'),
  [Net.NetMsg_ACTIVITY_onGenerateActivityStatusNty]: push('GenerateActivityStatusNty'),
  [Net.NetMsg_ACTIVITY_onExchangeNty]: push('TianjianghaoliExchangeNty', undefined, [[Dot.DotEvent_tjhlActivityUI_subExchangeUI_draw]]),
  [Net.NetMsg_ACTIVITY_onSingleRechargeNty]: push('TianjianghaoliSingleRechargeNty', undefined, [[Dot.DotEvent_tjhlActivityUI_subSingleRchgUI_draw]]),
  [Net.NetMsg_ACTIVITY_onConsumeNty]: push('TianjianghaoliConsumeNty', undefined, [[Dot.DotEvent_tjhlActivityUI_subTotalConsumeUI_draw]]),
  [Net.NetMsg_ACTIVITY_onRechargeNty]: push('TianjianghaoliRechargeNty', undefined, [[Dot.DotEvent_tjhlActivityUI_subTotalRchgUI_draw]]),
  [Net.NetMsg_ACTIVITY_onGuoqingKuanhuanNty]: push('GuoqingKuanhuanNty', undefined, [[Dot.DotEvent_festivalUI_subNationalDayCarnival]]),
  [Net.NetMsg_ACTIVITY_onGuoqingHaidianNty]: push('GuoqingHaidianNty', undefined, [[Dot.DotEvent_festivalUI_subNationalDayHigh]]),
};
