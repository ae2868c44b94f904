/*
 * Passes two pushes of the server on to KuafuMarryMgr, one about the event and one about the
 * scene. The manager is looked up anew for each message.
 */
import { MsgHdlr, push } from '../../boot/MsgHdlr';
import * as Net from '../../ids/netMessages';
import { KuafuMarryMgr } from './KuafuMarryMgr';

/** pending: what the wedding's panels ask and tell */
export class KuafuMarryMsgHdlr extends MsgHdlr {
  static override pushes = {
    [Net.NetMsg_KUAFUMARRY_onCrossMarryActInfoNty]: push('CrossMarryActInfoNty', (event) => KuafuMarryMgr.ins().initActInfo(event)),
    [Net.NetMsg_KUAFUMARRY_onMarrySceneInfoNty]: push('MarrySceneInfoNty', (scene) => KuafuMarryMgr.ins().initSceneInfo(scene)),
  };
}
