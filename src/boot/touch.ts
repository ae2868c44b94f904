import { Sound_BtnTap } from '../ids/sounds';
import { Ev_ReleaseOutside, Ev_RemovedFromStage, Ev_Tap, Ev_TouchBegin, Ev_TouchCancel, Ev_TouchEnd } from '../platform/events';
import type { SceneNode } from '../platform/SceneNode';
import { withProps } from '../platform/withProps';
import { SN } from './SN';

const PRESSED_SCALE = 0.9;
/** Whatever ends a press. */
export const RELEASES = [Ev_TouchEnd, Ev_TouchCancel, Ev_ReleaseOutside, Ev_RemovedFromStage];

/** Tap with press feedback and the button sound. */
export function bindTap(control: SceneNode, fn: () => void, sound = true): void {
  bindTouchAction(control);
  control.on(Ev_Tap, () => {
    if (sound) SN.playEffect(Sound_BtnTap);
    fn();
  });
}

/** Press feedback: a little smaller about its middle, and moved by (dx, dy), while a finger is on it. Binding twice does nothing more. */
export function bindTouchAction(control: SceneNode, dx = 0, dy = 0): void {
  if (control.hasListener(Ev_TouchCancel)) return;
  let letGo = (): void => {};
  const release = (): void => {
    letGo();
    letGo = () => {};
  };
  control.on(Ev_TouchBegin, () => {
    release();
    letGo = shrink(control, dx, dy);
  });
  for (const end of RELEASES) control.on(end, release);
}

/** By its anchor, so that whoever moves it meanwhile is not disturbed. */
function shrink(control: SceneNode, dx: number, dy: number): () => void {
  const { scaleX, scaleY, anchorOffsetX: x, anchorOffsetY: y } = control;
  const middleX = control.width / 2;
  const middleY = control.height / 2;
  control.scaleX = scaleX * PRESSED_SCALE;
  control.scaleY = scaleY * PRESSED_SCALE;
  control.anchorOffsetX = middleX - (middleX - x + dx) / PRESSED_SCALE;
  control.anchorOffsetY = middleY - (middleY - y + dy) / PRESSED_SCALE;
  return () => withProps(control, { scaleX, scaleY, anchorOffsetX: x, anchorOffsetY: y });
}
