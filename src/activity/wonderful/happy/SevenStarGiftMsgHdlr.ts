/*
 * Feeds the gift lists of two activities into one manager, each through its own init method. Both
 * pushes name the same dot event, so the dots need not know which activity runs.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { DotEvent_ActivityGift } from '../../../ids/dotEvents';
import { NetMsg_SEVENSTARGIFT_onKaifuQixingGiftNty } from '../../../ids/netMessages';
import { SevenStarGiftMgr } from './SevenStarGiftMgr';

export class SevenStarGiftMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_SEVENSTARGIFT_onKaifuQixingGiftNty]: push('KaifuQixingGiftNty', ({ giftIds }) => SevenStarGiftMgr.ins().initGiftInfoKF(giftIds), [
      [DotEvent_ActivityGift],
    ]),
  };
  /** Pushes of the other activity, which reach the pages under the ids of the first. */
  static override namedPushes = [
    push(
      'BGQixingGiftNty',
      (data) => {
        // Stored before it is announced: the page redraws on the message and reads the manager, so
        // the reverse order could show the old gifts.
        SevenStarGiftMgr.ins().initGiftInfoBG(data.giftIds);
        SN.DNM(NetMsg_SEVENSTARGIFT_onKaifuQixingGiftNty, data);
      },
      [[DotEvent_ActivityGift]],
    ),
  ];
}
