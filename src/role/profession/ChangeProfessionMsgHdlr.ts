import { DotMgr } from '../../app/dot/DotMgr';
import { MsgHdlr, request } from '../../boot/MsgHdlr';
import { DotEvent_RoleTransfer } from '../../ids/dotEvents';
import { NetMsg_CHANGEPROFESSION_RoleTransfer } from '../../ids/netMessages';
import { showNewFigure } from '../roleChanges';
import { RoleMgr } from '../RoleMgr';

function transferred(): void {
  DotMgr.ins().triggerDotEvent(DotEvent_RoleTransfer);
  showNewFigure();
}

export class ChangeProfessionMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_CHANGEPROFESSION_RoleTransfer]: request('RoleTransferReq', undefined, ({ newCareer }) => RoleMgr.ins().setProfession(newCareer), {
      after: transferred,
    }),
  };
}
