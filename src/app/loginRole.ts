import { BaseParam } from '../boot/BaseParam';
import { Layer_EnterGame } from '../boot/login/layers';
import { askOrGiveUp } from '../boot/login/logic/patience';
import { NetMsgHdlr } from '../boot/NetMsgHdlr';
import { SceneMgr } from '../boot/SceneMgr';
import { SN } from '../boot/SN';
import { IntfcProxy } from '../engine/IntfcProxy';
import { NetMsg_TIME_ServerTime } from '../ids/netMessages';
import { Scene_LoadingWX } from '../ids/scenes';
import { tellLack } from '../platform/lacks';
import { withProps } from '../platform/withProps';
import { RoleMgr } from '../role/RoleMgr';
import { DotMgr } from './dot/DotMgr';
import { GameApp } from './GameApp';

/** Lets the chosen role into the world. */
export function loginRole(roleId: number | string): void {
  IntfcProxy.getGameData().player = { roleId };
  BaseParam.LAST_LOGINCLIENT_ROLEID = roleId;
  DotMgr.ins().startRole(roleId);
  const message = withProps(SN.PBMSG('RoleLoginReq'), { roleId: roleId as number }); // an id above 2^53 is its digits
  const entered = (status: number): void => {
    if (!status) enterWorld();
  };
  // without a status the connection went away, which has its own answer
  const refused = (status: number): void => {
    if (status) GameApp.ins().doExitGame(true, Layer_EnterGame);
  };
  askOrGiveUp('RoleLoginReq', message, entered, refused);
}

function enterWorld(): void {
  BaseParam.ENTER_MAIN_SCENE = BaseParam.ENTER_GAME = true;
  GameApp.ins()._init = true;
  if (!RoleMgr.ins().getRoleId()) tellLack('push', 'RoleInfoNty before the reply to RoleLoginReq');
  DotMgr.ins().markAllDirty();
  NetMsgHdlr.ins().requestMsg(NetMsg_TIME_ServerTime, undefined);
  // the mini-game loading scene is on its way there already
  if (SceneMgr.ins().getRunningSceneType() !== Scene_LoadingWX) GameApp.ins().loadMainScene();
}
