import { type Batch, type BatcherPipe, CanvasBatchAdaptor, extensions } from 'pixi.js';
import type { Quad } from './Quads';
import { withProps } from '../withProps';
import { sharpness } from './sharpness';

/** Without WebGL, rectangles end on whole pixels: a canvas softens other edges, and neighbours would show a seam between them. */
class WholePixels extends CanvasBatchAdaptor {
  static override extension = CanvasBatchAdaptor.extension;

  override execute(pipe: BatcherPipe, batch: Batch): void {
    const quads = batch.elements as unknown as Quad[];
    const places = quads.map(({ bounds }) => ({ ...bounds }));
    for (const { bounds, transform } of quads) {
      const { a, b, c, d, tx, ty } = transform;
      if (b || c || !a || !d) continue; // turned
      bounds.minX = snap(bounds.minX, a, tx);
      bounds.maxX = snap(bounds.maxX, a, tx);
      bounds.minY = snap(bounds.minY, d, ty);
      bounds.maxY = snap(bounds.maxY, d, ty);
    }
    super.execute(pipe, batch);
    quads.forEach(({ bounds }, i) => withProps(bounds, places[i]));
  }
}
function snap(edge: number, scale: number, start: number): number {
  const { pixels } = sharpness();
  return (Math.round((edge * scale + start) * pixels) / pixels - start) / scale;
}

extensions.remove(CanvasBatchAdaptor);
extensions.add(WholePixels);
