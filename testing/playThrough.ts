import type { AnyPanel } from '../src/app/PanelUILayer';
import { sceneMaps } from '../src/app/sceneMaps';
import { UILayerMgr } from '../src/app/UILayerMgr';
import { loadTheme } from '../src/boot/loading/loadTheme';
import { AssetAdapter } from '../src/boot/ui/AssetAdapter';
import { MCCnfMgr } from '../src/engine/mc/MCCnfMgr';
import { PSCnfMgr } from '../src/engine/particle/PSCnfMgr';
import { Ev_ItemTap } from '../src/platform/events';
import { setOutside } from '../src/platform/outside';
import { assets } from '../src/platform/res/assets';
import { Ev_ConfigComplete, Resources } from '../src/platform/res/Resources';
import { List, Scroller } from '../src/platform/ui/lists';
import { hubTabs } from './hubTabs';
import { samples } from './samples';
import { nodesBelow } from './sweeps/nodes';
import { World } from './sweeps/world';

/** Milliseconds of play. */
const IN_FIELD = 60_000;
const IN_SCENE = 5000;
const IN_PANEL = 200;
const WITH_CHOICE = 50;
/** Levels. */
const GROWN = 60;
const NEW = 30;
const rest = (): Promise<void> => new Promise((done) => void setImmediate(done));

type Load = (url: string) => Promise<Uint8Array>;

/**
 * Plays through the sample game without a screen; `load` hears of every file that this takes. A grown role sees the scenes, and the panels in the state of
 * their samples with whatever can be chosen there. What a new role finds in them depends on its profession.
 */
export async function playThrough(load: Load): Promise<void> {
  const grown = await Play.begin(load, GROWN, 2);
  await grown.seeScenes();
  for (const id of UILayerMgr.ins().classes.keys()) await grown.see(grown.world.open(id), true);
  for (const profession of [1, 2, 3, 4]) {
    const play = await Play.begin(load, NEW, profession);
    for (const id of UILayerMgr.ins().classes.keys()) {
      UILayerMgr.ins().loadUILayer(id, samples[id]?.data);
      await play.see(UILayerMgr.ins().getUILayer(id));
    }
  }
}

class Play {
  #loading = 0;
  readonly world: World;

  private constructor(load: Load) {
    const counted = (url: string): Promise<Uint8Array> => {
      this.#loading++;
      return load(url).finally(() => this.#loading--);
    };
    this.world = new World(() => setOutside({ load: counted, post: async () => ({ ok: true, status: 200, text: '{}' }) }));
  }
  static async begin(load: Load, lv: number, profession: number): Promise<Play> {
    const play = new Play(load);
    await readLists();
    assets.source = new AssetAdapter(); // which finds by them what is part of a sheet
    play.world.logIn('兰若', lv, profession);
    return play;
  }

  async seeScenes(): Promise<void> {
    await this.run(IN_FIELD);
    for (const scene of Object.keys(sceneMaps)) {
      this.world.enterScene(Number(scene));
      await this.run(IN_SCENE);
    }
  }
  /** All tabs of a panel, which is closed then. */
  async see(panel: AnyPanel | undefined, choices = false): Promise<void> {
    if (panel) await this.show(panel, choices);
    UILayerMgr.ins().releaseAllUILayers();
  }
  private async show(panel: AnyPanel, choices: boolean): Promise<void> {
    await this.run(IN_PANEL);
    if (choices) await this.choose(panel);
    for (const _tab of hubTabs(panel)) {
      await this.run(IN_PANEL);
      if (choices) await this.choose(panel);
    }
    for (const page of panel._subLayers.values()) await this.show(page, choices);
  }
  /** One row after the other, of each list that is a choice; all rows of the others. */
  private async choose(panel: AnyPanel): Promise<void> {
    for (const list of nodesBelow(panel)) {
      if (!(list instanceof List)) continue;
      if (list.parent instanceof Scroller) await this.scroll(list, list.parent);
      if (!list.hasListener(Ev_ItemTap)) continue;
      for (let i = 0; i < (list.dp?.length ?? 0) && !panel.closed; i++) {
        list.emit(Ev_ItemTap, i);
        await this.run(WITH_CHOICE);
      }
    }
  }
  /** Only the rows that can be seen exist, so the list moves on to its end. */
  private async scroll(list: List, { width, height }: Scroller): Promise<void> {
    for (let y = height; y > 0 && y < list.contentHeight; y += height) {
      list.scrollV = y;
      await this.run(WITH_CHOICE);
    }
    for (let x = width; x > 0 && x < list.contentWidth; x += width) {
      list.scrollH = x;
      await this.run(WITH_CHOICE);
    }
  }
  private async run(ms: number): Promise<void> {
    for (; ms > 0 || this.#loading; ms -= 50) {
      this.world.run(50);
      await rest();
    }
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
