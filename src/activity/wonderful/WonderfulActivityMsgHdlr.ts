import { MsgHdlr, push } from '../../boot/MsgHdlr';
import { DotEvent_TreasureTicketChange } from '../../ids/dotEvents';
import { NetMsg_WONDERFULACTIVITY_onWonderfulTreasureNty } from '../../ids/netMessages';
import { TreasureMgr } from '../base/treasure/TreasureMgr';

/** pending: all but the free draws of the wonderful treasure */
export class WonderfulActivityMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_WONDERFULACTIVITY_onWonderfulTreasureNty]: push('WonderfulTreasureNty', (data) => TreasureMgr.ins().initWonderfulTreasure(data), [
      [DotEvent_TreasureTicketChange],
    ]),
  };
}
