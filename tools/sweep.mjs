// npm run sweep -- FOLDER ...: what takes too long for every test run. Messages with all sorts of values, in all scenes; every
// control tapped while the server answers, refuses and is silent; what a second role inherits; badges that nothing wakes, or that
// lead to nothing; what a new day leaves old.
// Once for each new feature.
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync } from 'node:fs';
import { inSource } from './folders.mjs';
import { scriptOf } from './scriptOf.mjs';

const folders = process.argv.slice(2).map(inSource);
for (const folder of folders) {
  const files = existsSync(`src/${folder}`) ? readdirSync(`src/${folder}`, { recursive: true }) : [];
  if (files.some((file) => file.endsWith('feature.ts'))) continue;
  console.error(`no feature stands in src/${folder}: name its folder, such as pet or pvp/arena`);
  process.exit(1);
}
const only = folders.length ? ['-t', `^(${folders.join('|')})[/ ]`] : [];
const args = [scriptOf('vitest'), 'run', '--config', 'testing/sweeps/vitest.config.mjs', ...only];
const sweeps = spawnSync(process.execPath, args, { stdio: 'inherit' });
process.exitCode = sweeps.status ?? 1;
