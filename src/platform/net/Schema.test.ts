import protobuf from 'protobufjs';
import { expect, test, vi } from 'vitest';
import { Schema } from './Schema';

const text = `syntax = "proto3";
enum Kind { NONE = 0; BIG = 2; }
message Item { int64 id = 1; string name = 2; repeated int64 stars = 3; Item inner = 4; }
message All {
  int32 small = 1; int64 wide = 2; bool on = 3; double half = 4; bytes raw = 5; Kind kind = 6;
  repeated Item items = 7; repeated string words = 8; map<int64, string> names = 9; map<string, Item> byName = 10; optional int32 maybe = 11;
}`;

function makeSchema(...texts: string[]): Schema {
  const schema = new Schema();
  texts.forEach((file, i) => schema.addFile(`file${i}`, file));
  schema.resolve();
  return schema;
}

test('writes what any other codec reads, and reads it back', () => {
  const schema = makeSchema(text);
  const message = {
    small: -5,
    wide: 2 ** 40 + 1,
    on: true,
    half: 0.5,
    raw: new Uint8Array([1, 2]),
    kind: 2,
    items: [{ id: 7, name: '剑', stars: [1, 300, -1], inner: { id: 8, name: '', stars: [], inner: null } }],
    words: ['a', ''],
    names: { 5: 'five' },
    byName: { x: { id: 1, name: '', stars: [], inner: null } },
    maybe: 0,
  };
  const bytes = schema.encode('All', message);
  const other = protobuf.parse(text, { keepCase: true }).root.resolveAll().lookupType('All');
  expect([...bytes]).toEqual([...other.encode(other.fromObject(message)).finish()]);
  expect(schema.decode('All', bytes)).toEqual(message);
});

test('a new message has every field at its default, an absent message is null', () => {
  const schema = makeSchema(text);
  expect(schema.create('Item')).toEqual({ id: 0, name: '', stars: [], inner: null });
  expect(schema.encode('Item', schema.create('Item'))).toHaveLength(0);
});

test('ids above 2^53 keep all their digits', () => {
  const schema = makeSchema(text);
  const id = '9223372036854775806';
  expect(schema.decode('Item', schema.encode('Item', { id })).id).toBe(id);
  expect(schema.decode('Item', schema.encode('Item', { id: '12' })).id).toBe(12);
});

test('unknown fields are skipped, a cut message throws', () => {
  const schema = makeSchema(text, 'syntax = "proto3"; message Old { int64 id = 1; }');
  const bytes = schema.encode('Item', { id: 3, name: 'long enough', inner: { id: 4 } });
  expect(schema.decode('Old', bytes)).toEqual({ id: 3 });
  expect(() => schema.decode('Item', bytes.subarray(0, bytes.length - 1))).toThrow();
});

test('a broken file or an unknown type is logged and the rest stays usable', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const schema = makeSchema('message {', 'syntax = "proto3"; message Half { int32 good = 1; Missing bad = 2; }', text);
  expect(log).toHaveBeenCalled();
  expect(schema.create('Half')).toEqual({ good: 0 });
  expect(schema.decode('Item', schema.encode('Item', { stars: [1, 2] })).stars).toEqual([1, 2]);
  log.mockRestore();
});

test('files that come later may use what is in already', () => {
  const schema = makeSchema(text);
  schema.encode('Item', { id: 1 });
  schema.addFile('late', 'syntax = "proto3"; message Late { repeated Item items = 1; repeated int64 ids = 2; }');
  schema.resolve();
  const message = { items: [schema.create('Item')], ids: [1, 2] };
  expect(schema.decode('Late', schema.encode('Late', message))).toEqual(message);
  expect(schema.encode('Late', { ids: [1, 2] })).toHaveLength(4); // packed
});
