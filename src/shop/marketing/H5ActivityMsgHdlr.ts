/*
 * Sends the complete and get requests for an activity type, and stores the server's list in
 * MarketingActivityMgr for the panels to read.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_H5Activity } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { MarketingActivityMgr } from './MarketingActivityMgr';

/** What the platform vouches for, by `H5Activity_...`. */
export class H5ActivityMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_H5ACTIVITY_H5ActivityComplete]: request('H5ActivityCompleteReq', (p: { type: number }) => p),
    [Net.NetMsg_H5ACTIVITY_H5ActivityGet]: request('H5ActivityGetReq', (p: { type: number }) => p),
  };
  /**
   * Each push replaces the whole list, so a type that it leaves out reads as neither finished nor
   * drawn.
   */
  static override pushes = {
    [Net.NetMsg_H5ACTIVITY_onH5ActivityNty]: push('H5ActivityNty', ({ infos }) => MarketingActivityMgr.ins().setInfos(infos), [
      [DotEvent_H5Activity],
    ]),
  };
}
