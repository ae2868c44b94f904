import { type DisplayFilter, numberToBlendMode } from '../filters';
import { Matrix2D } from '../Matrix2D';
import type { Texture } from '../res/Texture';
import { BitmapNode, type DrawCommand, type GroupNode } from './renderNodes';

/** Factors from 0 to 1. A class, so that it shares no hidden class with other records of these keys. */
export class Colour {
  red = 1;
  green = 1;
  blue = 1;
  alpha = 1;
}
/** The drawing back end. */
export interface Brush {
  blend(operation: string): void;
  image(texture: Texture, command: Readonly<DrawCommand>, matrix: Matrix2D, colour: Readonly<Colour>, filter: DisplayFilter | null): void;
}

const UNMOVED = new Matrix2D();
const OVER = 'source-over';
const operations: Record<string, string> = { normal: OVER, add: 'lighter', erase: 'destination-out' };
const operationOf = (blendMode: number): string => operations[numberToBlendMode(blendMode)] ?? numberToBlendMode(blendMode);

/** Turns render nodes into strokes of a brush, with no change of blending that is not needed. */
export class RenderContext {
  /** What multiplies the colours of all that is drawn now. */
  readonly state = new Colour();
  #operation = OVER;
  readonly #place = new Matrix2D();

  constructor(private readonly brush: Brush) {}

  setGlobalCompositeOperation(name: string): void {
    if (name === this.#operation) return;
    this.#operation = name;
    this.brush.blend(name);
  }
  /** The next operation is passed on whatever it is. */
  clear(): void {
    this.#operation = '';
  }

  drawGroup(group: GroupNode, matrix = UNMOVED): void {
    const at = group.matrix && matrix !== UNMOVED ? new Matrix2D().setProduct(matrix, group.matrix) : (group.matrix ?? matrix);
    const before = this.beginBlend(group.blendMode);
    for (const node of group.nodes) {
      if (node instanceof BitmapNode) this.drawBitmap(node, at);
      else this.drawGroup(node, at);
    }
    this.setGlobalCompositeOperation(before);
  }

  drawBitmap(node: BitmapNode, matrix: Matrix2D): void {
    if (!node.image || !node.commandCount) return;
    const at = node.matrix ? this.#place.setProduct(matrix, node.matrix) : matrix;
    const before = this.beginBlend(node.blendMode);
    const { state } = this;
    const { red, green, blue, alpha } = state;
    if (node.red >= 0 && node.green >= 0 && node.blue >= 0) {
      state.red = node.red;
      state.green = node.green;
      state.blue = node.blue;
    }
    if (node.alpha >= 0) state.alpha = alpha * node.alpha;
    for (let i = 0; i < node.commandCount; i++) this.brush.image(node.image, node.commandAt(i), at, state, node.filter);
    state.red = red;
    state.green = green;
    state.blue = blue;
    state.alpha = alpha;
    this.setGlobalCompositeOperation(before);
  }

  /** Returns the previous state, to be restored afterwards. */
  private beginBlend(blendMode: number | null): string {
    const before = this.#operation || OVER;
    if (blendMode) this.setGlobalCompositeOperation(operationOf(blendMode));
    return before;
  }
}
