/*
 * Ties the box messages to their manager: a push replaces the stored box and recharge state as a
 * whole, and both messages name the same badge event.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_HolidayBoxGift } from '../../../ids/dotEvents';
import { NetMsg_FESTIVALBOXGREATGIFT_onHolidayBoxGiftNty, NetMsg_FESTIVALBOXGREATGIFT_OpenHolidayBox } from '../../../ids/netMessages';
import { BoxGreatGiftMgr } from './BoxGreatGiftMgr';

export class FestivalBoxGreatGiftHdlr extends MsgHdlr {
  /**
   * No reply handler stands here, because openBox passes its own to collect the prizes.
   */
  static override requests = {
    [NetMsg_FESTIVALBOXGREATGIFT_OpenHolidayBox]: request('OpenHolidayBoxReq', (p: { cfgId: number }) => p, undefined, [[DotEvent_HolidayBoxGift]]),
  };
  static override pushes = {
    [NetMsg_FESTIVALBOXGREATGIFT_onHolidayBoxGiftNty]: push(
      'HolidayBoxGiftNty',
      ({ boxInfo, rechargeInfos }) => BoxGreatGiftMgr.ins().initInfo(boxInfo, rechargeInfos),
      [[DotEvent_HolidayBoxGift]],
    ),
  };
}
