import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'vite';

/** Builds the client, or another page, into a folder that only this process and its children use, so that several can work side by side. */
export async function buildForOwnUse(page = 'index.html') {
  const outDir = mkdtempSync(path.join(tmpdir(), 'client-build-'));
  process.env.CLIENT_DIST = outDir;
  process.once('exit', () => rmSync(outDir, { recursive: true, force: true }));
  await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true, sourcemap: false, rolldownOptions: { input: page } } });
}

/** For plain scripts: Node itself runs no TypeScript. One bundle costs a quarter of what its modules cost one by one. */
export async function importTypeScript(file) {
  mkdirSync('node_modules/.cache', { recursive: true });
  const outDir = mkdtempSync(path.resolve('node_modules/.cache/script-')); // where the bundle finds the packages
  await build({ logLevel: 'warn', build: { ssr: file, outDir, minify: false, sourcemap: 'inline' } });
  const module = await import(pathToFileURL(path.join(outDir, `${path.parse(file).name}.js`)).href);
  rmSync(outDir, { recursive: true });
  return module;
}
