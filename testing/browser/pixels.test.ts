import { expect, test } from 'vitest';
import { openPage } from './openPage.mjs';

test('colours, blending, clips and masks come out right on the screen', async () => {
  const { tab, close } = await openPage('testing/browser/pages/pixels.html');
  await tab.waitForFunction('window.wrong');
  const wrong = await tab.evaluate('wrong');
  await close();
  expect(wrong).toEqual([]);
});
