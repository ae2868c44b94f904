import { strToU8, zipSync } from 'fflate';
import { expect, test } from 'vitest';
import { Zip } from './zip';

const files = { 'a.json': strToU8('{"名":1}'), 'dir/long.txt': strToU8('x'.repeat(5000)) };

test.each([0, 9] as const)('reads the entries of an archive packed at level %i', (level) => {
  const zip = new Zip(zipSync(files, { level }));
  expect(zip.names()).toEqual(Object.keys(files));
  expect(zip.readJson('a.json')).toEqual({ 名: 1 });
  expect(zip.readText('dir/long.txt')).toHaveLength(5000);
  expect(() => zip.read('b.json')).toThrow('b.json');
});

test.each([0, 9] as const)('a flipped byte is noticed at level %i', (level) => {
  const bytes = zipSync({ 'a.json': strToU8('{"count":1,"text":"some more letters"}') }, { level });
  bytes[30 + 'a.json'.length + 5] ^= 4;
  expect(() => new Zip(bytes).read('a.json')).toThrow();
});

test('what is no archive, or half of one, throws', () => {
  expect(() => new Zip(new Uint8Array(100))).toThrow('no archive');
  expect(() => new Zip(zipSync(files).subarray(60))).toThrow();
});
