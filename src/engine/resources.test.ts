/*
 * Tests when loaded pictures are freed, and how loaded archives change resource paths and table
 * values. Pictures are served from memory, loaded through the shared resource store and attached
 * to a user; then the clock runs through the sweeps of a resource manager. The archive cases pack
 * a JSON file into a zip, load it under its key and look at what the tested class makes of it.
 * Loading is asynchronous, so each load has to settle before its result is read.
 */
import { strToU8, zipSync } from 'fflate';
import { expect, test, vi } from 'vitest';
import { serveFiles, settle } from '../../testing/files';
import { Clock } from '../platform/Clock';
import { Resources } from '../platform/res/Resources';
import { BitmapData } from '../platform/res/Texture';
import { regFaceTexture } from '../platform/text/faces';
import { IntfcProxy } from './IntfcProxy';
import { RESHash } from './RESHash';
import { RESMgr } from './RESMgr';
import { SimplePatch } from './SimplePatch';

/**
 * One shared object, because a detach has to name the same user as the attach before it.
 */
const user = { loseBitmap: () => {} };

/** A picture that is loaded and on the stage. */
async function showPicture(url: string): Promise<BitmapData> {
  serveFiles({ [url]: 'x' });
  Resources.ins().getResByUrl(url, null);
  await settle();
  const { bitmapData } = Resources.ins().getRes(url);
  BitmapData.attach(user, bitmapData);
  return bitmapData;
}

// The numbers are the seconds at which the picture is hidden or shown in turn, starting from
// shown. With sweeps a minute apart, the first case is hidden for 110 seconds by second 120, the
// third only for 35, since it was shown from 80 to 85.
test.each([
  ['hidden for long', [10], true],
  ['shown again in time', [10, 50], false],
  ['hidden, but shown less than a minute ago', [10, 80, 85], false],
])('a picture %s', async (_what, changes, freed) => {
  const mgr = new RESMgr();
  const data = await showPicture('a.png');
  let shown = true;
  for (let second = 1; second <= 125; second++) {
    Clock.ins().advance(1000);
    if (!changes.includes(second)) continue;
    if (shown) BitmapData.detach(user, data);
    else BitmapData.attach(user, data);
    shown = !shown;
  }
  expect(mgr.getAutoRecycleInterval()).toBe(60000);
  expect(data.disposed).toBe(freed);
  expect(!Resources.ins().getRes('a.png')).toBe(freed);
});

test('residents stay, and nothing is freed while the sweep is off', async () => {
  const mgr = new RESMgr();
  const data = await showPicture('a.png');
  BitmapData.detach(user, data);
  mgr.regResident('a.png');
  Clock.ins().advance(130000, 1000);
  expect(data.disposed).toBe(false);
  mgr.unregResident('a.png');
  // Residency is lifted first, so from here on only the stopped sweep can explain that the picture
  // survives.
  mgr.stopAutoRecycle();
  Clock.ins().advance(130000, 1000);
  expect(data.disposed).toBe(false);
  mgr.startAutoRecycle();
  // After the restart one second must be enough; the sweep may not wait for another full interval.
  Clock.ins().advance(1000);
  expect(data.disposed).toBe(true);
});

test('a chat face stays after the last image of its sheet has gone', async () => {
  const mgr = new RESMgr();
  const data = await showPicture('faces.png');
  regFaceTexture('face01', Resources.ins().getRes('faces.png'));
  BitmapData.detach(user, data);
  Clock.ins().advance(mgr.getAutoRecycleInterval() * 3, 1000);
  expect(data.disposed).toBe(false);
});

test('a picture that was freed and is loaded again stays with the particles that hold it', async () => {
  const mgr = new RESMgr();
  await showPicture('a.png');
  Resources.ins().destroyRes('a.png');
  Resources.ins().getResByUrl('a.png', null);
  await settle();
  const { bitmapData } = Resources.ins().getRes('a.png');
  // Nothing attaches to or detaches from the second bitmap, and the sweeps must leave such a
  // picture alone.
  Clock.ins().advance(mgr.getAutoRecycleInterval() * 3, 1000);
  expect(bitmapData.disposed).toBe(false);
});

/** Loads an archive as a group would. */
async function loadZip(key: string, entry: string, content: object): Promise<void> {
  serveFiles({ [key]: zipSync({ [entry]: strToU8(JSON.stringify(content)) }) });
  Resources.ins().getResByUrl(key, null);
  await settle();
}

test('published names carry the hash, others stay', async () => {
  await loadZip('reshash_zip', 'reshash.json', { 'image/item/1.png': '6df53806' });
  const hash = new RESHash();
  hash.initZip();
  expect(hash.getResPath('resource/image/item/1.png')).toBe('resource/image/item/1.png');
  // The flag is static, so it stays on for whatever runs later in this module.
  RESHash.USE_HASH = true;
  // The table's keys lack the leading `resource/`, and the hash goes in before the extension.
  expect(hash.getResPath('resource/image/item/1.png')).toBe('resource/image/item/1_v_6df53806.png');
  expect(hash.getResPath('resource/image/item/2.png')).toBe('resource/image/item/2.png');
});

test('a patched table holds in place of the one in the groups', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  SimplePatch.USE_ZIP = true;
  // This first call comes before the archive is loaded. It must not keep the second call from
  // applying the patch.
  SimplePatch.patch();
  await loadZip('spatch_zip', 'spatch.json', { sample: { 1: { price: 5 } } });
  SimplePatch.patch();
  // Registered after the patch, yet its 500 must not replace the patched 5.
  IntfcProxy.getCnfMgr().registerCnfGrp('cnfgrp1', { sample: { 1: { price: 500 } } });
  expect(IntfcProxy.getCnfMgr().getVal('sample', 1, 'price')).toBe(5);
});
