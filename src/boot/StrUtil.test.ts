/*
 * Checks where `StrUtil` finds its texts, which source wins and how placeholders are filled.
 */
import { expect, test } from 'vitest';
import { IntfcProxy } from '../engine/IntfcProxy';
import { outside } from '../platform/outside';
import { StrUtil } from './StrUtil';

test('texts come from two tables, plain or compact, and a missing one may come later', () => {
  const texts = StrUtil.ins();
  const cnf = IntfcProxy.getCnfMgr();
  // With the table gone, the first `init_login` must leave the texts marked as not loaded, or the
  // second would read nothing.
  cnf.unregisterConfig('strcnflogin');
  texts.init_login();
  cnf.registerTables({ strcnflogin: { tblkeys: ['key', 'msg'], 1: ['hit', 'PARAM1 of PARAM2, PARAM1'], 2: ['none', ''] } });
  texts.init_login();
  // `$&` has a meaning in a replacement string; it stays literal because a function supplies the
  // value.
  expect(texts.GPS('hit', '$&', 5)).toBe('$& of 5, $&');
  expect(texts.GPS('hit', 'PARAM2', 5)).toBe('PARAM2 of 5, PARAM2'); // a name that looks like a placeholder
  expect(texts.GPS('hit', null, 5)).toBe('PARAM1 of 5, PARAM1');
  expect(['none', 'unknown', 'constructor'].map((key) => texts.GS(key))).toEqual(['none', 'unknown', 'constructor']);
  expect([texts.hasString('hit'), texts.hasString('none')]).toEqual([true, false]);
});

test('a text that the client has built in is replaced by the page’s, and that by the table’s', () => {
  // Set before the instance is made, since the page's texts are read in a field initializer.
  outside.page.SERVER_CNF = { TEXTS: { 领取: 'Take', 在线: 'On' } };
  const texts = new StrUtil();
  IntfcProxy.getCnfMgr().registerTables({ strcnf: { 1: { key: '在线', msg: 'Online' } } });
  texts.init();
  expect(['离线', '领取', '在线'].map((key) => texts.GS(key))).toEqual(['离线', 'Take', 'Online']);
});
