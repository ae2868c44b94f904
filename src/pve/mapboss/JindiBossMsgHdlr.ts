import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import * as Net from '../../ids/netMessages';
import { JindiBossMgr } from './JindiBossMgr';

/** pending: buffs, reminders and purchases */
export class JindiBossMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_JINDIBOSS_JindiBossRevive]: request('JindiBossReviveReq'),
  };
  static override pushes = {
    [Net.NetMsg_JINDIBOSS_onJindiBossSceneNty]: push('JindiBossSceneNty', (scene) => JindiBossMgr.ins().initBossSceneInfo(scene)),
    [Net.NetMsg_JINDIBOSS_onJindiBossPersonalInfoNty]: push('JindiBossPersonalInfoNty', (info) => JindiBossMgr.ins().initPersonalInfo(info)),
    [Net.NetMsg_JINDIBOSS_onJindiBossHpInfoNty]: push('JindiBossHpInfoNty', (hp) => JindiBossMgr.ins().initBossHpInfo(hp)),
    [Net.NetMsg_JINDIBOSS_onJindiBossOwnerNty]: push('JindiBossOwnerNty', (owner) => JindiBossMgr.ins().initOwnerInfo(owner)),
  };
}
