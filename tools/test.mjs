// npm test: everything that must hold, from a fresh clone to one closing line that counts the tests.
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { moduleSizes } from './moduleSizes.mjs';
import { scriptOf } from './scriptOf.mjs';
import { setUp } from './setup.mjs';

/** KB, gzipped. */
const SIZE_LIMITS = { login: 350, main: 1.3 * 1024 };
const reports = mkdtempSync(path.join(tmpdir(), 'client-tests-'));
const total = { passed: 0, failed: 0 };

/** Runs one step; one that fails without a failed test of its own counts as one. */
function step(name, run) {
  const start = Date.now();
  console.log(`\n== ${name}`);
  const failedBefore = total.failed;
  const good = run();
  if (!good && total.failed === failedBefore) total.failed++;
  console.log(`== ${name}: ${good ? 'good' : 'FAILED'}, ${((Date.now() - start) / 1000).toFixed(1)} s`);
}
const runs = (script, ...args) => spawnSync(process.execPath, [script, ...args], { stdio: ['ignore', 'inherit', 'inherit'] }).status === 0;

function vitest(...args) {
  const report = path.join(reports, `${args.length}.json`);
  rmSync(report, { force: true });
  const good = runs(scriptOf('vitest'), 'run', '--reporter=default', '--reporter=json', `--outputFile.json=${report}`, ...args);
  try {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, 'utf8'));
    total.passed += numPassedTests;
    total.failed += numFailedTests;
  } catch {
    return false; // it ended before any test
  }
  return good;
}

function modulesFit() {
  const fits = Object.entries(moduleSizes('dist')).map(([name, bytes]) => {
    const size = bytes / 1024;
    const limit = SIZE_LIMITS[name];
    console.log(`${name} module: ${size.toFixed(1)} KB gzipped, at most ${limit.toFixed(0)}`);
    return size <= limit;
  });
  return fits.every(Boolean);
}

setUp();
step('check', () => runs('tools/check.mjs'));
step('tests', () => vitest('--maxWorkers=4'));
step('build', () => runs(scriptOf('vite'), 'build', '--logLevel', 'warn') && modulesFit());
step('browser tests', () => vitest('--config', 'testing/browser/vitest.config.mjs'));
rmSync(reports, { recursive: true, force: true });
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed ? 1 : 0;
