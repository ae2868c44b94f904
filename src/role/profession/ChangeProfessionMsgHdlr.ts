import { DotMgr } from '../../app/dot/DotMgr';
import { GameApp } from '../../app/GameApp';
import { MsgHdlr, request } from '../../boot/MsgHdlr';
import { DotEvent_RoleTransfer } from '../../ids/dotEvents';
import { NetMsg_CHANGEPROFESSION_RoleTransfer } from '../../ids/netMessages';
import { SceneUtil } from '../../world/scene/SceneUtil';
import { RoleMgr } from '../RoleMgr';

/** The role stands on the map in its new form. */
function transferred(): void {
  DotMgr.ins().triggerDotEvent(DotEvent_RoleTransfer);
  if (SceneUtil.isInMainScene()) GameApp.ins().switchMainScene();
}

export class ChangeProfessionMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_CHANGEPROFESSION_RoleTransfer]: request('RoleTransferReq', undefined, ({ newCareer }) => RoleMgr.ins().setProfession(newCareer), {
      after: transferred,
    }),
  };
}
