import { Ev_Complete } from '../../platform/events';
import type { Image } from '../../platform/ui/controls';

/** What each image still does when its picture is there. */
const placing = new WeakMap<Image, () => void>();

/** The anchor is a share of the picture's size, which is known once it is loaded. */
export function setImageAndAnchor(image: Image, source: string, anchorX: number, anchorY: number): void {
  const place = (): void => {
    image.anchorOffsetX = image.width * anchorX;
    image.anchorOffsetY = image.height * anchorY;
  };
  const placeOnce = (): void => {
    image.off(Ev_Complete, placeOnce);
    place();
  };
  const before = placing.get(image);
  if (before) image.off(Ev_Complete, before); // images of the HUD are set again and again
  placing.set(image, placeOnce);
  image.source = source;
  if (image.texture) place();
  image.on(Ev_Complete, placeOnce);
}
