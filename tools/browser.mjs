// npm run browser -- NAME ...: those browser tests; npm run browser -- script.mjs: a script that plays the game.
// Each run builds the client into a folder of its own, so several can work side by side.
//   export default async (Game) => { const game = await Game.enterWorld(); await game.picture('/tmp/a.png'); await game.close(); };
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import { build, runnerImport } from 'vite';

const wanted = process.argv.slice(2);
const outDir = mkdtempSync(path.join(tmpdir(), 'client-build-'));
process.env.CLIENT_DIST = outDir;
process.once('exit', () => rmSync(outDir, { recursive: true, force: true }));
await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true } });

if (wanted[0]?.endsWith('.mjs')) {
  const { module } = await runnerImport('./testing/browser/game.ts');
  const { default: play } = await import(pathToFileURL(wanted[0]).href);
  await play(module.Game);
  process.exit(0);
}
const tests = spawnSync('node_modules/.bin/vitest', ['run', '--config', 'testing/browser/vitest.config.mjs', ...wanted], { stdio: 'inherit' });
process.exitCode = tests.status ?? 1;
