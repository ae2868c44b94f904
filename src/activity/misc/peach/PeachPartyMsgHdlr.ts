/*
 * Connects the peach tree to the server: two outgoing requests, and one push whose info replaces
 * the whole state in PeachPartyMgr. Picking carries only the index of a peach, and a null info
 * empties the tree.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_PeachUserInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { PeachPartyMgr } from './PeachPartyMgr';

export class PeachPartyMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_PEACHPARTY_Fertilization]: request('FertilizationReq'),
    [Net.NetMsg_PEACHPARTY_PickPeach]: request('PickPeachReq', ({ index }: { index: number }) => ({ index })),
  };
  static override pushes = {
    [Net.NetMsg_PEACHPARTY_onPeachUserInfoMsg]: push('PeachUserInfoNty', ({ info }) => PeachPartyMgr.ins().setPeachUserInfo(info), [
      [DotEvent_PeachUserInfo],
    ]),
  };
}
