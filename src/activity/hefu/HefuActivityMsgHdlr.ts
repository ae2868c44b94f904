/*
 * Ties the messages of the activities after a merge of servers to the managers that keep their
 * state. A request entry names the message and, where needed, the shape of its arguments, what to
 * store from the reply and which events to raise; a push entry stores what the server tells and
 * may raise events too. Much of it goes to `HefuActivityMgr`, while single recharge, guild fight,
 * lianyao and fandor gift have managers of their own. Nothing is kept here.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { Activity_HefuFestivalConsumeRank, Activity_HefuRechargeRank } from '../../ids/activities';
import * as Dot from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { HefuLianyaoMgr } from './draw/HefuLianyaoMgr';
import { HefuFandorGiftMgr } from './gift/HefuFandorGiftMgr';
import { HefuActivityMgr } from './HefuActivityMgr';
import { HefuSingleRechargeMgr } from './lists/HefuSingleRechargeMgr';
import { SubHefuGulidFightMgr } from './lists/SubHefuGulidFightMgr';

/**
 * Fetched at the time of the call, so loading this module does not create the manager and the
 * callbacks work on the instance of that moment.
 */
const mgr = (): HefuActivityMgr => HefuActivityMgr.ins();
/**
 * Shared by the personal and the lottery push, which fill different parts of the same manager.
 */
const lianyaoDot = [[Dot.DotEvent_HefuLianyao]] as const;
/**
 * Raised for the total and for the daily login, though they are stored apart by `setLoginDay` and
 * `setLoginDay2`. The event carries no argument, so a listener has to read the counts itself.
 */
const loginDot = [[Dot.DotEvent_hefuActivityUI_subHefuTotalLoginUI_draw]] as const;
/**
 * Raised by the push and by the reply to a claim, since both change what can still be claimed: the
 * push brings the sum and the taken list, the claim adds one id.
 */
const totalRechargeDot = [[Dot.DotEvent_HF_TotalRecharge_canGetAward]] as const;

/** The activities after a merge of servers. */
export class HefuActivityMsgHdlr extends MsgHdlr {
  /**
   * The reply to a total recharge claim is not read: the award is marked as taken by the `cfgId`
   * that was sent, so claiming award 3 adds 3 to the list. Buying a pack or the growth fund stores
   * nothing from the reply; that state is written by the pushes below. The score detail of one
   * role replaces that of the role asked for before.
   */
  static override requests = {
    [Net.NetMsg_HEFUACTIVITY_ViewHefuRank]: request(
      'ViewHefuRankReq',
      (p: { activityId: number }) => p,
      (reply) => mgr().initRank(reply),
    ),
    [Net.NetMsg_HEFUACTIVITY_ViewScoreDetail]: request(
      'ViewScoreDetailReq',
      (p: { roleId: number }) => p,
      (reply) => mgr().initScoreDetail(reply),
    ),
    [Net.NetMsg_HEFUACTIVITY_HefuZeroYuanGiftBuy]: request('HefuZeroYuanGiftBuyReq', (p: { giftId: number }) => p),
    [Net.NetMsg_HEFUACTIVITY_BuyHefuGrowthFund]: request('BuyHefuGrowthFundReq'),
    [Net.NetMsg_HEFUACTIVITY_LianYaoHuLotteryReset]: request('LianYaoHuLotteryResetReq'),
    [Net.NetMsg_HEFUACTIVITY_LianYaoHuLotteryGet]: request('LianYaoHuLotteryGetReq', (p: { type: number; cfgId: number }) => p),
    [Net.NetMsg_HEFUACTIVITY_CommonCrossRank]: request(
      'CommonCrossRankReq',
      (p: { activityId: number }) => p,
      (reply) => mgr().initCommonCrossRank(reply),
    ),
    [Net.NetMsg_HEFUACTIVITY_GetHefuTotalChargeAward]: request(
      'GetHefuTotalChargeAwardReq',
      (p: { cfgId: number }) => p,
      (_reply, { cfgId }) => mgr().addTotalRechargeGift(cfgId),
      totalRechargeDot,
    ),
  };
  /**
   * The recharge and consume pushes change just the player's score in a ranking; place and rows
   * stay as the last `ViewHefuRank` reply left them. With place 4 and score 100 held, a push of
   * 250 gives place 4 and score 250. These two name no event here. The growth fund, the packs and
   * the tasks are replaced as a whole, so their messages have to bring the full state and not a
   * difference.
   */
  static override pushes = {
    [Net.NetMsg_HEFUACTIVITY_onHefuRechargeNty]: push('HefuRechargeNty', ({ rmb }) => mgr().setMyScore(Activity_HefuRechargeRank, rmb)),
    [Net.NetMsg_HEFUACTIVITY_onHefuTotalLoginNty]: push('HefuTotalLoginNty', ({ loginDay }) => mgr().setLoginDay(loginDay), loginDot),
    [Net.NetMsg_HEFUACTIVITY_onHefuTotalConsumeNty]: push('HefuTotalConsumeNty', ({ gold }) =>
      mgr().setMyScore(Activity_HefuFestivalConsumeRank, gold),
    ),
    [Net.NetMsg_HEFUACTIVITY_onHefuContinuousRechargeNty]: push(
      'HefuContinuousRechargeNty',
      ({ maxContinuousDay }) => mgr().setMaxContinuousDay(maxContinuousDay),
      [[Dot.DotEvent_hefuActivityUI_subHefuContinuousRechargeUI_draw]],
    ),
    [Net.NetMsg_HEFUACTIVITY_onHefuArenaRankNty]: push('HefuArenaRankNty', ({ maxRank }) => mgr().setMaxArenaRank(maxRank), [
      [Dot.DotEvent_hefuActivityUI_subHefuArenaRankUI_draw],
    ]),
    [Net.NetMsg_HEFUACTIVITY_onHefuActivityTaskNty]: push('HefuActivityTaskNty', (data) => mgr().initActiveTasks(data), [
      [Dot.DotEvent_hefuActivityUI_subHefuActiveTaskUI_draw],
    ]),
    [Net.NetMsg_HEFUACTIVITY_onHefuZeroYuanGiftInfoNty]: push('HefuZeroYuanGiftInfoNty', (data) => mgr().initZeroYuanGifts(data), [
      [Dot.DotEvent_mainTownUI_hefuZeroYuanGiftUI_draw],
    ]),
    [Net.NetMsg_HEFUACTIVITY_onHefuFightingSprintNty]: push('HefuFightingSprintNty', ({ upFc }) => mgr().setFightSprintUpFc(upFc), [
      [Dot.DotEvent_hefuActivityUI_subHefuFightSprintUI_draw],
    ]),
    [Net.NetMsg_HEFUACTIVITY_onHefuGrowthFundNty]: push('HefuGrowthFundNty', (data) => mgr().initGrowthFund(data), [
      [Dot.DotEvent_mainTownUI_hefuGrowthFundUI_draw],
    ]),
    [Net.NetMsg_HEFUACTIVITY_onHefuConsumeGiftNty]: push('HefuConsumeGiftNty', ({ gold }) => mgr().setConsumeGiftGold(gold), [
      [Dot.DotEvent_hefuActivityUI_subHefuRechargeHaoliUI_draw],
    ]),
    [Net.NetMsg_HEFUACTIVITY_RewardGet]: push('HefuSingleRechargeNty', ({ infos }) => HefuSingleRechargeMgr.ins().initHefuSingleRechargeInfo(infos), [
      [Dot.DotEvent_hefuActivityUI_subHefuSingleRechargeUI_draw],
    ]),
    [Net.NetMsg_HEFUACTIVITY_onHefuGuildWarNty]: push('HefuGuildWarNty', (data) => SubHefuGulidFightMgr.ins().updateHefuGulidFightInfo(data), [
      [Dot.DotEvent_ActivityStateChange],
    ]),
    [Net.NetMsg_UPDATE_LianYaoHuPersonalNty]: push('LianYaoHuPersonalNty', (data) => HefuLianyaoMgr.ins().initLianyaoInfo(data), lianyaoDot),
    [Net.NetMsg_UPDATE_LianYaoHuLotteryNty]: push('LianYaoHuLotteryNty', (data) => HefuLianyaoMgr.ins().initOtherInfo(data), lianyaoDot),
    [Net.NetMsg_HEFUACTIVITY_onHefuTotalRechargeNty]: push('HefuTotalRechargeNty', (data) => mgr().initTotalRecharge(data), totalRechargeDot),
    /** The daily login has no other message. */
    [Net.NetMsg_HEFUACTIVITY_onHefuFandorDailyLoginNty]: push('HefuFandorDailyLoginNty', ({ loginDay }) => mgr().setLoginDay2(loginDay), loginDot),
    [Net.NetMsg_HEFUACTIVITY_onHefuFandorGiftNty]: push('HefuFandorGiftNty', (data) => HefuFandorGiftMgr.ins().initGiftInfo(data)),
  };
}
