/*
 * Sends the role transfer request without a payload, stores the newCareer of the answer in RoleMgr
 * and names onProfessionChange as the follow-up.
 */
import { MsgHdlr, request } from '../../boot/MsgHdlr';
import { NetMsg_CHANGEPROFESSION_RoleTransfer } from '../../ids/netMessages';
import { onProfessionChange } from '../roleChanges';
import { RoleMgr } from '../RoleMgr';

export class ChangeProfessionMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_CHANGEPROFESSION_RoleTransfer]: request('RoleTransferReq', undefined, ({ newCareer }) => RoleMgr.ins().setProfession(newCareer), {
      after: onProfessionChange,
    }),
  };
}
