import { Container, type InstructionSet, type Renderer, type RenderGroup, type RenderLayer, StencilMask } from 'pixi.js';
import type { SceneNode, ViewBackend } from '../SceneNode';
import { withProps } from '../withProps';
import { cutsItself } from './bitmapView';
import { collect, type DrawList, type Listed, rearrange } from './drawLists';
import { addLook, LOOK_CUTOUT, lookOf } from './looks';
import { type Painter, painterOf } from './painters';
import { Quads } from './Quads';
import { RectClip } from './RectClip';
import { sharpness } from './sharpness';
import { freeWithPictures } from './textures';

/** The view of a node that only holds others. */
class Branch extends Container implements Listed {
  look = 0;
  drawList: DrawList | null = null;

  override collectRenderablesSimple(set: InstructionSet, renderer: Renderer, layer: RenderLayer): void {
    collect(this, set, renderer, layer);
  }
}
/** The view of a node that draws something itself. */
class Drawing extends Quads {
  /** It waits to be painted. */
  stale = false;

  constructor(
    readonly node: SceneNode,
    readonly painter: Painter,
  ) {
    super();
  }

  paint(): void {
    this.clear();
    try {
      this.painter.paint(this.node, this);
    } catch (error) {
      console.error('cannot draw', this.node.constructor.name, this.node.name, error);
    }
    this.finish();
    this.stale = false;
  }
}
type View = (Drawing | Branch) & { clip?: RectClip; cutter?: StencilMask; cutBy?: SceneNode };
const isDrawn = ({ visible, veiled }: SceneNode): boolean => visible && !veiled;
const viewOf = (node: SceneNode | null): View | null => (node?.view as View | null) ?? null;

function isSeen(view: Container): boolean {
  for (let at: Container | null = view; at; at = at.parent) if (!at.visible) return false;
  return true;
}
/** Something in the group changed, came or went since the last frame, or moved where it can be seen. */
function hasChanged(group: RenderGroup): boolean {
  if (group.structureDidChange || group.childrenRenderablesToUpdate.index) return true;
  for (const depth in group.childrenToUpdate) {
    const { list, index } = group.childrenToUpdate[depth];
    for (let i = 0; i < index; i++) if (isSeen(list[i])) return true;
  }
  return false;
}

/** Mirrors the part of the display list that is on the stage in the renderer's own tree. */
export class ViewTree implements ViewBackend {
  private readonly stale: Drawing[] = [];
  /** Those whose blending, filters, clip, mask or caching may have changed: few, most only show another picture. */
  private readonly unstyled = new Set<SceneNode>();
  private readonly cached = new Set<View>();
  /** By the node that is the mask. */
  private readonly masked = new Map<SceneNode, SceneNode>();

  constructor(private readonly root: Container) {
    freeWithPictures(() => root._markStructureAsChanged()); // the batches still name the texture
  }

  show(node: SceneNode): void {
    const painter = painterOf(node.constructor);
    const view: View = painter ? new Drawing(node, painter) : new Branch();
    node.view = view;
    node.dress(view);
    view.visible = isDrawn(node);
    (node.parent?.view ?? this.root).addChild(view);
    rearrange(view);
    this.restyled(node);
    if (node.parent?.clip && node.parent.view) this.restyled(node.parent); // it may have cut itself so far
    const behind = this.masked.get(node);
    if (behind) this.restyled(behind);
  }

  hide(node: SceneNode): void {
    const view = viewOf(node)!;
    this.unstyled.delete(node);
    this.cached.delete(view);
    if (view instanceof Drawing) view.painter.free?.(node, view);
    this.forgetMask(view);
    const behind = viewOf(this.masked.get(node) ?? null);
    if (behind) this.unmask(behind);
    rearrange(view);
    view.destroy();
  }

  order(node: SceneNode): void {
    const view = node.view!;
    let at = 0;
    for (const child of node.children) if (child.view) view.children[at++] = child.view;
    rearrange(view);
  }

  toggled(node: SceneNode): void {
    const view = node.view!;
    view.visible = isDrawn(node);
    rearrange(view.parent!);
  }

  changed({ view }: SceneNode): void {
    if (!(view instanceof Drawing) || view.stale) return;
    view.stale = true;
    this.stale.push(view);
  }

  restyled(node: SceneNode): void {
    const view = viewOf(node)!;
    if (view.cutBy && view.cutBy !== node.mask) this.forgetMask(view); // at once: another may take it in this frame
    this.unstyled.add(node);
    this.changed(node);
  }

  /** Everything below the node, as after a change of the screen. */
  repaint(node: SceneNode): void {
    if (node.view) this.restyled(node);
    for (const child of node.children) this.repaint(child);
  }

  /** The graphics card has lost what it had drawn. */
  renewCaches(): void {
    for (const view of this.cached) view.updateCacheTexture();
  }

  /** Draws anew what has changed since the last frame, and tells whether the screen would look any different. */
  paint(): boolean {
    let changed = this.unstyled.size > 0;
    for (const node of this.unstyled) this.style(node);
    if (this.unstyled.size) this.unstyled.clear();
    if (this.stale.length && this.paintStale()) changed = true;
    for (const view of this.cached) {
      if (!hasChanged(view.renderGroup)) continue;
      view.updateCacheTexture();
      changed = true;
    }
    return changed || hasChanged(this.root.renderGroup);
  }

  /** What is hidden waits until it is shown, such as the map behind a panel and the other tabs in it. */
  private paintStale(): boolean {
    const { stale } = this;
    let hidden = 0;
    let painted = false;
    for (let i = 0; i < stale.length; i++) {
      const view = stale[i]; // painting one can outdate others, which then come last
      if (view.destroyed) continue;
      if (isSeen(view)) {
        view.paint();
        painted = true;
      } else stale[hidden++] = view;
    }
    stale.length = hidden;
    return painted;
  }

  private style(node: SceneNode): void {
    const view = viewOf(node)!;
    const { isSimple } = view;
    view.blendMode = node.blendMode === 'add' || node.blendMode === 'erase' ? node.blendMode : 'inherit';
    this.cache(node, view);
    this.cut(node, view);
    this.mask(node, view);
    this.applyLook(node, view);
    if (view.isSimple !== isSimple) rearrange(view.parent!);
  }

  private cache({ cacheAsBitmap }: SceneNode, view: View): void {
    if (cacheAsBitmap === this.cached.has(view)) return;
    view.cacheAsTexture(cacheAsBitmap && { resolution: sharpness().pixels });
    if (cacheAsBitmap) this.cached.add(view);
    else this.cached.delete(view);
  }

  private cut(node: SceneNode, view: View): void {
    const { clip } = node;
    if (clip && !cutsItself(node)) {
      if (!view.clip) view.addEffect((view.clip = new RectClip()));
      withProps(view.clip, { x: clip.x, y: clip.y, width: clip.width, height: clip.height });
    } else if (view.clip) {
      view.removeEffect(view.clip);
      view.clip = undefined;
    }
  }

  private mask(node: SceneNode, view: View): void {
    const cutter = viewOf(node.mask);
    if (view.cutBy === (node.mask ?? undefined) && (view.cutter?.mask ?? null) === cutter) return;
    this.forgetMask(view);
    view.cutBy = node.mask ?? undefined;
    if (!node.mask) return;
    this.masked.set(node.mask, node);
    if (!cutter) return;
    this.applyLook(node.mask, cutter);
    view.addEffect((view.cutter = new StencilMask({ mask: cutter })));
    rearrange(cutter);
  }
  /** From now on it is a picture like others. */
  private forgetMask(view: View): void {
    const { cutBy } = view;
    if (!cutBy) return;
    this.unmask(view);
    view.cutBy = undefined;
    if (this.masked.delete(cutBy) && cutBy.view) this.restyled(cutBy);
  }
  private unmask(view: View): void {
    if (!view.cutter) return;
    view.removeEffect(view.cutter);
    rearrange(view);
    rearrange(view.cutter.mask);
    view.cutter.destroy();
    view.cutter = undefined;
  }

  /** Filters hold for all below, so a new one goes down the tree. */
  private applyLook(node: SceneNode, view: View): void {
    const above = viewOf(node.parent)?.look ?? 0;
    const look = node.filters.reduce((sum, filter) => addLook(sum, lookOf(filter)), above | (this.masked.has(node) ? LOOK_CUTOUT : 0));
    if (view.look === look) return;
    view.look = look;
    if (view instanceof Drawing) view.recolor();
    for (const child of node.children) if (child.view) this.applyLook(child, child.view as View);
  }
}
