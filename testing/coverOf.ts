import { PanelBase } from '../src/boot/PanelBase';
import type { Point, SceneNode } from '../src/platform/SceneNode';
import { Stage } from '../src/platform/Stage';
import { Component } from '../src/platform/ui/Component';
import { Image } from '../src/platform/ui/Image';
import { Label } from '../src/platform/ui/Label';
import type { Untyped } from '../src/platform/untyped';
import { nameOf, nodesBelow } from './sweeps/nodes';

/**
 * Why no finger reaches a control that is shown and hears taps; undefined where one does, or where that is right. `tapped`: a tap has gone
 * before, which may have opened a box over the control.
 */
export function reachFault(control: SceneNode, tapped = false): string | undefined {
  const cover = coverOf(control);
  const over = coverLine(control, panelOf(control));
  if (tapped && (over.length > 1 || over.some((node) => node.hearsTaps))) return undefined;
  if (cover) return `${nameOf(control)} lies under ${nameOf(cover)}, which takes its taps: give that \`touchEnabled="false"\``;
  return isOutOfReach(control, over)
    ? `no tap reaches ${nameOf(control)}: give it a clear \`<RectShape/>\`, or free it from what lies over it`
    : undefined;
}

/** What is drawn over the middle of a control and takes the taps there: its line, from where the two part. */
function coverLine(control: SceneNode, panel: SceneNode | undefined): SceneNode[] {
  const hit = hitOn(panel, pointOn(control, 0.5, 0.5));
  if (!hit || control.contains(hit) || hit.contains(control)) return [];
  const [cover, covered] = fork(hit, control);
  return drawnAt(cover[0]) < drawnAt(covered[0]) ? [] : cover;
}
/**
 * What lies over a control on the same page, hears no taps and yet takes those on the control's middle. A small thing leaves room beside it,
 * and what is scrolled out of sight will come back.
 */
function coverOf(control: SceneNode): SceneNode | undefined {
  const page = pageOf(control);
  const cover = coverLine(control, page);
  const hit = cover.at(-1);
  if (!hit || pageOf(hit) !== page || areaOf(hit) < areaOf(control)) return undefined;
  return cover.some((node) => node.hearsTaps) || isCutOff(control, pointOn(control, 0.5, 0.5)) ? undefined : hit;
}

/** Where a finger tries to hit a control, as parts of its width and height. */
const TRIES = [0.5, 0.05, 0.275, 0.725, 0.95];

/**
 * No tap in the rectangle of a control goes to it. That is right where it has been told to take none, where another one of its cell
 * or group, one in its very place or a page of its hub takes them, and where a cell is vacant. What is scrolled out of sight will come back.
 */
function isOutOfReach(control: SceneNode, over: SceneNode[]): boolean {
  const panel = panelOf(control);
  if (!panel || !mayTakeTaps(lineOf(control)) || givesWay(control, over)) return false;
  const isHit = (point: Point): boolean => isCutOff(control, point) || control.contains(hitOn(panel, point));
  return !TRIES.some((down) => TRIES.some((across) => isHit(pointOn(control, across, down)))) && !isVacant(control);
}
function mayTakeTaps([control, ...above]: SceneNode[]): boolean {
  const isOff = (node: SceneNode): boolean => !node.touchChildren || (node instanceof Component && !node.enabled);
  const isFlat = ({ scaleX, scaleY }: SceneNode): boolean => !scaleX || !scaleY; // it is about to grow
  return control.touchEnabled && !above.some(isOff) && ![control, ...above].some(isFlat);
}
function givesWay(control: SceneNode, over: SceneNode[]): boolean {
  const [beside] = over;
  if (over.some((node) => node instanceof PanelBase)) return true;
  return !!beside && beside.hearsTaps && (!(beside.parent instanceof PanelBase) || areaOf(beside) === areaOf(control));
}
/** A text without words, or a cell whose pictures are not there. A ground is no cell. */
function isVacant(node: Untyped): boolean {
  if (node instanceof Label) return !node.text;
  const pictures = nodesBelow(node).filter((one) => one instanceof Image);
  return pictures.length > 0 && pictures.every(({ source, width }) => !source || !width) && areaOf(node) < areaOf(pageOf(node)!);
}

/** Whatever panel may lie over this one. */
function hitOn(panel: SceneNode | undefined, point: Point): SceneNode | null {
  const { x, y } = panel?.parent?.globalToLocal(point.x, point.y) ?? point;
  return (panel ?? Stage.ins()).hitTest(x, y);
}
const pointOn = (node: SceneNode, across: number, down: number): Point => node.localToGlobal(node.width * across, node.height * down);
/** A scroller shows another part of what it holds. */
export const isCutOff = (control: SceneNode, point: Point): boolean => lineOf(control).some((node) => cutsOff(node, point));
/** The node itself and all above it. */
const lineOf = (node: SceneNode): SceneNode[] => (node.parent ? [node, ...lineOf(node.parent)] : [node]);
const pageOf = (node: SceneNode): SceneNode | undefined => lineOf(node).find((above) => above instanceof PanelBase);
/** The hub, for its pages. */
const panelOf = (node: SceneNode): SceneNode | undefined => lineOf(node).findLast((above) => above instanceof PanelBase);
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
