// What is missing or double in lists that the compiler can't judge: a feature that nobody starts, a number with two names.
import fs from 'node:fs';
import path from 'node:path';

const LIST = 'src/app/features.ts';
const read = (file) => fs.readFileSync(file, 'utf8');
const started = new Set([...read(LIST).matchAll(/from '(.+\/feature)'/g)].map(([, from]) => path.join('src/app', `${from}.ts`)));
const features = fs.readdirSync('src', { recursive: true }).filter((file) => path.basename(file) === 'feature.ts');
const unstarted = features.map((file) => path.join('src', file)).filter((file) => !started.has(file));

/** Headings and the pictures for them share their numbers. */
const SHARED = 'actorStates.ts';
const doubles = fs
  .readdirSync('src/ids')
  .filter((file) => file !== SHARED && file !== 'messages.ts')
  .flatMap((file) => {
    const names = new Map();
    return [...read(`src/ids/${file}`).matchAll(/(\w+) = (\d+)[;,]/g)].flatMap(([, name, number]) => {
      const other = names.get(number);
      names.set(number, name);
      return other ? [`src/ids/${file}: ${name} has the number of ${other}, ${number}; the next free one will do`] : [];
    });
  });

const faults = [...unstarted.map((file) => `${file}: is not started; import it in ${LIST} and add it to the list there`), ...doubles];
for (const fault of faults) console.log(fault);
process.exitCode = faults.length ? 1 : 0;
