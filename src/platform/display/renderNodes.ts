import type { DisplayFilter } from '../filters';
import type { Matrix2D } from '../Matrix2D';
import type { Texture } from '../res/Texture';
import { Widget } from '../ui/Widget';
import { withProps } from '../withProps';

/** From a rectangle of the image, then to one of the node's own space. */
export type DrawCommand = [sx: number, sy: number, sw: number, sh: number, x: number, y: number, width: number, height: number];

/** One image with its place and colours; NaN and null stand for "none". */
export class BitmapNode {
  image: Texture | null = null;
  imageWidth = 0;
  imageHeight = 0;
  /** Factors from 0 to 1 for the image's colours; they count once all three are set. */
  red = NaN;
  green = NaN;
  blue = NaN;
  alpha = NaN;
  matrix: Matrix2D | null = null;
  blendMode: number | null = null;
  filter: DisplayFilter | null = null;
  /** How many of the commands count. */
  commandCount = 0;
  /** All that were ever needed: thousands of nodes draw in each frame, so nothing is made anew. */
  readonly #commands: DrawCommand[] = [];

  get commands(): readonly Readonly<DrawCommand>[] {
    return this.#commands.slice(0, this.commandCount);
  }
  commandAt(index: number): Readonly<DrawCommand> {
    return this.#commands[index];
  }
  /** To be filled in. */
  addCommand(): DrawCommand {
    if (this.commandCount === this.#commands.length) this.#commands.push([0, 0, 0, 0, 0, 0, 0, 0]);
    return this.#commands[this.commandCount++];
  }
  drawImage(...command: DrawCommand): void {
    withProps(this.addCommand(), command);
  }
  clearCommands(): void {
    this.commandCount = 0;
  }
  /** Forgets all of the last frame; the node itself is used again. */
  cleanBeforeRender(): void {
    this.image = this.matrix = this.blendMode = this.filter = null;
    this.imageWidth = this.imageHeight = 0;
    this.red = this.green = this.blue = this.alpha = NaN;
    this.clearCommands();
  }
}

/** Draws its nodes in their order. */
export class GroupNode {
  matrix: Matrix2D | null = null;
  /** Holds for all of its nodes. */
  blendMode: number | null = null;
  readonly nodes: (BitmapNode | GroupNode)[] = [];

  addNode<Node extends BitmapNode | GroupNode>(node: Node): Node {
    this.nodes.push(node);
    return node;
  }
  cleanBeforeRender(): void {
    for (const node of this.nodes) node.cleanBeforeRender();
  }
  /** They draw nothing until they get new commands. */
  clearCommands(): void {
    for (const node of this.nodes) node.clearCommands();
  }
}

/** Shows render nodes; call `contentChanged` when they are out of date. */
export abstract class NodeDrawing extends Widget {
  /** Asked for just before a frame is drawn. */
  abstract getRenderNode(): GroupNode;
}
