// npm test: everything that must hold, from a fresh clone to one closing line that counts the tests.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import path from 'node:path';
import { PassThrough } from 'node:stream';
import { moduleSizes } from './moduleSizes.mjs';
import { scriptOf } from './scriptOf.mjs';
import { setUp } from './setup.mjs';

/** KB, gzipped. */
const SIZE_LIMITS = { login: 350, main: 1.3 * 1024 };
const reports = mkdtempSync(path.join(tmpdir(), 'client-tests-'));
const total = { passed: 0, failed: 0 };

let printed = Promise.resolve();
/** Runs one step; one that fails without a failed test of its own counts as one. Steps that run side by side print one after the other. */
async function step(name, run) {
  const start = Date.now();
  const output = new PassThrough({ highWaterMark: Number.MAX_SAFE_INTEGER });
  printed = printed.then(() => once(output.pipe(process.stdout, { end: false }) && output, 'end'));
  output.write(`\n== ${name}\n`);
  const { good, passed = 0, failed = 0 } = await run(output);
  total.passed += passed;
  total.failed += good ? 0 : Math.max(failed, 1);
  output.end(`== ${name}: ${good ? 'good' : 'FAILED'}, ${((Date.now() - start) / 1000).toFixed(1)} s\n`);
}

async function runs(output, script, ...args) {
  const colours = process.stdout.isTTY ? { FORCE_COLOR: '1' } : {};
  const child = spawn(process.execPath, [script, ...args], { stdio: ['ignore', 'pipe', 'pipe'], env: { ...process.env, ...colours } });
  for (const lines of [child.stdout, child.stderr]) lines.pipe(output, { end: false });
  const [status] = await once(child, 'close');
  return status === 0;
}

async function vitest(output, name, ...args) {
  const report = path.join(reports, `${name}.json`);
  const good = await runs(output, scriptOf('vitest'), 'run', '--reporter=default', '--reporter=json', `--outputFile.json=${report}`, ...args);
  try {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, 'utf8'));
    return { good, passed: numPassedTests, failed: numFailedTests };
  } catch {
    return { good: false }; // it ended before any test
  }
}

function modulesFit(output) {
  const fits = Object.entries(moduleSizes('dist')).map(([name, bytes]) => {
    const size = bytes / 1024;
    const limit = SIZE_LIMITS[name];
    output.write(`${name} module: ${size.toFixed(1)} KB gzipped, at most ${limit.toFixed(0)}\n`);
    return size <= limit;
  });
  return fits.every(Boolean);
}

setUp();
await step('check', async (output) => ({ good: await runs(output, 'tools/check.mjs') }));
await step('build', async (output) => ({ good: (await runs(output, scriptOf('vite'), 'build', '--logLevel', 'warn')) && modulesFit(output) }));
await Promise.all([
  step('tests', (output) => vitest(output, 'tests', `--maxWorkers=${Math.ceil(availableParallelism() / 2)}`)),
  step('browser tests', (output) => vitest(output, 'browser', '--config', 'testing/browser/vitest.config.mjs')),
]);
await printed;
rmSync(reports, { recursive: true, force: true });
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed ? 1 : 0;
