import { strToU8, zipSync } from 'fflate';
import { expect, test } from 'vitest';
import { serveFiles, settle } from '../../../testing/files';
import { Clock } from '../../platform/Clock';
import { outside } from '../../platform/outside';
import { Resources } from '../../platform/res/Resources';
import type { SceneNode } from '../../platform/SceneNode';
import { Stage } from '../../platform/Stage';
import { AssetAdapter } from '../ui/AssetAdapter';
import { SkelCnfMgr } from './SkelCnfMgr';
import { SkelFtry } from './SkelFtry';

const figure = {
  bones: [
    { name: 'hip', y: -50 },
    { name: 'arm', parent: 'hip', part: 'arm', x: 10 },
  ],
  animations: { stand: { duration: 2, bones: { arm: [{ time: 0 }, { time: 1, rotation: 40 }, { time: 2 }] } } },
};
const atlas = { arm: { x: 0, y: 0, width: 4, height: 8, pivotX: 2, pivotY: 1 } };

async function load(entries: Record<string, object>): Promise<void> {
  outside.page.SERVER_CNF = { USE_SKEL: true };
  const files = { 'manifest.json': Object.keys(entries), 'texture.json': { a_tex: 'c0ffee00' } };
  const packed = { ...files, ...Object.fromEntries(Object.entries(entries).map(([name, entry]) => [`${name}.json`, entry])) };
  const zip = zipSync(Object.fromEntries(Object.entries(packed).map(([name, entry]) => [name, strToU8(JSON.stringify(entry))])));
  serveFiles({ 'r/skel.zip': zip, 'r/res.json': { groups: {}, resources: { skel_zip: 'skel.zip' } }, 'resource/skel/a_tex_v_c0ffee00.png': 'x' });
  Resources.ins().loadConfig('res.json', 'r/');
  await settle();
  Resources.ins().getResAsync('skel_zip', () => {});
  await settle();
}

test('a figure is made once its picture is there, and moves while it is on the stage', async () => {
  await load({ a_ske: figure, a_tex: atlas });
  SkelFtry.ins().init();
  expect(SkelFtry.ins().create('a')).toBeUndefined();
  new AssetAdapter().getAsset(SkelCnfMgr.ins().getSkelTexPath('a'), () => {});
  await settle();
  const made = SkelFtry.ins().create('a')!;
  made.play('stand');
  const arm = made.children[0].children[0] as SceneNode;
  Stage.ins().addChild(made);
  Clock.ins().step(500);
  expect(arm.rotation).toBeCloseTo(20);
  made.removeSelf();
  Clock.ins().step(500);
  expect(arm.rotation).toBeCloseTo(20);
});

test('the package is read a few entries at a time, and freed at the end', async () => {
  await load(Object.fromEntries(['a', 'b', 'c', 'd'].map((name) => [name, {}])));
  const skels = SkelCnfMgr.ins();
  skels.stepinit(3);
  skels.miniinit();
  skels.stepinit(3);
  expect([skels.isInitComplate(), !!skels.getConfig('c'), !!skels.getConfig('d'), !!Resources.ins().getRes('skel_zip')]).toEqual([
    false,
    true,
    false,
    true,
  ]);
  skels.stepinit(3);
  expect([skels.isInitComplate(), !!skels.getConfig('d'), !!Resources.ins().getRes('skel_zip')]).toEqual([true, true, false]);
  SkelCnfMgr.USE_HASH = false;
  expect(skels.getSkelTexPath('a')).toBe('resource/skel/a_tex.png');
});
