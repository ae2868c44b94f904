import { Main } from './boot/Main';
import { pageFlags } from './boot/platform/page';
import { UILayerParam } from './boot/UILayerParam';
import { openBrowser } from './platform/browser';
import { Clock } from './platform/Clock';
import { outside } from './platform/outside';
import { PictureOverlay } from './platform/PictureOverlay';
import { Stage } from './platform/Stage';
import { Component } from './platform/ui/Component';
import { plainSkin } from './platform/ui/plainSkin';
import { Screen } from './platform/view/Screen';

/** A phone of 21:9. */
const MAX_HEIGHT = 1500;

/** The design's size, and what the screen has more of in one direction. Beyond what the layouts can fill, the page itself shows. */
function sizeStage(): void {
  const { DEF_LOGIC_WIDTH, DEF_LOGIC_HEIGHT, MAX_LOGIC_WIDTH } = UILayerParam;
  const scale = Math.min(innerWidth / DEF_LOGIC_WIDTH, innerHeight / DEF_LOGIC_HEIGHT);
  Stage.ins().width = Math.min(Math.round(innerWidth / scale), MAX_LOGIC_WIDTH);
  Stage.ins().height = Math.min(Math.round(innerHeight / scale), MAX_HEIGHT);
  const covered = getComputedStyle(document.documentElement).getPropertyValue('--safe-top');
  pageFlags().SAFE_TOP = Math.round((parseFloat(covered) || 0) / scale);
}

async function start(canvas: HTMLCanvasElement): Promise<void> {
  openBrowser();
  Component.skins = (owner) => plainSkin(owner); // for components of which the game has no skin
  sizeStage();
  const screen = new Screen();
  await screen.start(canvas);
  let last = performance.now();
  const frame = (now: number): void => {
    requestAnimationFrame(frame);
    Clock.ins().step(Math.max(now - last, 0));
    last = now;
    screen.render();
  };
  requestAnimationFrame(frame);
  outside.page.QRCode ??= PictureOverlay;
  outside.page.stage = Stage.ins(); // for browser tests and the browser's console
  Stage.ins()
    .addChild(new Main(() => import('./app/start')))
    .start();
}

void start(document.querySelector('canvas')!);
