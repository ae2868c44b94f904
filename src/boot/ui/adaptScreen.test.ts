/*
 * Checks for several screen shapes that `fitBackground` leaves no edge of the screen bare, with
 * and without a covered strip at the top.
 */
import { expect, test } from 'vitest';
import { SceneNode } from '../../platform/SceneNode';
import { withProps } from '../../platform/withProps';
import { setLogicalScreen } from '../screen';
import { UILayerParam } from '../UILayerParam';
import { fitBackground } from './adaptScreen';

test.each([
  ['of the design', 640, 1136, 0],
  ['that is wider', 852, 1136, 0],
  ['that is taller', 640, 1386, 0],
  ['that is taller, with its top covered', 640, 1386, 143],
  ['that is short, with its top covered', 697, 1240, 104],
])('a background fills a screen %s', (_form, width, height, covered) => {
  setLogicalScreen(width, height, covered);
  const picture = withProps(new SceneNode(), { width: 640, height: 1136 });
  fitBackground(picture);
  // The root is moved down by the offset, so adding it gives the place on the screen.
  const top = picture.y + UILayerParam.SCREEN_OFFSET_Y;
  expect(Math.max(picture.x, top)).toBeLessThanOrEqual(0);
  // Falling short by one pixel is accepted.
  expect(picture.x + 640 * picture.scaleX).toBeGreaterThanOrEqual(width - 1);
  expect(top + 1136 * picture.scaleY).toBeGreaterThanOrEqual(height - 1);
});
