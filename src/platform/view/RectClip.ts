import { type Container, type Effect, ExtensionType, extensions, type InstructionSet, Matrix } from 'pixi.js';
import type { Untyped } from '../untyped';

/** Cuts a container to a rectangle of its own space; a turned one to the box around it. */
export class RectClip implements Effect {
  readonly pipe = 'rectClip';
  readonly priority = 0;
  x = 0;
  y = 0;
  width = 0;
  height = 0;
  destroy(): void {}
}

interface Box {
  /** The render target that it cuts: an outer clip must not cut what is drawn into a texture. */
  target: unknown;
  left: number;
  top: number;
  right: number;
  bottom: number;
}
interface Instruction {
  clip: RectClip | null;
  container: Container;
}

const toTarget = new Matrix();

/** By the scissors of WebGL, which cost nothing; pixi has none of its own. */
class RectClipPipe {
  static extension = { type: [ExtensionType.WebGLPipes, ExtensionType.CanvasPipes], name: 'rectClip' };
  private readonly open: Box[] = [];

  /** `renderer` is either of the two kinds, down to parts that pixi types as private. */
  constructor(private readonly renderer: Untyped) {
    if (!renderer.context) return;
    const { adaptor } = renderer.renderTarget;
    const start = adaptor.startRenderPass;
    adaptor.startRenderPass = (...pass: unknown[]) => {
      if (!this.open.length) return start.apply(adaptor, pass);
      renderer.gl.disable(renderer.gl.SCISSOR_TEST); // clearing a target is not to be cut
      start.apply(adaptor, pass);
      this.cut();
    };
  }

  push(clip: RectClip, container: Container, set: InstructionSet): void {
    this.add(set, { clip, container });
  }
  pop(_clip: RectClip, container: Container, set: InstructionSet): void {
    this.add(set, { clip: null, container });
  }
  private add(set: InstructionSet, instruction: Instruction): void {
    this.renderer.renderPipes.batch.break(set);
    set.add({ renderPipeId: 'rectClip', canBundle: false, ...instruction } as never);
  }

  execute(instruction: Instruction): void {
    if (this.renderer.canvasContext) return this.cutCanvas(instruction);
    if (instruction.clip) this.open.push(this.boxOf(instruction.clip, instruction.container));
    else this.open.pop();
    this.cut();
  }

  private cutCanvas({ clip, container }: Instruction): void {
    const { canvasContext } = this.renderer;
    const pen: CanvasRenderingContext2D = canvasContext.activeContext;
    if (!clip) return pen.restore();
    pen.save();
    canvasContext.setContextTransform(container.groupTransform, false);
    pen.beginPath();
    pen.rect(clip.x, clip.y, clip.width, clip.height);
    pen.clip();
  }

  private boxOf(clip: RectClip, container: Container): Box {
    const { globalUniforms, renderTarget } = this.renderer;
    const { worldTransformMatrix, offset, projectionMatrix } = globalUniforms.globalUniformData;
    toTarget.copyFrom(container.groupTransform).prepend(worldTransformMatrix).translate(-offset.x, -offset.y).prepend(projectionMatrix);
    const a = toTarget.apply(clip);
    const b = toTarget.apply({ x: clip.x + clip.width, y: clip.y + clip.height });
    const view = renderTarget.viewport;
    const across = (n: number): number => Math.round(((n + 1) / 2) * view.width) + view.x;
    const down = (n: number): number => Math.round(((n + 1) / 2) * view.height) + view.y;
    const box: Box = {
      target: renderTarget.renderTarget,
      left: across(Math.min(a.x, b.x)),
      top: down(Math.min(a.y, b.y)),
      right: across(Math.max(a.x, b.x)),
      bottom: down(Math.max(a.y, b.y)),
    };
    const outer = this.open.at(-1);
    return outer && outer.target === box.target ? common(outer, box) : box;
  }

  private cut(): void {
    const { gl, renderTarget } = this.renderer;
    const box = this.open.at(-1);
    if (!box || box.target !== renderTarget.renderTarget) return gl.disable(gl.SCISSOR_TEST);
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(box.left, box.top, Math.max(0, box.right - box.left), Math.max(0, box.bottom - box.top));
  }
  destroy(): void {}
}

const common = (a: Box, b: Box): Box => ({
  target: b.target,
  left: Math.max(a.left, b.left),
  top: Math.max(a.top, b.top),
  right: Math.min(a.right, b.right),
  bottom: Math.min(a.bottom, b.bottom),
});

extensions.add(RectClipPipe as never);
