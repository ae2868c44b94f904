import type { Image } from '../../../platform/ui/controls';

/** With 0 the picture has its own size. */
export function resize(img: Image, width: number, height: number): void {
  img.width = width || NaN;
  img.height = height || NaN;
}
