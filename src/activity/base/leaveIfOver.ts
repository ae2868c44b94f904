import type { AnyPanel } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { ActivityHandle } from './act';

/** For panels that go with their activity; a hub closes its pages itself. */
export function leaveIfOver(panel: AnyPanel, activity: ActivityHandle): void {
  if (!panel.panelID || activity.isOpen()) return;
  SN.AMT(SN.GS('activity_no_open_tip'));
  panel.close();
}
