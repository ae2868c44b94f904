import { Container } from 'pixi.js';
import type { SceneNode, ViewBackend } from '../SceneNode';
import { LOOK_GREY, glow } from './looks';
import { painterOf } from './painters';
import { Quads } from './Quads';

/** A node that only holds others. */
class Branch extends Container {
  look = 0;
}
type View = Quads | Branch;

/** Mirrors the part of the display list that is on the stage in the renderer's own tree. */
export class ViewTree implements ViewBackend {
  constructor(private readonly root: Container) {}

  show(node: SceneNode): void {
    const painter = painterOf(node.constructor);
    const view = painter ? new Quads() : new Branch();
    node.view = view;
    placeView(node, view);
    this.applyLook(node, view);
    if (view instanceof Quads) painter!.paint(node, view);
    (node.parent?.view ?? this.root).addChild(view);
  }

  hide(node: SceneNode): void {
    const view = node.view;
    if (view instanceof Quads) painterOf(node.constructor)!.free?.(node, view);
    view?.destroy();
  }

  order(node: SceneNode): void {
    const view = node.view!;
    let at = 0;
    for (const child of node.children) if (child.view) view.children[at++] = child.view;
    const group = view.renderGroup ?? view.parentRenderGroup;
    if (group) group.structureDidChange = true;
  }

  redraw(node: SceneNode): void {
    const view = node.view as View;
    this.applyLook(node, view);
    if (!(view instanceof Quads)) return;
    view.clear();
    painterOf(node.constructor)!.paint(node, view);
  }

  private applyLook(node: SceneNode, view: View): void {
    view.blendMode = node.blendMode === 'add' || node.blendMode === 'erase' ? node.blendMode : 'inherit';
    const above = (node.parent?.view as View | null)?.look ?? 0;
    const look = node.filters.reduce((sum, filter) => sum | (filter.type === 'grey' ? LOOK_GREY : glow((filter as never)['enhanceAlpha'])), above);
    view.look = look;
  }
}

function placeView(node: SceneNode, view: Container): void {
  view.position.set(node.x, node.y);
  if (node.scaleX !== 1 || node.scaleY !== 1) view.scale.set(node.scaleX, node.scaleY);
  if (node.anchorOffsetX || node.anchorOffsetY) view.pivot.set(node.anchorOffsetX, node.anchorOffsetY);
  if (node.rotation) view.angle = node.rotation;
  if (node.alpha !== 1) view.alpha = node.alpha;
  if (!node.visible) view.visible = false;
  if (node.tint !== 0xffffff) view.tint = node.tint;
}
