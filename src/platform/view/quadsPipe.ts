import {
  type BatcherOptions,
  colorBitGl,
  compileHighShaderGlProgram,
  DefaultBatcher,
  ExtensionType,
  extensions,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  type RenderPipe,
  roundPixelsBitGl,
  Shader,
  ViewableBuffer,
} from 'pixi.js';
import { lookBit } from './looks';
import type { Quad, Quads } from './Quads';

/** Of 32 bits: those of a corner, the last of them with the number of its texture in the upper half, and those of a quad. */
const CORNER_WORDS = 6;
const QUAD_WORDS = 4 * CORNER_WORDS;

let builds = 0;
let shader: Shader | null = null;
const quadShader = (maxTextures: number): Shader =>
  new Shader({
    glProgram: compileHighShaderGlProgram({ name: 'quads', bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, lookBit] }),
    resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
  });

/** Packs in the stock form; only its shader knows the looks, so that grey and glowing pictures break no batch. */
class QuadBatcher extends DefaultBatcher {
  static override extension = { type: [ExtensionType.Batcher], name: 'quads' } as never;
  #build = 0;
  #lastBuild = 0;
  #lastBuffer = new ViewableBuffer(0);

  constructor(options: BatcherOptions) {
    super(options);
    this.name = 'quads' as never;
    this.shader = shader ??= quadShader(options.maxTextures!);
  }

  /** Two buffers take turns, so that what has not changed since the last build can be copied. */
  override begin(): void {
    super.begin();
    const last = this.attributeBuffer;
    this.attributeBuffer = this.#lastBuffer.size === last.size ? this.#lastBuffer : new ViewableBuffer(last.size);
    this.#lastBuffer = last;
    this.#lastBuild = this.#build;
    this.#build = ++builds;
  }
  override packQuadAttributes(quad: Quad, floats: Float32Array, words: Uint32Array, at: number, texture: number): void {
    if (quad.changed || quad.writtenIn !== this.#lastBuild) super.packQuadAttributes(quad, floats, words, at, texture);
    else copyQuad(this.#lastBuffer.uint32View, quad.writtenAt, words, at, texture);
    quad.changed = false;
    quad.writtenIn = this.#build;
    quad.writtenAt = at;
  }
  /** The mask of something hidden is not in this build: its place is another's by now. */
  override updateElement(quad: Quad): void {
    if (quad.writtenIn === this.#build) super.updateElement(quad);
  }
}

function copyQuad(from: Uint32Array, was: number, to: Uint32Array, at: number, texture: number): void {
  for (let i = 0; i < QUAD_WORDS; i++) to[at + i] = from[was + i];
  for (let i = CORNER_WORDS - 1; i < QUAD_WORDS; i += CORNER_WORDS) to[at + i] = (texture << 16) | (to[at + i] & 0xffff);
}

/** Keeps the batches up to date while nothing comes or goes; `drawLists.ts` fills them. */
class QuadsPipe implements Omit<RenderPipe<Quads>, 'addRenderable'> {
  static extension = { type: [ExtensionType.WebGLPipes, ExtensionType.CanvasPipes], name: 'quads' };

  updateRenderable(view: Quads): void {
    for (const quad of view.quads) quad._batcher?.updateElement(quad);
  }
  /** Whether the batches must be built again. */
  validateRenderable(view: Quads): boolean {
    if (view.globalDisplayStatus < 7) return false;
    return view.quads.some((quad) => quad.blendMode !== quad.wantedBlend || !quad._batcher?.checkAndUpdateTexture(quad, quad.texture));
  }
  destroy(): void {}
}

extensions.add(QuadBatcher, QuadsPipe as never);
