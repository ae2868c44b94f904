import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_XingxiuDungeonInfo, DotEvent_XingxiuGetGift } from '../../ids/dotEvents';
import { NetMsg_XINGJUNDAZHEN_XingxiuBuyCount, NetMsg_XJDZ_onXingxiuDungeonInfoNty, NetMsg_XJDZ_XingxiuGetGift } from '../../ids/netMessages';
import { XingjunDazhenMgr } from './XingjunDazhenMgr';

/** The formation of the star lords. Its fights are those of all dungeons. */
export class XingjunDazhenMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_XINGJUNDAZHEN_XingxiuBuyCount]: request(
      'XingxiuBuyCountReq',
      undefined,
      ({ challengeBuy, currentAvaiableCount }) => {
        XingjunDazhenMgr.ins().setChallengeBuy(challengeBuy);
        XingjunDazhenMgr.ins().setCurrentAvaiableCount(currentAvaiableCount);
      },
      [[DotEvent_XingxiuDungeonInfo]],
    ),
    [NetMsg_XJDZ_XingxiuGetGift]: request(
      'XingxiuGetGiftReq',
      (p: { cfgId: number }) => p,
      ({ giftList }) => XingjunDazhenMgr.ins().initGiftList(giftList),
      [[DotEvent_XingxiuGetGift]],
    ),
  };
  static override pushes = {
    [NetMsg_XJDZ_onXingxiuDungeonInfoNty]: push('XingxiuDungeonInfoNty', (info) => XingjunDazhenMgr.ins().initDungeonInfo(info), [
      [DotEvent_XingxiuDungeonInfo],
    ]),
  };
}
