import { type Batch, type Batcher, type DefaultBatchableQuadElement, Matrix, Texture, ViewContainer } from 'pixi.js';

const NO_TINT = 0xffffffff;

/** One textured rectangle, in the form that the batcher packs. */
export class Quad implements DefaultBatchableQuadElement {
  readonly batcherName = 'quads';
  readonly topology = 'triangle-list';
  readonly attributeSize = 4;
  readonly indexSize = 6;
  readonly packAsQuad = true;
  readonly bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
  texture: Texture = Texture.EMPTY;
  /** Its place in the view, when that takes more than a rectangle. */
  matrix: Matrix | null = null;
  /** Alpha, blue, green, red: a byte each. */
  tint = NO_TINT;
  /** A look of its own, where the view has none. */
  look = 0;
  declare _textureId: number;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher: Batcher = null!;
  _batch: Batch = null!;
  #placed: Matrix | null = null;

  constructor(private readonly view: Quads) {}

  get blendMode(): Quads['groupBlendMode'] {
    return this.view.groupBlendMode;
  }
  get color(): number {
    return this.tint === NO_TINT ? this.view.groupColorAlpha : multiply(this.tint, this.view.groupColorAlpha);
  }
  /** The batcher packs this number beside the texture's; the shader of `quads` reads a look from it. */
  get roundPixels(): 0 {
    return (this.view.look || this.look) as 0;
  }
  get transform(): Matrix {
    if (!this.matrix) return this.view.groupTransform;
    return (this.#placed ??= new Matrix()).appendFrom(this.matrix, this.view.groupTransform);
  }

  set(texture: Texture, x: number, y: number, width: number, height: number): this {
    this.texture = texture;
    this.bounds.minX = x;
    this.bounds.minY = y;
    this.bounds.maxX = x + width;
    this.bounds.maxY = y + height;
    return this;
  }
}

function multiply(a: number, b: number): number {
  let product = 0;
  for (let shift = 0; shift < 32; shift += 8) product += Math.round((((a >>> shift) & 255) * ((b >>> shift) & 255)) / 255) * 2 ** shift;
  return product;
}

/** What a node draws: any number of textured rectangles in one batch with those of its neighbours. Its children are drawn over it. */
export class Quads extends ViewContainer {
  override readonly renderPipeId = 'quads';
  override batched = true;
  override allowChildren = true;
  /** Grey, glow or cut-out, see `looks.ts`. */
  look = 0;
  /** All that were ever needed; those beyond `used` have no size. */
  readonly quads: Quad[] = [];
  /** How many of them the renderer has in its batches. */
  built = -1;
  #used = 0;

  constructor() {
    super({});
  }

  /** Begins a new drawing. */
  clear(): void {
    for (let i = 0; i < this.#used; i++) this.quads[i].set(this.quads[i].texture, 0, 0, 0, 0);
    this.#used = 0;
    this.onViewUpdate();
  }

  /** Draws a texture into a rectangle of the node's own space, over what was drawn before. */
  draw(texture: Texture, x: number, y: number, width = texture.width, height = texture.height): Quad {
    const quad = (this.quads[this.#used++] ??= new Quad(this));
    quad.matrix = null;
    quad.tint = NO_TINT;
    quad.look = 0;
    return quad.set(texture, x, y, width, height);
  }

  /** Its look has changed. */
  recolor(): void {
    this.onViewUpdate();
  }

  protected override updateBounds(): void {
    this._bounds.clear();
    for (let i = 0; i < this.#used; i++) {
      const { matrix, bounds } = this.quads[i];
      this._bounds.addFrame(bounds.minX, bounds.minY, bounds.maxX, bounds.maxY, matrix ?? Matrix.IDENTITY);
    }
  }
}
