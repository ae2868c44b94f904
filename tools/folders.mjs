import { existsSync } from 'node:fs';

/** The folders that the command line names, `pet` for `src/pet`; none for everything. */
export const named = process.argv.slice(2).map((folder) => (existsSync(folder) ? folder : `src/${folder}`));
export const folders = named.length ? named : ['src', 'testing', 'sandbox', 'content', 'tools', 'bench'];
