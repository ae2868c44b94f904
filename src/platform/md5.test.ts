import { expect, test } from 'vitest';
import { md5 } from './md5';

test('the digest is standard MD5', () => {
  expect([md5(''), md5('中文')]).toEqual(['d41d8cd98f00b204e9800998ecf8427e', 'a7bac2239fcdcb3a067903d8077c4a07']);
});
