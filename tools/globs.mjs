import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

/** For vitest's cache: a module with a glob depends on which files there are, so its cached form may be out of date. */
export const globsAreNotCached = {
  name: 'globs-are-not-cached',
  configureVitest: (context) =>
    context.experimental_defineCacheKeyGenerator(({ sourceCode }) => (sourceCode.includes('import.meta.glob') ? false : undefined)),
};

const dataGlob =
  /import\.meta\.glob(?:<[^(]+>)?\(\s*'([^']+\.(?:json|proto|exml))',\s*\{ eager: true,( query: '\?raw',)? import: 'default' \}\s*,?\s*\)/g;

/** Vite plugin: data files come within the module that reads them all. One by one, the sample game's two thousand cost a third of a test's start. */
export const dataInOne = {
  name: 'data-in-one',
  enforce: 'pre',
  transform(code, id) {
    if (!code.includes('import.meta.glob')) return;
    const withData = code.replace(dataGlob, (_, pattern, raw) => {
      const read = (file) => {
        const whole = path.resolve(path.dirname(id), file);
        this.addWatchFile(whole);
        const text = readFileSync(whole, 'utf8');
        return [file, raw ? text : JSON.parse(text)];
      };
      const files = Object.fromEntries(filesLike(pattern, path.dirname(id)).map(read));
      return `JSON.parse(${JSON.stringify(JSON.stringify(files))})`;
    });
    return withData === code ? undefined : { code: withData, map: null };
  },
};

/** As the pattern writes them, in order; a `*` stands for one name or a part of it. */
function filesLike(pattern, from) {
  const top = pattern.slice(0, pattern.lastIndexOf('/', pattern.indexOf('*')) + 1);
  const fits = new RegExp(`^${pattern.replaceAll('.', '\\.').replaceAll('*', '[^/]*')}$`);
  const files = readdirSync(path.resolve(from, top), { recursive: true }).map((file) => top + file.replaceAll('\\', '/'));
  return files.filter((file) => fits.test(file)).sort((a, b) => (a < b ? -1 : 1));
}
