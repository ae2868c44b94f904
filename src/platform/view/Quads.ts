import {
  type BLEND_MODES,
  type Batch,
  type Batcher,
  type DefaultBatchableQuadElement,
  type InstructionSet,
  Matrix,
  type Renderer,
  type RenderLayer,
  Texture,
  ViewContainer,
} from 'pixi.js';
import type { DrawCommand } from '../display/renderNodes';
import type { Matrix2D } from '../Matrix2D';
import { collect, type DrawList, type Listed, rearrange } from './drawLists';

/** Colours are kept as signed numbers: opaque ones are then small, and take no memory of their own. */
const NO_TINT = -1;
/** Of the quad that the batcher reads just now. */
const inScene = new Matrix();

/** One textured rectangle, in the form that the batcher packs. */
export class Quad implements DefaultBatchableQuadElement {
  readonly batcherName = 'quads';
  readonly topology = 'triangle-list';
  readonly attributeSize = 4;
  readonly indexSize = 6;
  readonly packAsQuad = true;
  readonly bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
  texture: Texture = Texture.EMPTY;
  /** Alpha, blue, green, red: a byte each. */
  tint = NO_TINT;
  /** A look of its own, where the view has none. */
  look = 0;
  /** Blending of its own; "inherit" takes that of the view. */
  blend: BLEND_MODES = 'inherit';
  /** What its batch was built for. */
  blendMode: BLEND_MODES = 'normal';
  /** Since the batcher wrote it last. */
  changed = true;
  /** In which of its builds that was, and where. */
  writtenIn = -1;
  writtenAt = 0;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher: Batcher = null!;
  _batch: Batch = null!;
  /** Its place in the view, when that takes more than a rectangle. */
  #matrix: Matrix | null = null;
  #turned = false;

  constructor(private readonly view: Quads) {}

  get wantedBlend(): BLEND_MODES {
    return this.blend === 'inherit' ? this.view.groupBlendMode : this.blend;
  }
  get color(): number {
    const above = this.view.groupColorAlpha | 0;
    return this.tint === NO_TINT || above === NO_TINT ? this.tint & above : multiply(this.tint, above);
  }
  /** The batcher packs this number beside the texture's; the shader of `quads` reads a look from it. */
  get roundPixels(): 0 {
    return (this.view.look || this.look) as 0;
  }
  get transform(): Matrix {
    return this.#turned ? inScene.appendFrom(this.#matrix!, this.view.groupTransform) : this.view.groupTransform;
  }
  get matrix(): Matrix {
    return this.#turned ? this.#matrix! : Matrix.IDENTITY;
  }

  /** Into the rectangle of a command, turned by a matrix; numbers that are handed on one by one would cost memory. */
  place(place: Matrix2D, command: Readonly<DrawCommand>): void {
    const { bounds } = this;
    bounds.minX = command[4];
    bounds.minY = command[5];
    bounds.maxX = command[4] + command[6];
    bounds.maxY = command[5] + command[7];
    const matrix = (this.#matrix ??= new Matrix());
    matrix.a = place.a;
    matrix.b = place.b;
    matrix.c = place.c;
    matrix.d = place.d;
    matrix.tx = place.tx;
    matrix.ty = place.ty;
    this.#turned = true;
  }
  fill(x: number, y: number, width: number, height: number): this {
    this.bounds.minX = x;
    this.bounds.minY = y;
    this.bounds.maxX = x + width;
    this.bounds.maxY = y + height;
    return this;
  }
  reset(texture: Texture): this {
    this.texture = texture;
    this.#turned = false;
    this.tint = NO_TINT;
    this.look = 0;
    this.blend = 'inherit';
    this.changed = true;
    return this;
  }

  /** Into the batches, as a view would go. */
  collectRenderables(set: InstructionSet, renderer: Renderer): void {
    if (this.changed) {
      this.blendMode = this.wantedBlend;
      this.view.didViewUpdate = false;
    }
    renderer.renderPipes.batch.addToBatch(this, set);
  }
}

function multiply(a: number, b: number): number {
  let product = 0;
  for (let shift = 0; shift < 32; shift += 8) product |= Math.round((((a >>> shift) & 255) * ((b >>> shift) & 255)) / 255) << shift;
  return product;
}

/** What a node draws: any number of textured rectangles in one batch with those of its neighbours. Its children are drawn over it. */
export class Quads extends ViewContainer implements Listed {
  override readonly renderPipeId = 'quads';
  override batched = true;
  override allowChildren = true;
  /** Grey, glow or cut-out, see `looks.ts`. */
  look = 0;
  /** All that were ever needed. */
  readonly quads: Quad[] = [];
  drawList: DrawList | null = null;
  #used = 0;

  constructor() {
    super({});
  }

  /** Begins a new drawing. */
  clear(): void {
    this.#used = 0;
    this.onViewUpdate();
  }

  /** Draws a texture into a rectangle of the node's own space, over what was drawn before. */
  draw(texture: Texture, x: number, y: number, width = texture.width, height = texture.height): Quad {
    return this.next(texture).fill(x, y, width, height);
  }
  /** The same for a rectangle that its caller places. */
  next(texture: Texture): Quad {
    if (this.#used === this.quads.length) this.#grow();
    return this.quads[this.#used++].reset(texture);
  }

  /** Ends a drawing: what is left over takes no room and needs no texture of its own. */
  finish(): void {
    const texture = this.#used ? this.quads[0].texture : Texture.EMPTY;
    for (let i = this.#used; i < this.quads.length; i++) this.quads[i].reset(texture).fill(0, 0, 0, 0);
  }

  /** Each new rectangle makes the renderer build its batches again, so many come in one go. */
  #grow(): void {
    const more = this.quads.length < 4 ? 1 : Math.max(this.quads.length >> 1, 5);
    for (let i = 0; i < more; i++) this.quads.push(new Quad(this));
    rearrange(this);
  }

  override collectRenderablesSimple(set: InstructionSet, renderer: Renderer, layer: RenderLayer): void {
    collect(this, set, renderer, layer);
  }

  /** Its look has changed. */
  recolor(): void {
    this.#outdate();
    this.onViewUpdate();
  }
  /** The renderer calls it whenever the place, colour, blending or visibility of this or of a view above it has changed. */
  override updateLocalTransform(): void {
    super.updateLocalTransform();
    this.#outdate();
  }
  #outdate(): void {
    for (const quad of this.quads) quad.changed = true;
  }

  protected override updateBounds(): void {
    this._bounds.clear();
    for (let i = 0; i < this.#used; i++) {
      const { matrix, bounds } = this.quads[i];
      this._bounds.addFrame(bounds.minX, bounds.minY, bounds.maxX, bounds.maxY, matrix);
    }
  }
}
