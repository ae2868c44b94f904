import { existsSync, readdirSync } from 'node:fs';
import path from 'node:path';

/** A folder of `src/` as one may name it: `pet`, `src/pet`, or only `peach` for the feature in `activity/misc/peach`. */
export function inSource(folder) {
  const own = folder.replace(/^src\/|\/$/g, '');
  if (existsSync(`src/${own}`)) return own;
  const features = readdirSync('src', { recursive: true }).filter((file) => path.basename(file) === 'feature.ts');
  return features.map((file) => path.dirname(file).replaceAll('\\', '/')).find((one) => one.endsWith(`/${own}`)) ?? own;
}

/** The folders that the command line names, `pet` for `src/pet` and `sample/pet`; none for everything. */
export const named = process.argv.slice(2).flatMap((folder) => {
  const source = `src/${inSource(folder)}`;
  const found = [folder, source, `sample/${folder.split('/').pop()}`].filter((one) => existsSync(one));
  return found.length ? [...new Set(found)] : [source];
});
export const folders = named.length ? named : ['src', 'testing', 'sandbox', 'sample', 'tools', 'bench', 'docs'];
