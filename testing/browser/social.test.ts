/*
 * Runs two clients side by side and lets them chat in public and private, follow each other and
 * look at the result in the friend list; then one of them claims a mail. Both games are shared by
 * the hooks and the test. What one player does is awaited on the screen of the other by polling
 * what can be read there.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

/** It brings five packs. */
const WELCOME_MAIL = 1;
const PACK = 1002;

let lan: Game;
let yun: Game;
// The order matters: the second player enters with the game of the first.
beforeEach(async () => {
  lan = await Game.enterWorld();
  yun = await Game.enterWorld(30, lan);
});
// Closed in reverse order; the ?. covers a hook that failed before a game was there.
afterEach(async () => {
  await yun?.close();
  await lan?.close();
});

/** All that a player can read in a part. */
const read = (game: Game, part: string): Promise<string> =>
  game.page.evaluate((name) => {
    // This function runs in the page and cannot see the test's variables, so the part's name is
    // handed over as an argument.
    const texts: string[] = [];
    const gather = (node: Untyped): void => {
      if (!node.visible) return;
      if (node.text) texts.push(node.text);
      node.children.forEach(gather);
    };
    // A part is a property of its owner, so nodes are asked for that name until a shown one turns
    // up; with none the result is an empty string.
    const find = (node: Untyped): void => (node[name]?.shown ? gather(node[name]) : node.children.forEach(find));
    find((window as Untyped).stage);
    return texts.join('\n');
  }, part);
/** Taps the link with these words. */
async function follow(game: Game, words: string): Promise<void> {
  // Asked again until the link is there, as null and undefined both count as not yet.
  const place = await game.page.waitForFunction((text) => {
    const find = (node: Untyped): Untyped => {
      if (!node.visible) return null;
      // Aims at the middle of the piece: x 10, piece.x 40 and width 60 give 80, which
      // localToGlobal then turns into a place on the stage.
      for (const { line, x, y } of (node.shown && node.placeLines?.()) || [])
        for (const piece of line.pieces)
          if (piece.style?.href && piece.text === text) return node.localToGlobal(x + piece.x + piece.width / 2, y + line.height / 2);
      return node.children.map(find).find(Boolean);
    };
    return find((window as Untyped).stage);
  }, words);
  const { x, y } = (await place.jsonValue()) as { x: number; y: number };
  await game.page.mouse.click(x, y);
}
/**
 * The first tap puts the focus into the input, without which the typed keys would go elsewhere.
 */
async function say(game: Game, panel: string, words: string): Promise<void> {
  await game.tap('chatEdit', panel);
  await game.page.keyboard.type(words);
  await game.tap(panel === 'mainBattleUISkin' ? 'chatSendBtn' : 'sendBtn', panel);
}

/** Over the card of the other one. */
async function befriend(game: Game): Promise<void> {
  await game.tap('attentionBtn', 'roleDetailUISkin');
  await game.find('cancelAttentionBtn', 'roleDetailUISkin');
  await game.tap('closeBtn', 'roleDetailUISkin');
}

test('two players meet in the chat, talk in private and become friends; what came with a mail is in the bag', async () => {
  await say(yun, 'mainBattleUISkin', 'anyone?');
  await expect.poll(() => read(lan, 'chatScroller')).toContain('云起:anyone?');
  await lan.tap('chatScroller');
  await follow(lan, '云起');
  await lan.tap('chatBtn', 'roleDetailUISkin');
  // The tags have to arrive as readable text and not as markup.
  await say(lan, 'privateChatUISkin', '<b>hi</b>#07');
  await expect.poll(() => read(lan, 'msgScroller')).toContain('<b>hi</b>');

  await yun.tap('privateChatBtn');
  await expect.poll(() => read(yun, 'msgScroller')).toContain('<b>hi</b>');
  await say(yun, 'privateChatUISkin', 'hello');
  await expect.poll(() => read(lan, 'msgScroller')).toContain('hello');
  await follow(yun, '兰若');
  await befriend(yun);
  await lan.tap('returnBtn', 'privateChatUISkin');
  // The card that was opened from the chat link is still there beneath the private chat.
  await befriend(lan);
  await lan.tap('closeBtn', 'bigChatUISkin');
  await lan.tap('townBtn');
  await lan.tap('friendBtn');
  await lan.tap('fansBtn');
  // [^]* also runs across the line breaks that read puts between texts.
  await expect.poll(() => read(lan, 'friendScroller')).toMatch(/云起[^]*互相关注/);
  await lan.tap('closeBtn', 'friendUISkin');
  await lan.tap('battleSceneBtn');

  await lan.tap('mailBtn', 'mainBattleUISkin');
  await lan.tap('titleLabel', WELCOME_MAIL);
  await lan.tap('drawBtn', 'mailDetailUISkin');
  await lan.find('hasDrawImg', 'mailDetailUISkin');
  await lan.tap('closeBtn', 'mailDetailUISkin');
  await lan.tap('closeBtn', 'mailListUISkin');
  await lan.tap('bagImg');
  // Read only once, hence the wait for hasDrawImg before; the five packs of the mail are among the
  // 25.
  expect((await lan.find('cntLabel', PACK)).text).toBe('25');
  expect([...lan.lines, ...yun.lines].filter((line) => line.startsWith('error'))).toEqual([]);
});
