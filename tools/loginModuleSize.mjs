import { readFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

/** Gzipped bytes of the scripts that the page needs before the main module is asked for. */
export function loginModuleSize(dist) {
  const manifest = JSON.parse(readFileSync(path.join(dist, '.vite/manifest.json'), 'utf8'));
  const entry = Object.keys(manifest).find((key) => manifest[key].isEntry);
  const needed = new Set([entry]);
  for (const key of needed) for (const next of manifest[key].imports ?? []) needed.add(next);
  return [...needed].reduce((sum, key) => sum + gzipSync(readFileSync(path.join(dist, manifest[key].file))).length, 0);
}
