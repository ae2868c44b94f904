/*
 * Times what a frame costs in script for the client and for bare PixiJS showing a like scene, and
 * holds the ratio of the two against the scene's limit. `measure` sends a name found in `scenes`
 * to `measureScene`, which builds the client's side, then the bare one, and lets `race` play them
 * in turn; other names go to the sample game. A scene's builder runs once, untimed, and returns
 * the function called before each frame, which is timed together with the draw. With 'replay' the
 * sides are linked: the bare one plays what the client has just shown.
 */
import { Container, Sprite, Texture as GpuTexture, WebGLRenderer } from 'pixi.js';
import { DotMgr } from '../src/app/dot/DotMgr';
import { GameApp } from '../src/app/GameApp';
import { startMainMod } from '../src/app/start';
import { BattlePlayer } from '../src/battle/BattlePlayer';
import { BattleSimulator } from '../src/battle/sim/BattleSimulator';
import type { SimActorData } from '../src/battle/sim/SimActorData';
import { SimKind } from '../src/battle/unitKinds';
import { SceneMgr } from '../src/boot/SceneMgr';
import { setLogicalScreen } from '../src/boot/screen';
import { type PSDefinition, parse } from '../src/engine/particle/parser/PSParserJson';
import { AuxType_mount, AuxType_shenbing, AuxType_wing } from '../src/ids/auxTypes';
import { Scene_Main } from '../src/ids/scenes';
import { Clock } from '../src/platform/Clock';
import { Bitmap } from '../src/platform/display/Bitmap';
import { outside } from '../src/platform/outside';
import { assets } from '../src/platform/res/assets';
import { BitmapData, Texture } from '../src/platform/res/Texture';
import { SceneNode } from '../src/platform/SceneNode';
import { Stage } from '../src/platform/Stage';
import { CityCfg } from '../src/world/map/CityCfg';
import { MapLayerImpl } from '../src/world/map/MapLayerImpl';
import { openBattleStage } from '../testing/battle';
import { seeded } from '../testing/browser/pages/seeded';
import { startPage } from '../testing/browser/pages/startPage';
import { server } from '../testing/server';
import { addMainPlayer, enterMap, playerData } from '../testing/world';
import { BenchPanel } from './BenchPanel';
import { FRAME_MS, mutePictures, pause } from './frames';
import { besidePanel, measureBesidePanel } from './inGame';
import { Replay } from './Replay';
import type { Entrance } from './SampleGame';

type BeforeFrame = (frame: number) => void;
/** Builds its scene and gives back what happens before each frame. */
type Build<Root> = (root: Root) => BeforeFrame;
interface Scene {
  title: string;
  client: Build<SceneNode>;
  /** The same in the renderer's own objects; "replay" takes them from what the client shows. */
  bare: Build<Container> | 'replay';
  /** At most so many times the bare renderer. */
  limit: number;
}

/**
 * Frames in one run: at `FRAME_MS` each, 300 of them are 5 seconds on the client's clock.
 */
const FRAMES = 300;
/** Frames after which what is loading gets its turn. */
const SLICE = 30;
/**
 * Odd, so that `median` has a true middle: of 5 sorted runs it takes index 2.
 */
const RUNS = 5;
/** Runs until pictures are loaded and the browser has optimised the code. */
const WARM_UP = 4;

const scenes: Record<string, Scene> = {
  moving: {
    title: '2,000 sprites, all of them move',
    client: (root) => moveAll(fill(2000, () => root.addChild(new Bitmap(dot)))),
    bare: (root) => moveAll(fill(2000, () => root.addChild(new Sprite(gpuDot)))),
    limit: 1.5,
  },
  town: {
    title: '20,000 nodes, 200 of them move',
    client: (root) => {
      // 200 groups with 99 pictures each make 200 + 19,800 = 20,000 nodes. Only the first picture
      // of each group moves, so the rest shows what nodes cost that stay as they are.
      const groups = fill(200, () => root.addChild(new SceneNode()));
      return moveAll(groups.map((group) => fill(99, () => group.addChild(new Bitmap(dot)))[0]));
    },
    bare: (root) => {
      const groups = fill(200, () => root.addChild(new Container()));
      return moveAll(groups.map((group) => fill(99, () => group.addChild(new Sprite(gpuDot)))[0]));
    },
    limit: 2,
  },
  panel: { title: 'opening 300 nodes, 100 of them labels', client: openPanels, bare: openGroups, limit: 12 },
  particles: {
    title: '5,000 live particles',
    client: playFountains,
    // Stands for 10 systems with a quota of 500 each. The sprites are only moved; the client also
    // works out forces, rotation and scale, which the higher limit allows for.
    bare: (root) => moveAll(fill(5000, () => root.addChild(new Sprite(gpuDot)))),
    limit: 3,
  },
  world: { title: '100 riders with pet and partner', client: walkInCrowd, bare: 'replay', limit: 2 },
  // half of it is the fight itself, which the bare renderer need not play
  fight: { title: '10 against 10 at speed 4', client: fightOnAndOn, bare: 'replay', limit: 3 },
  shell: { title: 'HUD and all badges, nothing dirty', client: standInWorld, bare: 'replay', limit: 4 },
};

/**
 * Shared by the textures of both sides and never drawn on: only script time counts, and the calls
 * that would paint are muted. It is not put into the document either, so `mute` does not find it
 * when it looks for the page's canvas.
 */
const canvas = Object.assign(document.createElement('canvas'), { width: 4, height: 4 });
const dot = new Texture(new BitmapData(canvas, 4, 4));
const gpuDot = GpuTexture.from(canvas);

function fill<T>(count: number, make: (i: number) => T): T[] {
  return Array.from({ length: count }, (_none, i) => make(i));
}
/** One loop for both, so that only what the setters cost differs. */
function moveAll(things: { x: number; y: number }[]): BeforeFrame {
  return (frame) => {
    for (let i = 0; i < things.length; i++) {
      // Both values differ from those of the frame before, so no setter can skip the work because
      // nothing changed. Thing 1 is at (1, 7) in frame 0 and at (2, 0) in frame 1.
      things[i].x = (i + frame) % 8;
      things[i].y = (i * 7 + frame) % 8;
    }
  };
}

function openPanels(root: SceneNode): BeforeFrame {
  return (frame) => {
    // The old panel goes within the timed part, just as `openGroups` destroys its old one there.
    // The frame number gives the labels texts that no earlier frame had.
    root.removeChildren();
    root.addChild(new BenchPanel(frame));
  };
}

/** The same number of objects, with a picture for each text. */
function openGroups(root: Container): BeforeFrame {
  return () => {
    // `children` takes the whole tree along, but not the texture: `gpuDot` is shared and needed
    // again at once.
    for (const old of root.removeChildren()) old.destroy({ children: true });
    const panel = root.addChild(new Container());
    for (let i = 0; i < 50; i++) {
      const row = panel.addChild(new Container());
      const button = row.addChild(new Container());
      // Two sprites in the row for picture and text, two in the button for ground and text: with
      // row and button that is 6 objects, 300 for the 50 rows.
      for (const parent of [row, row, button, button]) parent.addChild(new Sprite(gpuDot));
    }
  };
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
function playFountains(root: SceneNode): BeforeFrame {
  // Answers at once with the dot, whatever is asked for, so nothing has to load. It is set before
  // the systems are parsed, since they name a texture.
  assets.source = { getAsset: (source, done) => done(dot, source) };
  for (const system of fill(10, () => root.addChild(parse(fountain)))) system.setSkipTime(2);
  // Nothing to do before a frame: the clock step in the client's `draw` is what moves time on.
  return () => {};
}

const OPEN_MAP = 1112;
/**
 * Fixes both answers whatever the map's own settings are. Being instance fields, they take hold
 * only after the constructor of `MapLayerImpl` has run.
 */
class CrowdedMap extends MapLayerImpl {
  override isAoiMap = (): boolean => true;
  override canAutoMove = (): boolean => false;
}
/** All are in sight, and every other one runs to and fro, through the rows of the others. */
function walkInCrowd(): BeforeFrame {
  const layer = enterMap(new CrowdedMap(), OPEN_MAP);
  const x = CityCfg.ins().getBornX(OPEN_MAP);
  const y = CityCfg.ins().getBornY(OPEN_MAP);
  const looks = (i: number): Record<number, number> =>
    Object.fromEntries([AuxType_mount, AuxType_shenbing, AuxType_wing].map((type) => [type, 200_001 + ((i + type) % 6)]));
  // Ten in a row, 50 apart, and rows 80 apart, around the birth point: number 0 stands at (x -
  // 225, y - 360), number 98 at (x + 175, y + 360).
  const place = (i: number): [number, number] => [x - 225 + (i % 10) * 50, y - 360 + Math.floor(i / 10) * 80];
  addMainPlayer(layer, x, y, looks(0), 1, 1);
  const others = fill(99, (i) => {
    const data = playerData(100 + i, ...place(i), looks(i), 1, 1);
    layer.createAoiPlayer(100 + i, data.playerData, data.petData, data.partnerData, 0, 0);
    return layer.getAllPlayers().get(100 + i)!;
  });
  return (frame) => {
    const way = frame % 120 < 60 ? 60 : -60;
    // Each odd one gets an order every 60 frames, by turns out and back, and the orders are spread
    // over the frames. Number 1 is sent to +60 in frame 1, to -60 in frame 61 and to +60 again in
    // frame 121. Goals are counted from `place(i)`, not from where the rider is, so the crowd does
    // not drift away.
    for (let i = 1; i < others.length; i += 2) if (i % 60 === frame % 60) others[i].moveTo(place(i)[0] + way, place(i)[1] + way);
    layer.update(FRAME_MS / 1000);
  };
}

function fighter(group: 1 | 2, position: number): SimActorData {
  // Positions count from 1, so in group 1 the places 3, 6 and 9 are players, 1, 4, 7 and 10 pets,
  // the others partners. Group 2 has monsters alone, with `protoId` 101 to 103.
  const own = [SimKind.Player, SimKind.Pet, SimKind.Partner][position % 3];
  const [type, protoId] = group === 1 ? [own, 1] : [SimKind.Monster, 101 + (position % 3)];
  const base_val_data = { hp: 9000, atk: 500, hit: 3000, crit: 3000, speed: position };
  const skill_list = type === SimKind.Player ? [{ skill_id: 1001 + (position % 4), skill_lv: 1 }] : [];
  // Ids do not meet as long as positions stay within 1 to 10: group 1 has 11 to 20, group 2 has 21
  // to 30.
  return { id: group * 10 + position, type, group, position, protoId, name: `道友${position}`, base_val_data, skill_list };
}
/** When one fight is over the next begins; computing it is part of the time. */
function fightOnAndOn(): BeforeFrame {
  openBattleStage();
  BattlePlayer.BATTLE_SPEED = 4;
  const side = (group: 1 | 2): SimActorData[] => fill(10, (i) => fighter(group, i + 1));
  return () => {
    // Both sides are made anew for each fight, so none starts with data that an earlier one may
    // have changed.
    if (!BattlePlayer.ins().isInBattle()) BattlePlayer.ins().enterBattle(BattleSimulator.ins().simulateBattle(2, 1, side(1), side(2)));
  };
}

/** All ticks of the main module run, with the role alone on its map. */
function standInWorld(root: SceneNode): BeforeFrame {
  setLogicalScreen(innerWidth, innerHeight);
  server.push('RoleInfoNty', { id: 1, name: '云中君', career: 2, lv: 60, vip: 3, mapId: 1 });
  SceneMgr.ins().initRoot(root);
  startMainMod();
  DotMgr.ins().initDotTree();
  GameApp.ins()._init = true;
  SceneMgr.ins().switchScene(Scene_Main);
  // The ticks themselves run in the clock step of `draw`.
  return () => {};
}

/** One of the two that are timed. */
interface Side {
  beforeFrame: BeforeFrame;
  draw(): void;
  /** Not timed. */
  afterFrame?(): void;
}

/** Script time of a frame in ms. */
function play({ beforeFrame, draw, afterFrame }: Side, frame: number): number {
  const start = performance.now();
  beforeFrame(frame);
  draw();
  // Read before `afterFrame`, so that the noting for the replay counts for neither side.
  const time = performance.now() - start;
  afterFrame?.();
  return time;
}

async function makeClient(scene: Scene): Promise<Side> {
  const screen = await startPage();
  outside.random = seeded(); // the same fight every time
  // Comes after `startPage`, because without an argument it takes the context of the first canvas
  // in the page.
  mutePictures();
  const draw = (): void => {
    Clock.ins().step(FRAME_MS);
    screen.render();
  };
  // The scene is built here, with the random numbers already seeded and the drawing calls muted.
  return { beforeFrame: scene.client(Stage.ins().addChild(new SceneNode())), draw };
}
async function makeBare({ bare }: Scene, client: Side): Promise<Side> {
  const renderer = new WebGLRenderer();
  const root = new Container();
  await renderer.init({ width: innerWidth, height: innerHeight, skipExtensionImports: true });
  // This renderer's canvas is not in the document, so its context has to be handed over.
  mutePictures(renderer.gl as WebGL2RenderingContext);
  const draw = (): void => renderer.render(root);
  if (bare !== 'replay') return { beforeFrame: bare(root), draw };
  const replay = new Replay(root);
  // Changes the side it was given, so `race` must get this same object. The whole stage is noted
  // rather than the scene's root, because some builders take no root and show their things
  // elsewhere on it.
  client.afterFrame = () => replay.note(Stage.ins());
  return { beforeFrame: () => replay.play(), draw };
}

/** Script time of both sides. */
interface Run {
  /**
   * In `race` first the sum over a run, then, in what it gives back, ms a frame.
   */
  client: number;
  bare: number;
}
const score = ({ client, bare }: Run): number => client / bare;
/** One whole run: a side's time says little beside the other's in another run. */
const median = (runs: Run[]): Run => runs.toSorted((a, b) => score(a) - score(b))[runs.length >> 1];

/** Frame by frame in turn, so that whatever else happens meanwhile slows both alike. Gives back ms a frame. */
async function race(client: Side, bare: Side): Promise<Run> {
  // The first `WARM_UP` runs are played and added up like the others, but left out of the median.
  const runs = fill(WARM_UP + RUNS, () => ({ client: 0, bare: 0 }));
  for (const [nth, run] of runs.entries())
    for (let frame = 0; frame < FRAMES; frame++) {
      // The client has to go first: its `afterFrame` notes the changes that the bare side then
      // plays. Each note replaces the last, so a frame left unplayed would be lost to the replay.
      // The frame number runs on from run to run, 0 to 2699, which keeps the panel's texts new.
      run.client += play(client, nth * FRAMES + frame);
      run.bare += play(bare, nth * FRAMES + frame);
      // Ten times a run, outside what is timed. Even a pause of 0 ms lets waiting callbacks run;
      // the 100 ms of the warm-up give pictures time to load.
      if (frame % SLICE === 0) await pause(nth < WARM_UP ? 100 : 0);
    }
  const middle = median(runs.slice(WARM_UP));
  return { client: middle.client / FRAMES, bare: middle.bare / FRAMES };
}

async function measureScene(name: string): Promise<{ line: string; good: boolean }> {
  const scene = scenes[name];
  const side = await makeClient(scene);
  const { client, bare } = await race(side, await makeBare(scene, side));
  const result = score({ client, bare });
  const beside = `bare renderer ${bare.toFixed(3)} ms: ${result.toFixed(2)} times, at most ${scene.limit}`;
  // Padded like the lines of `measureBesidePanel`, so that all results stand in the same columns.
  return { line: `${name.padEnd(10)} ${scene.title.padEnd(38)} ${client.toFixed(3).padStart(6)} ms  ${beside}`, good: result <= scene.limit };
}

/** Once a page. */
const measure = (name: string, entrance: Entrance): Promise<{ line: string; good: boolean }> =>
  name in scenes ? measureScene(name) : measureBesidePanel(name, entrance);

// The runner reads `names`, reloads the page for each and calls `measure`. 'memory' is added by
// hand, as it has no row in `besidePanel`.
Object.assign(window, { bench: { names: [...Object.keys(scenes), ...Object.keys(besidePanel), 'memory'], measure } });
