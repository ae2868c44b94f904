import { afterEach, beforeEach, expect, test } from 'vitest';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

let lan: Game;
let yun: Game;
beforeEach(async () => {
  lan = await Game.enterWorld();
  yun = await Game.enterWorld(30, lan);
});
afterEach(async () => {
  await yun?.close();
  await lan?.close();
});

/** All that a player can read in a part. */
const read = (game: Game, part: string): Promise<string> =>
  game.page.evaluate((name) => {
    const texts: string[] = [];
    const gather = (node: Untyped): void => {
      if (!node.visible) return;
      if (node.text) texts.push(node.text);
      node.children.forEach(gather);
    };
    const find = (node: Untyped): void => (node[name]?.shown ? gather(node[name]) : node.children.forEach(find));
    find((window as Untyped).stage);
    return texts.join('\n');
  }, part);
/** Taps a link of this text that stands for itself. */
async function follow(game: Game, words: string): Promise<void> {
  const place = await game.page.waitForFunction((text) => {
    const find = (node: Untyped): Untyped => node.visible && (node.text === text && node.shown ? node : node.children.map(find).find(Boolean));
    return find((window as Untyped).stage)?.localToGlobal(text.length * 10, 12);
  }, words);
  const { x, y } = (await place.jsonValue()) as { x: number; y: number };
  await game.page.mouse.click(x, y);
}
async function say(game: Game, panel: string, words: string): Promise<void> {
  await game.tap('chatEdit', panel);
  await game.page.keyboard.type(words);
  await game.tap(panel === 'mainBattleUISkin' ? 'chatSendBtn' : 'sendBtn', panel);
}

test('two players meet in the chat and talk in private', async () => {
  await say(yun, 'mainBattleUISkin', 'anyone?');
  await expect.poll(() => read(lan, 'chatScroller')).toContain('云起:anyone?');
  await lan.tap('chatScroller');
  await follow(lan, '云起');
  await lan.tap('chatBtn', 'roleDetailUISkin');
  await say(lan, 'privateChatUISkin', '<b>hi</b>#07');
  await expect.poll(() => read(lan, 'msgScroller')).toContain('<b>hi</b>');

  await yun.tap('privateChatBtn');
  await expect.poll(() => read(yun, 'msgScroller')).toContain('<b>hi</b>');
  await say(yun, 'privateChatUISkin', 'hello');
  await expect.poll(() => read(lan, 'msgScroller')).toContain('hello');
  expect([...lan.lines, ...yun.lines].filter((line) => line.startsWith('error'))).toEqual([]);
});
