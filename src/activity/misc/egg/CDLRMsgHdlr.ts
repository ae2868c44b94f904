/*
 * Hands each pushed state of the egg hunt to CDLRMgr and names the badge event that goes with it.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { DotEvent_CDLRInfos } from '../../../ids/dotEvents';
import { NetMsg_CDLR_onInfosNty } from '../../../ids/netMessages';
import { CDLRMgr } from './CDLRMgr';

export class CDLRMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_CDLR_onInfosNty]: push('KaifuLuckyEggHuntNty', (data) => CDLRMgr.ins().initData(data), [[DotEvent_CDLRInfos]]),
  };
}
