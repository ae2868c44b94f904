import { readFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

/** Gzipped bytes of the scripts that the page needs before the main module is asked for, and of those that this one adds. */
export function moduleSizes(dist) {
  const manifest = JSON.parse(readFileSync(path.join(dist, '.vite/manifest.json'), 'utf8'));
  const withImports = (start) => {
    const needed = new Set([start]);
    for (const key of needed) for (const next of manifest[key].imports ?? []) needed.add(next);
    return needed;
  };
  const login = withImports(Object.keys(manifest).find((key) => manifest[key].isEntry));
  const main = [...withImports('src/app/start.ts')].filter((key) => !login.has(key));
  const size = (keys) => keys.reduce((sum, key) => sum + gzipSync(readFileSync(path.join(dist, manifest[key].file))).length, 0);
  return { login: size([...login]), main: size(main) };
}
