/*
 * Plays whole ways through the loading scenes with the real scene manager, served files and a
 * clock moved by hand. play() runs the frames and lets requested files arrive between them. The
 * tests change the served files, the flags in BaseParam or the outside functions on the way, so
 * that loads fail, stall or succeed at a chosen moment, and then look at the running scene and at
 * what has been registered.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { serveFiles, settle } from '../../../testing/files';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { Scene_Account, Scene_Loading, Scene_LoadingMainMod, Scene_LoadingWX, Scene_Main, Scene_Start } from '../../ids/scenes';
import { Clock } from '../../platform/Clock';
import { outside } from '../../platform/outside';
import { Resources } from '../../platform/res/Resources';
import { SceneNode } from '../../platform/SceneNode';
import { Stage } from '../../platform/Stage';
import { Skins } from '../../platform/ui/skins';
import { BaseParam } from '../BaseParam';
import { BootProxy, type MainMod } from '../BootProxy';
import { GameEvents } from '../GameEvents';
import { gaproxy } from '../gaproxy';
import { H5NetMgr } from '../H5NetMgr';
import { Scene } from '../Scene';
import { SceneMgr } from '../SceneMgr';
import { runSteps } from '../steps';

/**
 * The second preload entry names a file that is not served, so the start has to get along without
 * it.
 */
const tables = { weather: { 1: { name: 'rain' } }, preloadres: { 1: { res: 'resource/a.png' }, 2: { res: 'resource/gone.png' } } };
/**
 * Two of the groups are empty on purpose: they have to complete like the others, or the chain
 * would stop at them.
 */
const resources = {
  groups: { spatch_zip: [], config: ['cnfgrp1'], ui: ['title'], config_loadingwxscene: ['cnfgrp1'], ui_loadingwxscene: [], world: ['title'] },
  resources: { cnfgrp1: 'cnfgrp1.json', title: 'title.png' },
};
let files: ReturnType<typeof serveFiles>['files'];
let mgr: SceneMgr;

class World extends Scene {
  override getSceneType(): number {
    return Scene_Main;
  }
}
beforeEach(async () => {
  for (const level of ['error', 'warn', 'log'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  // The tests keep this object and add or delete entries while a scene is running; the next
  // request sees the change.
  ({ files } = serveFiles({
    'resource/default.res.json': resources,
    'resource/cnfgrp1.json': tables,
    'resource/title.png': 'x',
    'resource/a.png': 'x',
    'resource/default.thm.json': { worldUISkin: '<Skin/>' },
  }));
  mgr = SceneMgr.ins();
  mgr.initRoot(Stage.ins().addChild(new SceneNode()));
  mgr.regScene(new World());
  // Scenes move only through this hook: each step of the clock updates the manager, which passes
  // the time on.
  Clock.ins().onFrame((dt) => mgr.update(dt));
});

/** Files that are asked for arrive between the frames. */
async function play(seconds: number): Promise<void> {
  // Ten frames of 100 ms make a second, so play(8) runs 80 frames and play(1.5) runs 15.
  for (let frame = 0; frame < seconds * 10; frame++) {
    Clock.ins().step(100);
    await settle();
  }
}
/**
 * Stays undefined until the tables are registered.
 */
const weather = (): unknown => IntfcProxy.getCnfMgr().getVal('weather', 1, 'name');
const loadMainMod = vi.fn();
async function startScene(): Promise<() => number> {
  outside.page.gaproxy.loadMainMod = loadMainMod.mockClear();
  // The list of groups has to be in before the switch below, because the scene asks for its first
  // group on entering.
  Resources.ins().loadConfig('default.res.json', 'resource/');
  await settle();
  let completed = 0;
  mgr.getScene(Scene_Start)!.on(GameEvents.EVT_STARTSCENE_LOAD_COMPLETE, () => (completed += 1));
  mgr._switchScene(Scene_Start, null);
  // A function and not a number, so that a test reads the count at the time it asks.
  return () => completed;
}
/**
 * Stands for a finished log-in: the flag and the network state that the loading scenes wait for
 * after their files.
 */
const enterWorld = (): void => {
  BaseParam.ENTER_MAIN_SCENE = true;
  vi.spyOn(H5NetMgr.ins(), 'getNetState').mockReturnValue(3);
};

test('the first scene loads tables and pictures, then asks for the main module, and says once that it is done', async () => {
  // This path has none of the extensions that StartScene hands to its file batch, and the start
  // must finish all the same.
  IntfcProxy.getCnfMgr().registerCnfGrp('early', { residentparticle: { 1: { res: 'no picture' } } });
  const completed = await startScene();
  const pictures: boolean[] = [];
  // Notes at the moment of the call whether the picture is in. A list of exactly one true shows
  // both that the call came once and that it came late enough.
  loadMainMod.mockImplementation(() => pictures.push(!!Resources.ins().getRes('title')));
  await play(8);
  expect([completed(), weather(), BaseParam.LOADED_CNF_GRP]).toEqual([1, 'rain', true]);
  expect(pictures).toEqual([true]);
});

test('tables that fail are asked for again and again, and hold the start only until the time-out', { timeout: 60_000 }, async () => {
  delete files['resource/cnfgrp1.json'];
  const completed = await startScene();
  await play(50);
  // The time-out lies between the two looks: 50 seconds are still too short, 70 are enough, and
  // the start then goes on without tables.
  expect(completed()).toBe(0);
  await play(20);
  expect([completed(), weather()]).toEqual([1, undefined]);
  // The start scene is left with its tables still missing. They must arrive all the same, since
  // the retries do not depend on the scene.
  mgr._switchScene(Scene_Account, null);
  files['resource/cnfgrp1.json'] = tables;
  await play(3);
  expect([weather(), BaseParam.LOADED_CNF_GRP]).toEqual(['rain', true]);
});

test('the main module starts when all that the tables give is made, and the callback runs when the server is there', async () => {
  const called: string[] = [];
  // Starting the module puts another proxy in place, so init in the list shows that the manager
  // turned to the new one.
  const startMainMod = (): void => void (outside.page.gaproxy = { getMainModState: () => 2, initMainMod: () => called.push('init') });
  // Receives the resolver of the module's promise, so the test decides when the module is there.
  let arrive = (_main: MainMod): void => {};
  outside.page.gaproxy = new BootProxy(
    () => new Promise((done) => (arrive = done)),
    () => {},
  );
  // The second call takes the place of the first, whose callback must not run.
  mgr.loadMainMod(() => called.push('never'));
  mgr.loadMainMod(() => called.push('callback'));
  await play(3);
  expect([mgr.getRunningSceneType(), called]).toEqual([Scene_LoadingMainMod, []]);
  let isMade = false;
  arrive({ startMainMod, preparations: () => [() => isMade] });
  await play(1);
  // The tables are in, but the preparation still answers false, so the module must not be
  // initialised yet. It is asked again in later frames until it says true.
  BaseParam.LOADED_CNF_GRP = true;
  await play(1);
  expect(called).toEqual([]);
  isMade = true;
  await play(1);
  expect(called).toEqual(['init']);
  enterWorld();
  await play(1);
  expect(called).toEqual(['init', 'callback']);
});

test('what the world needs is prepared while the player logs in, once the tables are in', async () => {
  const prepared = vi.fn();
  const main = { startMainMod: () => {}, preparations: () => [prepared, prepared] };
  new BootProxy(
    () => Promise.resolve(main),
    () => {},
  ).loadMainMod();
  await play(1);
  // The module is there by now; what the preparations still wait for is the tables.
  expect(prepared).not.toHaveBeenCalled();
  BaseParam.LOADED_CNF_GRP = true;
  await play(1);
  expect(prepared).toHaveBeenCalledTimes(2);
});

test('after a sleep the frames go on while the rest is prepared', () => {
  let now = 0;
  vi.spyOn(outside, 'deviceTime').mockImplementation(() => now);
  // Each step costs 100 ms of the mocked device time, 5000 for all of them. A result below 500
  // means that at most four ran in this one call.
  const steps = Array.from({ length: 50 }, () => () => void (now += 100));
  runSteps(steps, 8, 600);
  expect(now).toBeLessThan(500);
});

test('a change of accounts while the main module loads leads back to the log-in', async () => {
  outside.page.gaproxy = new BootProxy(
    () => new Promise(() => {}),
    () => {},
  );
  mgr.loadMainMod(() => {});
  await play(1);
  gaproxy().doExitGame(true, 0);
  await play(1);
  expect(mgr.getRunningSceneType()).toBe(Scene_Account);
});

test('the way into a scene: theme, groups, pictures, then the server’s word', async () => {
  // Without the theme file the way stops at the first step and tries again, which the empty
  // look-up below shows.
  delete files['resource/default.thm.json'];
  Resources.ins().loadConfig('default.res.json', 'resource/');
  // The picture is named twice and the sound is not served; neither may keep the scene from
  // finishing.
  mgr.loadScene(Scene_Main, { from: 'town' }, ['world'], ['resource/a.png', 'resource/a.png', 'resource/tap.mp3']);
  await play(3);
  expect(Skins.ins().find('worldUISkin')).toBeUndefined();
  files['resource/default.thm.json'] = { worldUISkin: '<Skin/>' };
  await play(15);
  // Everything is loaded, yet the loading scene stays until enterWorld() supplies the log-in.
  expect([mgr.getRunningSceneType(), !!Skins.ins().find('worldUISkin'), !!Resources.ins().getRes('title')]).toEqual([Scene_Loading, true, true]);
  enterWorld();
  await play(1);
  expect(mgr.getRunningSceneType()).toBe(Scene_Main);
  expect(mgr.getScene(Scene_Loading)!.children).toHaveLength(2); // only the places for panels
});

test.each([
  ['comes', []],
  ['stalls', [['LoadingScene.loadComplete load timeout']]],
])('a picture that %s holds nobody longer than the time-out, which is told only when something is missing', async (what, warnings) => {
  // Theme and log-in are settled beforehand, so the picture is the only thing left to wait for.
  BaseParam.LOADED_MAIN_THEME = true;
  enterWorld();
  // A load that never settles differs from one that fails: only the time-out can end the wait.
  if (what === 'stalls') outside.load = () => new Promise(() => {});
  mgr.loadScene(Scene_Main, null, [], ['resource/a.png']);
  await play(1.5);
  expect([mgr.getRunningSceneType(), vi.mocked(console.warn).mock.calls]).toEqual([Scene_Main, warnings]);
});

test('the loading scene of mini-games brings everything the first time, and nothing twice', async () => {
  mgr.loadScene(Scene_Main, null, [], [], true);
  await play(2);
  // All is in after the first visit, but the scene stays because nobody has logged in yet.
  expect([mgr.getRunningSceneType(), weather(), BaseParam.LOADED_UI_GRP]).toEqual([Scene_LoadingWX, 'rain', true]);
  enterWorld();
  await play(1);
  expect(mgr.getRunningSceneType()).toBe(Scene_Main);
  // From here on each load is refused, so reaching the world again proves that the second visit
  // needed none.
  outside.load = () => Promise.reject(new Error('again'));
  mgr.loadScene(Scene_Main, null, [], [], true);
  await play(1);
  expect(mgr.getRunningSceneType()).toBe(Scene_Main);
});
