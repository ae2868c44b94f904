import { chromium } from 'playwright-core';
import { findChromium } from '../../tools/chromium.mjs';

/** A browser that draws without a graphics card. */
export function launchBrowser() {
  const executablePath = findChromium();
  if (!executablePath) throw new Error('no Chromium: install it, or name your browser in the setting CHROMIUM');
  return chromium.launch({ executablePath, args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--disable-background-networking'] });
}
