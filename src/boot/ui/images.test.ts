/*
 * Checks with a hand-driven asset source that `setImageAndAnchor` places the anchor by the picture
 * that arrived and leaves no listeners behind.
 */
import { expect, test } from 'vitest';
import { assets } from '../../platform/res/assets';
import { BitmapData, Texture } from '../../platform/res/Texture';
import { Stage } from '../../platform/Stage';
import { Image } from '../../platform/ui/controls';
import { setImageAndAnchor } from './images';

test('an image lies about its anchor once its picture is there, however often it is set', () => {
  const arrive: Record<string, (size: number) => void> = {};
  assets.source = {
    getAsset: (source, done) => void (arrive[source] = (size) => done(new Texture(new BitmapData(null, size, size)), source)),
  };
  const image = Stage.ins().addChild(new Image());
  for (let i = 0; i < 3; i++) setImageAndAnchor(image, 'small', 0.5, 1);
  // Each call takes off the listener of the one before.
  expect(image.listeners).toBe(1);
  arrive.small(10);
  setImageAndAnchor(image, 'large', 0.5, 0);
  arrive.large(40);
  // 40 * 0.5 = 20 and 40 * 0 = 0, both from the second picture.
  expect([image.anchorOffsetX, image.anchorOffsetY, image.listeners]).toEqual([20, 0, 0]);
});
