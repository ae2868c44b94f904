import type { Image } from '../../../platform/ui/controls';

type Size = readonly [width: number, height: number];
/** The sizes that the skins give the pictures. */
const skinSizes = new WeakMap<Image, Size>();

/** Sizes a picture; 0 stands for the size in its skin. To be called before the source is set, since a picture is anchored by its size. */
export function resize(img: Image, width: number, height: number): void {
  const [skinWidth, skinHeight] = skinSizes.get(img) ?? [img.explicitWidth, img.explicitHeight];
  skinSizes.set(img, [skinWidth, skinHeight]);
  img.width = width || skinWidth;
  img.height = height || skinHeight;
}
