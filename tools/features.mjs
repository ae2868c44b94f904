// Features that nobody starts: src/app/features.ts lacks them, so their panels, messages and badges don't exist for the game.
import fs from 'node:fs';
import path from 'node:path';

const LIST = 'src/app/features.ts';
const imported = new Set([...fs.readFileSync(LIST, 'utf8').matchAll(/from '(.+\/feature)'/g)].map(([, from]) => path.join('src/app', `${from}.ts`)));
const written = fs.readdirSync('src', { recursive: true }).filter((file) => path.basename(file) === 'feature.ts');
const missing = written.map((file) => path.join('src', file)).filter((file) => !imported.has(file));
for (const file of missing) console.log(`${file}: is not started; import it in ${LIST} and add it to the list there`);
process.exitCode = missing.length ? 1 : 0;
