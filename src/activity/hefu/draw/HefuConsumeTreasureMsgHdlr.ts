/*
 * Hands the pushed draws in hand and gold spent to HefuConsumeTreasureMgr, which replaces both
 * together, and names the dot event that goes with them.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { DotEvent_HefuConsumeTreasure } from '../../../ids/dotEvents';
import { NetMsg_ACTIVITY_onConsumeTreasureNty } from '../../../ids/netMessages';
import { HefuConsumeTreasureMgr } from './HefuConsumeTreasureMgr';

export class HefuConsumeTreasureMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_ACTIVITY_onConsumeTreasureNty]: push('HefuConsumeTreasumeNty', ({ count, gold }) => HefuConsumeTreasureMgr.ins().initData(count, gold), [
      [DotEvent_HefuConsumeTreasure],
    ]),
  };
}
