import { type Browser, chromium, type Page } from 'playwright-core';
import { type Sandbox, startSandbox } from '../../sandbox/main';
import { findChromium } from '../../tools/chromium.mjs';

/** A player before the built client, and the other side that it talks to. */
export interface Game {
  page: Page;
  sandbox: Sandbox;
  /** What the client has logged so far. */
  lines: string[];
  close(): Promise<void>;
}

/** `prepare` may change the switches before the page loads. */
export async function openGame(prepare: (sandbox: Sandbox) => void = () => {}): Promise<Game> {
  const sandbox = await startSandbox();
  prepare(sandbox);
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width: 640, height: 1136 } });
  const lines: string[] = [];
  page.on('console', (line) => lines.push(`${line.type()}: ${line.text()}`));
  page.on('pageerror', (error) => lines.push(`error: ${error.stack}`));
  await page.goto(sandbox.url);
  return {
    page,
    sandbox,
    lines,
    close: async () => {
      await browser.close();
      await sandbox.close();
    },
  };
}

function openBrowser(): Promise<Browser> {
  const executablePath = findChromium();
  if (!executablePath) throw new Error('no Chromium: install it, or name your browser in the setting CHROMIUM');
  return chromium.launch({ executablePath, args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--disable-background-networking'] });
}
