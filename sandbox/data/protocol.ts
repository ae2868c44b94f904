/**
 * The message schema as tables. A row is one file: `{ file, text, ops }`, where `ops` gives each message its opcode on the wire,
 * the same number in both directions. A request whose reply has no fields needs none in the schema: an empty one is added here.
 * `protoslogin` is what the login module needs, `protos` is all.
 */
export interface SchemaFile {
  file: string;
  text: string;
  ops: Record<string, number>;
}
const texts = import.meta.glob<string>('../../sample/*/*.proto', { eager: true, query: '?raw', import: 'default' });
const loginFiles = ['boot.proto'];

const messageNames = (text: string): string[] => [...text.matchAll(/^message\s+(\w+)/gm)].map((found) => found[1]!);

function withReplies(text: string, known: Set<string>): string {
  const replies = messageNames(text)
    .filter((name) => name.endsWith('Req'))
    .map((name) => name.replace(/Req$/, 'Res'));
  return text + replies.map((name) => (known.has(name) ? '' : `\nmessage ${name} {\n}\n`)).join('');
}

export function protocolTables(): { protoslogin: Record<string, SchemaFile>; protos: Record<string, SchemaFile> } {
  const known = new Set(Object.values(texts).flatMap(messageNames));
  let opcode = 0;
  const files = Object.entries(texts).map(([path, source]): SchemaFile => {
    const text = withReplies(source, known);
    return { file: path.slice(path.lastIndexOf('/') + 1), text, ops: Object.fromEntries(messageNames(text).map((name) => [name, ++opcode])) };
  });
  const asTable = (rows: SchemaFile[]): Record<string, SchemaFile> => Object.fromEntries(rows.map((row, i) => [i + 1, row]));
  return { protoslogin: asTable(files.filter(({ file }) => loginFiles.includes(file))), protos: asTable(files) };
}
