import { MsgHdlr, request } from '../../boot/MsgHdlr';
import { NetMsg_AUX2_compoundNty } from '../../ids/netMessages';

/** The companions' requests. pending: all but composing */
export class Aux2MsgHdlr extends MsgHdlr {
  /** The item is what the chips make. */
  static override requests = { [NetMsg_AUX2_compoundNty]: request('Aux2CompoundReq', (p: { auxType: number; itemId: number }) => p) };
}
