import { once } from 'node:events';
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { WebSocketServer } from 'ws';
import { openPage } from './openPage.mjs';

let tab: Page;
let close: () => Promise<void>;
const lines: string[] = [];

beforeAll(async () => {
  ({ tab, close } = await openPage('testing/browser/pages/blank.html'));
  tab.on('console', (line) => lines.push(line.text()));
  await tab.evaluate(`(async () => {
    const { openBrowser } = await import('/src/platform/page/openBrowser.ts');
    Object.assign(window, await import('/src/platform/outside.ts'));
    openBrowser();
  })()`);
});
afterAll(() => close());
const ask = (script: string): Promise<unknown> => tab.evaluate(`(async () => { ${script} })()`);

test('files load, what is missing fails, a dead service is an answer too', async () => {
  expect(await ask(`return (await outside.load('/package.json')).length`)).toBeGreaterThan(100);
  expect(await ask(`return outside.load('/none.json').catch((error) => error.message)`)).toBe('/none.json: 404');
  expect(await ask(`return outside.post('http://127.0.0.1:1/', 'a=1', {})`)).toEqual({ ok: false, status: 0, text: '' });
});

test('pictures know their size', async () => {
  const drawn = `const canvas = new OffscreenCanvas(7, 3); canvas.getContext('2d'); const file = new Uint8Array(await (await canvas.convertToBlob()).arrayBuffer());`;
  expect(await ask(`${drawn} const { width, height } = await outside.decodeImage(file); return [width, height]`)).toEqual([7, 3]);
});

test('large files are read beside the main thread, and on it where the page may have no workers', async () => {
  const read = (text: string): string =>
    `const { pet } = await outside.readGroup(new Blob([${JSON.stringify(text)}]), 'a.json'); return typeof pet === 'string' ? pet : 'bytes: ' + new TextDecoder().decode(pet)`;
  const file = JSON.stringify({ pet: '{"1":"青鸾"}' });
  expect(await ask(read(file))).toBe('bytes: {"1":"青鸾"}');
  await expect(ask(read('{"pet'))).rejects.toThrow('SyntaxError');
  await vi.waitUntil(() => !tab.workers().length, { timeout: 30_000 }); // one without work ends
  expect(await ask(`window.Worker = class { constructor() { throw new Error('forbidden') } }; ${read(file)}`)).toBe('{"1":"青鸾"}');
});

test('bytes travel both ways over a socket', async () => {
  const server = new WebSocketServer({ port: 0, host: '127.0.0.1' });
  server.on('connection', (socket) => socket.on('message', (data) => socket.send(data)));
  await once(server, 'listening');
  const { port } = server.address() as { port: number };
  const talk = `const heard = []; await new Promise((done) => {
    const socket = outside.connect('ws://127.0.0.1:${port}/', {
      open: () => socket.send(new Uint8Array([1, 255])),
      data: (bytes) => (heard.push(...bytes), socket.close()),
      close: done,
      error: () => heard.push('error'),
    });
  }); return heard;`;
  expect(await ask(talk)).toEqual([1, 255]);
  server.close();
});

test('messages keep every digit of an id, without code made from text', async () => {
  const script = `const { Schema } = await import('/src/platform/net/Schema.ts');
    const schema = new Schema(); schema.addFile('a', 'syntax = "proto3"; message A { int64 id = 1; }'); schema.resolve();
    return schema.decode('A', schema.encode('A', { id: '9007199254740995' })).id;`;
  expect(await ask(`window.Function = () => { throw new Error('code from text') }; ${script}`)).toBe('9007199254740995');
});

test('a tap copies a text where the page may not write to the clipboard itself', async () => {
  await ask(`Object.defineProperty(navigator, 'clipboard', { value: undefined });
    document.body.addEventListener('pointerup', () => { window.copied = outside.copy('https://host/云.apk'); }, { once: true });`);
  await tab.mouse.click(50, 50);
  expect(await ask('return [copied, document.querySelectorAll("textarea").length]')).toEqual([true, 0]);
  await ask(`document.body.append(Object.assign(document.createElement('input'), { id: 'pasted' })); pasted.focus();`);
  await tab.keyboard.press('Control+V');
  expect(await ask('const { value } = pasted; pasted.remove(); return value')).toBe('https://host/云.apk');
});

/** A short tone as a sound file. */
const tone = `const file = new Uint8Array(44 + 8000), head = new DataView(file.buffer);
  const put = (at, text) => [...text].forEach((c, i) => (file[at + i] = c.charCodeAt(0)));
  put(0, 'RIFF'); put(8, 'WAVEfmt '); put(36, 'data');
  [[4, 8036], [16, 16], [24, 8000], [28, 8000], [40, 8000]].forEach(([at, n]) => head.setUint32(at, n, true));
  [[20, 1], [22, 1], [32, 1], [34, 8]].forEach(([at, n]) => head.setUint16(at, n, true));
  for (let i = 44; i < file.length; i++) file[i] = 128 + 20 * Math.sin(i / 3);
  const sound = outside.makeSound(file);`;

test('music that may not start yet starts with the first touch, and stops', async () => {
  const watch = `window.players = []; const { play } = Audio.prototype;
    Audio.prototype.play = function () { players.push(this); return play.call(this); };`;
  await ask(`${watch} ${tone} window.track = sound.play(true); sound.play(false);`);
  await tab.mouse.click(50, 50);
  await tab.waitForFunction('players[0].currentTime > 0');
  await ask(`${tone} sound.play(false); track.stop();`);
  expect(await ask('return players[0].paused')).toBe(true);
  expect(lines.filter((line) => line.includes('sound'))).toEqual([]);
});

test('music that is ready while the page is hidden waits until it is seen', async () => {
  const hide = (hidden: boolean): string =>
    `Object.defineProperty(document, 'hidden', { value: ${hidden}, configurable: true }); document.dispatchEvent(new Event('visibilitychange'));`;
  await ask(`${hide(true)} ${tone} window.track = sound.play(true);`);
  expect(await ask('return players[0].paused')).toBe(true);
  await ask(hide(false));
  expect(await ask('return players[0].paused')).toBe(false);
});
