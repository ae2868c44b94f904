/**
 * Any panel as the player sees it: `?panel=47`, with its open data in `&data={"tabType":2}`, else that of its sample.
 * What the login module shows goes by name, see `boot.ts`: `?boot=splash`. `&wait=3000` lets some time go by first.
 */
import { AssetAdapter } from '../../src/boot/ui/AssetAdapter';
import { loadTheme } from '../../src/boot/loading/loadTheme';
import { MCCnfMgr } from '../../src/engine/mc/MCCnfMgr';
import { openBrowser } from '../../src/platform/browser';
import { Clock } from '../../src/platform/Clock';
import { outside } from '../../src/platform/outside';
import { assets } from '../../src/platform/res/assets';
import { Ev_ConfigComplete, Resources } from '../../src/platform/res/Resources';
import { Stage } from '../../src/platform/Stage';
import { Screen } from '../../src/platform/view/Screen';
import { enterTestScene, openPanel, startClient } from '../client';
import { samples } from '../samples';
import { bootScreens } from './boot';

const query = new URLSearchParams(location.search);
const panel = Number(query.get('panel'));
const wait = Number(query.get('wait') ?? 500);

async function show(): Promise<void> {
  startClient();
  const { gaproxy } = outside.page;
  openBrowser();
  outside.page.gaproxy = gaproxy;
  assets.source = new AssetAdapter();
  const screen = new Screen();
  Object.assign(Stage.ins(), { width: innerWidth, height: innerHeight });
  await screen.start(document.querySelector('canvas')!);
  await new Promise<void>((done) => {
    Resources.ins().once(Ev_ConfigComplete, () => done());
    Resources.ins().loadConfig('default.res.json', 'resource/');
  });
  await new Promise<void>((done) => loadTheme('resource/default.thm.json', done));
  await new Promise<void>((done) => Resources.ins().getResAsync('mcmanifest_json', () => done()));
  MCCnfMgr.ins().initJson();
  if (panel) openSample();
  else bootScreens[query.get('boot') ?? 'splash']();
  const begin = performance.now();
  const frame = (): void => {
    Clock.ins().step(20);
    screen.render();
    if (performance.now() - begin > wait) document.title = 'ready';
    requestAnimationFrame(frame);
  };
  frame();
}

function openSample(): void {
  const scene = enterTestScene();
  const { data, prepare } = samples[panel] ?? {};
  prepare?.();
  openPanel(panel, query.has('data') ? JSON.parse(query.get('data')!) : data);
  Clock.ins().onFrame((dt) => scene.update(dt));
}

void show();
