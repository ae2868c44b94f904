import base from '../../vite.config.mjs';

/** A sweep over many features takes long, so it tells of each as soon as that is through. */
const asItGoes = {
  onTestCaseResult(test) {
    const { state, errors = [] } = test.result();
    if (state === 'skipped') return;
    console.log(`${state}: ${test.fullName} (${Math.round((test.diagnostic()?.duration ?? 0) / 1000)} s)`);
    for (const { message } of errors) console.log(message);
  },
  onTestRunEnd(modules, errors) {
    for (const { message, stack } of [...modules.flatMap((module) => module.errors()), ...errors]) console.log(stack ?? message);
  },
};

/** What takes minutes a feature: `npm run sweep -- FOLDER`. */
export default {
  ...base,
  test: {
    ...base.test,
    include: ['testing/sweeps/*.sweep.ts'],
    testTimeout: 3_600_000,
    pool: 'forks', // a thread with so much memory takes minutes to end
    reporters: [asItGoes],
    silent: true,
  },
};
