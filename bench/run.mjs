// npm run bench [-- NAME ...]: what a frame of the client costs in script, beside the bare renderer drawing the same, and how long it takes to start.
import { openPage } from '../testing/browser/look.mjs';
import { timeStart } from './start.mjs';

const only = process.argv.slice(2);
const isWanted = (name) => !only.length || only.includes(name);
const { tab, close } = await openPage('bench/index.html', [640, 1136], (line) => ['info', 'error'].includes(line.type()));
const ready = () => tab.waitForFunction('window.bench', null, { timeout: 120_000 });

await ready();
for (const name of (await tab.evaluate('bench.names')).filter(isWanted)) {
  await tab.reload();
  await ready();
  if (!(await tab.evaluate(`bench.measure('${name}')`))) process.exitCode = 1;
}
await close();
if (isWanted('start')) await timeStart();
