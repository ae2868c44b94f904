// npm run bench [-- NAME ...]: what a frame of the built client costs in script, beside the bare renderer drawing the same; what panels and badges
// cost in the sample game, beside the opening of one large panel; and how long it takes to start, and to enter the world.
import { launchBrowser } from '../testing/browser/launch.mjs';
import { buildForOwnUse, importTypeScript } from '../tools/ownBuild.mjs';
import { addRole, timeStart, timeTables } from './start.mjs';

const PAGE = 'bench/index.html';
/** Only a page that is isolated from others gets its times in microseconds. */
const exactTimers = { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' };
const only = process.argv.slice(2);
const isWanted = (name) => !only.length || only.includes(name);

async function timeScenes() {
  await buildForOwnUse(PAGE);
  const { startSandbox } = await importTypeScript('./sandbox/main.ts');
  const [sandbox, browser] = await Promise.all([startSandbox(), launchBrowser()]);
  const entrance = addRole(sandbox.state);
  const tab = await browser.newPage({ viewport: { width: 640, height: 1136 }, permissions: ['local-network-access'] });
  tab.on('console', (line) => line.type() === 'error' && console.error(line.text(), line.location().url));
  tab.on('pageerror', console.error);
  tab.setDefaultTimeout(0);
  const session = await tab.context().newCDPSession(tab);
  await tab.exposeFunction('usedMemory', async () => {
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize;
  });
  await tab.route(`**/${PAGE}`, async (route) => route.fulfill({ response: await route.fetch(), contentType: 'text/html', headers: exactTimers }));
  await tab.goto(sandbox.url + PAGE);
  for (const name of (await tab.evaluate('bench.names')).filter(isWanted)) {
    await tab.reload();
    const { line, good } = await tab.evaluate(([scene, where]) => window.bench.measure(scene, where), [name, entrance]);
    console.log(good ? line : `${line}  TOO SLOW`);
    if (!good) process.exitCode = 1;
  }
  await browser.close();
  await sandbox.close();
}

const starts = { start: timeStart, tables: timeTables };
if (!only.length || only.some((name) => !(name in starts))) await timeScenes();
for (const [name, time] of Object.entries(starts)) if (isWanted(name)) await time();
process.exit(); // the browser that the starts share would go on
