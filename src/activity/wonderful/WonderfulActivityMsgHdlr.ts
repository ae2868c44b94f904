/*
 * Connects the messages of the wonderful activities with the managers that keep their state.
 * Requests shape what is sent and, where a reply brings something to keep or show, pass it on;
 * pushes hand the server's data over. WonderfulActivityMgr takes what several activities keep
 * together, while others, such as the lucky dice and the colour stones, have managers of their
 * own. Entries can also name dot events that go with the message.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import type { ItemRecord } from '../../common/item/records';
import { RewardItemUtil } from '../../common/item/RewardItemUtil';
import * as Dot from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { showPrizes } from '../base/draw/showPrizes';
import { TreasureMgr } from '../base/treasure/TreasureMgr';
import { TreasureRankMgr } from '../festival/rank/TreasureRankMgr';
import { LuckyCardMgr } from './draw/LuckyCardMgr';
import { LuckyDiceMgr } from './draw/LuckyDiceMgr';
import { WonderfulContinueRechMgr } from './goals/WonderfulContinueRechMgr';
import { XilianCarnivalMgr } from './goals/XilianCarnivalMgr';
import { ColorStoneMgr } from './recharge/ColorStoneMgr';
import { WonderfulGrowUpGiftMgr } from './recharge/WonderfulGrowUpGiftMgr';
import { WonderfulActivityMgr } from './WonderfulActivityMgr';

/**
 * The tables below are built when the class is loaded. A function puts off the lookup of the
 * manager until a message needs it.
 */
const mgr = (): WonderfulActivityMgr => WonderfulActivityMgr.ins();
/**
 * Gives back what it gets; its use is the type, which tells that the caller has to name one table
 * row by cfgId.
 */
const byRow = (p: { cfgId: number }): { cfgId: number } => p;
/**
 * Shared by the pushes that bring both progress and the gifts already taken: the dice hunt, the
 * festival rebate, the race of the servers and the accumulated recharge. The consume ranking has
 * no gifts and goes without them.
 */
const progressDots = [[Dot.DotEvent_WonderfulActivityA], [Dot.DotEvent_WonderfulActivityB]] as const;

/**
 * The prizes go straight from the reply to the screen and are not stored, unlike those of the hunt
 * roll, which wait in WonderfulActivityMgr until they are read.
 */
function showDicePrizes(gainTipsNty: readonly ItemRecord[]): void {
  showPrizes(gainTipsNty);
  RewardItemUtil.onRewardList2RedCardNotify(gainTipsNty);
}

export class WonderfulActivityMsgHdlr extends MsgHdlr {
  /**
   * The arguments after the name are payload, reply handler and dot events, in this order. An
   * undefined therefore holds the place of the payload where nothing is sent but the reply is
   * used, as for LuckDiceRewardReq. The two rank requests ask for a range, and their reply
   * replaces the page held before: after places 1 to 10, asking for 11 to 20 leaves only the
   * second ten in the manager.
   */
  static override requests = {
    [Net.NetMsg_WONDERFULACTIVITY_AccuRechargeRebateRwd]: request('AccuRechargeRebateRwdReq'),
    [Net.NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntRoll]: request(
      'CsmTreasureHuntRollReq',
      (p: { type: number }) => p,
      ({ steps, itemList }) => {
        // Steps and prizes are set together, so both belong to the same roll. The cell of the
        // marker is not in this reply; it comes with a push of its own, CsmTreasureHuntIdxNty.
        mgr().setCsmTreasureSteps(steps);
        mgr().setGainTips(itemList);
      },
      [[Dot.DotEvent_CsmTreasureHuntRoll]],
    ),
    [Net.NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntRwd]: request('CsmTreasureHuntRwdReq', byRow),
    [Net.NetMsg_WONDERFULACTIVITY_CrossServerCsmRankInfo]: request(
      'CrossServerCsmRankInfoReq',
      (p: { startIndex: number; endIndex: number }) => p,
      ({ ranks }) => mgr().setCsmRankInfo(ranks),
    ),
    [Net.NetMsg_WONDERFULACTIVITY_CrossServerPkRankInfo]: request(
      'CrossServerPkRankInfoReq',
      (p: { startIndex: number; endIndex: number }) => p,
      ({ ranks }) => mgr().setFcRankInfo(ranks),
    ),
    [Net.NetMsg_WONDERFULACTIVITY_CrossServerPkRwd]: request('CrossServerPkRwdReq', byRow),
    [Net.NetMsg_WONDERFUL_onAccuRechargeRwd]: request('AccuRechargeRwdReq', byRow),
    [Net.NetMsg_WONDERFUL_onFestivalRebate]: request('WonderfulFestivalRebateReq', byRow),
    [Net.NetMsg_WONDERFULACTIVITY_LuckDiceThrow]: request('LuckDiceThrowReq'),
    [Net.NetMsg_WONDERFULACTIVITY_LuckDiceChange]: request('LuckDiceChangeReq', (p: { index: number }) => p),
    [Net.NetMsg_WONDERFULACTIVITY_LuckDiceReward]: request('LuckDiceRewardReq', undefined, ({ itemList }) => showDicePrizes(itemList)),
    [Net.NetMsg_WONDERFULACTIVITY_LuckDiceOncePer]: request('LuckDiceOncePerReq'),
    [Net.NetMsg_WONDERFULACTIVITY_WonderfulLuckyDraw]: request('WonderfulLuckyDrawReq', (p: { pos: number }) => p),
    [Net.NetMsg_WONDERFULACTIVITY_WonderfulViewTreasureRank]: request(
      'WonderfulViewTreasureRankReq',
      undefined,
      ({ ranks, myRank, myScore, userInfo1st }) => TreasureRankMgr.ins().initSelfRankInfo(ranks, myRank, myScore, userInfo1st),
    ),
  };
  /**
   * The init methods of WonderfulActivityMgr put the pushed object in place of the old one without
   * merging, so a push has to carry all its fields, not just the changed ones. Where info can be
   * absent, as in WonderfulTotalRechargeNty, the handler tests it first and a push without it
   * leaves the manager as it was. BgRechargeRebateNty is registered without a handler, so nothing
   * of it is stored here.
   */
  static override pushes = {
    [Net.NetMsg_WONDERFULACTIVITY_onBgRechargeRebateNty]: push('BgRechargeRebateNty'),
    [Net.NetMsg_WONDERFULACTIVITY_onWonderfulTreasureNty]: push('WonderfulTreasureNty', (data) => TreasureMgr.ins().initWonderfulTreasure(data), [
      [Dot.DotEvent_TreasureTicketChange],
    ]),
    [Net.NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntNty]: push('CsmTreasureHuntNty', (data) => mgr().initCsmTreasure(data), progressDots),
    [Net.NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntIdxNty]: push('CsmTreasureHuntIdxNty', ({ idx }) => mgr().setCsmTreasureIdx(idx)),
    [Net.NetMsg_WONDERFUL_onFestivalRebateNty]: push('FestivalRebateNty', (data) => mgr().initFestivalRebate(data), progressDots),
    [Net.NetMsg_WONDERFULACTIVITY_onCrossServerConsumeNty]: push('CrossServerConsumeNty', (data) => mgr().initCrossServerCsm(data)),
    [Net.NetMsg_WONDERFULACTIVITY_onCrossServerPkNty]: push('CrossServerPkNty', (data) => mgr().initCrossServerPk(data), progressDots),
    [Net.NetMsg_WONDERFUL_onAccuRechargeNty]: push('AccuRechargeNty', (data) => mgr().initAccumulateCharge(data), progressDots),
    [Net.NetMsg_WONDERFULACTIVITY_onWonderfulLoginRewardNty]: push('WonderfulLoginRewardNty', ({ days }) => mgr().setLoginDay(days), [
      [Dot.DotEvent_wonderfulActivityUI_subLoginRewardUI_draw],
    ]),
    [Net.NetMsg_WONDERFULACTIVITY_onWonderfulTotalRechargeNty]: push(
      'WonderfulTotalRechargeNty',
      ({ info }) => info && ColorStoneMgr.ins().setInfo(info),
      [[Dot.DotEvent_wonderfulActivityUI_subTotalRechargeUI_draw]],
    ),
    [Net.NetMsg_WONDERFULACTIVITY_ContinueRechNty]: push(
      'WonderfulContinuousRechargeNty',
      ({ info }) => info && WonderfulContinueRechMgr.ins().initInfo(info),
      [[Dot.DotEvent_wonderfulActivityUI_subContinueRechargeUI_draw]],
    ),
    [Net.NetMsg_WONDERFULACTIVITY_onWonderfulGrowthGiftNty]: push(
      'WonderfulGrowthGiftNty',
      ({ giftArr }) => WonderfulGrowUpGiftMgr.ins().initGrowUpGiftInfo(giftArr),
      [[Dot.DotEvent_wonderfulActivityUI_subGrowUpGiftUI_draw]],
    ),
    [Net.NetMsg_WONDERFULACTIVITY_onWonderfulLuckyDrawNty]: push('WonderfulLuckyDrawNty', ({ info }) => info && LuckyCardMgr.ins().initInfo(info), [
      [Dot.DotEvent_wonderfulActivityUI_subLuckyCardUI_draw],
    ]),
    [Net.NetMsg_WONDERFULACTIVITY_XilianKuanhuanNty]: push(
      'WonderfulXilianKuanghuanNty',
      ({ info }) => info && XilianCarnivalMgr.ins().initInfo(info),
      [[Dot.DotEvent_wonderfulActivityUI_subXilianCarnivalUI_draw]],
    ),
    [Net.NetMsg_WONDERFULACTIVITY_onLuckDiceNty]: push('LuckDiceNty', (info) => LuckyDiceMgr.ins().setInfo(info)),
    [Net.NetMsg_STRONGESTFAXIANG_Nty30597]: push('WonderfulStrongestFaxiangNty', (data) => mgr().initStrongestFaXiang(data), [
      [Dot.DotEvent_wonderfulActivityUI_subStrongestFaXiang_draw],
    ]),
  };
}
