/*
 * Ties the welfare messages to the managers that keep their state. The requests table gives, for
 * what the client sends, the message, the way its parameters are built and what to do with the
 * answer; the pushes table does the same for what the server sends unasked. Where a badge depends
 * on the new state, the entry also names its dot events. Pages list the same message ids in
 * redrawsOn and read the managers when they redraw.
 */
import { openInTurn } from '../../app/popups';
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import * as Dot from '../../ids/dotEvents';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { Panel_FuliOfflineBenefitUI } from '../../ids/panels';
import { FuliLifeLongCardMgr } from '../card/FuliLifeLongCardMgr';
import { FuliMillionGoldMgr } from '../card/FuliMillionGoldMgr';
import { FuliMoonCardMgr } from '../card/FuliMoonCardMgr';
import { FuliWeekCardMgr } from '../card/FuliWeekCardMgr';
import { FuliWeiDuanWeekCardMgr } from '../card/FuliWeiDuanWeekCardMgr';
import { FuliCashTreeMgr } from './FuliCashTreeMgr';
import { FuliLvGiftMgr } from './FuliLvGiftMgr';
import { FuliLvLimitShopMgr } from './FuliLvLimitShopMgr';
import { FuliOnlineGiftMgr } from './FuliOnlineGiftMgr';
import { FuliSigninMgr } from './FuliSigninMgr';
import { FuliWorldLvMgr } from './FuliWorldLvMgr';

/**
 * Goes with the list answer alone. A purchase names no dots, but the shop page asks for the list
 * after it, and the badge follows then.
 */
const offerDots = [[Dot.DotEvent_fuliUI_subFuliLvLimitShopUI_draw]] as const;
/** Whoever shows a card's badge asks again after each push about a card. */
const cardDots = [[Dot.DotEvent_MOLCardReward]] as const;

/** What the welfare panel gives. */
export class WelfareMsgHdlr extends MsgHdlr {
  /**
   * An answer handler gets the answer first and the sent parameters second. The purchase needs
   * both: if offer 7 was bought and the answer says 2 remain, setLave(7, 2) is called. A request
   * without a handler stores nothing from its answer; signing in, for instance, reaches
   * FuliSigninMgr through its push below.
   */
  static override requests = {
    [Net.NetMsg_WELFARE_WelfareSignInRwd]: request('WelfareSignInRwdReq', (p: { signInType: number }) => p),
    [Net.NetMsg_WELFARE_WelfareLevelGiftRwd]: request('WelfareLevelGiftRwdReq', (p: { id: number }) => p),
    [Net.NetMsg_WELFARE_WelfareMonthCardRcvGold]: request('WelfareMonthCardRcvGoldReq'),
    [Net.NetMsg_WELFARE_WelfareWeiDuanWeekCardRcvGold]: request('WelfareWeiDuanWeekCardRcvGoldReq'),
    [Net.NetMsg_WELFARE_WelfareWeekCardRcvGold]: request('WelfareWeekCardRcvGoldReq'),
    [Net.NetMsg_WELFARE_WelfareWorldLevelRwd]: request('WelfareWorldLevelRwdReq', (p: { idx: number }) => p),
    [Net.NetMsg_WELFARE_WelfareOfflineBenefit]: request('WelfareOfflineBenefitReq', undefined, showOfflineBenefit),
    [Net.NetMsg_WELFARE_WelfareCashTreeShake]: request('WelfareCashTreeShakeReq'),
    [Net.NetMsg_WELFARE_WelfareCashTreeOpenChest]: request('WelfareCashTreeOpenChestReq'),
    [Net.NetMsg_WELFARE_WelfareLifeLongCardGold]: request('WelfareLifeLongCardGoldReq'),
    [Net.NetMsg_WELFARE_WelfareOnlineGift]: request('WelfareOnlineGiftReq', (p: { id: number }) => p),
    [Net.NetMsg_WELFARE_WelfareLvLimiPurList]: request(
      'WelfareLvLimiPurListReq',
      undefined,
      ({ offers }) => FuliLvLimitShopMgr.ins().initShopList(offers),
      offerDots,
    ),
    [Net.NetMsg_WELFARE_WelfareLvLimiPur]: request(
      'WelfareLvLimiPurReq',
      (p: { id: number; count: number }) => p,
      ({ remain }, { id }) => FuliLvLimitShopMgr.ins().setLave(id, remain),
    ),
  };
  /**
   * The world level takes two pushes, and FuliWorldLvMgr merges them, so either may come first.
   * The ranking names no dots because canDrawReward() looks only at practice and rewards taken.
   * Entries without a handler store nothing and serve those who listen for the message, as the
   * cash tree page does for the critical shake.
   */
  static override pushes = {
    [Net.NetMsg_WELFARE_onWelfareSignInInfoNty]: push('WelfareSignInInfoNty', (it) => FuliSigninMgr.ins().init(it), [
      [Dot.DotEvent_fuliUI_subFuliSigninUI_signin],
    ]),
    [Net.NetMsg_WELFARE_onWelfareLevelGiftInfoNty]: push('WelfareLevelGiftInfoNty', ({ gifts }) => FuliLvGiftMgr.ins().init(gifts), [
      [Dot.DotEvent_fuliUI_subFuliLvGiftUI_draw],
    ]),
    [Net.NetMsg_WELFARE_onWelfareMonthCardNty]: push('WelfareMonthCardNty', (it) => FuliMoonCardMgr.ins().init(it), cardDots),
    [Net.NetMsg_WELFARE_onWelfareWeiduanWeekCardNty]: push('WelfareWeiduanWeekCardNty', (it) => FuliWeiDuanWeekCardMgr.ins().init(it), cardDots),
    [Net.NetMsg_WELFARE_onWelfareWeekCardNty]: push('WelfareWeekCardNty', (it) => FuliWeekCardMgr.ins().init(it), cardDots),
    [Net.NetMsg_WELFARE_onWelfareWorldLevelNty]: push('WelfareWorldLevelNty', (it) => FuliWorldLvMgr.ins().init(it), [
      [Dot.DotEvent_fuliUI_subFuliWorldLvUI_drawBtn],
    ]),
    [Net.NetMsg_WELFARE_onWelfareWorldLevelRankInfoNty]: push('WelfareWorldLevelRankInfoNty', (it) => FuliWorldLvMgr.ins().initWorldLvRankInfo(it)),
    [Net.NetMsg_WELFARE_onWelfareCashTreeNty]: push('WelfareCashTreeNty', (it) => FuliCashTreeMgr.ins().initCashTreeInfo(it), [
      [Dot.DotEvent_fuliUI_subFuliCashTreeUI_draw],
    ]),
    /** The tree's panel celebrates it. */
    [Net.NetMsg_WELFARE_onWelfareCashTreeCriticalNty]: push('WelfareCashTreeCriticalNty'),
    [Net.NetMsg_WELFARE_onWelfareLifeLongCardNty]: push(
      'WelfareLifeLongCardNty',
      (it) => FuliLifeLongCardMgr.ins().initLifeLongCardInfo(it),
      cardDots,
    ),
    [Net.NetMsg_WELFARE_onWelfareOnlineGifInfoNty]: push('WelfareOnlineGifInfoNty', (it) => FuliOnlineGiftMgr.ins().init(it), [
      [Dot.DotEvent_fuliUI_subFuliOnlineGiftUI_draw],
    ]),
    [Net.NetMsg_WELFARE_onBaiwanyuanbaoNty]: push('BaiwanyuanbaoNty', initMillionGold, [[Dot.DotEvent_fuliUI_subFuliMillionGoldUI_draw]]),
    /** The card itself comes with a message of its own. */
    [Net.NetMsg_WELFARE_onWelfareWeiduanWeekCardActivateNty]: push('WelfareWeiduanWeekCardActivateNty'),
    [Net.NetMsg_WELFARE_onFirstLoginNty]: push('FirstLoginNty', () => FuliMoonCardMgr.ins().setFirstLogin()),
  };
}

/**
 * A function declaration, like the one below, because the static tables above refer to it while
 * the class is being set up. A const arrow in this place would not be initialised by then, and
 * loading would fail.
 */
function initMillionGold({ loginDay, gifts }: Messages['BaiwanyuanbaoNty']): void {
  FuliMillionGoldMgr.ins().initLoginDay(loginDay);
  FuliMillionGoldMgr.ins().initGift(gifts);
}
/** A short absence earns nothing that is worth a window. */
function showOfflineBenefit(benefit: Messages['WelfareOfflineBenefitRes']): void {
  // A time of 0 opens no window. The benefit is passed on to the panel as its data, since no
  // manager keeps it.
  if (benefit.offlineTime > 0) openInTurn(Panel_FuliOfflineBenefitUI, benefit);
}
