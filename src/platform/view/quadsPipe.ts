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
} from 'pixi.js';
import { lookBit } from './looks';
import type { Quads } from './Quads';

let shader: Shader | null = null;
const quadShader = (maxTextures: number): Shader =>
  new Shader({
    glProgram: compileHighShaderGlProgram({ name: 'quads', bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, lookBit] }),
    resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
  });

/** Packs as the stock one does; only its shader knows the looks, so that grey and glowing pictures break no batch. */
class QuadBatcher extends DefaultBatcher {
  static override extension = { type: [ExtensionType.Batcher], name: 'quads' } as never;
  constructor(options: BatcherOptions) {
    super(options);
    this.name = 'quads' as never;
    this.shader = shader ??= quadShader(options.maxTextures!);
  }
}

/** Keeps the batches up to date while nothing comes or goes; a view puts its quads into them by itself. */
class QuadsPipe implements Omit<RenderPipe<Quads>, 'addRenderable'> {
  static extension = { type: [ExtensionType.WebGLPipes, ExtensionType.CanvasPipes], name: 'quads' };

  updateRenderable(view: Quads): void {
    if (view.built === view.quads.length) for (const quad of view.quads) quad._batcher.updateElement(quad);
  }
  /** Whether the batches must be built again. */
  validateRenderable(view: Quads): boolean {
    if (view.globalDisplayStatus < 7) return false;
    if (view.built !== view.quads.length) return true;
    return view.quads.some((quad) => quad.blendMode !== quad.wantedBlend || !quad._batcher.checkAndUpdateTexture(quad, quad.texture));
  }
  destroy(): void {}
}

extensions.add(QuadBatcher, QuadsPipe as never);
