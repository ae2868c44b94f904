/*
 * Connects the network messages of the mingge activities to the state they change. A claim goes
 * out as given and its reply marks the gift as taken, while the pushes bring the recharge sum and
 * the lists of taken gifts. Every message here names the same gift dot event.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { Activity_KaifuMinggeSevenStar } from '../../../ids/activities';
import { DotEvent_ActivityGift } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { MinggeSevenStarMgr } from './MinggeSevenStarMgr';

const mgr = (): KaifuActivityMgr => KaifuActivityMgr.ins();
const giftDot = [[DotEvent_ActivityGift]] as const;

/** The activities around mingge. */
export class MinggeActivityMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_MINGGEACTIVITY_MinggeActivityGet]: request(
      'MinggeRankGetReq',
      (p: { activityId: number; cfgId: number }) => p,
      ({ activityId, cfgId }) => {
        mgr().setGift(activityId, cfgId);
        // The seven-star tasks keep their own list of taken ids. The task for having done all
        // others reads that list, so it must learn of the claim too.
        if (activityId === Activity_KaifuMinggeSevenStar) MinggeSevenStarMgr.ins().setGotStatusById(cfgId);
      },
      giftDot,
    ),
  };
  static override pushes = {
    [Net.NetMsg_MINGGEACTIVITY_onKaifuMinggeRechargeNty]: push('KaifuMinggeRechargeNty', ({ rmb }) => mgr().setMinggeRechargeRmb(rmb), giftDot),
    [Net.NetMsg_MINGGEACTIVITY_onMinggeActivityGiftNty]: push(
      'MinggeRankGiftNty',
      (data) => {
        mgr().initMinggeGift(data.minggeGotGift);
        mgr().initMinggeRechargeGift(data.minggeRecharge);
        mgr().initMinggeUpGift(data.minggeGift);
        mgr().initMinggeShopGift(data.safetProductIds);
        MinggeSevenStarMgr.ins().initMinggeSevenStarInfo(data);
      },
      giftDot,
    ),
  };
}
