/*
 * Stores the list from each growth gift push in GrowUpGiftMgr, where it replaces the earlier list
 * whole, and ties the push to DotEvent_ActivityGift.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { DotEvent_ActivityGift } from '../../../ids/dotEvents';
import { NetMsg_GROWUPGIFT_onGrowthGiftNty } from '../../../ids/netMessages';
import { GrowUpGiftMgr } from './GrowUpGiftMgr';

export class GrowUpGiftMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_GROWUPGIFT_onGrowthGiftNty]: push('GrowthGiftNty', ({ infos }) => GrowUpGiftMgr.ins().initGrowUpGiftInfo(infos), [
      [DotEvent_ActivityGift],
    ]),
  };
}
