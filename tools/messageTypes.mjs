import fs from 'node:fs';
import protobuf from 'protobufjs';

const root = new protobuf.Root();
for (const file of fs.readdirSync('content/proto')) protobuf.parse(fs.readFileSync(`content/proto/${file}`, 'utf8'), root, { keepCase: true });
root.resolveAll();
const plain = { string: 'string', bool: 'boolean', bytes: 'Uint8Array' };
const one = ({ type, resolvedType: sub }) =>
  sub?.fieldsArray ? (sub.parent === root ? `Messages['${sub.name}']` : record(sub)) : (plain[type] ?? 'number');
const field = (f) => `${f.name}: ${f.repeated ? `${one(f)}[]` : one(f) + (f.resolvedType?.fieldsArray ? ' | null' : '')}`;
const record = (type) => `{ ${type.fieldsArray.map(field).join('; ')} }`;
const lines = root.nestedArray.filter((type) => type.fieldsArray).map((type) => `  ${type.name}: ${record(type)};\n`);
fs.writeFileSync('src/ids/messages.ts', `export interface Messages {\n${lines.join('')}}\n`);
