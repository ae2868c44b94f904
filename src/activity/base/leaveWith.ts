import type { AnyPanel } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import type { ActivityHandle } from './act';
import { openChanges } from './CommonActivityHubUI';

const runOf = (activity: ActivityHandle): string => `${activity.id}/${activity.plan()}`;

/**
 * For panels that go with their activity; a hub closes its pages itself.
 * When the next run follows at once the panel opens anew, unless it `goesOver` to that by itself.
 */
export function leaveWith(panel: AnyPanel, activity: ActivityHandle, goesOver = false): void {
  const { panelID, data } = panel;
  const run = activity.isOpen() && runOf(activity);
  const leaveIfOver = (): void => {
    const goesOn = activity.isOpen();
    if (!panelID || (goesOn && (goesOver || !run || run === runOf(activity)))) return;
    panel.close();
    if (goesOn) openPanel(panelID, data);
    else SN.AMT(SN.GS('activity_no_open_tip'));
  };
  for (const id of openChanges) {
    NetMsgHdlr.ins().addMsgHdlr(id, leaveIfOver);
    panel.onClose(() => NetMsgHdlr.ins().retireMsgHdlr(id, leaveIfOver));
  }
}
