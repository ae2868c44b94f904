import type { AnyPanel } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import type { ActivityHandle } from './act';
import { openChanges } from './CommonActivityHubUI';

/** For panels that go with their activity; a hub closes its pages itself. */
export function leaveWith(panel: AnyPanel, activity: ActivityHandle): void {
  const leaveIfOver = (): void => {
    if (!panel.panelID || activity.isOpen()) return;
    SN.AMT(SN.GS('activity_no_open_tip'));
    panel.close();
  };
  for (const id of openChanges) {
    NetMsgHdlr.ins().addMsgHdlr(id, leaveIfOver);
    panel.onClose(() => NetMsgHdlr.ins().retireMsgHdlr(id, leaveIfOver));
  }
}
