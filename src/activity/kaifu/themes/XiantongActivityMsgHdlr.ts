/*
 * Connects the network messages of the xiantong activities to the state they change. Claims and
 * gift lists go to KaifuActivityMgr, and the progress of the xianjun tasks goes to XianjunMgr.
 * Every message here names the same gift dot event.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { Activity_KaifuXianJun } from '../../../ids/activities';
import { DotEvent_ActivityGift } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { XianjunMgr } from './XianjunMgr';

const mgr = (): KaifuActivityMgr => KaifuActivityMgr.ins();
const giftDot = [[DotEvent_ActivityGift]] as const;

/** The activities around the xiantong. */
export class XiantongActivityMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_KAIFUACTIVITY_XiantongActivityGet]: request(
      'XiantongActivityGetReq',
      (p: { activityId: number; cfgId: number }) => p,
      ({ activityId, cfgId }) => {
        mgr().setGift(activityId, cfgId);
        // XianjunMgr holds its own taken ids. With the goal reached, this turns the task's status
        // from 1 to 2 without waiting for another push.
        if (activityId === Activity_KaifuXianJun) XianjunMgr.ins().setGotStatusById(cfgId);
      },
      giftDot,
    ),
  };
  static override pushes = {
    [Net.NetMsg_KAIFUACTIVITY_onKaifuXiantongRechargeNty]: push('KaifuXiantongRechargeNty', ({ rmb }) => mgr().setXiantongRechargeRmb(rmb), giftDot),
    [Net.NetMsg_XIANTONGACTIVITY_onXiantongActivityGiftNty]: push(
      'XiantongActivityGiftNty',
      (data) => {
        mgr().initXiantongGift(data.xiantongGift);
        mgr().initXiantongRechargeGift(data.xiantongRecharge);
      },
      giftDot,
    ),
  };
  /**
   * The task push replaces progress, taken ids and complex lists together, so whatever it leaves
   * out is gone afterwards.
   */
  static override namedPushes = [
    push('XingjundianhuanTaskNty', (data) => XianjunMgr.ins().initData(data.taskData, data.giftIds, data.complexTaskData), {
      after: () => SN.DNM(Net.NetMsg_XIANTONGACTIVITY_onXiantongActivityGiftNty), // its tab waits for both under one number
      dots: giftDot,
    }),
  ];
}
