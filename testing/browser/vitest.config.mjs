import { defineConfig } from 'vitest/config';
import { PATIENCE } from './patience.mjs';

/** Tests that drive the built client in a real browser against the sandbox: `npm run build` first. */
export default defineConfig({
  test: {
    include: ['testing/browser/**/*.test.ts'],
    testTimeout: 3 * PATIENCE,
    hookTimeout: 2 * PATIENCE,
    expect: { poll: { timeout: PATIENCE } },
    maxWorkers: 2,
    retry: 1, // a machine that others keep busy is no fault of the client; the report names who needed it
  },
});
