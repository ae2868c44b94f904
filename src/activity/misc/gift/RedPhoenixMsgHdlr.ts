/*
 * Stores the recharged sum and the tier states of each push in RedPhoenixMgr, and names the gift
 * dot event to go with it.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { DotEvent_ActivityGift } from '../../../ids/dotEvents';
import { NetMsg_REDPHOENIX_onChihuannvdiGiftNty } from '../../../ids/netMessages';
import { RedPhoenixMgr } from './RedPhoenixMgr';

export class RedPhoenixMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_REDPHOENIX_onChihuannvdiGiftNty]: push('ChihuannvdiGiftNty', ({ rmb, giftIds }) => RedPhoenixMgr.ins().initRedPhoenixInfo(rmb, giftIds), [
      [DotEvent_ActivityGift],
    ]),
  };
}
