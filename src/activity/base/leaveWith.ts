import type { AnyPanel } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import type { ActivityHandle } from './act';
import { openChanges } from './CommonActivityHubUI';

interface Leaving {
  /** The panel shows by itself what the next run offers. */
  goesOver?: true;
  /** The player still has something there when the activity has ended. */
  stays?: () => boolean;
}
const runOf = (activity: ActivityHandle): string => `${activity.id}/${activity.plan()}`;

/** For panels that go with their activity; a hub closes its pages itself. When the next run follows at once the panel opens anew. */
export function leaveWith(panel: AnyPanel, activity: ActivityHandle, { goesOver, stays }: Leaving = {}): void {
  const { panelID, data } = panel;
  if (!panelID) return;
  const run = activity.isOpen() && runOf(activity);
  const leaveIfOver = (): void => {
    const goesOn = activity.isOpen();
    if (goesOn ? goesOver || !run || run === runOf(activity) : stays?.()) return;
    panel.close();
    if (goesOn) openPanel(panelID, data);
    else SN.AMT(SN.GS('activity_no_open_tip'));
  };
  for (const id of openChanges) {
    NetMsgHdlr.ins().addMsgHdlr(id, leaveIfOver);
    panel.onClose(() => NetMsgHdlr.ins().retireMsgHdlr(id, leaveIfOver));
  }
}
