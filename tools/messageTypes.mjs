// npm run messages: writes src/ids/messages.ts, the TypeScript types of the schema in the features' sample/*/*.proto.
import fs from 'node:fs';
import protobuf from 'protobufjs';

/** All other scalars and enums are numbers. */
const SCALARS = { string: 'string', bool: 'boolean', bytes: 'Uint8Array' };
const root = new protobuf.Root();
const isMessage = (type) => type instanceof protobuf.Type;

function valueType({ type, resolvedType }) {
  if (!isMessage(resolvedType)) return SCALARS[type] ?? 'number';
  return resolvedType.parent === root ? `Messages['${resolvedType.name}']` : recordType(resolvedType);
}

function fieldType(field) {
  if (field.repeated) return `${valueType(field)}[]`;
  return isMessage(field.resolvedType) ? `${valueType(field)} | null` : valueType(field);
}

function recordType(message) {
  return `{ ${message.fieldsArray.map((field) => `${field.name}: ${fieldType(field)}`).join('; ')} }`;
}

const schemas = fs.readdirSync('sample').map((feature) => `sample/${feature}/${feature}.proto`);
for (const file of schemas.filter(fs.existsSync)) protobuf.parse(fs.readFileSync(file, 'utf8'), root, { keepCase: true });
root.resolveAll();
const lines = root.nestedArray.filter(isMessage).map((message) => `  ${message.name}: ${recordType(message)};\n`);
fs.writeFileSync('src/ids/messages.ts', `export interface Messages {\n${lines.join('')}}\n`);
