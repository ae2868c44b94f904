// What is missing or double in lists that the compiler can't judge: a feature that nobody starts, a panel that none has, a number with two names.
import fs from 'node:fs';
import path from 'node:path';

const LIST = 'src/app/features.ts';
const read = (file) => fs.readFileSync(file, 'utf8');
const started = new Set([...read(LIST).matchAll(/from '(.+\/feature)'/g)].map(([, from]) => path.join('src/app', `${from}.ts`)));
const features = fs.readdirSync('src', { recursive: true }).filter((file) => path.basename(file) === 'feature.ts');
const unstarted = features.map((file) => path.join('src', file)).filter((file) => !started.has(file));

/** The log-in has panels of its own. */
const owners = [...started, 'src/app/shell.ts', 'src/boot/ui/BaseUILayerMgr.ts'].filter((file) => fs.existsSync(file)).map(read);
const owned = new Set(owners.flatMap((text) => [...text.matchAll(/\[(?:Panel\.)?(Panel_\w+)\]: /g)].map(([, name]) => name)));
const unowned = [...read('src/ids/panels.ts').matchAll(/const (Panel_\w+)/g)].map(([, name]) => name).filter((name) => !owned.has(name));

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

const faults = [
  ...unstarted.map((file) => `${file}: is not started; import it in ${LIST} and add it to the list there`),
  ...unowned.map(
    (name) => `src/ids/panels.ts: no feature has ${name}, so a tap says that it isn't open; name its class in the \`panels\` of its feature.ts`,
  ),
  ...doubles,
];
for (const fault of faults) console.log(fault);
process.exitCode = faults.length ? 1 : 0;
