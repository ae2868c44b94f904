import { availableParallelism } from 'node:os';
import { defineConfig } from 'vitest/config';
import { dataInOne, globsAreNotCached } from '../../tools/globs.mjs';
import { PATIENCE } from './patience.mjs';

/** Tests that drive the built client in a real browser against the sandbox: `npm run build` first. */
export default defineConfig({
  plugins: [dataInOne, globsAreNotCached],
  test: {
    include: ['testing/browser/**/*.test.ts'],
    testTimeout: 3 * PATIENCE,
    hookTimeout: 2 * PATIENCE,
    expect: { poll: { timeout: PATIENCE } },
    isolate: false, // one sandbox program, its drawn pictures and one browser for all files of a worker
    maxWorkers: Number(process.env.BROWSERS) || Math.ceil(availableParallelism() * 0.75),
    retry: 1, // a machine that others keep busy is no fault of the client; the report names who needed it
    experimental: { fsModuleCache: true },
  },
});
