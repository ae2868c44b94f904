import { Container, Sprite, Texture as GpuTexture, WebGLRenderer } from 'pixi.js';
import { type PSDefinition, parse } from '../src/engine/particle/parser/PSParserJson';
import { Clock } from '../src/platform/Clock';
import { Bitmap } from '../src/platform/display/Bitmap';
import { assets } from '../src/platform/res/assets';
import { BitmapData, Texture } from '../src/platform/res/Texture';
import { SceneNode } from '../src/platform/SceneNode';
import { Stage } from '../src/platform/Stage';
import { Component } from '../src/platform/ui/Component';
import type { Label } from '../src/platform/ui/Label';
import { SkinTemplate } from '../src/platform/ui/markupSkin';
import { plainSkin } from '../src/platform/ui/plainSkin';
import { Screen } from '../src/platform/view/Screen';

/** Builds its scene and gives back what happens before each frame. */
type Build<Root> = (root: Root) => (frame: number) => void;
interface Scene {
  client: Build<SceneNode>;
  /** The same in the renderer's own objects. */
  bare?: Build<Container>;
  /** At most so many times the bare renderer, or so many ms where there is none. */
  limit: number;
}

const FRAMES = Number(new URLSearchParams(location.search).get('frames') ?? 300);
const SLICE = 30;
const RUNS = 5;
/** Runs until the browser has optimised the code. */
const WARM_UP = 3;

const scenes: Record<string, Scene> = {
  'moving: 2,000 sprites, all of them move': {
    client: (root) => moveAll(fill(2000, () => root.addChild(new Bitmap(dot)))),
    bare: (root) => moveAll(fill(2000, () => root.addChild(new Sprite(gpuDot)))),
    limit: 1.5,
  },
  'town: 20,000 nodes, 200 of them move': {
    client: (root) => {
      const groups = fill(200, () => root.addChild(new SceneNode()));
      return moveAll(groups.flatMap((group) => fill(99, () => group.addChild(new Bitmap(dot)))).filter((_, i) => i % 99 === 0));
    },
    bare: (root) => {
      const groups = fill(200, () => root.addChild(new Container()));
      return moveAll(groups.flatMap((group) => fill(99, () => group.addChild(new Sprite(gpuDot)))).filter((_, i) => i % 99 === 0));
    },
    limit: 2,
  },
  'particles: 5,000 live particles': {
    client: (root) => {
      for (const system of fill(10, () => root.addChild(parse(fountain)))) system.setSkipTime(2);
      return () => {};
    },
    bare: (root) => moveAll(fill(5000, () => root.addChild(new Sprite(gpuDot)))),
    limit: 3,
  },
  'panel: 300 nodes open, 100 of them labels': {
    client: (root) => (frame) => {
      root.removeChildren();
      root.addChild(new Panel(frame));
    },
    limit: 16,
  },
};

function fill<T>(count: number, make: () => T): T[] {
  return Array.from({ length: count }, make);
}
/** One loop for both, so that only what the setters cost differs. */
function moveAll(things: { x: number; y: number }[]): (frame: number) => void {
  return (frame) => {
    for (let i = 0; i < things.length; i++) {
      things[i].x = (i + frame) % 8;
      things[i].y = (i * 7 + frame) % 8;
    }
  };
}
/** Fifty rows of a picture, a text and a button, each button a ground and a text. */
const rows = Array.from({ length: 50 }, (_none, i) => {
  const texts = `<Label id="value${i}" x="90" size="18"/><Button x="200" label="升级"/>`;
  return `<Group x="${(i % 2) * 300}" y="${i * 20}"><RectShape width="80" height="30"/>${texts}</Group>`;
});
const panelSkin = SkinTemplate.parse(`<Skin width="640" height="1136">${rows.join('')}</Skin>`);
Component.skins = (owner) => plainSkin(owner);

class Panel extends Component {
  constructor(private readonly frame: number) {
    super();
    this.skinName = panelSkin;
  }
  protected override onUIComplete(): void {
    const parts = this as unknown as Record<string, Label>;
    for (let i = 0; i < 50; i++) parts[`value${i}`].text = `战力 ${this.frame * 100 + i}`;
  }
}

const steady = (value: number): object => ({ type: 'fixed', value });
/** More would come than there is room for, so that 500 live all the time. */
const fountain: PSDefinition = {
  cycle: true,
  Units: [
    {
      particleQuota: 500,
      Renderer: { type: 'Billboard', textureName: 'dot' },
      Emitters: [
        {
          type: 'Circle',
          emissionRate: 1000,
          direction: [0, 1, 0],
          angle: steady(20),
          liveTime: { type: 'random', value: [0.5, 1.5] },
          size: steady(4),
          velocity: { type: 'random', value: [2, 8] },
          endColor: [1, 0.5, 0, 0],
        },
      ],
      Affectors: [
        { type: 'LinearForce', force: [0, -5, 0] },
        { type: 'Rotation', speed: { type: 'random', value: [-90, 90] } },
        { type: 'Scale', scaleSize: { type: 'curved', value: [0, 4, 1, -4] } },
      ],
    },
  ],
};

const canvas = document.createElement('canvas');
canvas.width = canvas.height = 4;
const dot = new Texture(new BitmapData(canvas, 4, 4));
const gpuDot = GpuTexture.from(canvas);
assets.source = { getAsset: (source, done) => done(dot, source) };

/** Something that draws a scene. */
interface Player<Root> {
  root: Root;
  draw(): void;
}

/** Script time of some frames in ms. */
function play<Root>(change: (frame: number) => void, player: Player<Root>, from: number): number {
  const start = performance.now();
  for (let frame = from; frame < from + SLICE; frame++) {
    change(frame);
    player.draw();
  }
  return performance.now() - start;
}

/** Geometry goes nowhere: both sides send the same, and a software renderer takes it when it has time, which is not ours. */
function mute(gl: WebGL2RenderingContext): void {
  for (const call of ['bufferData', 'bufferSubData', 'drawElements'] as const) gl[call] = () => {};
}
const median = (numbers: number[]): number => numbers.toSorted((a, b) => a - b)[numbers.length >> 1];

async function makeBare(): Promise<Player<Container>> {
  const renderer = new WebGLRenderer();
  await renderer.init({ width: 8, height: 8, skipExtensionImports: true });
  const root = new Container();
  mute(renderer.gl as WebGL2RenderingContext);
  return { root, draw: () => renderer.render(root) };
}
async function makeClient(): Promise<Player<SceneNode>> {
  const screen = new Screen();
  const target = document.querySelector('canvas')!;
  Object.assign(Stage.ins(), { width: 8, height: 8 });
  await screen.start(target);
  const draw = (): void => {
    Clock.ins().step(16);
    screen.render();
  };
  mute(target.getContext('webgl2')!);
  return { root: Stage.ins(), draw };
}

declare global {
  interface Window {
    done?: string;
  }
}

/** Slice by slice in turn, so that whatever else the machine does slows both alike. Gives back ms a frame. */
function race(scene: Scene, client: Player<SceneNode>, bare: Player<Container>): { client: number; bare: number } {
  const [changeClient, changeBare] = [scene.client(client.root), scene.bare?.(bare.root)];
  const runs = Array.from({ length: WARM_UP + RUNS }, () => {
    const sum = { client: 0, bare: 0 };
    for (let frame = 0; frame < FRAMES; frame += SLICE) {
      sum.client += play(changeClient, client, frame);
      if (changeBare) sum.bare += play(changeBare, bare, frame);
    }
    return sum;
  }).slice(WARM_UP);
  for (const { root } of [client, bare]) root.removeChildren();
  return { client: median(runs.map((run) => run.client)) / FRAMES, bare: median(runs.map((run) => run.bare)) / FRAMES };
}

function tell(name: string, limit: number, { client, bare }: { client: number; bare: number }): boolean {
  const result = bare ? client / bare : client;
  const beside = bare ? `bare renderer ${bare.toFixed(2)} ms: ${result.toFixed(2)} times, at most ${limit}` : `at most ${limit} ms`;
  console.log(`${name.padEnd(44)} ${client.toFixed(2).padStart(6)} ms  ${beside}${result > limit ? '  TOO SLOW' : ''}`);
  return result <= limit;
}

async function bench(wanted: string[]): Promise<string> {
  const [client, bare] = [await makeClient(), await makeBare()];
  const chosen = Object.entries(scenes).filter(([name]) => !wanted.length || wanted.some((word) => name.startsWith(word)));
  return chosen.map(([name, scene]) => tell(name, scene.limit, race(scene, client, bare))).every(Boolean) ? 'good' : 'slow';
}

const wanted = (new URLSearchParams(location.search).get('only') ?? '').split(',').filter(Boolean);
window.done = await bench(wanted).catch((error: unknown) => {
  console.error(error);
  return 'failed';
});
