import { existsSync } from 'node:fs';

/** The folders that the command line names, `pet` for `src/pet` and `sample/pet`; none for everything. */
export const named = process.argv.slice(2).flatMap((folder) => {
  const found = [folder, `src/${folder}`, `sample/${folder.split('/').pop()}`].filter((one) => existsSync(one));
  return found.length ? found : [`src/${folder}`];
});
export const folders = named.length ? named : ['src', 'testing', 'sandbox', 'sample', 'tools', 'bench', 'docs'];
