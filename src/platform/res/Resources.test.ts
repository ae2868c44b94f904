import { beforeEach, expect, test, vi } from 'vitest';
import { serveFiles, settle } from '../../../testing/files';
import { outside } from '../outside';
import { Ev_ConfigComplete, Ev_ConfigError, Ev_GroupComplete, Ev_GroupError, Ev_GroupProgress, Ev_ItemError, Resources } from './Resources';
import { BitmapData, type Texture } from './Texture';

const config = {
  groups: { ui: ['common', 'title', 'rules'] },
  resources: {
    common: { url: 'ui/common.json', type: 'sheet', parts: ['close', 'back'] },
    title: { url: 'ui/title.png', grid: [1, 2, 3, 4] },
    rules: 'rules.json',
  },
};
const sheet = {
  file: 'common.png',
  frames: { close: { x: 0, y: 0, w: 8, h: 8 }, back: { x: 8, y: 0, w: 4, h: 4, offX: 2, offY: 3, sourceW: 9, sourceH: 9 } },
};
const all = {
  'res/login.res.json': config,
  'res/ui/common.json': sheet,
  'res/ui/common.png': 'x',
  'res/ui/title.png': 'x',
  'res/rules.json': { a: 1 },
};

const events: string[] = [];
beforeEach(() => {
  events.length = 0;
  vi.spyOn(console, 'error').mockImplementation((_what, key) => void events.push(`log ${key}`));
  for (const type of [Ev_GroupComplete, Ev_GroupError, Ev_GroupProgress, Ev_ItemError]) {
    Resources.ins().on(type, ({ data }) => events.push([type, data.loaded, data.total, data.url].join(' ')));
  }
});

async function loadUi(): Promise<void> {
  Resources.ins().loadConfig('login.res.json', 'res/');
  await settle();
  Resources.ins().loadGroup('ui');
  expect(events).toEqual([]); // who asks hears of it afterwards
  await settle();
}

test('a group loads its files and its users find them by key', async () => {
  serveFiles({ ...all });
  await loadUi();
  const res = Resources.ins();
  expect(events.at(-1)).toBe('groupComplete 3 3 ');
  expect(res.getRes('rules')).toEqual({ a: 1 });
  expect((res.getRes('title') as Texture).scale9Grid).toEqual({ x: 1, y: 2, width: 3, height: 4 });
  expect(res.getRes('back')).toMatchObject({ x: 8, width: 4, offsetX: 2, offsetY: 3, sourceWidth: 9, bitmapData: { resKey: 'common' } });
});

test('a file that fails is told and fails its group, the next try asks only for what is missing', async () => {
  const disk = serveFiles({ ...all });
  delete disk.files['res/rules.json'];
  await loadUi();
  expect(events).toContain('log rules');
  expect(events).toContain('itemError 1 3 res/rules.json');
  expect(events.at(-1)).toBe('groupError 3 3 ');
  disk.files['res/rules.json'] = all['res/rules.json'];
  disk.asked.length = 0;
  Resources.ins().loadGroup('ui');
  await settle();
  expect(disk.asked).toEqual(['res/rules.json']);
  expect(Resources.ins().isGroupLoaded('ui')).toBe(true);
});

test.each([{ groups: { ui: 5 } }, { resources: { a: null } }, 'no JSON'])(
  'a configuration such as %o fails, and can be loaded again',
  async (broken) => {
    const disk = serveFiles({ 'res/login.res.json': broken });
    const failed = vi.fn();
    const complete = vi.fn();
    Resources.ins().on(Ev_ConfigError, failed);
    Resources.ins().on(Ev_ConfigComplete, complete);
    Resources.ins().loadConfig('login.res.json', 'res/');
    await settle();
    expect([failed, complete].map((fn) => fn.mock.calls.length)).toEqual([1, 0]);
    disk.files['res/login.res.json'] = config;
    Resources.ins().loadConfig('login.res.json', 'res/');
    await settle();
    expect([failed, complete].map((fn) => fn.mock.calls.length)).toEqual([1, 1]);
  },
);

test('the most wanted files go first, and two users of a file share one load', async () => {
  const asked: string[] = [];
  const gates: (() => void)[] = [];
  outside.load = (url) => (asked.push(url), new Promise((done) => gates.push(() => done(new Uint8Array()))));
  const res = Resources.ins();
  for (let i = 0; i < 6; i++) res.getResByUrl(`first${i}`, null);
  res.getResByUrl('low', null);
  res.getResByUrl('late', null);
  res.getResByUrl('high', null, null, 'bin', 1);
  res.getResByUrl('late', null, null, 'bin', 0);
  for (let i = 0; i < 9; i++) {
    gates[i]?.();
    await settle();
  }
  expect(asked.slice(6)).toEqual(['high', 'late', 'low']);
});

test('files that fail leave their places to those behind them', async () => {
  const disk = serveFiles({ last: 'x' });
  for (let i = 0; i < 8; i++) Resources.ins().getResByUrl(`gone${i}`, null);
  Resources.ins().getResByUrl('last', null);
  await settle();
  await settle();
  expect(disk.asked.at(-1)).toBe('last');
});

test('destroying a sheet takes the picture from those who show it, and the next use loads it again', async () => {
  const disk = serveFiles({ ...all });
  await loadUi();
  const res = Resources.ins();
  const user = { loseBitmap: vi.fn() };
  BitmapData.attach(user, res.getRes('close').bitmapData);
  expect(res.destroyRes('common')).toBe(true);
  expect(user.loseBitmap).toHaveBeenCalledOnce();
  expect(res.getRes('back')).toBeUndefined();
  disk.asked.length = 0;
  const done = vi.fn();
  res.getResAsync('back', done);
  await settle();
  expect(disk.asked).toEqual(['res/ui/common.json', 'res/ui/common.png']);
  expect(done).toHaveBeenCalledWith(res.getRes('back'), 'back');
});
