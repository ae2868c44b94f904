import { Container, Sprite, Texture } from 'pixi.js';
import { NodeDrawing } from '../src/platform/display/renderNodes';
import type { SceneNode } from '../src/platform/SceneNode';
import { Label } from '../src/platform/ui/Label';
import { type Quad, Quads } from '../src/platform/view/Quads';

type Change = () => void;
/** The renderer's own object for something that the client shows, and what it has been told. */
interface Twin {
  shown: Container;
  told: Record<string, unknown>;
  children: Twin[];
}

/**
 * Notes what the client shows, frame by frame, and lets the bare renderer show the same with as little work as can be:
 * one sprite for a clip, a particle, a part of a stretched picture or a whole text, told only what has changed, and nothing that is hidden.
 */
export class Replay {
  readonly #twins = new WeakMap<object, Twin>();
  readonly #top: Twin;
  #changes: Change[] = [];

  constructor(root: Container) {
    this.#top = { shown: root, told: {}, children: [] };
  }

  note(stage: SceneNode): void {
    this.#changes = [];
    this.#fill(this.#top, this.#below(stage));
  }
  /** The frame that was noted last. */
  play(): void {
    for (const change of this.#changes) change();
  }

  #below(node: SceneNode): Twin[] {
    return node.children.flatMap((child) => (child.visible && child.view ? (this.#follow(child) ?? []) : []));
  }
  #follow(node: SceneNode): Twin | undefined {
    const drawn = node.view instanceof Quads ? node.view.quads.filter(({ bounds }) => bounds.maxX > bounds.minX) : [];
    const own = node instanceof Label ? drawn.slice(0, 1) : drawn;
    const below = this.#below(node);
    if (!own.length && !below.length) return undefined;
    const isSprite = !below.length && own.length === 1 && !(node instanceof NodeDrawing);
    const twin = isSprite ? this.#picture(own[0]) : this.#twin(node, () => new Container());
    if (!isSprite) this.#fill(twin, [...own.map((quad) => this.#placed(quad)), ...below]);
    const { x, y, alpha, rotation, scale } = node.view!;
    this.#tell(twin, twin.shown, { x, y, alpha, rotation });
    this.#tell(twin, twin.shown.scale, { x: scale.x, y: scale.y }, 'scale');
    return twin;
  }
  #picture(quad: Quad): Twin {
    const twin = this.#twin(quad, () => new Sprite(Texture.EMPTY));
    this.#tell(twin, twin.shown, { texture: quad.texture });
    return twin;
  }
  #placed(quad: Quad): Twin {
    const twin = this.#picture(quad);
    this.#tell(twin, twin.shown, { x: quad.matrix.tx, y: quad.matrix.ty, alpha: (quad.tint >>> 24) / 255 });
    return twin;
  }
  #twin(of: object, make: () => Container): Twin {
    if (!this.#twins.has(of)) this.#twins.set(of, { shown: make(), told: {}, children: [] });
    return this.#twins.get(of)!;
  }

  #tell({ told }: Twin, target: object, values: Record<string, unknown>, prefix = ''): void {
    const news = Object.entries(values).filter(([key, value]) => told[prefix + key] !== value);
    if (!news.length) return;
    for (const [key, value] of news) told[prefix + key] = value;
    const changed = Object.fromEntries(news);
    this.#changes.push(() => Object.assign(target, changed));
  }
  #fill(twin: Twin, children: Twin[]): void {
    const { shown, children: before } = twin;
    if (children.length === before.length && children.every((child, i) => child === before[i])) return;
    twin.children = children;
    const gone = without(before, children);
    const come = without(children, before);
    this.#changes.push(() => {
      for (const child of gone) shown.removeChild(child.shown);
      for (const child of come) shown.addChild(child.shown);
      children.forEach((child, i) => (shown.children[i] = child.shown));
      shown._markStructureAsChanged();
    });
  }
}

function without<T>(all: readonly T[], some: readonly T[]): T[] {
  const out = new Set(some);
  return all.filter((one) => !out.has(one));
}
