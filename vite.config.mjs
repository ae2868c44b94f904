import { defineConfig } from 'vitest/config';
import { skinParts } from './tools/declaredParts.mjs';

export default defineConfig({
  plugins: [skinParts()],
  publicDir: false,
  build: { target: 'es2022', outDir: 'dist', manifest: true, chunkSizeWarningLimit: Infinity, rolldownOptions: { output: { keepNames: true } } },
  test: {
    include: ['{src,testing,sandbox}/**/*.test.ts'],
    exclude: ['testing/browser/**'],
    setupFiles: ['testing/setup.ts'],
    restoreMocks: true,
    silent: 'passed-only',
    pool: 'threads',
    isolate: false,
    maxWorkers: 4,
  },
});
