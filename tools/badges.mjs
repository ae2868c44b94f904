// Faults that leave a badge dark: the tree names a rule or builder that no feature exports, or a rule waits for an event that nobody raises.
import fs from 'node:fs';
import path from 'node:path';

const files = fs.readdirSync('src', { recursive: true }).filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'));
const texts = files.map((file) => [path.join('src', file), fs.readFileSync(path.join('src', file), 'utf8')]);
const isBadge = ([file]) => /\bdot[\\/]/.test(file);
/** Name to one of the files that have it. */
const names = (list, pattern) => new Map(list.flatMap(([file, text]) => [...text.matchAll(pattern)].map(([, name]) => [name, file])));

const exported = names(texts, /^export (?:const|function|class) ((?:Dot|reg)_\w+)/gm);
const raised = names(
  texts.filter((one) => !isBadge(one) && !one[0].includes('dotEvents')),
  /\b(DotEvent_\w+)/g,
);
const missing = (wanted, known, what) => [...wanted].filter(([name]) => !known.has(name)).map(([name, file]) => `${file}: ${name} ${what}`);
const badges = texts.filter(isBadge);
const faults = [
  ...missing(names(badges, /'((?:Dot|reg)_\w+)'/g), exported, 'is exported by no feature'),
  ...missing(names(badges, /\b(DotEvent_\w+)/g), raised, 'is raised by nobody'),
];
console.log(faults.join('\n'));
process.exitCode = faults.length ? 1 : 0;
