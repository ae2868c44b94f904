/*
 * Declares the fireworks request, and stores each pushed FireworksNty whole in FireworksGiftMgr,
 * replacing the state held before; DotEvent_Fireworks is listed with the push as its dot event.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_Fireworks } from '../../../ids/dotEvents';
import { NetMsg_FIREWORKSGIFT_Fireworks, NetMsg_FIREWORKSGIFT_onFireworksNty } from '../../../ids/netMessages';
import { FireworksGiftMgr } from './FireworksGiftMgr';

export class FireworksGiftMsgHdlr extends MsgHdlr {
  static override requests = { [NetMsg_FIREWORKSGIFT_Fireworks]: request('FireworksReq') };
  static override pushes = {
    [NetMsg_FIREWORKSGIFT_onFireworksNty]: push('FireworksNty', (data) => FireworksGiftMgr.ins().initFireworksInfo(data), [[DotEvent_Fireworks]]),
  };
}
