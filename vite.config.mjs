import { defineConfig } from 'vitest/config';
import { skinParts } from './tools/declaredParts.mjs';

/** A module with a glob depends on which files there are, so its cached form may be out of date. */
const globsAreNotCached = {
  name: 'globs-are-not-cached',
  configureVitest: (context) =>
    context.experimental_defineCacheKeyGenerator(({ sourceCode }) => (sourceCode.includes('import.meta.glob') ? false : undefined)),
};

export default defineConfig({
  plugins: [skinParts(), globsAreNotCached],
  publicDir: false,
  build: { target: 'es2022', outDir: 'dist', manifest: true, chunkSizeWarningLimit: Infinity, rolldownOptions: { output: { keepNames: true } } },
  test: {
    include: ['{src,testing,sandbox,sample}/**/*.test.ts'],
    exclude: ['testing/browser/**'],
    setupFiles: ['testing/setup.ts'],
    restoreMocks: true,
    silent: 'passed-only',
    pool: 'threads',
    isolate: false,
    testTimeout: 60_000, // milliseconds; a busy machine takes several times as long as an idle one
    maxWorkers: 1, // each one loads the whole client
    experimental: { fsModuleCache: true },
  },
});
