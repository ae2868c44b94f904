import { readFileSync } from 'node:fs';

const packages = { tsc: 'typescript' };

/** The script behind a package's command, for Node to run: Windows can't start what stands in node_modules/.bin. */
export function scriptOf(command) {
  const folder = `node_modules/${packages[command] ?? command}`;
  const { bin } = JSON.parse(readFileSync(`${folder}/package.json`, 'utf8'));
  return `${folder}/${bin[command]}`;
}
