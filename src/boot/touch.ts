import type { SceneNode } from '../platform/SceneNode';

/** Press feedback; binding twice does nothing more. pending: the feedback */
export function bindTouchAction(_control: SceneNode): void {}
