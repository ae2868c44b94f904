/*
 * Stores the gift ids of the two rainbow activities in RainbowGiftMgr, each push through its own
 * init method, and gives both the same dot event.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { DotEvent_ActivityGift } from '../../../ids/dotEvents';
import { NetMsg_RAINBOWGIFT_onBGRainbowGiftNty } from '../../../ids/netMessages';
import { RainbowGiftMgr } from './RainbowGiftMgr';

const dots = [[DotEvent_ActivityGift]] as const;

export class RainbowGiftMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_RAINBOWGIFT_onBGRainbowGiftNty]: push('BGRainbowGiftNty', ({ giftIds }) => RainbowGiftMgr.ins().initGiftInfoBG(giftIds), dots),
  };
  /** Listeners hear of it under the number of the other one. */
  static override namedPushes = [
    push('KaifuRainbowGiftNty', ({ giftIds }) => RainbowGiftMgr.ins().initGiftInfoKF(giftIds), {
      // RainbowGiftUI lists this number alone in redrawsOn, so this call lets it redraw for the
      // opening activity too.
      after: (data) => SN.DNM(NetMsg_RAINBOWGIFT_onBGRainbowGiftNty, data),
      dots,
    }),
  ];
}
