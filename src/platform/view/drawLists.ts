import type { Container, InstructionSet, Renderer, RenderLayer } from 'pixi.js';

// Whenever somebody comes, goes or steps in front of another, the renderer builds all its batches anew: in the world, with most frames.
// So each view keeps the list of what it and those below it draw, and only the lists above the change are made again.

/** Longer lists are not copied into that of the parent. */
const SHORT = 32;

/** Quads, and views that have a long list or need more than their quads: clips, masks, caches. */
export type DrawList = Pick<Container, 'collectRenderables'>[];
export interface Listed extends Container {
  readonly quads?: Readonly<DrawList>;
  drawList: DrawList | null;
}

/** What the view draws, or in which order, has changed. */
export function rearrange(view: Container): void {
  view._markStructureAsChanged();
  for (let above: Container | null = view; above; above = above.parent) (above as Listed).drawList = null;
}

/** Puts all of it into the batches. */
export function collect(view: Listed, set: InstructionSet, renderer: Renderer, layer: RenderLayer): void {
  for (const drawn of listOf(view)) drawn.collectRenderables(set, renderer, layer);
}

function listOf(view: Listed): DrawList {
  if (view.drawList) return view.drawList;
  const list = view.quads?.slice() ?? [];
  for (const child of view.children as Listed[]) {
    if (!child.visible) continue;
    if (child.isSimple && child.includeInBuild && listOf(child).length <= SHORT) for (const drawn of listOf(child)) list.push(drawn);
    else list.push(child);
  }
  return (view.drawList = list);
}
