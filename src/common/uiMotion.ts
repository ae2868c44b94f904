import { Aux2BaseMgr } from '../growth/aux2/Aux2BaseMgr';
import { type DisplayEvent, Ev_AddedToStage, Ev_RemovedFromStage } from '../platform/events';
import type { SceneNode } from '../platform/SceneNode';
import { single } from '../platform/single';
import { backOut, type Ease, sineInOut, Tween, type TweenOf } from '../platform/Tween';
import { type BitmapLabel, Label } from '../platform/ui/controls';
import { GREEN_COLOR2 } from './uiColors';

const tweensEnd = ({ currentTarget }: DisplayEvent): void => Tween.removeTweens(currentTarget as SceneNode);
/** A tween that ends when its node leaves the stage, so that no closed panel goes on moving. */
export function stageTween<T extends SceneNode>(node: T): TweenOf<T> {
  node.on(Ev_RemovedFromStage, tweensEnd);
  return Tween.get(node);
}
const loops = single(() => new WeakMap<SceneNode, () => void>());
const loopAgain = ({ currentTarget }: DisplayEvent): void => loops().get(currentTarget as SceneNode)?.();
/** Motion without end; it goes on when a kept panel comes back. */
function loop(node: SceneNode, start: (tween: TweenOf<SceneNode>) => void): void {
  const run = (): void => {
    Tween.removeTweens(node);
    start(Tween.get(node, { loop: true }));
  };
  loops().set(node, run);
  node.on(Ev_RemovedFromStage, tweensEnd);
  node.on(Ev_AddedToStage, loopAgain);
  run();
}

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
  const tween = stageTween(label);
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
  stageTween(label)
    .to({ y: to(20), scaleX: 1.1, scaleY: 1.1 }, 100)
    .wait(100)
    .to({ y: to(50), alpha: 0 }, 300)
    .call(() => label.removeSelf());
}

/** A result pops in about the point (middleX, middleY) of its group, which its skin has put on (x, y). */
export function backOutAct(group: SceneNode, _x: number, _y: number, middleX: number, middleY: number, scale: number, ms: number): void {
  if (Tween.isTweening(group)) return;
  const { x, y } = group;
  group.x += middleX * (1 - scale);
  group.y += middleY * (1 - scale);
  group.scaleX = group.scaleY = scale;
  stageTween(group).to({ x, y, scaleX: 1, scaleY: 1 }, ms, backOut);
}

/** Bobs for ever; who starts it again removes the node's tweens first. */
export function playFloatUpOrDownEff(node: SceneNode, dy: number, ms: number): void {
  const { y } = node;
  loop(node, (tween) => {
    node.y = y;
    tween.to({ y: y - dy }, ms).to({ y }, ms);
  });
}

/** Pulses for ever about its own point (middleX, middleY), which lies on (x, y). It can be started again at any time. */
export function playScalingEff(
  node: SceneNode,
  _x: number,
  _y: number,
  middleX: number,
  middleY: number,
  scale: number,
  ms: number,
  ease: Ease = sineInOut,
): void {
  node.x += middleX - node.anchorOffsetX;
  node.y += middleY - node.anchorOffsetY;
  node.anchorOffsetX = middleX;
  node.anchorOffsetY = middleY;
  loop(node, (tween) => {
    node.scaleX = node.scaleY = 1;
    tween.to({ scaleX: scale, scaleY: scale }, ms, ease).to({ scaleX: 1, scaleY: 1 }, ms, ease);
  });
}
