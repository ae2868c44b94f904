// node testing/browser/look.mjs PAGE OUT.png [WIDTHxHEIGHT]: a picture of a page in Chromium.
// PAGE is a path from the project's folder, with a query if need be; it is ready when `document.title` is "ready".
import { buildForOwnUse, importTypeScript } from '../../tools/ownBuild.mjs';
import { launchBrowser } from './launch.mjs';

/** Builds a page, which is quicker than loading its thousand files one by one, and opens it beside the sample game's pictures, clips and data. */
export async function openBuilt(page, size = [640, 1136]) {
  const [{ startSandbox }, browser] = await Promise.all([importTypeScript('./sandbox/main.ts'), launchBrowser(), buildForOwnUse(page.split('?')[0])]);
  const sandbox = await startSandbox();
  const tab = await openTab(browser, sandbox.url + page, size);
  const close = async () => {
    await browser.close();
    await sandbox.close();
  };
  return { tab, close };
}
/** What the page logs is printed here. */
export async function openTab(browser, url, [width, height]) {
  const tab = await browser.newPage({ viewport: { width, height } });
  tab.on('console', (line) => line.type() === 'debug' || console.log(line.type() === 'log' ? line.text() : `${line.type()}: ${line.text()}`));
  tab.on('pageerror', (error) => console.log(`error: ${error.stack || error.message}`));
  await tab.goto(url, { waitUntil: 'commit' });
  return tab;
}
export const untilReady = (tab, timeout = 60_000) =>
  tab.waitForFunction(() => document.title === 'ready', null, { timeout }).catch(() => console.log('the page never said "ready"'));

async function look([page, out, size = '640x1136']) {
  const { tab, close } = await openBuilt(page, size.split('x').map(Number));
  await untilReady(tab);
  await tab.screenshot({ path: out });
  await close();
}

if (process.argv[1] === import.meta.filename) {
  if (process.argv.length < 4) console.log('node testing/browser/look.mjs PAGE OUT.png [WIDTHxHEIGHT]');
  else await look(process.argv.slice(2));
}
