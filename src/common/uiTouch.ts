import { bindTouchAction, RELEASES } from '../boot/touch';
import { Ev_TouchBegin, Ev_TouchCancel } from '../platform/events';
import { type DisplayFilter, GreyFilter } from '../platform/filters';
import type { SceneNode } from '../platform/SceneNode';
import { Button, type Label } from '../platform/ui/controls';

export { bindTouchAction };

/** The node is smaller while it is pressed. */
export function bindTouchScaleAction(node: SceneNode, scale = 0.9): void {
  if (node.hasListener(Ev_TouchCancel)) return;
  const setScale = (value: number) => (): void => {
    node.scaleX = node.scaleY = value;
  };
  node.on(Ev_TouchBegin, setScale(scale));
  for (const end of RELEASES) node.on(end, setScale(1));
}

const isGrey = (filter: DisplayFilter): boolean => filter.type === 'grey';
/** Without colours, or in its own ones again; a button looks disabled. It stays as touchable as it was. */
export function setGrey(node: SceneNode | undefined, grey: boolean): void {
  if (!node || node.filters.some(isGrey) === grey) return;
  if (node instanceof Button) node.currentState = grey ? 'disabled' : '';
  node.filters = grey ? [...node.filters, new GreyFilter()] : node.filters.filter((filter) => !isGrey(filter));
}
export const setContainerGrey = setGrey;

/** A label that looks like a link; the caller binds the tap. */
export function underline(label: Label | undefined, pressFeedback = true): void {
  if (!label) return;
  label.underline = true;
  if (pressFeedback) bindTouchAction(label);
}
