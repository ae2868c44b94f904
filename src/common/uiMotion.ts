import { Aux2BaseMgr } from '../growth/aux2/Aux2BaseMgr';
import type { SceneNode } from '../platform/SceneNode';
import { backOut, type Ease, sineInOut, Tween } from '../platform/Tween';
import { type BitmapLabel, Label } from '../platform/ui/controls';
import { GREEN_COLOR2 } from './uiColors';

/** Counts a label up to its new value, in five steps. */
export function numAddEffect(label: Label | BitmapLabel, finalValue: number, added: number, ms: number): void {
  Tween.removeTweens(label);
  let value = finalValue - added;
  const show = (next: number) => (): void => {
    value = next;
    label.text = String(Math.floor(value));
  };
  const raise = (): void => show(value + added / 5)();
  show(value)();
  raise();
  const tween = Tween.get(label);
  for (let i = 0; i < 3; i++) tween.wait(ms / 5).call(raise);
  tween.wait(ms / 5).call(show(finalValue));
}

/** The green exp gain that rises from the end of a bar. */
export function playupgradeExpEff(node: SceneNode): void {
  const label = new Label();
  label.textColor = GREEN_COLOR2;
  label.size = 15;
  label.text = `+${Aux2BaseMgr.UPGRADE_EXP}`;
  label.x = node.x + node.width - 40;
  label.y = node.y;
  node.parent?.addChild(label);
  const to = (dy: number): number => node.y - dy;
  Tween.get(label)
    .to({ y: to(20), scaleX: 1.1, scaleY: 1.1 }, 100)
    .wait(100)
    .to({ y: to(50), alpha: 0 }, 300)
    .call(() => label.removeSelf());
}

/** A result pops in: from a small one at the first point to its full size at the second. */
export function backOutAct(group: SceneNode, x1: number, y1: number, x2: number, y2: number, scale: number, ms: number): void {
  Tween.removeTweens(group);
  const [toX, toY] = [group.x + x2 - x1, group.y + y2 - y1];
  // The point (x1, y1) of the group stays where it is while the group grows.
  group.x += (x1 - group.x) * (1 - scale);
  group.y += (y1 - group.y) * (1 - scale);
  group.scaleX = group.scaleY = scale;
  Tween.get(group).to({ x: toX, y: toY, scaleX: 1, scaleY: 1 }, ms, backOut);
}

/** Bobs for ever; who starts it again removes the node's tweens first. */
export function playFloatUpOrDownEff(node: SceneNode, dy: number, ms: number): void {
  const y = node.y;
  Tween.get(node, { loop: true })
    .to({ y: y - dy }, ms)
    .to({ y }, ms);
}

/** Pulses for ever about its own point (anchorX, anchorY), which is put on (x, y). */
export function playScalingEff(
  node: SceneNode,
  x: number,
  y: number,
  anchorX: number,
  anchorY: number,
  scale: number,
  ms: number,
  ease: Ease = sineInOut,
): void {
  Tween.removeTweens(node);
  Object.assign(node, { x, y, anchorOffsetX: anchorX, anchorOffsetY: anchorY, scaleX: 1, scaleY: 1 });
  Tween.get(node, { loop: true }).to({ scaleX: scale, scaleY: scale }, ms, ease).to({ scaleX: 1, scaleY: 1 }, ms, ease);
}
