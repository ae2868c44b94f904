import { Ev_ReleaseOutside, Ev_TouchBegin, Ev_TouchCancel, Ev_TouchEnd } from '../platform/events';
import type { SceneNode } from '../platform/SceneNode';

const PRESSED_TINT = 0xb4b4b4;
const PLAIN_TINT = 0xffffff;

/** Press feedback: darker while a finger is on it. Binding twice does nothing more. */
export function bindTouchAction(control: SceneNode): void {
  if (control.hasListener(Ev_TouchCancel)) return;
  const release = (): void => void (control.tint = PLAIN_TINT);
  control.on(Ev_TouchBegin, () => void (control.tint = PRESSED_TINT));
  for (const end of [Ev_TouchEnd, Ev_TouchCancel, Ev_ReleaseOutside]) control.on(end, release);
}
