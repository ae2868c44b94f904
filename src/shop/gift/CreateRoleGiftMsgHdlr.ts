import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { NetMsg_CREATEROLEGIFT_CreateRoleGift, NetMsg_CREATEROLEGIFT_onCreateRoleGiftNty } from '../../ids/netMessages';
import { CreateRoleGiftMgr } from './CreateRoleGiftMgr';

/** The gift for a new role. */
export class CreateRoleGiftMsgHdlr extends MsgHdlr {
  static override requests = { [NetMsg_CREATEROLEGIFT_CreateRoleGift]: request('CreateRoleGiftReq') };
  static override pushes = {
    [NetMsg_CREATEROLEGIFT_onCreateRoleGiftNty]: push('CreateRoleGiftNty', ({ rcvd }) => CreateRoleGiftMgr.ins().initCreateRoleGift(rcvd)),
  };
}
