import { LoginGiftMgr } from '../../activity/misc/gift/LoginGiftMgr';
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_CreateLoginGiftGet, DotEvent_DailyPurchaseRwd, DotEvent_rechargeDirectlyUI_draw } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { RechargeDirectlyMgr } from './RechargeDirectlyMgr';

/** A new day, or a new list of what is taken, changes both badges. */
const dots = [[DotEvent_rechargeDirectlyUI_draw], [DotEvent_CreateLoginGiftGet]] as const;

/** The gifts of a role's first days: those for logging in, and those that are paid with money. */
export class CreateActivityMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_CREATEACTIVITY_CreateLoginGiftGet]: request(
      'CreateLoginGiftGetReq',
      (p: { cfgId: number }) => p,
      ({ cfgId }) => LoginGiftMgr.ins().setLoginGift(cfgId),
      [[DotEvent_CreateLoginGiftGet]],
    ),
    [Net.NetMsg_CREATEACTIVITY_DailyPurchaseRwd]: request(
      'DailyPurchaseRwdReq',
      (p: { cfgId: number }) => p,
      ({ cfgId }) => RechargeDirectlyMgr.ins().setDailyPurchaseGift(cfgId),
      [[DotEvent_DailyPurchaseRwd]],
    ),
  };
  static override pushes = {
    [Net.NetMsg_CREATEACTIVITY_onCreateTimeNty]: push(
      'CreateTimeNty',
      ({ createDays, loginDays }) => {
        LoginGiftMgr.ins().initCreateDays(createDays);
        LoginGiftMgr.ins().initLoginDays(loginDays);
      },
      dots,
    ),
    [Net.NetMsg_CREATEACTIVITY_onCreateActivityInfoNty]: push(
      'CreateActivityInfoNty',
      ({ loginGift, isGetLoginGift, dailyPurchase }) => {
        LoginGiftMgr.ins().initLoginGift(loginGift);
        LoginGiftMgr.ins().setIsGetLoginGift(isGetLoginGift);
        RechargeDirectlyMgr.ins().initDailyPurchase(dailyPurchase);
      },
      dots,
    ),
  };
}
