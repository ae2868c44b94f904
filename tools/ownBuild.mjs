import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { build, runnerImport } from 'vite';

/** Builds the client into a folder that only this process and its children use, so that several can work side by side. */
export async function buildForOwnUse() {
  const outDir = mkdtempSync(path.join(tmpdir(), 'client-build-'));
  process.env.CLIENT_DIST = outDir;
  process.once('exit', () => rmSync(outDir, { recursive: true, force: true }));
  await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true } });
}

/** The class `Game` of the browser tests, for plain scripts. */
export async function importGame() {
  const { module } = await runnerImport('./testing/browser/game.ts');
  return module.Game;
}
