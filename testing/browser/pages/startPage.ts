import { AssetAdapter } from '../../../src/boot/ui/AssetAdapter';
import { loadTheme } from '../../../src/boot/loading/loadTheme';
import { MCCnfMgr } from '../../../src/engine/mc/MCCnfMgr';
import { PSCnfMgr } from '../../../src/engine/particle/PSCnfMgr';
import { openBrowser } from '../../../src/platform/page/openBrowser';
import { Clock } from '../../../src/platform/Clock';
import { outside } from '../../../src/platform/outside';
import { assets } from '../../../src/platform/res/assets';
import { Ev_ConfigComplete, Resources } from '../../../src/platform/res/Resources';
import { Stage } from '../../../src/platform/Stage';
import { Screen } from '../../../src/platform/page/Screen';
import { withProps } from '../../../src/platform/withProps';
import { startClient } from '../../client';

/** The client of the tests on a real screen, with the sample game's pictures and skins. */
export async function startPage(): Promise<Screen> {
  startClient();
  const { gaproxy } = outside.page;
  openBrowser();
  outside.page.gaproxy = gaproxy;
  assets.source = new AssetAdapter();
  const screen = new Screen();
  withProps(Stage.ins(), { width: innerWidth, height: innerHeight });
  await screen.start(document.querySelector('canvas')!);
  const resources = Resources.ins();
  await new Promise<void>((done) => {
    resources.once(Ev_ConfigComplete, () => done());
    resources.loadConfig('default.res.json', 'resource/');
  });
  await new Promise<void>((done) => loadTheme('resource/default.thm.json', done));
  for (const key of ['mcmanifest_json', 'pscnfgrp1', 'maptile_zip']) await new Promise<void>((done) => resources.getResAsync(key, () => done()));
  MCCnfMgr.ins().initJson();
  PSCnfMgr.ins().registerCnfGrpJson('pscnfgrp1');
  PSCnfMgr.ins().init();
  return screen;
}

/** Draws frame after frame; after `wait` ms the page says that it can be looked at. */
export function runPage(screen: Screen, wait: number): void {
  const begin = performance.now();
  const frame = (): void => {
    Clock.ins().step(20);
    screen.render();
    if (performance.now() - begin > wait) document.title = 'ready';
    requestAnimationFrame(frame);
  };
  frame();
}
