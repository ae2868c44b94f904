/*
 * Ties the network messages of scheduled activities to the state they change and to the dot events
 * that tell the screens. An entry for a request names its message, may shape the caller's
 * parameters into the body, and may handle the reply together with those same parameters; an entry
 * for a push stores what the server sent. Most of the data ends in ActivityMgr, which keeps it for
 * later reads, while some activities have managers of their own. The entries hold no state
 * themselves, so a new message needs a store in a manager as well as its events here.
 */
import { MsgHdlr, type Push, push, request } from '../../boot/MsgHdlr';
import { Activity_KaifuCDLR_1152 } from '../../ids/activities';
import * as Dot from '../../ids/dotEvents';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { NationalDayCarnivalMgr } from '../festival/nationalDay/NationalDayCarnivalMgr';
import { NationalDayHighMgr } from '../festival/nationalDay/NationalDayHighMgr';
import { HefuLianyaoMgr } from '../hefu/draw/HefuLianyaoMgr';
import { GodPetComingMgr } from '../kaifu/single/GodPetComingMgr';
import { TjhlActivityMgr } from '../wonderful/tjhl/TjhlActivityMgr';
import { ActivityMgr } from './ActivityMgr';
import { type Draw, reactToDraw } from './draw/draw';
import { openRedPacket } from './openRedPacket';
import { pushesOfOthers } from './pushesOfOthers';

/**
 * What a caller passes to ask for a draw: the fields of Draw and one flag for the client alone.
 * The request picks activityId, param1 and param2 by name for its body, so isJump is not sent; it
 * waits in the parameters until the reply comes and then goes to reactToDraw, as false if it was
 * left out.
 */
interface Ask extends Draw {
  /** The panel that draws shows the prizes itself. */
  isJump?: boolean;
}

/**
 * Looked up at each use instead of being held in a constant. The tables below are built while the
 * module loads, and a held instance would have to exist at that moment; inside the callbacks the
 * lookup waits until a message arrives.
 */
const mgr = (): ActivityMgr => ActivityMgr.ins();
/**
 * Shared by the push with the whole list of times and the push with changes to it, since either
 * can alter which activities run. The brackets are double because an entry takes a list of events,
 * and each event is itself a tuple that starts with its id.
 */
const openChange = [[Dot.DotEvent_ActivityOpenChange]] as const;
/** The badges of most tabs hear of all progress; `dots` are those that wait for just this. */
const progress = <N extends keyof Messages>(name: N, store: (data: Messages[N]) => void, ...dots: number[]): Push<Messages[N]> =>
  push(
    name,
    store,
    [Dot.DotEvent_ActivityStateChange, ...dots].map((dot) => [dot] as const),
  );

/** What the server schedules outside its opening. */
export class ActivityMsgHdlr extends MsgHdlr {
  /**
   * Keyed by message number. Where a claim's reply says nothing of use, the store works from the
   * request: ActivityGet marks the cfgId that was asked for, so the row counts as taken once the
   * reply is handled. The red packet's type likewise stays out of the body and serves only when
   * the packet opens. The daily big gift passes the current level back in, because
   * initDailyBigGift overwrites level and isReceive together. A draw for Activity_KaifuCDLR_1152
   * gets an empty list from dotsFirst, other draws get DotEvent_TreasureAward.
   */
  static override requests = {
    [Net.NetMsg_ACTIVITY_RechargeHongbaoGet]: request(
      'RechargeHongbaoGetReq',
      ({ id }: { id: number; type: number }) => ({ id }),
      ({ bind }, { type }) => openRedPacket(bind, type),
    ),
    [Net.NetMsg_ACTIVITY_ActivityGet]: request(
      'ActivityGetReq',
      (p: { activityId: number; cfgId: number }) => p,
      (_reply, { activityId, cfgId }) => mgr().setGift(activityId, cfgId),
      [[Dot.DotEvent_ActivityStateChange]],
    ),
    [Net.NetMsg_ACTIVITY_ZeroYuanGiftBuy]: request('ZeroYuanGiftBuyReq', (p: { giftId: number }) => p),
    [Net.NetMsg_ACTIVITY_ZeroYuanGiftRwd]: request('ZeroYuanGiftRwdReq', (p: { giftId: number }) => p),
    [Net.NetMsg_ACTIVITY_onTreasureAward]: request(
      'TreasureAwardReq',
      ({ activityId, param1 = 0, param2 }: Ask) => ({ activityId, param1, param2 }),
      (drawn, { isJump = false }) => reactToDraw(drawn, isJump),
      { dotsFirst: ({ activityId }) => (activityId === Activity_KaifuCDLR_1152 ? [] : [[Dot.DotEvent_TreasureAward]]) },
    ),
    [Net.NetMsg_ACTIVITY_TreasureInfo]: request(
      'ActivityTreasureInfoReq',
      (p: { activityId: number }) => p,
      ({ record }, { activityId }) => HefuLianyaoMgr.ins().initLog(activityId, record),
    ),
    [Net.NetMsg_ACTIVITY_onDailyBigGiftRwd]: request(
      'DailyBigGiftRwdReq',
      undefined,
      () => mgr().initDailyBigGift({ level: mgr().getLv(), isReceive: true }),
      [[Dot.DotEvent_everydayBigGiftUI_draw]],
    ),
    [Net.NetMsg_ACTIVITY_EverydayRechargeRwd]: request(
      'EverydayRechargeRwdReq',
      (p: { giftId: number }) => p,
      (_reply, { giftId }) => mgr().addEverydayRecharge(giftId),
      [[Dot.DotEvent_dailyRechargeUI_draw]],
    ),
    [Net.NetMsg_ACTIVITY_GetFollowGift]: request('GetFollowGiftReq'),
    [Net.NetMsg_ACTIVITY_GetShareGift]: request('GetShareGiftReq'),
    [Net.NetMsg_ACTIVITY_Share]: request('ActivityShareReq'),
    [Net.NetMsg_ACTIVITY_GetInviteGift]: request('GetInviteGiftReq', (p: { giftId: number; giftType: number }) => p),
    [Net.NetMsg_ACTIVITY_GetCollectionGift]: request('GetCollectionGiftReq'),
    [Net.NetMsg_ACTIVITY_ExchangeByCode]: request('ExchangeByCodeReq', (p: { code: string }) => p),
    [Net.NetMsg_ACTIVITY_AwardAchievement]: request('ActivityAwardAchievementReq', (p: { id: number; isTriple: boolean }) => p),
    [Net.NetMsg_ACTIVITY_AfterAchievementShare]: request('AfterAchievementShareReq', (p: { id: number }) => p),
    [Net.NetMsg_ACTIVITY_AwardShareGift]: request('AwardShareGiftReq'),
    [Net.NetMsg_ACTIVITY_AwardCollectionGift]: request('AwardCollectionGiftReq', (p: { id: number }) => p),
    [Net.NetMsg_ACTIVITY_AfterCollect]: request('ActivityAfterCollectReq'),
    [Net.NetMsg_ACTIVITY_AwardCreateQuickGift]: request('AwardCreateQuickGiftReq', (p: { id: number }) => p),
    [Net.NetMsg_ACTIVITY_AfterCreateQuick]: request('AfterCreateQuickReq'),
    [Net.NetMsg_ACTIVITY_ViewHolidayRank]: request(
      'ViewHolidayRankReq',
      (p: { activityId: number }) => p,
      (reply) => mgr().initRankList(reply),
    ),
    [Net.NetMsg_ACTIVITY_ViewLiuyiBossInfo]: request('ViewLiuyiBossInfoReq', undefined, (reply) => mgr().initHolidayBosses(reply)),
    [Net.NetMsg_ACTIVITY_GenerateWorship]: request('ActivityGenerateWorshipReq'),
  };
  /**
   * Entries made with progress raise the general state change first and then their own dots:
   * HolidayTotalLoginNty raises two events, HolidayGiftNty one. Entries made with plain push raise
   * just what they list, so a tab that waits for the general event does not hear of them through
   * it. ActivitySegmentTimeNty stores nothing and only raises its event. The spread of
   * pushesOfOthers comes last, so an equal key in it would replace an entry above.
   */
  static override pushes = {
    [Net.NetMsg_ACTIVITY_onActivityTimeNty]: push('ActivityTimeNty', ({ infos }) => mgr().initActivityTimes(infos), openChange),
    [Net.NetMsg_ACTIVITY_onActivityTimeChangeNty]: push(
      'ActivityTimeChangeNty',
      ({ opType, infos }) => mgr().setActivityTimeInfo(opType, infos),
      openChange,
    ),
    [Net.NetMsg_ACTIVITY_onEverydayRechargeNty]: push('EverydayRechargeNty', (data) => mgr().initEverydayRecharge(data), [
      [Dot.DotEvent_dailyRechargeUI_draw],
    ]),
    [Net.NetMsg_ACTIVITY_onKuanghuanTotalRechargeInfoNty]: progress('KuanghuanTotalRechargeInfoNty', ({ rmb }) =>
      mgr().setHappyTotalRechargeRmb(rmb),
    ),
    [Net.NetMsg_ACTIVITY_onHolidayTotalLoginNty]: progress(
      'HolidayTotalLoginNty',
      ({ days }) => mgr().setFestivalDay(days),
      Dot.DotEvent_festivalActivityUI_subFestivalLoginUI_draw,
    ),
    [Net.NetMsg_ACTIVITY_onHolidayTotalRechargeNty]: progress(
      'HolidayTotalRechargeNty',
      ({ rmb }) => mgr().setFestivalRmb(rmb),
      Dot.DotEvent_festivalActivityUI_subFestivalRechargeUI_draw,
    ),
    [Net.NetMsg_ACTIVITY_onHolidayTotalConsumeNty]: progress(
      'HolidayTotalConsumeNty',
      (data) => mgr().initFestivalGold(data),
      Dot.DotEvent_festivalActivityUI_subFestivalConsumeUI_draw,
    ),
    [Net.NetMsg_ACTIVITY_onHolidayGiftNty]: progress('HolidayGiftNty', (data) => mgr().initActivityGifts(data)),
    [Net.NetMsg_ACTIVITY_Nty30186]: progress(
      'HolidayContinuousRechargeNty',
      (data) => mgr().setContinuousDays(data),
      Dot.DotEvent_festivalActivityUI_subFestivalContinRchgUI_draw,
    ),
    [Net.NetMsg_ACTIVITY_onHolidaySingleRechargeNty]: progress('HolidaySingleRechargeNty', (data) => mgr().initSingleRecharges(data)),
    [Net.NetMsg_ACTIVITY_onLiuyiInfoNty]: progress('LiuyiInfoNty', (data) => mgr().initHolidayBosses(data)),
    [Net.NetMsg_ACTIVITY_onZhuanyizhuanNty]: progress(
      'ZhuanyizhuanNty',
      (data) => mgr().initTurnTreasure(data),
      Dot.DotEvent_turnTreasureUI_treasure,
    ),
    [Net.NetMsg_ACTIVITY_onWeekendGiftNty]: progress('WeekendGiftNty', (data) => mgr().initWeekendGifts(data), Dot.DotEvent_WeekendGift293),
    [Net.NetMsg_ACTIVITY_onActivitySegmentTimeNty]: push('ActivitySegmentTimeNty', undefined, [[Dot.DotEvent_WeekendGift294]]),
    [Net.NetMsg_CDLR_Nty30559]: progress('ActivityTaskBaseNty', (data) => mgr().initCommonTasks(data)),
    [Net.NetMsg_CDLR_onCDLRRechargeNty]: progress('SingleRechargeBaseNty', (data) => mgr().initCommonRecharges(data), Dot.DotEvent_CDLR_canGetAward2),
    [Net.NetMsg_ACTIVITY_onGenerateLotteryNty]: progress('GenerateLotteryNty', (data) => mgr().initCommonDraws(data)),
    [Net.NetMsg_ACTIVITY_onGodPetComingInfoNty]: push('GodPetComingInfoNty', ({ gold }) => GodPetComingMgr.ins().setGodPetGold(gold), [
      [Dot.DotEvent_godPetComingUI_draw],
    ]),
    [Net.NetMsg_ACTIVITY_onExchangeNty]: push('TianjianghaoliExchangeNty', ({ infos }) => TjhlActivityMgr.ins().initExchangeInfo(infos), [
      [Dot.DotEvent_tjhlActivityUI_subExchangeUI_draw],
    ]),
    [Net.NetMsg_ACTIVITY_onSingleRechargeNty]: push(
      'TianjianghaoliSingleRechargeNty',
      ({ recharges, draws }) => {
        // Recharges and draws come in one message and are stored in one callback, so the entry's
        // single event stands for both counts.
        TjhlActivityMgr.ins().initSingleRchgCnt(recharges);
        TjhlActivityMgr.ins().initSingleDrawCnt(draws);
      },
      [[Dot.DotEvent_tjhlActivityUI_subSingleRchgUI_draw]],
    ),
    [Net.NetMsg_ACTIVITY_onConsumeNty]: push(
      'TianjianghaoliConsumeNty',
      ({ gold, gift }) => {
        // Gold that was spent, whereas the recharge entry below passes on money paid in.
        TjhlActivityMgr.ins().initTotalConsume(gold);
        // The recharge message below also has a field called gift, but it goes to another setter;
        // an entry copied from this one needs both calls changed.
        TjhlActivityMgr.ins().initTotalConsumeGift(gift);
      },
      [[Dot.DotEvent_tjhlActivityUI_subTotalConsumeUI_draw]],
    ),
    [Net.NetMsg_ACTIVITY_onRechargeNty]: push(
      'TianjianghaoliRechargeNty',
      ({ rmb, gift }) => {
        TjhlActivityMgr.ins().initTotalRecharge(rmb);
        TjhlActivityMgr.ins().initTotalRechargeGift(gift);
      },
      [[Dot.DotEvent_tjhlActivityUI_subTotalRchgUI_draw]],
    ),
    [Net.NetMsg_ACTIVITY_onGuoqingKuanhuanNty]: push(
      'GuoqingKuanhuanNty',
      ({ rmb, receiveIds }) => NationalDayCarnivalMgr.ins().init(rmb, receiveIds),
      [[Dot.DotEvent_festivalUI_subNationalDayCarnival]],
    ),
    [Net.NetMsg_ACTIVITY_onGuoqingHaidianNty]: push('GuoqingHaidianNty', (data) => NationalDayHighMgr.ins().init(data), [
      [Dot.DotEvent_festivalUI_subNationalDayHigh],
    ]),
    ...pushesOfOthers,
  };
  /**
   * A list instead of a table, as its entry is known by message name and has no number. It shares
   * its store and event with the claim among the requests: after a push with level 3 and isReceive
   * false, a claim stores level 3 and true, and getIsGetDailyBigGift goes from 0 to 1. Before any
   * push the level is 1.
   */
  static override namedPushes = [push('DailyBigGiftNty', (data) => mgr().initDailyBigGift(data), [[Dot.DotEvent_everydayBigGiftUI_draw]])];
}
