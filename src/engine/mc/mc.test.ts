/*
 * Runs movie clips from the factory down to the files, with `serveFiles` in place of the network
 * and a clock that moves only when told to. The clip `hero` has two actions in its manifest, and
 * `disk.asked` shows which files were really requested. Tests delete entries from `disk.files` to
 * make loads fail and put them back to let them succeed. `load` brings everything under way to its
 * end without letting time pass.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { serveFiles, settle } from '../../../testing/files';
import { Clock } from '../../platform/Clock';
import { MovieClip } from '../../platform/display/MovieClip';
import { assets } from '../../platform/res/assets';
import { Resources } from '../../platform/res/Resources';
import { Stage } from '../../platform/Stage';
import { withProps } from '../../platform/withProps';
import type { MCAdv } from './MCAdv';
import { MCCnfMgr } from './MCCnfMgr';
import { MCFtry } from './MCFtry';

/**
 * The data of one action: `count` frames, all with the same picture, at 10 frames a second.
 */
const action = (name: string, count: number): object => ({
  frameRate: 10,
  frames: Array.from({ length: count }, () => ({ res: '0' })),
  labels: [{ name, frame: 1, end: count }],
  res: { 0: { x: 0, y: 0, w: 4, h: 4 } },
});
const DATA = 'resource/movieclip/hero_v_d0.json';
const STAND = 'resource/movieclip/hero_standfront_v_h0.png';
const RUN = 'resource/movieclip/hero_runfront_v_h1.png';

let disk: ReturnType<typeof serveFiles>;
let ftry: MCFtry;
beforeEach(() => {
  disk = serveFiles({ [DATA]: { standfront: action('standfront', 4), runfront: action('runfront', 6) }, [STAND]: 'x', [RUN]: 'x' });
  assets.source = { getAsset: (source, done) => Resources.ins().getResByUrl(source, done) };
  // The hashes stand in the same order as the action numbers, so `h0` belongs to action 11,
  // standfront, and `h1` to 9, runfront.
  MCCnfMgr.ins().regManifest('hero', [['h0', 'h1'], [11, 9], 'd0']);
  ftry = new MCFtry();
  ftry.setAutoRecycleInterval(30000);
  ftry.setAutoReleaseInterval(60000);
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

/** Lets loads arrive and the deferred calls run. */
async function load(): Promise<void> {
  // Two rounds, since a sheet is requested only after the data file has come, and its arrival is
  // handled in a deferred call that needs a step of the clock.
  await settle();
  Clock.ins().step(0);
  await settle();
  Clock.ins().step(0);
}
function show(label = 'standfront', times = -1): MCAdv {
  const clip = Stage.ins().addChild(ftry.create('hero'));
  clip.playAnimation(label, times);
  return clip;
}

test('an action plays by itself once its frames and its sheet are in, and loads nothing else', async () => {
  const clip = show();
  expect([clip.shownFrame, clip.getAniFrmCount('standfront')]).toEqual([null, 0]);
  await load();
  expect(clip.shownFrame?.texture).not.toBeNull();
  expect(disk.asked).toEqual([DATA, STAND]);
  // The second is 0 and not -1: an action that the data file lacks counts as not loaded.
  expect([clip.getAniFrmCount('standfront'), clip.getAniFrmCount('attackback')]).toEqual([4, 0]);
  // 300 ms at 10 frames a second are 3 frames, from 1 to 4.
  Clock.ins().advance(300);
  expect([clip.currentFrame, clip.isPlaying]).toEqual([4, true]);
});

test('the manifest names files, hashes and actions; what a clip lacks is ignored', async () => {
  const mgr = MCCnfMgr.ins();
  expect(mgr.getFilelist('hero')).toEqual(['hero_standfront', 'hero_runfront']);
  expect([mgr.getHash('hero', 'hero_runfront'), mgr.getHash('hero', 'hero_dieback'), mgr.getHashByIndex('none', 0)]).toEqual(['h1', '', '']);
  const clip = show();
  // An action missing from the manifest is turned down before anything is changed, so the clip
  // keeps the one it had. The unknown key below requests no file either.
  clip.playAnimation('attackfront2');
  expect(clip.getCurLabelName()).toBe('standfront');
  ftry.create('none').playAnimation('standfront');
  await load();
  expect(disk.asked).toEqual([DATA, STAND]);
});

test.each([DATA, STAND])('after %s has failed the next play tries again', async (missing) => {
  const file = disk.files[missing]!;
  delete disk.files[missing];
  const clip = show();
  await load();
  expect(clip.shownFrame?.texture ?? null).toBeNull();
  disk.files[missing] = file;
  // `load` steps the clock by 0 only, so it is this second play that loads the file and not the
  // timed retry.
  clip.playAnimation('standfront', -1);
  await load();
  expect(clip.shownFrame?.texture).not.toBeNull();
});

test.each([DATA, STAND])('who stands on the map appears by himself after a gap in the network that cost him %s', async (missing) => {
  const file = disk.files[missing]!;
  delete disk.files[missing];
  const clip = show();
  await load();
  disk.files[missing] = file;
  // Nobody calls the clip again here; the time that passes sets off the pool's retry.
  Clock.ins().advance(2000);
  await load();
  expect(clip.shownFrame?.texture).not.toBeNull();
  expect([clip.isPlaying, Clock.ins().load]).toEqual([true, 1]);
});

test('a sheet that was freed while nobody showed it comes back with the next clip', async () => {
  // The clip leaves the stage before its files are in, but the load goes on. The sheet is then
  // freed behind the pool's back, and the shared action has to notice that its texture is
  // disposed.
  show().removeSelf();
  await load();
  Resources.ins().destroyRes(STAND);
  const clip = show();
  await load();
  expect(clip.shownFrame?.texture?.bitmapData.disposed).toBe(false);
});

test('a clip that is handed out again carries nothing of its last user', async () => {
  const old = show('runfront', 1);
  await load();
  withProps(old, { frameRate: 3, scaleX: -1, alpha: 0.5 }).removeSelf();
  // 62 seconds are well past the recycle interval of 30, so the clip is back in its pool. That the
  // same object is handed out again makes sure the checks below look at a used clip.
  Clock.ins().advance(62000, 1000);
  const clip = Stage.ins().addChild(ftry.create('hero'));
  expect(clip).toBe(old);
  expect([clip.shownFrame, clip.scaleX, clip.alpha, clip.getCurLabelName()]).toEqual([null, 1, 1, '']);
  clip.playAnimation('standfront');
  await load();
  // The 4 frames last 0.4 seconds, so a clip that still had the count of 1 would have stopped long
  // ago.
  Clock.ins().advance(5000);
  expect(clip.isPlaying).toBe(true); // the last user played once, a new clip loops
});

test('a pool that is freed takes its sheets with it, also those under way', async () => {
  show();
  await load();
  // The data file is in, so this requests the second sheet at once, and the release catches it
  // under way while the first is already loaded.
  show('runfront');
  ftry.releaseAllPool();
  await load();
  expect([STAND, RUN].map((path) => Resources.ins().getRes(path))).toEqual([undefined, undefined]);
  // From here on the sheet is resident, so the second release must leave it in place.
  MCCnfMgr.ins().regResident(STAND);
  const clip = show();
  await load();
  expect(clip.shownFrame?.texture).not.toBeNull();
  ftry.releaseAllPool();
  expect(Resources.ins().getRes(STAND)).toBeDefined();
});

test.each([
  ['loaded', load],
  ['still loading', async () => {}],
])('a pool that is freed with its frames %s leaves none behind for the next one', async (_when, wait) => {
  const warn = vi.spyOn(console, 'warn');
  // The release has to go by what the data file held, for an action that only the file knows would
  // otherwise stay registered.
  Object.assign(disk.files[DATA]!, { dieback: action('dieback', 2) }); // which the manifest does not list
  show();
  await wait();
  ftry.releaseAllPool();
  await load();
  expect(MCCnfMgr.ins().hasMCCnf('hero_runfront')).toBe(false);
  show();
  await load();
  // A leftover entry would show here as the warning that the config already exists.
  expect(warn).not.toHaveBeenCalled();
});

test('clips stand still while updates pause and then catch up', async () => {
  const clip = show();
  await load();
  MovieClip.PAUSE_UPDATE = true;
  Clock.ins().advance(2100);
  expect(clip.currentFrame).toBe(1);
  MovieClip.PAUSE_UPDATE = false;
  Clock.ins().step(20);
  // 2100 ms at 10 a second are 21 frames; 20 of them are five full rounds of 4, so the clip stands
  // one further than frame 1.
  expect(clip.currentFrame).toBe(2); // 21 frames of 4
});
