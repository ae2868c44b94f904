/*
 * Connects the recharge messages of the server with the managers that keep their contents.
 * Requests name the message, shape its payload and may handle the reply; pushes hand their content
 * to a manager. Both can list dot events that go with them. Panels then read the managers, so a
 * message has to be stored before anyone is told of it.
 */
import { HuiguiActivityMgr } from '../../activity/hefu/huigui/HuiguiActivityMgr';
import { MagicLimitTimeUnlockMgr } from '../../activity/kaifu/single/MagicLimitTimeUnlockMgr';
import { HuaKunRechargeMgr } from '../../activity/wonderful/animals/HuaKunRechargeMgr';
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { SN } from '../../boot/SN';
import { Activity_HuiguiFestivalRecharge, Activity_KaifuMagicLimitTimeUnlock } from '../../ids/activities';
import * as Dot from '../../ids/dotEvents';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { lifeLongCard, moonCard } from '../card/cards';
import { FuliLifeLongCardMgr } from '../card/FuliLifeLongCardMgr';
import { FuliMoonCardMgr } from '../card/FuliMoonCardMgr';
import { SuperVipMgr } from '../card/SuperVipMgr';
import { RechargeMgr } from './RechargeMgr';

export class RechargeMsgHdlr extends MsgHdlr {
  /**
   * Only the card request handles its reply here. What RechargeMgr knows about taken rewards is
   * filled by the pushes below, so the other requests store nothing themselves.
   */
  static override requests = {
    [Net.NetMsg_RECHARGE_VipReward]: request('VipRewardReq', (p: { id: number }) => p),
    [Net.NetMsg_RECHARGE_FiveTimesFstRechargeRwd]: request('FiveTimesFstRechargeRwdReq', undefined, undefined, [
      [Dot.DotEvent_FiveTimesFstRechargeRwd],
    ]),
    [Net.NetMsg_RECHARGE_MOLCardReward]: request('MOLCardRewardReq', (p: { rechargeId: number }) => p, onCardReward, [[Dot.DotEvent_MOLCardReward]]),
    [Net.NetMsg_Recharge_Dailrecharge_select]: request('ConfireRewardTypeReq', (p: { rewardType: number }) => p),
    [Net.NetMsg_RECHARGE_FreedomAccuRecharge]: request('FreedomAccuRechargeReq', (p: { cfgId: number }) => p),
  };
  /**
   * Each push to RechargeMgr replaces the stored part as a whole and merges nothing. A recharge
   * message without rechargeInfo leaves the old state as it is.
   */
  static override pushes = {
    [Net.NetMsg_RECHARGE_RechargeRmbNty]: push('RechargeRmbNty', ({ rechargeInfo }) => RechargeMgr.ins().init(rechargeInfo), [
      [Dot.DotEvent_RechargeRmb],
    ]),
    [Net.NetMsg_RECHARGE_onVipRewardNty]: push('VipRewardNty', (it) => RechargeMgr.ins().initVipReward(it), [[Dot.DotEvent_VipReward]]),
    [Net.NetMsg_HEFUACTIVITY_onTotalReChargeNty]: push('GenerateTotalRechargeNty', onTotalRecharge, [[Dot.DotEvent_GenerateTotalRecharge]]),
    [Net.NetMsg_RECHARGE_FirstRechargeGiftNty]: push('FirstRechargeGiftNty', (it) => RechargeMgr.ins().initFirstRchgGiftInfo(it), [
      [Dot.DotEvent_FirstRechargeGift],
    ]),
    [Net.NetMsg_Recharge_onDailyRechargeNty]: push('WonderfulFreedomAccuRechargeNty', (it) => RechargeMgr.ins().initDailyRechargeInfo(it), [
      [Dot.DotEvent_WonderfulFreedomAccuRecharge],
    ]),
  };
  /** Whoever shows what was recharged listens to 30137 and reads the managers, not the message. */
  static override namedPushes = [
    push('SuperVipNty', (it) => {
      // Stored first, because the listeners woken by the next line read the manager and would
      // otherwise draw the old super VIP state.
      SuperVipMgr.ins().initSuperVip(it);
      SN.DNM(Net.NetMsg_RECHARGE_RechargeRmbNty, it);
    }),
  ];
}

/** Gifts that come with the activation of a card. */
function onCardReward({ rechargeId, leavCnt }: Messages['MOLCardRewardRes']): void {
  // The moon card keeps the number of draws left from the reply, while the lifelong card only
  // notes that its gift is taken. A reply for any other product changes nothing.
  if (rechargeId === moonCard.rechargeId) FuliMoonCardMgr.ins().setLaveDrawCount(leavCnt);
  else if (rechargeId === lifeLongCard.rechargeId) FuliLifeLongCardMgr.ins().setHasDrawGift(true);
}

/** One message tells the recharges of several activities. */
function onTotalRecharge(recharged: Messages['GenerateTotalRechargeNty']): void {
  // The activity id decides who gets the message, and the last branch takes every id not named
  // before it. A further activity that shares this message needs its own branch above that one, or
  // its amounts land in HuaKunRechargeMgr.
  if (recharged.actId === Activity_HuiguiFestivalRecharge) HuiguiActivityMgr.ins().initInfo(recharged);
  else if (recharged.actId === Activity_KaifuMagicLimitTimeUnlock) MagicLimitTimeUnlockMgr.ins().initRechargeInfo(recharged);
  else HuaKunRechargeMgr.ins().initInfo(recharged);
}
