import { mkdtempSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir, totalmem } from 'node:os';
import path from 'node:path';
import base from '../../vite.config.mjs';

/** Bytes that a worker may need. */
const MEMORY = 2 * 2 ** 30;
const CLAIMS = mkdtempSync(path.join(tmpdir(), 'sweep-'));

/** A sweep over many features takes long, so it tells of each as soon as that is through, and in the end again of all that failed. */
const asItGoes = {
  passed: 0,
  failed: [],
  onTestCaseResult(test) {
    const { state, errors = [] } = test.result();
    if (state === 'skipped') return;
    const seconds = Math.round((test.diagnostic()?.duration ?? 0) / 1000);
    const lines = [`${state}: ${test.fullName} (${seconds} s)`, ...errors.map(({ message }) => message)].join('\n');
    console.log(lines);
    if (state === 'passed') this.passed++;
    else this.failed.push(lines);
  },
  onTestRunEnd(modules, errors) {
    for (const { message, stack } of [...modules.flatMap((module) => module.errors()), ...errors]) this.failed.push(stack ?? message);
    console.log(['', ...this.failed, `${this.passed} passed, ${this.failed.length} failed`].join('\n'));
    rmSync(CLAIMS, { recursive: true });
  },
};

/** What takes minutes a feature: `npm run sweep -- FOLDER`. */
export default {
  ...base,
  test: {
    ...base.test,
    include: ['testing/sweeps/*.sweep.ts'],
    setupFiles: ['testing/sweeps/claims.ts', 'testing/setup.ts'],
    env: { CLAIMS },
    testTimeout: 3_600_000,
    pool: 'forks', // a thread with so much memory takes minutes to end
    maxWorkers: Math.min(availableParallelism(), Math.ceil(totalmem() / MEMORY)),
    reporters: [asItGoes],
    silent: true,
  },
};
