import 'pixi.js/unsafe-eval'; // without it, pixi makes functions from text, which strict hosts forbid
import { CanvasRenderer, Container, isWebGLSupported, WebGLRenderer } from 'pixi.js';
import { Clock } from '../Clock';
import type { Point } from '../NodeLook';
import { SceneNode } from '../SceneNode';
import { Stage } from '../Stage';
import { measuring } from '../text/measure';
import { textEntry } from '../ui/TextInput';
import { withProps } from '../withProps';
import { followFingers } from './fingers';
import { browserWidths } from './glyphs';
import './quadsPipe';
import { sharpness } from './sharpness';
import { TextField } from './TextField';
import { uploadText } from './textView';
import { ViewTree } from './ViewTree';

/** More pixels than this for each unit of the stage cost phones more than anyone sees. */
const MAX_RESOLUTION = 2;
/** Milliseconds until the page has its whole height again. */
const KEYBOARD_LEAVES = 600;

/** The canvas on which the stage is drawn, as large as the page allows, and where it is touched. */
export class Screen {
  readonly #root = new Container({ isRenderGroup: true });
  readonly #tree = new ViewTree(this.#root);
  #renderer!: WebGLRenderer | CanvasRenderer;
  /** The canvas has lost its picture. */
  #blank = true;

  /** The stage must have its size. */
  async start(canvas: HTMLCanvasElement): Promise<void> {
    const { width, height } = Stage.ins();
    this.#renderer = isWebGLSupported(false) ? new WebGLRenderer() : new CanvasRenderer();
    await this.#renderer.init({ canvas, width, height, background: 0, skipExtensionImports: true });
    SceneNode.backend = this.#tree;
    measuring.width = browserWidths();
    followFingers(canvas, (x, y) => this.#toStage(x, y));
    textEntry.screen = new TextField((x, y) => this.#toPage(x, y));
    this.fit();
    addEventListener('resize', () => this.fit());
    for (const type of ['webglcontextrestored', 'contextrestored']) canvas.addEventListener(type, () => this.#restored());
  }

  /** The stage keeps its own size and takes as much of the page as it can. */
  fit(): void {
    const typing = document.activeElement;
    // the keyboard has taken half of the page for a while
    if (typing?.matches('input, textarea')) return typing.addEventListener('blur', this.#fitLater, { once: true });
    const { width, height } = Stage.ins();
    const { style } = this.#renderer.canvas as HTMLCanvasElement;
    const scale = Math.min(innerWidth / width, innerHeight / height);
    withProps(style, {
      position: 'absolute',
      left: `${(innerWidth - width * scale) / 2}px`,
      top: `${(innerHeight - height * scale) / 2}px`,
      width: `${width * scale}px`,
      height: `${height * scale}px`,
    });
    const resolution = Math.min(scale * devicePixelRatio, MAX_RESOLUTION);
    this.#renderer.resize(width, height, resolution);
    this.#blank = true;
    if (resolution === sharpness().pixels) return;
    sharpness().pixels = resolution;
    this.#tree.repaint(Stage.ins());
  }

  readonly #fitLater = (): void => void Clock.ins().after(KEYBOARD_LEAVES, () => this.fit());
  #restored(): void {
    this.#blank = true;
    this.#tree.renewCaches();
  }

  /** A frame in which nothing has changed is not drawn: the canvas keeps the last one, and the battery lasts longer. */
  render(): void {
    if (!this.#tree.paint() && !this.#blank) return;
    this.#blank = false;
    uploadText();
    this.#renderer.render(this.#root);
  }

  #toStage(pageX: number, pageY: number): Point {
    const { left, top, width, height } = this.#renderer.canvas.getBoundingClientRect!();
    return { x: ((pageX - left) * Stage.ins().width) / width, y: ((pageY - top) * Stage.ins().height) / height };
  }
  #toPage(x: number, y: number): Point {
    const { left, top, width, height } = this.#renderer.canvas.getBoundingClientRect!();
    return { x: left + (x * width) / Stage.ins().width, y: top + (y * height) / Stage.ins().height };
  }
}
