import { MsgHdlr, push, request } from '../boot/MsgHdlr';
import { NetMsg_PLAYER_onRoleReNameCountNty, NetMsg_PLAYER_RoleReName } from '../ids/netMessages';
import { RoleMgr } from './RoleMgr';

export class PlayerMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_PLAYER_RoleReName]: request(
      'RoleReNameReq',
      (p: { newName: string }) => p,
      (_reply, { newName }) => RoleMgr.ins().setName(newName),
    ),
  };
  static override pushes = {
    [NetMsg_PLAYER_onRoleReNameCountNty]: push('RoleReNameCountNty'),
  };
}
