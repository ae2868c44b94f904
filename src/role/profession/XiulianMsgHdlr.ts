/*
 * Carries cultivation between the server and XiulianMgr: the reply to an upgrade replaces one
 * soul's entry, a push replaces the whole map, and both raise the same dot event.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_XiulianUpgrade } from '../../ids/dotEvents';
import { NetMsg_XIULIAN_onXiulianNty, NetMsg_XIULIAN_Upgrade } from '../../ids/netMessages';
import { XiulianMgr } from './XiulianMgr';

/** Cultivation. One request serves the step and the break: the server does what is due. */
export class XiulianMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_XIULIAN_Upgrade]: request(
      'XiulianUpgradeReq',
      (p: { id: number }) => p,
      ({ id, layer, exp }) => XiulianMgr.ins().setUpgradeData(id, layer, exp),
      [[DotEvent_XiulianUpgrade]],
    ),
  };
  /**
   * A soul absent from the push is dropped and then counts as layer 0.
   */
  static override pushes = {
    [NetMsg_XIULIAN_onXiulianNty]: push('XiulianNty', ({ xiulianItems }) => XiulianMgr.ins().initInfo(xiulianItems), [[DotEvent_XiulianUpgrade]]),
  };
}
