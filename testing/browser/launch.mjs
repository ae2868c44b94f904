import { chromium } from 'playwright-core';
import { findChromium } from '../../tools/chromium.mjs';

/** A browser that draws without a graphics card. */
export function launchBrowser() {
  const executablePath = findChromium();
  if (!executablePath) throw new Error('no Chromium: install it, or name your browser in the setting CHROMIUM');
  return chromium.launch({ executablePath, args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--disable-background-networking'] });
}

let shared;
/** One browser for all tests of a worker, which spares its start, its fonts and its shader programs; a page of its own keeps each test apart. */
export async function sharedBrowser() {
  if (!shared?.isConnected()) shared = await launchBrowser(); // it may have crashed
  return shared;
}
