import type { AnyPanel } from '../src/app/PanelUILayer';
import { sceneMaps } from '../src/app/sceneMaps';
import { UILayerMgr } from '../src/app/UILayerMgr';
import { loadTheme } from '../src/boot/loading/loadTheme';
import { AssetAdapter } from '../src/boot/ui/AssetAdapter';
import { MCCnfMgr } from '../src/engine/mc/MCCnfMgr';
import { PSCnfMgr } from '../src/engine/particle/PSCnfMgr';
import { setOutside } from '../src/platform/outside';
import { assets } from '../src/platform/res/assets';
import { Ev_ConfigComplete, Resources } from '../src/platform/res/Resources';
import { hubTabs } from './hubTabs';
import { World } from './sweeps/world';

/** Milliseconds of play. */
const IN_FIELD = 60_000;
const IN_SCENE = 5000;
const IN_PANEL = 200;
const rest = (): Promise<void> => new Promise((done) => void setImmediate(done));

/** Plays through the sample game without a screen: its scenes, and all panels with their tabs. `load` hears of every file that this takes. */
export async function playThrough(load: (url: string) => Promise<Uint8Array>): Promise<void> {
  let loading = 0;
  const counted = (url: string): Promise<Uint8Array> => {
    loading++;
    return load(url).finally(() => loading--);
  };
  const world = new World(() => setOutside({ load: counted, post: async () => ({ ok: true, status: 200, text: '{}' }) }));
  await readLists();
  assets.source = new AssetAdapter(); // which finds by them what is part of a sheet
  const run = async (ms: number): Promise<void> => {
    for (; ms > 0 || loading; ms -= 50) {
      world.run(50);
      await rest();
    }
  };
  const show = async (panel: AnyPanel | undefined): Promise<void> => {
    if (!panel) return;
    await run(IN_PANEL);
    for (const _tab of hubTabs(panel)) await run(IN_PANEL);
    for (const page of panel._subLayers.values()) await show(page);
  };
  world.logIn();
  await run(IN_FIELD);
  for (const scene of Object.keys(sceneMaps)) {
    world.enterScene(Number(scene));
    await run(IN_SCENE);
  }
  for (const id of UILayerMgr.ins().classes.keys()) {
    await show(world.open(id));
    UILayerMgr.ins().releaseAllUILayers();
  }
}

async function readLists(): Promise<void> {
  const resources = Resources.ins();
  const listed = new Promise<void>((done) => resources.once(Ev_ConfigComplete, () => done()));
  resources.loadConfig('default.res.json', 'resource/');
  await listed;
  await new Promise<void>((done) => loadTheme('resource/default.thm.json', done));
  for (const key of ['mcmanifest_json', 'pscnfgrp1', 'maptile_zip']) await new Promise<void>((done) => resources.getResAsync(key, () => done()));
  MCCnfMgr.ins().initJson();
  PSCnfMgr.ins().registerCnfGrpJson('pscnfgrp1');
  PSCnfMgr.ins().init();
}
