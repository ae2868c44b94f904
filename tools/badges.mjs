import fs from 'node:fs';
import path from 'node:path';

/** Names that hang in the badge tree though nobody exports a rule or builder of that name, so their badges stay dark. */
export function listDarkBadges(word = '') {
  const files = fs.readdirSync('src', { recursive: true }).filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'));
  const texts = files.map((file) => [path.join('src', file), fs.readFileSync(path.join('src', file), 'utf8')]);
  const exported = new Set(
    texts.flatMap(([, text]) => [...text.matchAll(/^export (?:const|function|class) ((?:Dot|reg)_\w+)/gm)].map(([, name]) => name)),
  );
  const hung = texts
    .filter(([file]) => /\bdot\//.test(file))
    .flatMap(([file, text]) => [...text.matchAll(/'((?:Dot|reg)_\w+)'/g)].map(([, name]) => [name, file]));
  const dark = [...new Map(hung.filter(([name]) => !exported.has(name)))].map(([name, file]) => `${name}  ${file}`);
  const wanted = dark.filter((line) => line.toLowerCase().includes(word.toLowerCase()));
  console.log([...wanted.sort(), `${wanted.length} names in the badge tree that no feature exports yet`].join('\n'));
}
