// npm run bench [-- NAME ...]: what a frame of the client costs in script, beside the bare renderer drawing the same.
import { openPage } from '../testing/browser/look.mjs';

const names = process.argv.slice(2).join(',');
const { tab, close } = await openPage(`bench/index.html?only=${encodeURIComponent(names)}`);
const good = await tab.waitForFunction(() => window.done, null, { timeout: 600_000 });
process.exitCode = (await good.jsonValue()) === 'good' ? 0 : 1;
await close();
