import { type Adapter, DOMAdapter, type ICanvas } from 'pixi.js';
import { withProps } from '../withProps';

/** For a picture of its own, beside the screen. */
export const makePen = (width: number, height: number): CanvasRenderingContext2D =>
  DOMAdapter.get().createCanvas(width, height).getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;

/** What the renderer asks of a page, for hosts without one. */
export function drawWithoutPage(createCanvas: () => ICanvas): void {
  const adapter: Partial<Adapter> = {
    createCanvas: (width = 1, height = 1) => withProps(createCanvas(), { width, height }),
    // a class whose objects are all contexts of the first version
    getWebGLRenderingContext: () => ({ [Symbol.hasInstance]: (context: object) => !('createVertexArray' in context) }) as never,
    getNavigator: () => ({ userAgent: '', gpu: null }),
  };
  DOMAdapter.set(adapter as Adapter);
}
