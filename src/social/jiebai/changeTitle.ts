import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { openPanel } from '../../common/openPanel';
import { NetMsg_JIEBAI_ChangeJieBaiTitle } from '../../ids/netMessages';
import { Panel_JieBaiTitleChoice } from '../../ids/panels';
import { JieBaiMgr } from './JieBaiMgr';
import { Ask_May } from './asks';

/** A group that has sworn asks the server first. */
export function changeTitle(): void {
  const choose = (): void => openPanel(Panel_JieBaiTitleChoice);
  if (JieBaiMgr.ins().isHasJieBaiStatus()) NetMsgHdlr.ins().requestMsg(NetMsg_JIEBAI_ChangeJieBaiTitle, { type: Ask_May }, choose);
  else choose();
}
