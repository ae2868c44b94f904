import { Main } from './boot/Main';
import { openBrowser } from './platform/browser';
import { Clock } from './platform/Clock';
import { Stage } from './platform/Stage';
import { Component } from './platform/ui/Component';
import { plainSkin } from './platform/ui/plainSkin';
import { Screen } from './platform/view/Screen';

const DESIGN_WIDTH = 640;
const DESIGN_HEIGHT = 1136;

/** The design's size, and what the screen has more of in one direction. */
function sizeStage(): void {
  const scale = Math.min(innerWidth / DESIGN_WIDTH, innerHeight / DESIGN_HEIGHT);
  Object.assign(Stage.ins(), { width: Math.round(innerWidth / scale), height: Math.round(innerHeight / scale) });
  const covered = getComputedStyle(document.documentElement).getPropertyValue('--safe-top');
  Object.assign(window, { SAFE_TOP: Math.round((parseFloat(covered) || 0) / scale) });
}

async function start(canvas: HTMLCanvasElement): Promise<void> {
  openBrowser();
  Component.skins = (owner) => plainSkin(owner); // until the game's own skins have them all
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
  Object.assign(window, { stage: Stage.ins() }); // for browser tests and the browser's console
  Stage.ins()
    .addChild(new Main(() => import('./app/start')))
    .start();
}

void start(document.querySelector('canvas')!);
