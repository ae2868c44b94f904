/*
 * Passes the claimed ids from the server's push to IntimacyTargetMgr and ties
 * DotEvent_PartnerIntimacyTarget to the same push, so that badges can follow the change.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { DotEvent_PartnerIntimacyTarget } from '../../../ids/dotEvents';
import { NetMsg_INTIMACYTARGET_onPartnerIntimacyTargetNty } from '../../../ids/netMessages';
import { IntimacyTargetMgr } from './IntimacyTargetMgr';

export class IntimacyTargetMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_INTIMACYTARGET_onPartnerIntimacyTargetNty]: push(
      'PartnerIntimacyTargetNty',
      ({ ids }) => IntimacyTargetMgr.ins().setIntimacyTargetGift(ids),
      [[DotEvent_PartnerIntimacyTarget]],
    ),
  };
}
