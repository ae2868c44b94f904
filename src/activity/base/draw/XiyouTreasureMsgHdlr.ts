/*
 * Stores the luck that the server pushes in `XiyouTreasureMgr`, where the wheel's panel reads it
 * when it draws itself.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { NetMsg_XIYOUTREASURE_onXiyouTreasureInfoNty } from '../../../ids/netMessages';
import { XiyouTreasureMgr } from './XiyouTreasureMgr';

export class XiyouTreasureMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_XIYOUTREASURE_onXiyouTreasureInfoNty]: push('XiyouTreasureInfoNty', ({ lucky }) => XiyouTreasureMgr.ins().setLucky(lucky)),
  };
}
