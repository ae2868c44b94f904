import base from '../../vite.config.mjs';

/** What takes minutes a feature: `npm run sweep -- FOLDER`. */
export default { ...base, test: { ...base.test, include: ['testing/sweeps/*.sweep.ts'], testTimeout: 3_600_000 } };
