/*
 * Declares the requests for facts about roles: by one id, by several ids or by scene. No reply is
 * stored here; the asker takes it in a callback, as TeacherTransmitingUI does.
 */
import { MsgHdlr, request } from '../../boot/MsgHdlr';
import { NetMsg_USERINFO_SceneUserInfo, NetMsg_USERINFO_UserInfo, NetMsg_USERINFO_UserOnlineInfo } from '../../ids/netMessages';

/** Other roles in short. */
export class UserInfoMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_USERINFO_UserInfo]: request('UserInfoReq', (p: { id: number }) => p),
    [NetMsg_USERINFO_UserOnlineInfo]: request('UserOnlineInfoReq', (p: { ids: number[] }) => p),
    [NetMsg_USERINFO_SceneUserInfo]: request('SceneUserInfoReq', (p: { sceneId: number }) => p),
  };
}
