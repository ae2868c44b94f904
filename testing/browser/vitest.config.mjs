import { defineConfig } from 'vitest/config';

/** Tests that drive the built client in a real browser against the sandbox: `npm run build` first. */
export default defineConfig({
  test: {
    include: ['testing/browser/**/*.test.ts'],
    testTimeout: 60_000,
    hookTimeout: 60_000,
    maxWorkers: 2,
  },
});
