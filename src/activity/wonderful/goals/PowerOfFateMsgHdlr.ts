/*
 * Hands the server's push about the mingge to PowerOfFateMgr, where it replaces the taken rewards
 * and the gain together, and names the dot event that belongs to it.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { DotEvent_MinggePower } from '../../../ids/dotEvents';
import { NetMsg_POWEROFFATE_onMinggePowerNty } from '../../../ids/netMessages';
import { PowerOfFateMgr } from './PowerOfFateMgr';

export class PowerOfFateMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_POWEROFFATE_onMinggePowerNty]: push(
      'MinggePowerNty',
      ({ receivedRewards, minggeFighting }) => PowerOfFateMgr.ins().initPowerOfFateInfo(receivedRewards, minggeFighting),
      [[DotEvent_MinggePower]],
    ),
  };
}
