import { PanelBase } from '../src/boot/PanelBase';
import { Ev_Tap } from '../src/platform/events';
import type { Point, SceneNode } from '../src/platform/SceneNode';
import { Stage } from '../src/platform/Stage';
import { Pressable } from '../src/platform/ui/Pressable';

export const hearsTaps = (node: SceneNode): boolean => node.hasListener(Ev_Tap) || node instanceof Pressable;

/**
 * What lies over a control on the same page, hears no taps and yet takes those on the control's middle. A small thing leaves room beside it,
 * and what is scrolled out of sight will come back.
 */
export function coverOf(control: SceneNode): SceneNode | undefined {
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
