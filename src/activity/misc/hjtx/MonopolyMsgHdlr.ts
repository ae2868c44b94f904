/*
 * Keeps MonopolyMgr in step with the server. The roll has no body and stores nothing from its
 * reply: the cell and the face come with one push, the rewards on cells with another, and that
 * last one raises no dot event.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_HuanjingMonopoly } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { MonopolyMgr } from './MonopolyMgr';

export class MonopolyMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_MONOPOLY_HuanjingMonopolyRoll]: request('HuanjingMonopolyRollReq', undefined, undefined, [[DotEvent_HuanjingMonopoly]]),
  };
  static override pushes = {
    [Net.NetMsg_MONOPOLY_onHuanjingMonopolyNty]: push('HuanjingMonopolyNty', ({ index, dice }) => MonopolyMgr.ins().initData(index, dice), [
      [DotEvent_HuanjingMonopoly],
    ]),
    [Net.NetMsg_MONOPOLY_onHuanjingMonopolyRewardNty]: push('HuanjingMonopolyRewardNty', ({ rewards }) => MonopolyMgr.ins().initRewardData(rewards)),
  };
}
