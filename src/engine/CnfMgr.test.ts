import { strToU8, zipSync } from 'fflate';
import { expect, test, vi } from 'vitest';
import { serveFiles, settle } from '../../testing/files';
import { packGroup, readGroup } from '../platform/res/readGroup';
import { Resources } from '../platform/res/Resources';
import { CnfMgr } from './CnfMgr';

const reward = { tblkeys: ['win_reward', 'fail_reward'], 1: [[[1, 10]], [[2, 5]]] };

test('a compact table answers by column as an ordinary one does', () => {
  const cnf = new CnfMgr();
  cnf.registerCnfGrp('cnfgrp1', { battle: JSON.stringify(reward), pet: { 7: { lv: 3 } } });
  expect(cnf.getVal('battle', 1, 'fail_reward')).toEqual([[2, 5]]);
  expect(cnf.getVal('battle', 1, 'constructor')).toBeUndefined();
  expect(cnf.getConfig('battle')!.tblkeyidxs).toEqual({ win_reward: 0, fail_reward: 1 });
  expect(cnf.getVal('pet', 7, 'lv')).toBe(3);
  expect([cnf.getVal('pet', 8, 'lv'), cnf.getVal('battle', 2, 'win_reward'), cnf.getVal('none', 1, 'lv')]).toEqual([undefined, undefined, undefined]);
});

test('the first table of a name stays, a group counts once, all readers share the rows', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const cnf = new CnfMgr();
  expect(cnf.getConfig('item')).toBeUndefined();
  cnf.registerCnfGrp('cnfgrp3', { item: '{"1":{"name":"a"}}' });
  cnf.registerCnfGrp('cnfgrp3', { late: '{}' });
  cnf.registerCnfGrp('cnfgrp4', { item: '{}', empty: '' });
  expect(warn.mock.calls).toEqual([
    ['CnfMgr.registerCnfGrp cnfgrp is already reg', 'cnfgrp3'],
    ['CnfMgr_registerConfig config already exist', 'item'],
    ['CnfMgr_registerConfig config invalid', 'empty'],
  ]);
  Object.assign(cnf.getConfig('item')!, { 1: { name: 'patched' } });
  expect(cnf.getVal('item', 1, 'name')).toBe('patched');
});

test('a damaged table is logged once and counts as missing', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const cnf = new CnfMgr();
  cnf.registerConfig('bad', '{"1":');
  expect([cnf.getConfig('bad'), cnf.getConfig('bad')]).toEqual([undefined, undefined]);
  expect(log).toHaveBeenCalledOnce();
});

test('a group that was read beside the main thread has the same tables', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const cnf = new CnfMgr();
  const file = JSON.stringify({ pet: '{"7":{"name":"青鸾"}}', item: { 1: { lv: 3 } }, empty: '' });
  cnf.registerCnfGrp('cnfgrp1', packGroup(readGroup(new TextEncoder().encode(file), 'cnfgrp1.json')));
  expect([cnf.getVal('pet', 7, 'name'), cnf.getVal('item', 1, 'lv')]).toEqual(['青鸾', 3]);
  expect(warn.mock.calls).toEqual([['CnfMgr_registerConfig config invalid', 'empty']]);
});

test('a large table can be parsed in pieces, before somebody reads it or only then', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const large = Object.fromEntries(Array.from({ length: 5000 }, (_none, i) => [i + 7, { msg: `"a\\",{"${i}":[青鸾`, cost: [[i, { n: 1 }], []] }]));
  const text = JSON.stringify({ tblkeys: ['msg'], ...large });
  const bytes = (json: string): Uint8Array => new TextEncoder().encode(json);
  const cnf = new CnfMgr();
  cnf.registerTables({ ahead: bytes(text), late: bytes(text), empty: bytes('{}'), cut: bytes(text.slice(0, -1)) });
  let pieces = 1;
  while (!cnf.prepare('ahead')) pieces++;
  expect(pieces).toBeGreaterThan(2);
  expect([cnf.prepare('late'), cnf.prepare('none')]).toEqual([false, true]);
  for (const name of ['ahead', 'late']) expect(cnf.getConfig(name)).toEqual(JSON.parse(text));
  expect([cnf.getConfig('empty'), cnf.getConfig('cut')]).toEqual([{}, undefined]);
  expect(log).toHaveBeenCalledExactlyOnceWith('table', 'cut', expect.any(SyntaxError));
});

test('a zipped group is read by its number and freed; a damaged one does no harm', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const zip = zipSync({ 'cnfgrp12.json': strToU8('{"map_3":"{\\"1\\":{\\"guidepoint_list\\":[]}}"}') });
  serveFiles({ wxcnfgrp12_zip: zip, cnfgrp2_zip: zip.slice(0, 50) });
  for (const key of ['wxcnfgrp12_zip', 'cnfgrp2_zip']) Resources.ins().getResByUrl(key, null);
  await settle();
  const cnf = new CnfMgr();
  for (const key of ['wxcnfgrp12_zip', 'cnfgrp2_zip', 'cnfgrp9_zip']) cnf.registerCnfGrpZip(key);
  expect(cnf.getMapConfig(3)).toEqual({ 1: { guidepoint_list: [] } });
  expect(Resources.ins().getRes('wxcnfgrp12_zip')).toBeUndefined();
  expect(log).toHaveBeenCalledWith('load', 'cnfgrp2_zip', expect.anything());
  expect(warn).toHaveBeenCalledWith('CnfMgr.registerCnfGrpZip data is null', 'cnfgrp9_zip');
});
