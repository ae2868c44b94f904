import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_ActivityGift, DotEvent_KaifuTime } from '../../ids/dotEvents';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { KaifuActivityMgr } from './KaifuActivityMgr';

const mgr = (): KaifuActivityMgr => KaifuActivityMgr.ins();
const giftDot = [[DotEvent_ActivityGift]] as const;

function readGifts(data: Messages['KaifuActivityGiftNty']): void {
  mgr().initTotalGift(data.totalGift);
  mgr().initGradingGift(data.gradingGift);
  mgr().initPersonGift(data.personGift);
  mgr().initUniversalGift(data.universalGift);
  mgr().initChallengeGift(data.challengeGift);
  mgr().initGroupGift(data.groupGift);
  mgr().initEverydayCharge(data.everydayCharge);
  mgr().initDirectUpgradeGift(data.directUpgrade);
  mgr().initGrowthFundGift(data.growthFund);
  mgr().initInvestmentPlanGift(data.investmentplan);
  mgr().initContinuousGift(data.continuousGift);
  mgr().setCurContinuousDay(data.curContinuousDay);
  mgr().setTopContinuousDay(data.topContinuousDay);
  mgr().setContinuousRmb(data.rmbNotGift);
  mgr().setIsInvested(data.invested);
  mgr().setIsInvestPlan(data.investplan);
  mgr().setInvestPlanTime(data.investplanTime);
  mgr().initShenqiGift(data.shenqiGift);
  mgr().initShenqiRechargeGift(data.shenqiRecharge);
  mgr().initHappyActivityGift(data.kuanhuan);
  mgr().initFlyTargetGift(data.flyMubiao);
}

/** The activities of the server's opening. */
export class KaifuActivityMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet]: request(
      'KaifuActivityGetReq',
      (p: { activityId: number; cfgId: number }) => p,
      ({ activityId, cfgId }) => mgr().setGift(activityId, cfgId),
      { dotsFirst: giftDot },
    ),
  };
  static override pushes = {
    [Net.NetMsg_KAIFUACTIVITY_onKaifuTimeNty]: push(
      'KaifuTimeNty',
      ({ openServerDays, isZeroDay }) => {
        mgr().initOpenServerDays(openServerDays);
        mgr().setIsZeroDay(isZeroDay);
      },
      [[DotEvent_KaifuTime]],
    ),
    [Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGiftNty]: push('KaifuActivityGiftNty', readGifts, giftDot),
    [Net.NetMsg_KAIFUACTIVITY_onKaifuActivityTimeNty]: push('KaifuActivityTimeNty', ({ infos }) => mgr().initActivityTimes(infos)),
  };
}
