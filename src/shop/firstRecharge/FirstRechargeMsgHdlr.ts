/*
 * Links the recharge rewards and the two gold offers to the server. Replies and pushes write to
 * the managers, which the panels read when they redraw. Each entry also names the dot event that
 * goes with its change.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { NetTimer } from '../../app/NetTimer';
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import * as Dot from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { FirstRechargeMgr } from './FirstRechargeMgr';
import { RechargeFeedbackMgr } from './RechargeFeedbackMgr';

/**
 * Each list is shared by the messages that change the same state, so a claim and a push name the
 * same dot event.
 */
const tierDot = [[Dot.DotEvent_firstRechargeUI_subFirstRechargeUI_drawBtn]] as const;
const feedbackDot = [[Dot.DotEvent_firstRechargeUI_subRechargeFeedbackUI_draw]] as const;
const giftDot = [[Dot.DotEvent_ActivityGift]] as const;

/** Rewards for recharging, and the two offers beside them that gold buys. What those pay is claimed as of any activity. */
export class FirstRechargeMsgHdlr extends MsgHdlr {
  /**
   * The claim handlers ignore the reply and take the id from the request that was sent. The two
   * purchases carry no payload, as there is one of each to buy.
   */
  static override requests = {
    [Net.NetMsg_KAIFU_KaifuFirstRechargeRwd]: request(
      'KaifuFirstRechargeRwdReq',
      (p: { id: number }) => p,
      (_reply, { id }) => FirstRechargeMgr.ins().setFirstRechargeGift(id),
      tierDot,
    ),
    [Net.NetMsg_RECHARGE_RechargeFeedbackGet]: request(
      'RechargeFeedbackGetReq',
      (p: { id: number }) => p,
      (_reply, { id }) => RechargeFeedbackMgr.ins().setRechargeFeedbackGift(id),
      feedbackDot,
    ),
    [Net.NetMsg_KAIFUACTIVITY_GrowthFund]: request(
      'KaifuactivityGrowthFundReq',
      undefined,
      () => KaifuActivityMgr.ins().setIsInvested(true),
      giftDot,
    ),
    [Net.NetMsg_KAIFUACTIVITY_InvestmentPlan]: request('KaifuactivityInvestmentPlanReq', undefined, startPlan, giftDot),
  };
  static override pushes = {
    [Net.NetMsg_KAIFUACTIVITY_onKaifuFirstRechargeNty]: push(
      'KaifuFirstRechargeNty',
      ({ gifts }) => FirstRechargeMgr.ins().initFirstRechargeGift(gifts),
      tierDot,
    ),
    [Net.NetMsg_RECHARGE_onRechargeFeedbackNty]: push(
      'RechargeFeedbackNty',
      ({ ids, rmb }) => {
        // One push carries both the taken tiers and the amount. Both are stored, since a tier's
        // state is worked out from the two together.
        RechargeFeedbackMgr.ins().initRechargeFeedbackGift(ids);
        RechargeFeedbackMgr.ins().setRechargeFeedbackRmb(rmb);
      },
      feedbackDot,
    ),
  };
}

/** The first day is that of the purchase. */
function startPlan(): void {
  // Sets the bought flag and the start time locally, with the server's clock, so the plan's state
  // is there without another message.
  KaifuActivityMgr.ins().setIsInvestPlan(true);
  KaifuActivityMgr.ins().setInvestPlanTime(NetTimer.ins().getServerTime());
}
