import { Aux2BaseMgr } from '../growth/aux2/Aux2BaseMgr';
import { type DisplayEvent, Ev_AddedToStage, Ev_RemovedFromStage } from '../platform/events';
import type { SceneNode } from '../platform/SceneNode';
import { single } from '../platform/single';
import { backOut, type Ease, sineInOut, Tween, type TweenOf } from '../platform/Tween';
import { type BitmapLabel, Label } from '../platform/ui/controls';
import { GREEN_COLOR2 } from './uiColors';

const endTweens = ({ currentTarget }: DisplayEvent): void => Tween.removeTweens(currentTarget as SceneNode);
/** A tween that ends when its node leaves the stage, so that no closed panel goes on moving. */
export function stageTween<T extends SceneNode>(node: T): TweenOf<T> {
  node.on(Ev_RemovedFromStage, endTweens);
  return Tween.get(node);
}

/** How each node's endless motion is started again. */
const loops = single(() => new WeakMap<object, () => void>());
const resumeLoop = ({ currentTarget }: DisplayEvent): void => loops().get(currentTarget as SceneNode)?.();
function pauseLoop({ currentTarget }: DisplayEvent): void {
  const node = currentTarget as SceneNode;
  if (Tween.isTweening(node)) Tween.removeTweens(node);
  else loops().delete(node); // its owner has ended it
}
/** Motion until the node's tweens are removed; it rests while a kept panel is off the stage. */
function loop(node: SceneNode, start: (tween: TweenOf<SceneNode>) => void): void {
  const run = (): void => {
    Tween.removeTweens(node);
    start(Tween.get(node, { loop: true }));
  };
  loops().set(node, run);
  node.on(Ev_RemovedFromStage, pauseLoop);
  node.on(Ev_AddedToStage, resumeLoop);
  run();
}

const COUNT_STEPS = 5;
/** Counts a label up to its new value; the first step is taken at once. */
export function numAddEffect(label: Label | BitmapLabel, finalValue: number, added: number, ms: number): void {
  Tween.removeTweens(label);
  const showStep = (step: number): void => {
    label.text = String(Math.floor(finalValue - (added * (COUNT_STEPS - step)) / COUNT_STEPS));
  };
  showStep(1);
  const tween = stageTween(label);
  for (let step = 2; step <= COUNT_STEPS; step++) tween.wait(ms / COUNT_STEPS).call(() => showStep(step));
}

/** The green exp gain that rises from the end of a bar. */
export function playupgradeExpEff(node: SceneNode): void {
  const label = new Label();
  label.fontFamily = 'Microsoft YaHei';
  label.textColor = GREEN_COLOR2;
  label.size = 15;
  label.text = `+${Aux2BaseMgr.UPGRADE_EXP}`;
  label.x = node.x + node.width - 40;
  label.y = node.y;
  label.touchEnabled = false;
  node.parent?.addChild(label);
  stageTween(label)
    .to({ y: node.y - 20, scaleX: 1.1, scaleY: 1.1 }, 100)
    .wait(100)
    .to({ y: node.y - 50, alpha: 0 }, 300)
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

/** Bobs for ever; a caller that starts it again removes the node's tweens first. */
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
