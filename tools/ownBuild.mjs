import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { build, runnerImport } from 'vite';

/** Builds the client, or another page, into a folder that only this process and its children use, so that several can work side by side. */
export async function buildForOwnUse(page = 'index.html') {
  const outDir = mkdtempSync(path.join(tmpdir(), 'client-build-'));
  process.env.CLIENT_DIST = outDir;
  process.once('exit', () => rmSync(outDir, { recursive: true, force: true }));
  await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true, rolldownOptions: { input: page } } });
}

/** For plain scripts: Node itself runs no TypeScript. */
export async function importTypeScript(file) {
  const { module } = await runnerImport(file);
  return module;
}
