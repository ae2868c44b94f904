// npm run sweep -- FOLDER ...: what takes too long for every test run. Messages with all sorts of values, in all scenes; every
// control tapped while the server answers, refuses and is silent, and by an impatient finger; what a second role inherits; badges
// that nothing wakes, or that lead to nothing; what a new day leaves old.
// Once for each new feature.
import { existsSync, readdirSync, statSync } from 'node:fs';
import { createVitest } from 'vitest/node';
import { inSource } from './folders.mjs';

const folders = process.argv.slice(2).map(inSource);
for (const folder of folders) {
  const files = existsSync(`src/${folder}`) ? readdirSync(`src/${folder}`, { recursive: true }) : [];
  if (files.some((file) => file.endsWith('feature.ts'))) continue;
  console.error(`no feature stands in src/${folder}: name its folder, such as pet or pvp/arena`);
  process.exit(1);
}
const only = folders.length ? { testNamePattern: `^(${folders.join('|')})[/ ]` } : {};
const vitest = await createVitest('test', { config: 'testing/sweeps/vitest.config.mjs', watch: false, ...only });
const size = ({ moduleId }) => statSync(moduleId).size;
const files = (await vitest.globTestSpecifications()).sort((a, b) => size(b) - size(a)); // so that the long tests don't come last
/** All workers go through each file, and `claims.ts` shares out its tests. */
const copies = files.flatMap(({ project, moduleId }) =>
  Array.from({ length: vitest.config.maxWorkers }, (_, i) => project.createSpecification(`${moduleId}?${i}`)),
);
await vitest.runTestSpecifications(copies);
await vitest.close();
