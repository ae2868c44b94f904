import { Ev_Complete } from '../../platform/events';
import type { Image } from '../../platform/ui/controls';

/** The anchor is a share of the picture's size, which is known once it is loaded. */
export function setImageAndAnchor(image: Image, source: string, anchorX: number, anchorY: number): void {
  const place = (): void => {
    image.anchorOffsetX = image.width * anchorX;
    image.anchorOffsetY = image.height * anchorY;
  };
  image.source = source;
  if (image.texture) place();
  image.once(Ev_Complete, place);
}
