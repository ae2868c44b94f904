import type { SceneNode } from '../../platform/SceneNode';
import { show } from '../item/cellParts';
import { setGrey } from '../uiTouch';

/** The end of a line has no price, and nothing to raise: its buttons look disabled, and a tap still says why. */
export function showEnd(isEnd: boolean, price: readonly (SceneNode | undefined)[], buttons: readonly SceneNode[]): void {
  show(!isEnd, ...price);
  for (const button of buttons) setGrey(button, isEnd);
}
