/*
 * Hands each pushed `HolidayContinuousConsumeNty` to `FestivalContinueConsumeMgr`, which stores it
 * under its activity's id, and ties the message to the dot event for continuous spending.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { DotEvent_ContinuousConsume } from '../../../ids/dotEvents';
import { NetMsg_Festival_ContinueConsume } from '../../../ids/netMessages';
import { FestivalContinueConsumeMgr } from './FestivalContinueConsumeMgr';

export class FestivalContinueConsumeMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_Festival_ContinueConsume]: push('HolidayContinuousConsumeNty', (info) => FestivalContinueConsumeMgr.ins().updateInfo(info), [
      [DotEvent_ContinuousConsume],
    ]),
  };
}
