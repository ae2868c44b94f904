/*
 * Serves two definition groups, plain and zipped, and follows them through loading, registration,
 * `init` and the parser. Loading has to come before registration, which looks a group up by name
 * and logs it when there is none. Further cases watch the console, since bad groups and unknown
 * keys are reported there and do not throw.
 */
import { expect, test, vi } from 'vitest';
import { strToU8, zipSync } from 'fflate';
import { serveFiles } from '../../../testing/files';
import { Resources } from '../../platform/res/Resources';
import { parse } from './parser/PSParserJson';
import { PSCnfMgr } from './PSCnfMgr';
import { PSRenderer } from './PSRenderer';

const load = (url: string, type: 'json' | 'bin'): Promise<void> => new Promise((done) => Resources.ins().getResByUrl(url, () => done(), null, type));

test('the first group with a list gives it, the last one with a name defines it', async () => {
  // The texture list comes as text here and as an object in the second group; both forms have to
  // be accepted.
  const first = { manifest: ['a', 'b'], texture: '{"dot":"303efcda"}', a: { cycleTotalTime: 1 }, b: { cycleTotalTime: 1 } };
  const second = {
    manifest: ['c'],
    texture: { dot: 'other' },
    b: '{"cycleTotalTime":2,"Units":[{"Renderer":{"textureName":"dot"}},{},{"Renderer":{"textureName":""}}]}',
  };
  serveFiles({ pscnfgrp1: first, pscnfgrp2_zip: zipSync({ 'pscnfgrp2.json': strToU8(JSON.stringify(second)) }) });
  await load('pscnfgrp1', 'json');
  await load('pscnfgrp2_zip', 'bin');
  const cnf = PSCnfMgr.ins();
  cnf.registerCnfGrpJson('pscnfgrp1');
  cnf.registerCnfGrpZip('pscnfgrp2_zip');
  // Registration alone publishes nothing; the getters have no answers until `init`.
  expect([cnf.getManifest(), cnf.getTexHash('dot'), cnf.getConfig('b')]).toEqual([null, undefined, undefined]);
  cnf.init();
  expect([cnf.getManifest(), cnf.getTexHash('dot')]).toEqual([['a', 'b'], '303efcda']);
  expect(['a', 'b'].map((name) => parse(cnf.getConfig(name)).getCycleTotalTime())).toEqual([1, 2]);
  expect(cnf.getConfig('b')).toBe(cnf.getConfig('b'));
  // Of the three units in `b`, one has no renderer and one an empty texture name, so a single
  // image is left.
  expect(cnf.getPSImageList('b')).toEqual(['resource/particle/dot_v_303efcda.png']);
  expect(Resources.ins().getRes('pscnfgrp2_zip')).toBeUndefined();
  PSRenderer.USE_HASH = false;
  expect(PSRenderer.getTexturePath('dot')).toBe('resource/particle/dot.png');
});

test('groups that are missing, damaged or registered twice are logged', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const cnf = PSCnfMgr.ins();
  cnf.registerCnfGrpJson('gone');
  cnf.registerCnfGrpZip('gone_zip');
  cnf.registerCnfGrp('pscnfgrp1', { a: { cycleTotalTime: 1 } });
  // The second group of the same name is refused as a whole, so `a` keeps its 1.
  cnf.registerCnfGrp('pscnfgrp1', { a: { cycleTotalTime: 2 } });
  cnf.init();
  expect(cnf.getConfig('a')).toEqual({ cycleTotalTime: 1 });
  expect(warn.mock.calls).toEqual([
    ['PSCnfMgr.registerCnfGrpJson cnfgrp is null', 'gone'],
    ['PSCnfMgr.registerCnfGrpZip data is null', 'gone_zip'],
    ['PSCnfMgr.registerCnfGrp cnfgrp is already reg', 'pscnfgrp1'],
  ]);
});

test('unknown keys are logged, and the others apply', () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  const Emitters = [
    { type: 'Point', sparkle: 1 },
    { type: 'Cone', sparkle: 1 },
  ];
  // `constructor` is inherited by plain objects, so a careless key lookup would find it.
  // `cycleTotalTime` stands last to show that parsing goes on after unknown keys.
  const system = parse({ constructor: 1, Units: [{ glitter: 1, Emitters }], cycleTotalTime: 7 });
  expect(system.getCycleTotalTime()).toBe(7);
  expect(log.mock.calls).toEqual([
    ['PSParserJson.parse invalid key', 'constructor'],
    ['PSParserJson.parseUnit invalid key', 'glitter'],
    ['PSParserJson.parseEmitterBaseAttr invalid attrType', 'sparkle'],
  ]);
});
