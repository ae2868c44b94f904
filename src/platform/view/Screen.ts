import { Container, WebGLRenderer } from 'pixi.js';
import { SceneNode } from '../SceneNode';
import './quadsPipe';
import { ViewTree } from './ViewTree';

/** The canvas that the display list is drawn on. */
export class Screen {
  private readonly root = new Container();
  private readonly renderer = new WebGLRenderer();
  private readonly tree = new ViewTree(this.root);

  async start(canvas: HTMLCanvasElement, width: number, height: number, resolution = 1): Promise<void> {
    await this.renderer.init({ canvas, width, height, resolution, background: 0, antialias: false, skipExtensionImports: true });
    SceneNode.backend = this.tree;
  }
  render(): void {
    this.tree.paint();
    this.renderer.render(this.root);
  }
}
