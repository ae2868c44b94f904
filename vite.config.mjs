import { mkdirSync, renameSync, rmSync } from 'node:fs';
import path from 'node:path';
import { defineConfig } from 'vitest/config';
import { skinParts } from './tools/declaredParts.mjs';
import { dataInOne, globsAreNotCached } from './tools/globs.mjs';

/** Source maps lie in a folder beside the built client, so that nobody serves them. `tools/stack.mjs` reads a player's stack with them. */
const mapsBesideClient = {
  name: 'maps-beside-client',
  writeBundle({ dir }, files) {
    const maps = Object.keys(files).filter((file) => file.endsWith('.map'));
    if (!maps.length) return;
    rmSync(`${dir}-maps`, { recursive: true, force: true });
    mkdirSync(`${dir}-maps`);
    for (const file of maps) renameSync(path.join(dir, file), path.join(`${dir}-maps`, path.basename(file)));
  },
};

export default defineConfig({
  plugins: [skinParts(), dataInOne, globsAreNotCached, mapsBesideClient],
  publicDir: false,
  base: './', // the page may lie in any folder of any host
  build: {
    target: 'es2022',
    outDir: 'dist',
    manifest: true,
    license: { fileName: 'licenses.md' },
    sourcemap: 'hidden',
    chunkSizeWarningLimit: Infinity,
    rolldownOptions: { output: { keepNames: true }, checks: { bundlerTimings: false } },
  },
  test: {
    include: ['{src,testing,sandbox,sample}/**/*.test.ts'],
    exclude: ['testing/browser/**'],
    setupFiles: ['testing/setup.ts'],
    restoreMocks: true,
    silent: 'passed-only',
    pool: 'threads',
    isolate: false,
    testTimeout: 60_000, // milliseconds; a busy machine takes several times as long as an idle one
    hookTimeout: 60_000,
    maxWorkers: 1, // each one loads the whole client
    experimental: { fsModuleCache: true },
  },
});
