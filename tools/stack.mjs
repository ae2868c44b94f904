// node tools/stack.mjs < stack.txt: a stack of the built client with its places in the source, by the maps of that build in dist-maps/.
import { existsSync, readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';

const maps = {};
function mapOf(script) {
  const file = `dist-maps/${script}.map`;
  return (maps[script] ??= existsSync(file) && new SourceMap(JSON.parse(readFileSync(file, 'utf8'))));
}
const stack = readFileSync(0, 'utf8');
const readable = stack.replace(/[^\s()@]*?([\w-]+\.js)(?:\?[^\s:)]*)?:(\d+):(\d+)/g, (place, script, line, column) => {
  const found = mapOf(script) && mapOf(script).findEntry(line - 1, column - 1);
  return found?.originalSource ? `${found.originalSource.replace(/^(\.\.\/)+/, '')}:${found.originalLine + 1}:${found.originalColumn + 1}` : place;
});
process.stdout.write(readable);
