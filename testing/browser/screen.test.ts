import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openPage } from './openPage.mjs';

let tab: Page;
let close: () => Promise<void>;

/** A stage of 200 x 150 on a page of 500 x 300: drawn twice as large, with 50 points of page on each side. */
beforeAll(async () => {
  ({ tab, close } = await openPage('testing/browser/pages/blank.html', [500, 300]));
  await tab.evaluate(`(async () => {
    const load = async (...names) => Object.assign({}, ...(await Promise.all(names.map((name) => import('/src/platform/' + name + '.ts')))));
    const { Clock, Screen, Stage, RectShape, TextInput } = await load('Clock', 'Stage', 'view/Screen', 'display/RectShape', 'ui/TextInput');
    Object.assign(Stage.ins(), { width: 200, height: 150 });
    const screen = new Screen();
    await screen.start(document.body.appendChild(document.createElement('canvas')));
    window.button = Stage.ins().addChild(Object.assign(new RectShape(), { x: 10, y: 10, width: 20, height: 20 }));
    window.input = Stage.ins().addChild(Object.assign(new TextInput(), { x: 10, y: 60, width: 150, height: 30, maxChars: 4 }));
    setInterval(() => (Clock.ins().step(16), screen.render()), 16);
  })()`);
});
afterAll(() => close());

test('a click on the page taps the node that is drawn there', async () => {
  await tab.evaluate(`window.taps = []; button.aett((event) => taps.push([event.stageX, event.stageY]))`);
  await tab.mouse.click(50 + 2 * 9, 40);
  await tab.mouse.click(50 + 2 * 11, 40);
  expect(await tab.evaluate('taps')).toEqual([[11, 20]]);
});

test('the player types into a field of the page, and it goes with the last key', async () => {
  const fields = (): Promise<number> => tab.evaluate('document.querySelectorAll("input").length');
  await tab.mouse.click(50 + 2 * 40, 150);
  expect(await fields()).toBe(1);
  await tab.keyboard.type('天下第一剑');
  await tab.keyboard.press('Enter');
  expect(await tab.evaluate('[input.text, input.focused]')).toEqual(['天下第一', false]);
  expect(await fields()).toBe(0);
});
