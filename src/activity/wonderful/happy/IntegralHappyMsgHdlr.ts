/*
 * Stores the spent gold that the server pushes in the manager. The other push stores nothing and
 * serves as a signal on which the points panel redraws.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { NetMsg_INTEGRALHAPPY_Nty30037, NetMsg_INTEGRALHAPPY_onHappyConsumptionNty } from '../../../ids/netMessages';
import { IntegralHappyMgr } from './IntegralHappyMgr';

export class IntegralHappyMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_INTEGRALHAPPY_Nty30037]: push('Integralhappy30037Nty', () => {}),
    [NetMsg_INTEGRALHAPPY_onHappyConsumptionNty]: push('HappyConsumeNty', ({ gold }) => IntegralHappyMgr.ins().setHappyConsumption(gold)),
  };
}
