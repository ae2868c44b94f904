import type { Image } from '../../../platform/ui/controls';

type Size = readonly [width: number, height: number];
/** As the skins have them. */
const skinSizes = new WeakMap<Image, Size>();

/** With 0 the picture is as large as its skin says. Comes before the picture: that is anchored by its size. */
export function resize(img: Image, width: number, height: number): void {
  const [skinWidth, skinHeight] = skinSizes.get(img) ?? [img.explicitWidth, img.explicitHeight];
  skinSizes.set(img, [skinWidth, skinHeight]);
  img.width = width || skinWidth;
  img.height = height || skinHeight;
}
