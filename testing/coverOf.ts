import { PanelBase } from '../src/boot/PanelBase';
import { Ev_Tap } from '../src/platform/events';
import type { Point, SceneNode } from '../src/platform/SceneNode';
import { Stage } from '../src/platform/Stage';
import { Component } from '../src/platform/ui/Component';
import { Image } from '../src/platform/ui/Image';
import { Label } from '../src/platform/ui/Label';
import { Pressable } from '../src/platform/ui/Pressable';
import type { Untyped } from '../src/platform/untyped';
import { nameOf, nodesBelow } from './sweeps/nodes';

export const hearsTaps = (node: SceneNode): boolean => node.hasListener(Ev_Tap) || node instanceof Pressable;

/**
 * What lies over a control on the same page, hears no taps and yet takes those on the control's middle. A small thing leaves room beside it,
 * and what is scrolled out of sight will come back.
 */
function coverOf(control: SceneNode): SceneNode | undefined {
  const middle = control.localToGlobal(control.width / 2, control.height / 2);
  const page = pageOf(control);
  const { x, y } = page?.parent?.globalToLocal(middle.x, middle.y) ?? middle;
  const hit = (page ?? Stage.ins()).hitTest(x, y); // whatever panel may lie over this one
  if (!hit || control.contains(hit) || hit.contains(control) || pageOf(hit) !== page) return undefined;
  if (areaOf(hit) < areaOf(control) || isCutOff(control, middle)) return undefined;
  const [cover, covered] = fork(hit, control);
  return drawnAt(cover[0]) < drawnAt(covered[0]) || cover.some(hearsTaps) ? undefined : hit;
}
/** A scroller shows another part of what it holds. */
export const isCutOff = (control: SceneNode, point: Point): boolean => lineOf(control).some((node) => cutsOff(node, point));

/** Why no finger reaches a control that is shown and hears taps; undefined where one does, or where that is right. */
export function reachFault(control: SceneNode): string | undefined {
  const cover = coverOf(control);
  if (cover) return `${nameOf(control)} lies under ${nameOf(cover)}, which takes its taps: give that \`touchEnabled="false"\``;
  return isOutOfReach(control) ? `no tap reaches ${nameOf(control)}: give it a clear \`<RectShape/>\`, or free it from what lies over it` : undefined;
}

/** Where a finger tries to hit a control, as parts of its width and height. */
const TRIES = [0.05, 0.275, 0.5, 0.725, 0.95];

/**
 * No tap in the rectangle of a control goes to it. That is right where it has been told to take none, where another one of its cell
 * or group, one in its very place or a page of its hub takes them, and where a cell is vacant. What is scrolled out of sight will come back.
 */
function isOutOfReach(control: SceneNode): boolean {
  const line = lineOf(control);
  const panel = line.findLast((above) => above instanceof PanelBase);
  if (!panel?.parent || !mayTakeTaps(line)) return false;
  const hitAt = (across: number, down: number): SceneNode | null => {
    const point = control.localToGlobal(control.width * across, control.height * down);
    const { x, y } = panel.parent!.globalToLocal(point.x, point.y);
    return isCutOff(control, point) ? control : panel.hitTest(x, y);
  };
  const middle = hitAt(0.5, 0.5);
  if (control.contains(middle) || (middle && !middle.contains(control) && givesWay(control, middle))) return false;
  return !TRIES.some((down) => TRIES.some((across) => control.contains(hitAt(across, down)))) && !isVacant(control);
}
function mayTakeTaps([control, ...above]: SceneNode[]): boolean {
  const isOff = (node: SceneNode): boolean => !node.touchChildren || (node instanceof Component && !node.enabled);
  const isFlat = ({ scaleX, scaleY }: SceneNode): boolean => !scaleX || !scaleY; // it is about to grow
  return control.touchEnabled && !above.some(isOff) && ![control, ...above].some(isFlat);
}
function givesWay(control: SceneNode, hit: SceneNode): boolean {
  const [[beside]] = fork(hit, control);
  const isTwin = hearsTaps(beside) && (!(beside.parent instanceof PanelBase) || areaOf(beside) === areaOf(control));
  const page = pageOf(control);
  return isTwin || (pageOf(hit) !== page && !!page?.contains(hit));
}
/** A text without words, or a cell without a picture, or whose picture is still under way. What stands on a panel itself is no cell. */
function isVacant(node: Untyped): boolean {
  if (node instanceof Label) return !node.text;
  if (node instanceof Image && !node.source && lineOf(node).find((above) => above instanceof Component) instanceof PanelBase) return false;
  const pictures = nodesBelow(node).filter((one) => one instanceof Image);
  return pictures.length > 0 && pictures.every(({ source, width }) => !source || !width);
}
/** The node itself and all above it. */
const lineOf = (node: SceneNode): SceneNode[] => (node.parent ? [node, ...lineOf(node.parent)] : [node]);
const pageOf = (node: SceneNode): SceneNode | undefined => lineOf(node).find((above) => above instanceof PanelBase);
const areaOf = ({ width, height }: SceneNode): number => width * height;
const drawnAt = (node: SceneNode): number => node.parent!.children.indexOf(node);
/** The lines of both from where they part, the topmost first. */
function fork(one: SceneNode, other: SceneNode): [SceneNode[], SceneNode[]] {
  const lines = [lineOf(one).reverse(), lineOf(other).reverse()] as const;
  const at = lines[0].findIndex((node, i) => node !== lines[1][i]);
  return [lines[0].slice(at), lines[1].slice(at)];
}
function cutsOff(node: SceneNode, point: Point): boolean {
  const { clip } = node;
  const { x, y } = node.globalToLocal(point.x, point.y);
  return !!clip && (x < clip.x || y < clip.y || x >= clip.x + clip.width || y >= clip.y + clip.height);
}
