/*
 * Declares how partner bonds talk to the server: one request carries the id of a bond, and one
 * push brings a list of ids that goes to the manager. Both name the same dot event, so its dots
 * are tied to either message.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_ActivityPartnerJiban } from '../../ids/dotEvents';
import { NetMsg_PARTNERJIBAN_ActivityPartnerJiban, NetMsg_PARTNERJIBAN_onPartnerJibanNty } from '../../ids/netMessages';
import { PartnerJibanMgr } from './PartnerJibanMgr';

/** The bonds of partners; a reply changes nothing here, the push does. */
export class PartnerJibanMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_PARTNERJIBAN_ActivityPartnerJiban]: request('activityPartnerJibanReq', (p: { jibanId: number }) => p, undefined, [
      [DotEvent_ActivityPartnerJiban],
    ]),
  };
  static override pushes = {
    [NetMsg_PARTNERJIBAN_onPartnerJibanNty]: push('PartnerJibanNty', ({ jibanIds }) => PartnerJibanMgr.ins().initActiveIds(jibanIds), [
      [DotEvent_ActivityPartnerJiban],
    ]),
  };
}
