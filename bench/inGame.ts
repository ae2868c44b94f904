import { DotMgr } from '../src/app/dot/DotMgr';
import { UILayerMgr } from '../src/app/UILayerMgr';
import { LocalMsgDispatcher } from '../src/boot/LocalMsgDispatcher';
import { SN } from '../src/boot/SN';
import { getCnfIds } from '../src/common/cnfRows';
import { BagType_Main } from '../src/common/item/itemTypes';
import { DotEvent_BagItemChange } from '../src/ids/dotEvents';
import { LocalMsg_DotTypesChanged } from '../src/ids/localMessages';
import { Panel_BagUI } from '../src/ids/panels';
import { samples } from '../testing/samples';
import { server } from '../testing/server';
import { pause } from './frames';
import { type Entrance, SampleGame, time } from './SampleGame';

/** Script time in ms. */
interface Result {
  mine: number;
  panel: number;
  more?: string[];
}
interface Row {
  title: string;
  measure(game: SampleGame): Promise<Result>;
  /** At most so many times the opening of the panel of 300 nodes. */
  limit: number;
}

/** Timed in the running sample game, with every function and activity open. */
export const besidePanel: Record<string, Row> = {
  panels: { title: "opening the game's slowest panel again", measure: timePanels, limit: 5 },
  badges: { title: 'a bag change through all badges', measure: timeBagChange, limit: 1 },
  bag: { title: 'twenty things for an open bag of 300', measure: timeFullBag, limit: 2.5 },
  first: { title: 'opening a panel for the first time', measure: timeFirstOpenings, limit: 4 },
  texts: { title: 'a text of 20 signs never seen before', measure: timeNewTexts, limit: 1.5 },
  tree: { title: 'building the badge tree', measure: (game) => compare(game, buildTree), limit: 15 },
};

/** Times the memory of the world alone, after one round. */
const MEMORY_LIMIT = 1.4;
/** By then all that is kept for the next opening is there, and the browser has optimised the code. */
const SETTLED_ROUNDS = 5;
/** Times the memory after those, when as many more have followed. */
const LATER_LIMIT = 1.1;

/** Pairs that are compared. */
const RUNS = 25;
const WARM_UP = 100;
const median = (all: number[]): number => all.toSorted((a, b) => a - b)[all.length >> 1];

/** In turn, so that whatever else happens meanwhile slows both alike. */
async function compare(game: SampleGame, run: () => number): Promise<Result> {
  const mine: number[] = [];
  const panel: number[] = [];
  while (mine.length < RUNS) {
    panel.push(game.timePanel());
    mine.push(run());
    await pause(0);
  }
  return { mine: median(mine), panel: median(panel) };
}

/** Rounds in which the slowest panels are looked for, and how many are then compared. */
const ROUNDS = 2;
const FINALISTS = 20;
const NAMED = 10;

/** With its first frame. The samples bring what the sandbox does not push. */
function openPanel(game: SampleGame, id: number): number {
  const { data, prepare } = samples[id] ?? {};
  prepare?.();
  game.frame();
  return time(() => {
    UILayerMgr.ins().loadUILayer(id, data);
    game.frame();
  });
}
async function timePanels(game: SampleGame): Promise<Result> {
  const { classes } = UILayerMgr.ins();
  const best = new Map<number, number>();
  for (let round = 0; round <= ROUNDS; round++)
    for (const id of classes.keys()) {
      const ms = openPanel(game, id);
      if (round) best.set(id, Math.min(ms, best.get(id) ?? Infinity));
      else await game.run(3); // the first time its pictures load
      game.closePanels();
    }
  const finalists = [...best.keys()].sort((a, b) => best.get(b)! - best.get(a)!).slice(0, FINALISTS);
  const results: (Result & { name: string })[] = [];
  for (const id of finalists) {
    const result = await compare(game, () => {
      const ms = openPanel(game, id);
      game.closePanels();
      return ms;
    });
    results.push({ ...result, name: classes.get(id)!.name });
  }
  results.sort((a, b) => b.mine / b.panel - a.mine / a.panel);
  return { ...results[0], more: results.slice(0, NAMED).map(({ name, mine, panel }) => `${(mine / panel).toFixed(2)} times: ${name}`) };
}

/** The middle one of these panels, each with its first frame. */
const PANELS = 100;
async function timeFirstOpenings(game: SampleGame): Promise<Result> {
  const mine: number[] = [];
  const panel: number[] = [];
  for (const id of [...UILayerMgr.ins().classes.keys()].slice(0, PANELS)) {
    panel.push(game.timePanel());
    mine.push(openPanel(game, id));
    await game.run(1);
    game.closePanels();
  }
  return { mine: median(mine), panel: median(panel) };
}

/** As a chat that runs. */
const SIGNS = 20;
function timeNewTexts(game: SampleGame): Promise<Result> {
  let next = 0x4e00;
  return compare(game, () => game.timeText(String.fromCharCode(...Array.from({ length: SIGNS }, () => next++))));
}

/** Most badges of the sample game ask for it. */
const ITEM = 13705;
/** The push, and the frame in which the badges are told and the HUD redraws them. */
function timeBagChange(game: SampleGame): Promise<Result> {
  let told = false;
  let count = 0;
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_DotTypesChanged, () => (told = true));
  return compare(game, () => {
    told = false;
    count = 9999 - count;
    const push = time(() => server.push('BagItemChangeNty', { bagType: BagType_Main, id: ITEM, itemId: ITEM, count }));
    for (;;) {
      const frame = time(() => game.frame());
      if (told) return push + frame;
    }
  });
}

/** Each thing comes with a message of its own. */
async function timeFullBag(game: SampleGame): Promise<Result> {
  const items = getCnfIds(SN.CNF('item'));
  const bring = (things: number, count: number): void => {
    for (let id = 1; id <= things; id++) server.push('BagItemChangeNty', { bagType: BagType_Main, id: -id, itemId: items[id % items.length], count });
  };
  bring(300, 1);
  openPanel(game, Panel_BagUI);
  await game.run(30); // its pictures load
  let count = 1;
  return compare(game, () =>
    time(() => {
      bring(20, ++count);
      game.frame();
    }),
  );
}

/** With the list of who hears which event, which is made at the first one. */
function buildTree(): number {
  const mgr = new DotMgr();
  return time(() => {
    mgr.initDotTree();
    mgr.triggerDotEvent(DotEvent_BagItemChange, ITEM);
  });
}

declare const usedMemory: () => Promise<number>;
/** In MB. */
async function measureMemory(game: SampleGame): Promise<{ line: string; good: boolean }> {
  const used = [(await usedMemory()) / 1e6];
  for (let round = 0; round < 2 * SETTLED_ROUNDS; round++) {
    for (const id of [...UILayerMgr.ins().classes.keys()].slice(0, PANELS)) {
      openPanel(game, id);
      await game.run(1);
      game.closePanels();
    }
    used.push((await usedMemory()) / 1e6);
  }
  const [before, once] = used;
  const growth = used[2 * SETTLED_ROUNDS] / used[SETTLED_ROUNDS];
  const row = `${'memory'.padEnd(10)} ${`after ${PANELS} panels`.padEnd(38)} ${once.toFixed(1).padStart(6)} MB  before ${before.toFixed(1)} MB`;
  const line = `${row}: ${(once / before).toFixed(2)} times, at most ${MEMORY_LIMIT}; from the fifth round to the tenth ${growth.toFixed(2)}, at most ${LATER_LIMIT}`;
  return { line, good: once / before <= MEMORY_LIMIT && growth <= LATER_LIMIT };
}

export async function measureBesidePanel(name: string, entrance: Entrance): Promise<{ line: string; good: boolean }> {
  const game = await SampleGame.enter(entrance);
  if (name === 'memory') return measureMemory(game);
  const { title, measure, limit } = besidePanel[name];
  for (let i = 0; i < WARM_UP; i++) game.timePanel();
  const { mine, panel, more = [] } = await measure(game);
  const beside = `panel of 300 nodes ${panel.toFixed(3)} ms: ${(mine / panel).toFixed(2)} times, at most ${limit}`;
  const line = `${name.padEnd(10)} ${title.padEnd(38)} ${mine.toFixed(3).padStart(6)} ms  ${beside}`;
  return { line: [line, ...more.map((one) => ' '.repeat(11) + one)].join('\n'), good: mine / panel <= limit };
}
