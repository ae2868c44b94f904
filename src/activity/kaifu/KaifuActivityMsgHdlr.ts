/*
 * Ties the messages of the server's opening activities to the managers that keep their state and
 * to the dot events that tell pages and badges of a change. An answer or a push is first stored by
 * its handler, then its events are raised. The push of the server's days does more: it may begin a
 * new day, switches the daily dots and asks again for the counts and shop data that belong to a
 * day. Those counts come back through the group recharge and universal upgrade requests.
 */
import { DotMgr } from '../../app/dot/DotMgr';
import { DotUtil } from '../../app/dot/DotUtil';
import { NetTimer } from '../../app/NetTimer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { GlobalUtil } from '../../common/GlobalUtil';
import { GodEquipGiftMgr } from '../../growth/god/equip/GodEquipGiftMgr';
import { askForGuildBadges } from '../../guild/GuildMsgHdlr';
import { Activity_KaifuGroupRecharge } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_MysteryShop } from '../../ids/functions';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { CommonGiftMgr } from '../../shop/gift/CommonGiftMgr';
import { KaifuActivityMgr } from '../base/KaifuActivityMgr';
import { AnimalsAwakeMgr } from '../wonderful/animals/AnimalsAwakeMgr';
import { pushesOfOthers } from './pushesOfOthers';
import { ShenqiGiftMgr } from './shop/ShenqiGiftMgr';
import { GodPetComingMgr } from './single/GodPetComingMgr';
import { GroupRechargeMgr } from './targets/GroupRechargeMgr';
import { PersonUpMgr } from './targets/PersonUpMgr';

/**
 * Looked up at each use, so no handler holds on to an instance of its own.
 */
const mgr = (): KaifuActivityMgr => KaifuActivityMgr.ins();
/**
 * A list of events, each itself a list that begins with the event's id. Claims and most pushes of
 * taken rewards share it.
 */
const giftDot = [[Dot.DotEvent_ActivityGift]] as const;
/**
 * Names one reward row of one activity. Buying a gift sends the same pair.
 */
interface ClaimParams {
  activityId: number;
  cfgId: number;
}

/** The activities of the server's opening. */
export class KaifuActivityMsgHdlr extends MsgHdlr {
  /**
   * Each entry gives the message's name, how the caller's parameters become its body, what stores
   * the answer, and the events to raise. Undefined in second place means that nothing is sent
   * along; an entry that ends earlier stores nothing from its answer here.
   */
  static override requests = {
    [Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet]: request(
      'KaifuActivityGetReq',
      (p: ClaimParams) => p,
      ({ activityId, cfgId }) => mgr().setGift(activityId, cfgId),
      giftDot, // after the listeners: some pages record the claim themselves
    ),
    [Net.NetMsg_KAIFUACTIVITY_KaifuGroupRecharge]: request(
      'KaifuGroupRechargeReq',
      undefined,
      ({ count }) => GroupRechargeMgr.ins().setRechargeCount(count),
      [[Dot.DotEvent_kaifuActivityUI_subGroupRechargeUI_draw]],
    ),
    [Net.NetMsg_KAIFUACTIVITY_KaifuUniversalUpgrade]: request(
      'KaifuUniversalUpgradeReq',
      undefined,
      ({ infos }) => PersonUpMgr.ins().setAllRechargeCount(infos),
      [[Dot.DotEvent_KaifuUpDraw]],
    ),
    [Net.NetMsg_KAIFUACTIVITY_PerfectPartner]: request('KaifuactivityPerfectPartnerReq'),
    [Net.NetMsg_KAIFUACTIVITY_KaifuGiftBuy]: request('KaifuGiftBuyReq', (p: ClaimParams) => p),
    [Net.NetMsg_KAIFUACTIVITY_KaifuEightDaysTargetGifts]: request('KaifuEightDaysTargetGiftsReq', (p: { cfgId: number }) => p),
    [Net.NetMsg_KAIFUACTIVITY_AwakeUpKun]: request('AwakeUpKunReq', (p: { kunId: number; awakeType: number }) => p),
    [Net.NetMsg_KAIFUACTIVITY_LotteryAwakeUpRate]: request(
      'LotteryAwakeUpRateReq',
      (p: { kunId: number }) => p,
      ({ rate }) => AnimalsAwakeMgr.ins().setRate(rate),
      [[Dot.DotEvent_AnimalsAwakeUI_subAnimalsAwakeUI_lottery]],
    ),
    [Net.NetMsg_KAIFUACTIVITY_ExtractStar]: request('KaifuactivityExtractStarReq', (p: { isUse: number }) => p),
    [Net.NetMsg_KAIFUACTIVITY_Reset]: request('KaifuactivityResetReq'),
    [Net.NetMsg_KAIFUACTIVITY_GetAward]: request('KaifuactivityGetAwardReq', (p: { starCnt: number }) => p),
    [Net.NetMsg_KAIFUACTIVITY_QiXingStartGame]: request('QiXingStartGameReq'),
  };
  /**
   * The last argument of a push is either a plain list of events or an object, which can add a
   * step to run afterwards.
   */
  static override pushes = {
    [Net.NetMsg_KAIFUACTIVITY_onKaifuTimeNty]: push(
      'KaifuTimeNty',
      ({ openServerDays, isZeroDay }) => {
        // Must come before initOpenServerDays, which overwrites the number compared here. With 3
        // stored, a push of 4 begins a day; another 3 or a jump to 6 does not.
        if (openServerDays === mgr().getOpenServerDays() + 1) NetTimer.ins().beginDay();
        mgr().initOpenServerDays(openServerDays);
        mgr().setIsZeroDay(isZeroDay);
      },
      {
        // These steps wait until the new day is stored, because the activities asked about below
        // are judged by the manager's state.
        after: (data) => {
          switchDailyDots(data);
          askServerCounts(); // they start anew
          ShopUtil.reqDataOfNewDay();
          askForGuildBadges();
          UILayerMgr.ins().newDay();
        },
      },
    ),
    [Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGiftNty]: push('KaifuActivityGiftNty', readGifts, giftDot),
    [Net.NetMsg_KAIFUACTIVITY_onKaifuActivityTimeNty]: push('KaifuActivityTimeNty', ({ infos }) => mgr().initActivityTimes(infos), {
      dots: [[Dot.DotEvent_ActivityOpenChange]],
      after: askServerCounts,
    }),
    [Net.NetMsg_KAIFUACTIVITY_onKaifuGodPetComingInfoNty]: push(
      'KaifuGodPetComingInfoNty',
      ({ gold, gift }) => {
        // The gold and the taken rows live in two managers; both are set before the one redraw
        // event.
        GodPetComingMgr.ins().setGold(gold);
        mgr().initGifts('godPetComingGift', gift);
      },
      [[Dot.DotEvent_godPetComingUI_draw]],
    ),
    [Net.NetMsg_KAIFUACTIVITY_onGodEquipGiftNty]: push('GodEquipGiftNty', ({ gift }) => GodEquipGiftMgr.ins().initGodEquipGift(gift)),
    [Net.NetMsg_KAIFUACTIVITY_onKaifuShenqiRechargeNty]: push(
      'KaifuShenqiRechargeNty',
      ({ rmb }) => mgr().setTotals({ shenqiRechargeRmb: rmb }),
      giftDot,
    ),
    [Net.NetMsg_KAIFUACTIVITY_onKaifuShenqiGiftNty]: push('KaifuShenqiGiftNty', ({ gift }) => ShenqiGiftMgr.ins().initShenqiGift(gift)),
    [Net.NetMsg_KAIFUACTIVITY_onKaifuContinConsumeNty]: push(
      'KaifuContinConsumeNty',
      (data) => {
        // The taken rows and the three totals arrive together, so a page drawn on the gift event
        // finds them in step.
        mgr().initGifts('continConsumeGift', data.gift);
        mgr().setTotals({ continConsumeDay: data.curContinuousDay, topContinConsumeDay: data.topContinuousDay, consumeGold: data.gold });
      },
      giftDot,
    ),
    [Net.NetMsg_KAIFUACTIVITY_onActivityGiftNty]: push(
      'ActivityGiftNty',
      ({ activityId, gift }) => CommonGiftMgr.ins().initCommonGift(activityId, gift),
      giftDot,
    ),
    [Net.NetMsg_KAIFUACTIVITY_onTotalRechargeNty]: push(
      'TotalRechargeNty',
      ({ rmb, gift }) => {
        mgr().initTotalGift(gift);
        mgr().setTotals({ totalRecharge: rmb });
      },
      giftDot,
    ),
    [Net.NetMsg_KAIFUACTIVITY_onTotalConsumeNty]: push(
      'TotalConsumeNty',
      ({ gold, gift }) => {
        // KaifuGifts binds this list to no activity, so a claim is not added to it by activity id;
        // the rows have to come from this push.
        mgr().initGifts('totalConsumeGift', gift);
        mgr().setTotals({ totalConsume: gold });
      },
      [[Dot.DotEvent_kaifuActivityUI_subTotalConsumeUI_draw]],
    ),
    ...pushesOfOthers,
  };
  /**
   * Registered by its name alone, without a message id as key, and therefore kept out of the map
   * above.
   */
  static override namedPushes = [push('AnimalsAwakeUpNty', (data) => AnimalsAwakeMgr.ins().initInfo(data), [[Dot.DotEvent_AnimalsAwake]])];
}

/**
 * Spreads one large push over the manager, field by field. A new field of the message needs its
 * own line here, or it is dropped. Some setters go by other names than their fields: kuanhuan
 * fills the happy activities, and rmbNotGift the money of the continuous recharge.
 */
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

/** Asks how many players have recharged together or raised today's growth line. Nobody pushes that, and badges go by it. */
function askServerCounts(): void {
  // Asked only while the activity is open. The answer ends in GroupRechargeMgr through the request
  // entry above.
  if (mgr().isActivityOpen(Activity_KaifuGroupRecharge)) NetMsgHdlr.ins().requestMsg(Net.NetMsg_KAIFUACTIVITY_KaifuGroupRecharge, undefined);
  // An id of 0 means that no shared advancement runs, and then nothing is asked.
  if (mgr().getAllUpId()) NetMsgHdlr.ins().requestMsg(Net.NetMsg_KAIFUACTIVITY_KaifuUniversalUpgrade, undefined);
}

/** The dials to which the player is led once a day, in the server's first days and afterwards. */
const FIRST_DAYS = [Badge.GodEquipDialVisit, Badge.LuckyDialVisit];
/**
 * The counterpart of FIRST_DAYS: whichever list does not hold today gets closed.
 */
const LATER = [Badge.GodPetDialVisit];
/** Runs when the other listeners of the day have been told. */
function switchDailyDots({ openServerDays }: Messages['KaifuTimeNty']): void {
  const dots = DotMgr.ins();
  dots.triggerDotEvent(Dot.DotEvent_KaifuTime);
  // The limit itself still counts as first days: with a configured 7, day 7 gives true and day 8
  // false.
  const first = openServerDays <= GlobalUtil.ins().getValue('maintown_luckydialgrp_display_time');
  // Both lists are set on every push, one opened and the other closed, so crossing the limit needs
  // no memory of the day before.
  for (const dot of first ? FIRST_DAYS : LATER) dots.cancelCloseDotForever(dot);
  for (const dot of first ? LATER : FIRST_DAYS) dots.closeDotForever(dot);
  // The login dot of the mystery shop is opened again whatever the day's number.
  dots.cancelCloseDotForever(DotUtil.genLoginDotType(Func_MysteryShop));
}
