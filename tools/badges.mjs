// Faults that leave a badge dark: the tree names a rule or builder that no feature exports, a rule hangs nowhere in the tree,
// a feature lacks its rules, or a rule waits for an event that nobody raises.
import fs from 'node:fs';
import path from 'node:path';

const files = fs.readdirSync('src', { recursive: true }).filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'));
const texts = files.map((file) => [path.join('src', file).replaceAll('\\', '/'), fs.readFileSync(path.join('src', file), 'utf8')]);
const isBadge = ([file]) => /\bdot\//.test(file);
/** Name to one of the files that have it. */
const names = (list, pattern) => new Map(list.flatMap(([file, text]) => [...text.matchAll(pattern)].map(([, name]) => [name, file])));
const badges = texts.filter(isBadge);

const exported = names(texts, /^export (?:const|function|class) ((?:Dot|DT|reg)_\w+)/gm);
const raised = names(
  texts.filter((one) => !isBadge(one) && !one[0].includes('dotEvents')),
  /\b(DotEvent_\w+)/g,
);
/** All that is named otherwise than where it is exported. */
const hung = names(badges, /(?<!^export (?:const|function|class) )\b((?:Dot|DT|reg)_\w+)/gm);
const rules = names(badges, /^export (?:const|function) ((?:Dot|DT|reg)_\w+)/gm);
const brought = names(
  texts.filter(([file]) => file.endsWith('/feature.ts') || file.endsWith('/app/dot/shellDots.ts')),
  /from '.*\/(dot\/rules\/\w+)'/g,
);
const ruleFiles = new Map(badges.filter(([file]) => file.includes('dot/rules/')).map(([file]) => [file.slice(4, -3), file]));

const missing = (wanted, known, what) => [...wanted].filter(([name]) => !known.has(name)).map(([name, file]) => `${file}: ${name} ${what}`);
const faults = [
  ...missing(names(badges, /'((?:Dot|DT|reg)_\w+)'/g), exported, 'is exported by no feature'),
  ...missing(rules, hung, 'hangs nowhere: name it in src/app/dot/tree/, below the badge that leads there'),
  ...missing(ruleFiles, brought, 'is brought by no feature: `import * as dots` in its feature.ts'),
  ...missing(names(badges, /\b(DotEvent_\w+)/g), raised, 'is raised by nobody'),
];
console.log(faults.join('\n'));
process.exitCode = faults.length ? 1 : 0;
