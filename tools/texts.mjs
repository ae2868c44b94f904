// Texts that players see but that no data can translate: Chinese ones in the code that are no key of the sample game's texts.
import fs from 'node:fs';
import path from 'node:path';

/** The battle editor, names for parts without a skin, and how text is measured. */
const OWN_WORDS = /battle[\\/]editor|ui[\\/]plain|view[\\/]glyphs/;
const stringFiles = fs.readdirSync('sample').map((feature) => `sample/${feature}/strings.json`);
const known = new Set(stringFiles.filter(fs.existsSync).flatMap((file) => Object.keys(JSON.parse(fs.readFileSync(file, 'utf8')))));
const files = fs.readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) => /(?<!\.test)\.ts$/.test(file) && !OWN_WORDS.test(file));
const faults = files.flatMap((file) => {
  const text = fs.readFileSync(path.join('src', file), 'utf8').replace(/\/\*[^]*?\*\/|\/\/.*|console\.\w+\(.*/g, '');
  const written = [...text.matchAll(/(['`])((?:(?!\1).)*\p{Script=Han}.*?)\1/gu)].map((found) => found[2]);
  return written.filter((one) => !known.has(one)).map((one) => `src/${file}: "${one}" stands in no strings.json, so it can't be translated`);
});
console.log(faults.join('\n'));
process.exitCode = faults.length ? 1 : 0;
